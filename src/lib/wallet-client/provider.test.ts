import {bitcoin, bitcoinCash, dogecoin, litecoin} from '@/lib/chain/bitcoin/coins';
import {QwcProvider} from '@/lib/wallet-client/provider';

test('the coin libraries are loaded when one is first needed, not with the app', () => {
  const isLoaded = () => bitcoin.globalMarker in globalThis;
  const provider = QwcProvider.getInstance();
  expect(isLoaded()).toBe(false);
  expect(provider.getQuendra().Networks).toBe(bitcoin.networks);
  expect(isLoaded()).toBe(true);
  expect(provider.getQuendraCash().Networks).toBe(bitcoinCash.networks);
  expect(provider.getQuendraDoge().Networks).toBe(dogecoin.networks);
  expect(provider.getQuendraLtc().Networks).toBe(litecoin.networks);
});
