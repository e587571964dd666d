/** The user's languages, the preferred one first, as tags such as "pt-BR". */
export const getPreferredLanguages = (): string[] => [...navigator.languages];
