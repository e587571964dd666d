/** A message of the engagement service. It shows nothing yet. */
export const InAppMessage = () => null;
