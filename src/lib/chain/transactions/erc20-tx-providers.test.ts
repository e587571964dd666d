/*
 * Checks token payments against viem as an independent encoder and parser. Each chain's provider
 * must produce the same transfer call under its own chain id. Payments to several recipients go
 * through a contract instead, and a missing token address must stop the payment.
 */
import {
  decodeFunctionData,
  encodeFunctionData,
  erc20Abi,
  type Hex,
  parseAbi,
  parseTransaction,
} from 'viem';
import {
  ARBERC20TxProvider,
  BASEERC20TxProvider,
  ERC20TxProvider,
  MATICERC20TxProvider,
  OPERC20TxProvider,
} from '@/lib/chain/transactions/erc20-tx-providers';

const tokenAddress = '0xA0b86991c6218b36c1d19D4a2e9Eb0cE3606eB48';
const to = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
/**
 * This gas limit is only the fallback: the 65000 at the recipient below must win.
 */
const account = {network: 'livenet', nonce: 0, gasPrice: 1, gasLimit: 90_000};
/**
 * The amount is text because a JavaScript number can't hold it exactly.
 */
const recipients = [{address: to, amount: '12345678901234567890'}];
const transfer = encodeFunctionData({
  abi: erc20Abi,
  functionName: 'transfer',
  args: [to, 12_345_678_901_234_567_890n],
});

test.each([
  [1, ERC20TxProvider],
  [137, MATICERC20TxProvider],
  [42161, ARBERC20TxProvider],
  [8453, BASEERC20TxProvider],
  [10, OPERC20TxProvider],
])(
  'chain %i: the token moves to the recipient, and no coin with it',
  (chainId, Provider) => {
    const provider = new Provider();
    expect(provider.encodeData({recipients, tokenAddress})).toBe(transfer);
    // Call data or a contract from elsewhere may pay somebody else.
    const foreign = {data: '0xdeadbeef', contractAddress: `0x${'66'.repeat(20)}`};
    const tx = provider.create({
      ...account,
      ...foreign,
      recipients: recipients.map(recipient => ({
        ...recipient,
        ...foreign,
        gasLimit: 65_000,
      })),
      tokenAddress,
    });
    // No value is expected, so a transaction that also moves coins fails here. The address is in
    // lower case because its bytes carry no checksum.
    expect(parseTransaction(tx as Hex)).toEqual({
      type: 'legacy',
      chainId,
      nonce: 0,
      gasPrice: 1n,
      gas: 65_000n,
      to: tokenAddress.toLowerCase(),
      data: transfer,
    });
  },
);

// With two recipients the contract address counts, unlike in the test above with one.
test('a multi-send contract hands out the tokens', () => {
  const contractAddress = `0x${'12'.repeat(20)}`;
  const tx = parseTransaction(
    new ERC20TxProvider().create({
      ...account,
      recipients: [...recipients, {address: tokenAddress, amount: 7}],
      tokenAddress,
      contractAddress,
    }) as Hex,
  );
  expect(tx.to).toBe(contractAddress);
  expect(tx.value).toBeUndefined();
  const abi = parseAbi([
    'function disperseToken(address token, address[] to, uint256[] values)',
  ]);
  // viem gives addresses back with their checksum, so they match the mixed-case constants.
  expect(decodeFunctionData({abi, data: tx.data ?? '0x'}).args).toEqual([
    tokenAddress,
    [to, tokenAddress],
    [12_345_678_901_234_567_890n, 7n],
  ]);
});

// Falling back to a plain coin payment would move the wrong asset.
test('without the token there is no payment', () => {
  expect(() => new ERC20TxProvider().create({...account, recipients})).toThrow(
    "the address of the token's contract",
  );
});
