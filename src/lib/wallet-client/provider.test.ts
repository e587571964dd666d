import {bitcoin} from '@/lib/chain/bitcoin/coins';
import {QwcProvider} from '@/lib/wallet-client/provider';

test('the chain library is loaded when it is first needed, not with the app', () => {
  const isLoaded = () => bitcoin.globalMarker in globalThis;
  const provider = QwcProvider.getInstance();
  expect(isLoaded()).toBe(false);
  expect(provider.getQuendra().Networks).toBe(bitcoin.networks);
  expect(isLoaded()).toBe(true);
});
