/** Nothing to load: the fonts are built into the app (expo-font in app.json). */
export const loadFonts = () => {};
