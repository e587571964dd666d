/** The one font of every text. */
export const fontFamily = 'Heebo';
