/** On a phone there is nothing around the app. */
export const setPageTheme = (_chosen: 'light' | 'dark' | null) => {};
