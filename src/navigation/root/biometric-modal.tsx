/** The lock that asks for a fingerprint or a face. It shows nothing yet. */
export const BiometricModal = () => null;
