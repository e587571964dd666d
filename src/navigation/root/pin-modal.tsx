/** The lock that asks for the PIN. It shows nothing yet. */
export const PinModal = () => null;
