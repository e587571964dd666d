/** The same as in public/index.html. */
const WIDEST = 480;

/** How wide the app is in a window of this width: on a wide page it stands in the middle. */
export const appWidth = (windowWidth: number) => Math.min(windowWidth, WIDEST);
