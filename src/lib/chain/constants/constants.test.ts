import {Constants} from '@/lib/chain/constants/constants';
import {TOKEN_OPTS} from '@/lib/chain/constants/token-opts';
import {isEvmAddress} from '@/lib/chain/evm/evm-address';

test('every token stands under its own address, which has no mistake', () => {
  const rows = Object.values(TOKEN_OPTS).flatMap(table => Object.entries(table));
  expect(rows).toHaveLength(31);
  for (const [key, {address}] of rows) {
    expect(address).toBe(key);
    expect(isEvmAddress(address)).toBe(true);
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
