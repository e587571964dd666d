/*
 * Checks which payment links and addresses the EVM validators accept. All five share one address
 * format, so the scheme of a link is what tells the chains apart.
 */
import {
  ArbValidation,
  BaseValidation,
  EthValidation,
  MaticValidation,
  OpValidation,
} from '@/lib/chain/validation/evm-validation';

const ADDRESS = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
const validators = {
  ethereum: new EthValidation(),
  matic: new MaticValidation(),
  arb: new ArbValidation(),
  base: new BaseValidation(),
  op: new OpValidation(),
};

// Offers each scheme's link to all five validators and expects just the one of that name to accept
// it.
test.each(Object.keys(validators))('%s: links belong to this chain alone', scheme => {
  const accepting = Object.entries(validators).filter(([, validator]) =>
    validator.validateUri(`${scheme}:${ADDRESS}?value=1`),
  );
  expect(accepting.map(([name]) => name)).toEqual([scheme]);
});

// The lower-case address passes, while changing the case of a single letter breaks the checksum
// that mixed case carries. Empty values pass as if absent, and parameter names count in any case,
// so VALUE=0x10 is still refused.
test.each([
  [`ethereum:${ADDRESS}`, true],
  [`ETHEREUM:${ADDRESS.toLowerCase()}?value=1000000000000000000&gasPrice=1`, true],
  ['', false],
  [ADDRESS, false],
  ['ethereum:', false],
  ['ethereum:?value=1', false],
  [`ethereum:${ADDRESS.replace('aA', 'AA')}`, false],
  [`ethereum:${ADDRESS}?value=&label=1e5&gasprice=`, true],
  // Read up to the first letter or point, these are 2 wei, none, and a gas price of 1.
  [`ethereum:${ADDRESS}?value=2.014e18`, false],
  [`ethereum:${ADDRESS}?gas=1&VALUE=0x10`, false],
  [`ethereum:${ADDRESS}?value=1&gasPrice=1e9`, false],
  // Whoever takes only the address from these would pay on the wrong chain, or a contract.
  [`ethereum:${ADDRESS}@137?value=1`, false],
  [`ethereum:${ADDRESS}/transfer?address=${ADDRESS}&uint256=1`, false],
  [`ethereum:pay-${ADDRESS}`, false],
])('"%s" is a payment link: %s', (uri, expected) => {
  expect(validators.ethereum.validateUri(uri)).toBe(expected);
});

// The network name makes no difference, but an empty address fails on either.
test('addresses are the same on all networks', () => {
  expect(validators.op.validateAddress('livenet', ADDRESS)).toBe(true);
  expect(validators.op.validateAddress('testnet', ADDRESS)).toBe(true);
  expect(validators.op.validateAddress('livenet', '')).toBe(false);
});
