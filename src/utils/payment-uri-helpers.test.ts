/*
 * Checks the address taken out of a payment URI. In the app's own form, parameters with numbers go
 * too, so "1Bp&Amount=10,25&dt=7&coin=btc" becomes "1Bp&coin=btc", while "amount=five" stays.
 */
import {
  ExtractCoinNetworkAddress,
  ExtractNexoraUriAddress,
} from '@/utils/payment-uri-helpers';

test.each([
  ['bitcoin:1Bp?amount=1', '1Bp', '1Bp'],
  ['BitcoinCash:qpm', 'qpm', 'qpm'],
  ['nexora:?coin=btc', '', ''],
  [
    'nexora:1Bp&Amount=10,25&dt=7&coin=btc',
    '1Bp&Amount=10,25&dt=7&coin=btc',
    '1Bp&coin=btc',
  ],
  ['nexora:1Bp&amount=five', '1Bp&amount=five', '1Bp&amount=five'],
])("%s holds the address %s, as the app's own URI %s", (uri, address, ownAddress) => {
  expect(ExtractCoinNetworkAddress(uri)).toBe(address);
  expect(ExtractNexoraUriAddress(uri)).toBe(ownAddress);
});
