/** On a phone the app fills the window. */
export const appWidth = (windowWidth: number) => windowWidth;
