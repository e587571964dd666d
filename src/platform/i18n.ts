import de from '@locales/de.json';
import en from '@locales/en.json';
import es from '@locales/es.json';
import fr from '@locales/fr.json';
import ja from '@locales/ja.json';
import nl from '@locales/nl.json';
import pt from '@locales/pt.json';
import ru from '@locales/ru.json';
import zh from '@locales/zh.json';
import {useSyncExternalStore} from 'react';
import {getPreferredLanguages} from '@/platform/locale';
import {fillText, type TextValues} from '@/utils/fill-text';
import {ownValue} from '@/utils/own-value';

type Table = Readonly<Record<string, string>>;

const english: Table = en;
const tables: Readonly<Record<string, Table>> = {en, nl, es, fr, ja, de, pt, ru, zh};

/**
 * The text of a key with its placeholders still in it. Most keys are the English text, so the
 * English table holds only those that are not, and a key that no table has shows itself.
 */
export const findText = (key: string, language = ''): string =>
  ownValue(ownValue(tables, language) ?? english, key) ?? ownValue(english, key) ?? key;

export interface Translation {
  /** Any language code, also one without a table; none until a language is chosen. */
  language: string | undefined;
  t: (key: string, values?: TextValues) => string;
}

const translationInto = (language?: string): Translation => ({
  language,
  t: (key, values) => fillText(findText(key, language), values),
});

// Loading this file must not choose a language: the saved settings start from "none chosen",
// which means English, and not from the phone's language.
let current = translationInto();
const listeners = new Set<() => void>();

const i18n = {
  get language() {
    return current.language;
  },

  changeLanguage(code: string) {
    if (code === current.language) return;
    current = translationInto(code);
    for (const listener of listeners) listener();
  },

  /** For code outside components: the text in the language of this moment. */
  t: (key: string, values?: TextValues): string => current.t(key, values),

  /** Calls the listener after every change of language, until the returned remover runs. */
  onChange(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export default i18n;

export const {t} = i18n;

const getCurrent = () => current;

/** For components, which it renders again (with another `t`) when the language changes. */
export const useTranslation = (): Translation =>
  useSyncExternalStore(i18n.onChange, getCurrent, getCurrent);

/** Takes the phone's language, which holds until the saved one is known. */
export const setUpTranslations = () => {
  const [preferred = 'en'] = getPreferredLanguages();
  i18n.changeLanguage(preferred.replace(/-.*/, ''));
};
