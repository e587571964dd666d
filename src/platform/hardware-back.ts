/**
 * Calls the handler when the phone's back button is pressed; true means that it dealt with the
 * press. Returns the function that ends this. A browser has no such button.
 */
export const onHardwareBack = (_handler: () => boolean) => () => {};
