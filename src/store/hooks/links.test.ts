/*
 * Checks the two steps a link goes through: isAcceptedUrl decides whether it is for the app, and
 * openPath turns it into a navigation action. The two can disagree, as a link may be accepted and
 * still have no route.
 */
import {isAcceptedUrl} from '@/store/hooks/is-accepted-url';
import {openPath} from '@/store/hooks/open-path';
import {navigationRef} from '@/store/navigation-ref';

// The host must match exactly, including case, and ends at the first slash. With three slashes the
// host is empty, whatever follows. A bare "bitcoin" has no colon and so no scheme.
test.each([
  ['nexora://buy/50', true],
  ['nexora:buy', true],
  ['https://link.nexora.example/wallet/?x=1', true],
  ['https://link.nexora.example', true],
  ['https:///https://link.nexora.example/', false],
  ['https://LINK.nexora.example/', false],
  ['https://link.nexora.example.other.example/', false],
  ['http://link.nexora.example/', false],
  ['bitcoin:17A16QmavnUfCW11DAApiJxp7ARnxN5pGX?amount=1', true],
  ['ripple:rEb8TK3gBgk5auZkwc6sHnwrGVJH8DuaLh', false],
  ['bitcoin', false],
])('%s is a link of the app: %s', (url, accepted) => {
  expect(isAcceptedUrl(url)).toBe(accepted);
});

describe('with the screens in place', () => {
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => {});
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  beforeEach(() => dispatch.mockClear());

  // Card names CardHome as its initial route, so initial: false puts the pairing screen above it.
  const pairing = {screen: 'CardPairingScreen', params: {code: 'x'}, initial: false};
  test.each([
    ['nexora://buy/50', {name: 'BuyCryptoRoot', params: {amount: '50'}}],
    ['nexora://buy', {name: 'BuyCryptoRoot', params: {}}],
    ['nexora://debug/Failed%20start', {name: 'Debug', params: {name: 'Failed start'}}],
    [
      'nexora://wallet-card/pairing?code=x',
      {name: 'Tabs', params: {screen: 'Card', params: pairing}},
    ],
  ])('%s opens its route', (url, route) => {
    expect(openPath(url)).toBe(true);
    expect(dispatch.mock.lastCall?.[0]).toMatchObject({payload: route});
  });

  test.each(['nexora:buy', 'bitcoin:17A16QmavnUfCW11DAApiJxp7ARnxN5pGX'])(
    '%s opens none',
    url => {
      expect(openPath(url)).toBe(false);
      expect(dispatch).not.toHaveBeenCalled();
    },
  );
});
