/*
 * Checks which token code, fee coin and layer-2 answer the lookups give for a chain code in either
 * letter case; "constructor" shows that a name every object inherits falls back to ETHERC20 and
 * eth.
 */
import {getEVMFeeCurrency, getQLKChain, isL2NoSideChainNetwork} from '@/utils/evm-chains';

test.each([
  // chain         tokens sent by  fees  layer 2
  ['eth', 'ETHERC20', 'eth', false],
  ['MATIC', 'MATICERC20', 'matic', false],
  ['ARB', 'ARBERC20', 'eth', true],
  ['base', 'BASEERC20', 'eth', true],
  ['op', 'OPERC20', 'eth', true],
  ['constructor', 'ETHERC20', 'eth', false],
])('%s', (chain, provider, feeCoin, isLayer2) => {
  expect(getQLKChain(chain)).toBe(provider);
  expect(getEVMFeeCurrency(chain)).toBe(feeCoin);
  expect(isL2NoSideChainNetwork(chain)).toBe(isLayer2);
});
