/** The banner at the top of the app. It shows nothing yet. */
export const InAppNotification = () => null;
