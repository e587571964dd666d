/** The prompt for a key's encryption password. It shows nothing yet. */
export const DecryptEnterPasswordModal = () => null;
