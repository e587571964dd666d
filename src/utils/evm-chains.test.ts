import {getEVMFeeCurrency, getQLKChain} from '@/utils/evm-chains';

test.each([
  ['ARB', 'ARBERC20', 'eth'],
  ['matic', 'MATICERC20', 'matic'],
  ['btc', 'ETHERC20', 'eth'],
  ['constructor', 'ETHERC20', 'eth'],
])('tokens on %s are sent by %s and pay fees in %s', (chain, provider, feeCoin) => {
  expect(getQLKChain(chain)).toBe(provider);
  expect(getEVMFeeCurrency(chain)).toBe(feeCoin);
});
