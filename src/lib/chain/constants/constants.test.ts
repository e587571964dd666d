/*
 * Holds the token tables and the units to each other, so that a token's decimals and its
 * currency's unit cannot drift apart. It also pins how tokens are looked up and in which order the
 * constants stand.
 */
import {Constants} from '@/lib/chain/constants/constants';
import {TOKEN_OPTS} from '@/lib/chain/constants/token-opts';
import {UNITS} from '@/lib/chain/constants/units';
import {isEvmAddress} from '@/lib/chain/evm/evm-address';

test('every token has a sound address and the decimals of its unit', () => {
  const rows = Object.values(TOKEN_OPTS).flatMap(table => Object.entries(table));
  // Object.fromEntries lets a later row replace an earlier one with the same address, so a doubled
  // address shows only in this count.
  expect(rows).toHaveLength(31);
  for (const [key, {address, symbol, decimals}] of rows) {
    expect(address).toBe(key);
    expect(isEvmAddress(address)).toBe(true);
    // USDC.e has no unit of its own and is counted as usdc, so its 6 decimals must match 1e6.
    const unit = UNITS[symbol.toLowerCase().replace('usdc.e', 'usdc')];
    expect([symbol, unit?.toSatoshis]).toEqual([symbol, 10 ** decimals]);
  }
});

test('tokens are found by the exact text of their address only', () => {
  const address = '0x6c3ea9036406852006290770BEdFcAbA0e23A0e8';
  expect(Constants.ETH_TOKEN_OPTS[address]?.symbol).toBe('PYUSD');
  expect(Constants.ETH_TOKEN_OPTS[address.toLowerCase()]).toBeUndefined();
});

test('the constants stand in their order', () => {
  expect(Object.keys(Constants).join(' ')).toBe(
    'ETH_TOKEN_OPTS MATIC_TOKEN_OPTS ARB_TOKEN_OPTS BASE_TOKEN_OPTS OP_TOKEN_OPTS UNITS FEE_MINIMUMS EVM_CHAIN_ID_TO_CHAIN EVM_CHAIN_NETWORK_TO_CHAIN_ID',
  );
});
