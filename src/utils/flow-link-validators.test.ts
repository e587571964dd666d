/*
 * Runs each sample through every validator the module exports and compares the names of those that
 * pass, so a validator that matches too much shows up in rows meant for others.
 */
import * as validators from '@/utils/flow-link-validators';

// A text may pass several tests, as the Moonpay link with a sell flow does. "a trampoline" passes
// because it contains "ramp", and "Moonpay" fails because of its capital.
test.each([
  ['wc:7f6e@2?relay-protocol=irn&symKey=58', ['isValidWalletConnectUri']],
  ['https://link.nexora.example/wallet/wc?uri=x', ['isValidWalletConnectUri']],
  ['nexora://buy/50', ['isValidBuyCryptoUri']],
  ['nexora://sell', ['isValidSellCryptoUri']],
  ['nexora://swap?from=btc', ['isValidSwapCryptoUri']],
  ['nexora://banxaCancelled?id=1', ['isValidBanxaUri']],
  [
    'nexora://moonpay?id=1&flow=sell-crypto',
    ['isValidMoonpayUri', 'isValidSellCryptoUri'],
  ],
  ['a trampoline', ['isValidRampUri']],
  ['nexora://sardine', ['isValidSardineUri']],
  ['nexora://simplex', ['isValidSimplexUri']],
  ['nexora://transak', ['isValidTransakUri']],
  ['nexora://Moonpay', []],
  [undefined, []],
])('%s passes %j', (text, expected) => {
  const passed = Object.entries(validators).filter(([, isValid]) => isValid(text));
  expect(passed.map(([name]) => name).sort()).toEqual(expected);
});
