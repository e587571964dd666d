import {getLocales} from 'expo-localization';

/** The user's languages, the preferred one first, as tags such as "pt-BR". */
export const getPreferredLanguages = (): string[] =>
  getLocales().map(locale => locale.languageTag);
