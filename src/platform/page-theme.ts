/**
 * Gives the page around the app the theme that the user chose, or with none the phone's. It is
 * kept for the next start, when the page is seen before the app has read its settings.
 */
export const setPageTheme = (chosen: 'light' | 'dark' | null) => {
  document.documentElement.style.colorScheme = chosen ?? '';
  try {
    localStorage.setItem('page-theme', chosen ?? '');
  } catch {
    // The browser keeps no data for this page; it then starts in the phone's theme.
  }
};
