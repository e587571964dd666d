/*
 * Tests how the language is chosen, how texts are looked up and when listeners are called. The
 * phone's languages and the French table are mocked. The current language is shared by all tests
 * here, so the first one must run before any that sets it.
 */
import i18n, {setUpTranslations, t} from '@/platform/i18n';
import {getPreferredLanguages} from '@/platform/locale';

jest.mock('@/platform/locale', () => ({getPreferredLanguages: jest.fn()}));
jest.mock('@locales/fr.json', () => ({
  'Loading...': 'Chargement...',
  'Created by ': 'Créé par {{creator}}',
}));

test('no language is chosen until the set-up runs, and texts are English', () => {
  expect(i18n.language).toBeUndefined();
  expect(t('MinAmountWarnMsg', {min: 10, currency: 'USD'})).toBe('10 USD minimum');
});

// The first preference counts, cut at its first hyphen: "zh-Hant-TW" gives "zh". "it" is kept
// although it has no table.
test.each([
  [['pt-BR', 'en-US'], 'pt'],
  [['zh-Hant-TW'], 'zh'],
  [['it'], 'it'],
  [[], 'en'],
])('a phone set to %j starts in "%s"', (preferred, language) => {
  jest.mocked(getPreferredLanguages).mockReturnValue(preferred);
  setUpTranslations();
  expect(i18n.language).toBe(language);
});

// Keys match exactly, down to a trailing space. "Confirm " isn't in the mocked French table, so
// its text comes from the English one. Inherited names such as "constructor" must not be found as
// a language or key.
test.each([
  // language, key, values, text
  ['fr', 'Loading...', {}, 'Chargement...'],
  ['fr', 'Loading', {}, 'Loading'],
  [
    'fr',
    'Created by ',
    {creator: 'A & "B" <i> $& {{x}}'},
    'Créé par A & "B" <i> $& {{x}}',
  ],
  ['fr', 'Created by', {creator: 'Ann'}, 'Created by'],
  ['fr', 'Confirm ', {title: 'PIN'}, 'Confirm PIN'],
  ['fr', '{{currency}} Tokens', {currency: 'ETH'}, 'ETH Tokens'],
  ['it', 'Created ', {date: 'today'}, 'Created today'],
  ['en', 'I agree to the', {}, 'I agree to the '],
  ['en', 'Created ', {date: undefined}, 'Created '],
  ['en', 'constructor', {}, 'constructor'],
  ['constructor', 'name', {}, 'name'],
  ['en', 'a{{toString}}b', {}, 'ab'],
])('in "%s" the key "%s" with %j gives "%s"', (language, key, values, text) => {
  i18n.changeLanguage(language);
  expect(t(key, values)).toBe(text);
});

test('listeners hear of real changes only, after the change, until they are removed', () => {
  i18n.changeLanguage('en');
  const heard: string[] = [];
  const remove = i18n.onChange(() => heard.push(t('Loading...')));

  i18n.changeLanguage('en');
  i18n.changeLanguage('fr');
  remove();
  i18n.changeLanguage('en');

  // Only the switch to "fr" is heard: the one before it changes nothing, and the last comes after
  // the removal.
  expect(heard).toEqual(['Chargement...']);
});
