/**
 * Links that open the app from outside. In a browser there are none: a page is opened by its
 * address, and the address bar stays as it is.
 */
export const linksOpenApp: boolean = false;

/** The link that started the app. */
export const getLaunchUrl = async (): Promise<string | null> => null;

/** Tells of each link that arrives while the app runs. */
export const addUrlListener = (_listener: (url: string) => void) => ({remove: () => {}});
