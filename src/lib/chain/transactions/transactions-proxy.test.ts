import {type Hex, parseTransaction} from 'viem';
import {TransactionsProxy} from '@/lib/chain/transactions/transactions-proxy';

const Transactions = new TransactionsProxy();
const recipient = '0x3535353535353535353535353535353535353535';
const token = '0x4545454545454545454545454545454545454545';
const wallet = '0x5555555555555555555555555555555555555555';
const proposal = {
  network: 'livenet',
  recipients: [{address: recipient, amount: '1'}],
  nonce: 0,
  gasPrice: 1,
  gasLimit: 21_000,
  tokenAddress: token,
  multisigContractAddress: wallet,
};

test.each([
  ['ETH', 1, recipient],
  ['ETHERC20', 1, token],
  ['ETHMULTISIG', 1, wallet],
  ['MATIC', 137, recipient],
  ['MATICERC20', 137, token],
  ['MATICMULTISIG', 137, wallet],
  ['ARB', 42161, recipient],
  ['ARBERC20', 42161, token],
  ['BASE', 8453, recipient],
  ['BASEERC20', 8453, token],
  ['OP', 10, recipient],
  ['OPERC20', 10, token],
])('%s makes transactions of chain %i to %s', (chain, chainId, to) => {
  const tx = Transactions.create({...proposal, chain});
  expect(parseTransaction(tx as Hex)).toMatchObject({chainId, to});
  const callData = Transactions.get({chain})?.encodeData?.(proposal);
  expect(callData?.slice(0, 10)).toBe(to === token ? '0xa9059cbb' : undefined);
});

test.each(['eth', 'ARBMULTISIG', 'constructor', ''])('knows no chain "%s"', chain => {
  expect(Transactions.get({chain})).toBeUndefined();
  expect(() => Transactions.create({...proposal, chain})).toThrow(`"${chain}"`);
  expect(() => Transactions.getHash({tx: '', chain})).toThrow(`"${chain}"`);
});
