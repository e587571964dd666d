/** The busy sign over the whole app. It shows nothing yet. */
export const OnGoingProcessModal = () => null;
