/*
 * Checks the validators for invoice links, payment-protocol links, the app's own URIs and Bitcoin
 * Cash URIs with either form of address. Many rows are near misses that differ from a good link in
 * one detail. The schemes in the table of supported coins are run through IsValidPayPro as well,
 * which ties the validator to that table.
 */
import {NexoraSupportedCoins} from '@/constants/supported-currencies';
import {
  IsNexoraInvoiceWebUrl,
  IsValidBitcoinCashUri,
  IsValidBitcoinCashUriWithLegacyAddress,
  IsValidBitcoinUri,
  IsValidNexoraInvoice,
  IsValidNexoraUri,
  IsValidPayPro,
} from '@/utils/payment-uri-validators';

const address = '1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu';

test.each([
  // text                                             page   short link
  ['https://nexora.example/i/Xr9a', false, true],
  ['https://nexora.example/invoice?id=Xr9a', true, false],
  ['https://link.test.nexora.example/i/Xr9a', false, true],
  ['https://www.staging.nexora.example/invoice?id=Xr9a', true, false],
  ['https://test.link.nexora.example/i/Xr9a', false, false],
  ['https://nexora.example/i/', false, false],
  ['https://nexora.example/I/Xr9a', false, false],
  ['https://nexora.example/a/invoice?id=/i/Xr9a', false, false],
  ['https://Nexora.example/i/Xr9a', false, false],
  ['http://nexora.example/i/Xr9a', false, false],
  [' https://nexora.example/i/Xr9a', false, false],
  ['https://nexora.example.evil.com/i/Xr9a', false, false],
  ['https://nexora-example/i/Xr9a', false, false],
  ['https://nexora.example@evil.com/i/Xr9a', false, false],
  ['https://evil.com/https://nexora.example/i/Xr9a', false, false],
  [undefined, false, false],
])('%s is an invoice page: %s, or link: %s', (text, isPage, isLink) => {
  expect(IsNexoraInvoiceWebUrl(text)).toBe(isPage);
  expect(IsValidNexoraInvoice(text)).toBe(isLink);
});

// Whatever follows "r=" will do, even "+", as long as there is something. The scheme may be empty
// but not unknown or capitalised, and no address may stand before the "?".
test.each([
  [':?r=+', true],
  ['Bitcoin:?r=https://pay.example/1', false],
  ['monero:?r=https://pay.example/1', false],
  ['bitcoin:?r=', false],
  [`bitcoin:${address}?r=https://pay.example/1`, false],
  [undefined, false],
])('%s is a payment-protocol link: %s', (text, expected) => {
  expect(IsValidPayPro(text)).toBe(expected);
});

// A coin added to the table with a scheme that IsValidPayPro doesn't know fails here.
test.each(Object.values(NexoraSupportedCoins))(
  'a payment-protocol link may have any scheme of $name',
  ({paymentInfo}) => {
    for (const scheme of Object.values(paymentInfo.protocolPrefix)) {
      expect(IsValidPayPro(`${scheme}:?r=https://pay.example/1`)).toBe(true);
    }
  },
);

// A wallet link needs a value for walletId. Otherwise there must be an address and a value for the
// coin, and parameters may begin with "?" or "&".
test.each([
  ['nexora://wallet?walletId=1', true],
  ['nexora:wallet?a=b&walletId=1', true],
  ['nexora:wallet?walletId=', false],
  [`nexora:${address}?coin=btc`, true],
  [`nexora:${address}?amount=0,5&coin=btc`, true],
  [`nexora:${address}&amount=0,5&coin=btc`, true],
  [`nexora:${address}?coin=`, false],
  [`nexora:${address}`, false],
  ['nexora:?coin=btc', false],
  [`Nexora:${address}?a=1&coin=btc`, false],
  [undefined, false],
])("%s is the app's own URI: %s", (text, expected) => {
  expect(IsValidNexoraUri(text)).toBe(expected);
});

// Both coins share the older form of address, so behind "bitcoin:" it passes for both, and whoever
// calls these validators has to choose by their order. The newer form passes only as Bitcoin Cash.
test.each([
  // text                                         Bitcoin Cash  older form  Bitcoin
  [`bitcoincash:${address}`, false, true, false],
  [`bchtest:${address}?amount=1`, false, true, false],
  [`bitcoin:${address}`, false, true, true],
  ['bitcoincash:qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a', true, false, false],
])('%s: Bitcoin Cash %s, in the older form %s, Bitcoin %s', (text, ...expected) => {
  expect([
    IsValidBitcoinCashUri(text),
    IsValidBitcoinCashUriWithLegacyAddress(text),
    IsValidBitcoinUri(text),
  ]).toEqual(expected);
});
