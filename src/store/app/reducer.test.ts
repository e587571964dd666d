import type {Action} from 'redux';
import {
  AppActionTypes,
  brazeContentCardsFetched,
  dismissBottomNotificationModal,
  dismissChainSelectorModal,
  dismissDecryptPasswordModal,
  dismissInAppMessage,
  dismissOnGoingProcessModal,
  dismissPinModal,
  failedGenerateAppIdentity,
  setAppFirstOpenEventComplete,
  setAppFirstOpenEventDate,
  setDefaultAltCurrency,
  setDefaultChainFilterOption,
  setHomeCarouselConfig,
  setLocalDefaultChainFilterOption,
  showBottomNotificationModal,
  showChainSelectorModal,
  showDecryptPasswordModal,
  showInAppMessage,
  showOnGoingProcessModal,
  showPinModal,
  successGenerateAppIdentity,
  toggleHideAllBalances,
  updateSettingsListConfig,
} from '@/store/app/actions';
import {contentCardHelpers} from '@/store/app/content-cards';
import {appReducer, initialAppState} from '@/store/app/reducer';
import type {AppState} from '@/store/app/types';

jest.mock('@/platform/locale', () => ({getPreferredLanguages: () => ['fr-FR']}));

const after = (...actions: Action[]) => actions.reduce(appReducer, initialAppState);

test('a new install speaks English at first, also on a phone set to French', () => {
  // Fresh copies, so that the language is chosen before the first state is built.
  jest.isolateModules(() => {
    const i18n: typeof import('@/platform/i18n') = require('@/platform/i18n');
    i18n.setUpTranslations();
    expect(i18n.default.language).toBe('fr');

    const reducer: typeof import('@/store/app/reducer') = require('@/store/app/reducer');
    expect(reducer.initialAppState.defaultLanguage).toBe('en');
  });
});

describe('what changes nothing hands back the very same record', () => {
  // Such a record comes from the disk only, so no type of ours allows it.
  const withoutCards: AppState = JSON.parse('{"homeCarouselConfig": null}');

  test.each<[string, AppState, Action]>([
    ['another slice', initialAppState, {type: 'WALLET/SUCCESS_CREATE_KEY'}],
    ['no identity made', initialAppState, failedGenerateAppIdentity()],
    ['a route', initialAppState, {type: AppActionTypes.SET_CURRENT_ROUTE}],
    ['no cards over none', initialAppState, brazeContentCardsFetched([])],
    ['a card without a list', withoutCards, setHomeCarouselConfig({id: 'a', show: true})],
    ['cards without a list', withoutCards, setHomeCarouselConfig([])],
  ])('%s', (_, state, action) => {
    expect(appReducer(state, action)).toBe(state);
  });
});

test('an empty answer empties a filled list of content cards', () => {
  const card = contentCardHelpers.DEFAULT_CLASSIC_CONTENT_CARD;
  const state = after(brazeContentCardsFetched([card]), brazeContentCardsFetched([]));
  expect(state.brazeContentCards).toEqual([]);
});

test('a new identity leaves those of the other networks alone', () => {
  const livenet = {priv: 'a', pub: 'b', sin: 'c'};
  const testnet = {priv: 'd', pub: 'e', sin: 'f'};
  const state = after(
    successGenerateAppIdentity('livenet', livenet),
    successGenerateAppIdentity('testnet', testnet),
  );
  expect(state.identity).toEqual({
    livenet,
    testnet,
    regtest: {priv: '', pub: '', sin: ''},
  });
});

test('the first-open date and its event are kept side by side', () => {
  const state = after(setAppFirstOpenEventDate(17), setAppFirstOpenEventComplete());
  expect(state.appFirstOpenData).toEqual({
    firstOpenDate: 17,
    firstOpenEventComplete: true,
  });
});

test('overlays that slide away keep what they show, the others forget it', () => {
  const config = {onSubmitHandler: () => {}};
  const state = after(
    showOnGoingProcessModal('Creating Key'),
    dismissOnGoingProcessModal(),
    showBottomNotificationModal({title: 'Error'}),
    dismissBottomNotificationModal(),
    showDecryptPasswordModal(config),
    dismissDecryptPasswordModal(),
    showInAppMessage('{}'),
    dismissInAppMessage(),
    showChainSelectorModal({context: 'buy'}),
    dismissChainSelectorModal(),
    showPinModal({type: 'check'}),
    dismissPinModal(),
  );
  expect(state).toEqual({
    ...initialAppState,
    onGoingProcessModalMessage: 'Creating Key',
    bottomNotificationModalConfig: {title: 'Error'},
    decryptPasswordConfig: config,
    inAppMessageData: undefined,
  });
});

test.each([
  [[undefined], true],
  [[undefined, undefined], false],
  [[false], false],
  [[true, true], true],
])('hiding balances with %j ends in %s', (values, hidden) => {
  expect(after(...values.map(toggleHideAllBalances)).hideAllBalances).toBe(hidden);
});

test('a home card is added at the end, also twice; a list replaces all', () => {
  const [a, b] = [
    {id: 'a', show: true},
    {id: 'b', show: false},
  ];
  const twice = after(...[a, b, a].map(setHomeCarouselConfig));
  expect(twice.homeCarouselConfig).toEqual([a, b, a]);
  expect(appReducer(twice, setHomeCarouselConfig([b])).homeCarouselConfig).toEqual([b]);
});

test('a settings section closes, and opens again', () => {
  const closed = ['General', 'Crypto', 'About Nexora'].map(updateSettingsListConfig);
  const state = after(...closed, updateSettingsListConfig('Crypto'));
  expect(state.settingsListConfig).toEqual(['General', 'About Nexora']);
});

test.each([
  [
    ['EUR', 'JPY', 'EUR'],
    ['EUR', 'JPY'],
  ],
  [
    ['EUR', 'JPY', 'GBP', 'CHF'],
    ['CHF', 'GBP', 'JPY'],
  ],
])('after choosing the currencies %j the recent ones are %j', (chosen, recent) => {
  const currency = (isoCode: string) => ({isoCode, name: isoCode});
  const state = after(...chosen.map(code => setDefaultAltCurrency(currency(code))));
  expect(state.defaultAltCurrency).toEqual(currency(recent[0] ?? ''));
  expect(state.recentDefaultAltCurrency).toEqual(recent.map(currency));
});

test('both chain filters share the last two chains, whatever their letter case', () => {
  const chosen = after(
    setDefaultChainFilterOption('btc'),
    setLocalDefaultChainFilterOption('eth'),
    setDefaultChainFilterOption('ETH'),
  );
  expect(chosen).toEqual({
    ...initialAppState,
    selectedChainFilterOption: 'ETH',
    selectedLocalChainFilterOption: 'eth',
    recentSelectedChainFilterOption: ['ETH', 'btc'],
  });

  const all = appReducer(chosen, setDefaultChainFilterOption());
  expect(all).toEqual({...chosen, selectedChainFilterOption: undefined});
  expect(
    appReducer(all, setLocalDefaultChainFilterOption('xrp'))
      .recentSelectedChainFilterOption,
  ).toEqual(['xrp', 'ETH']);
});
