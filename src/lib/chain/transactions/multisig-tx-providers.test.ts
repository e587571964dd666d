import {encodeFunctionData, type Hex, parseAbi, parseTransaction} from 'viem';
import {MultisigAbi} from '@/lib/chain/evm/multisig-abi';
import {
  ETHMULTISIGTxProvider,
  MATICMULTISIGTxProvider,
} from '@/lib/chain/transactions/multisig-tx-providers';

const wallet = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
const owner = '0xfB6916095ca1df60bB79Ce92cE3Ea74c37c5d359';
const other = '0xdbF03B407c01E7cD3CBea99509d93f8DDDC8C6FB';
const provider = new ETHMULTISIGTxProvider();
const options = {multisigContractAddress: wallet};

const encode = (functionName: string, ...args: unknown[]): Hex =>
  encodeFunctionData({
    abi: parseAbi(MultisigAbi.map(signature => `function ${signature}`)),
    functionName,
    args,
  });
const submitted = (functionName: string, ...args: unknown[]): Hex =>
  encode('submitTransaction', wallet, 0n, encode(functionName, ...args));

test.each([
  [
    'instantiate',
    provider.instantiateEncodeData({
      addresses: [owner, other],
      requiredConfirmations: '2',
      multisigGnosisContractAddress: wallet,
      dailyLimit: 2n ** 70n,
    }),
    encode('create', [owner, other], 2n, 2n ** 70n),
  ],
  [
    'add',
    provider.addOwnerEncodeData({...options, newOwnerAddress: owner}),
    submitted('addOwner', owner),
  ],
  [
    'remove',
    provider.removeOwnerEncodeData({...options, newOwnerAddress: owner}),
    submitted('removeOwner', owner),
  ],
  [
    'replace',
    provider.replaceOwnerEncodeData({
      ...options,
      oldOwnerAddress: owner,
      newOwnerAddress: other,
    }),
    submitted('replaceOwner', owner, other),
  ],
  [
    'requirement',
    provider.changeRequirementEncodedData({...options, requiredConfirmations: 3}),
    submitted('changeRequirement', 3n),
  ],
  [
    'daily limit',
    provider.changeDailyLimitEncodedData({...options, dailyLimit: 1e21}),
    submitted('changeDailyLimit', 10n ** 21n),
  ],
  [
    'confirm',
    provider.confirmTransactionEncodeData({...options, transactionId: 0}),
    encode('confirmTransaction', 0n),
  ],
  [
    'revoke',
    provider.revokeConfirmationEncodeData({...options, transactionId: 5}),
    encode('revokeConfirmation', 5n),
  ],
  [
    'execute',
    provider.executeTransactionEncodeData({...options, transactionId: '5'}),
    encode('executeTransaction', 5n),
  ],
  [
    'submit a plain payment',
    provider.submitEncodeData({...options, recipients: [{address: other, amount: '7'}]}),
    encode('submitTransaction', other, 7n, '0x'),
  ],
  [
    'submit a call',
    provider.submitEncodeData({
      ...options,
      recipients: [{address: other, amount: 0}],
      data: '0x010203',
    }),
    encode('submitTransaction', other, 0n, '0x010203'),
  ],
])('%s: the call data is that of another library', (_name, data, expected) => {
  expect(data).toBe(expected);
});

test.each([
  [1, provider],
  [137, new MATICMULTISIGTxProvider()],
])(
  'chain %i: a transaction only ever calls the wallet, without money',
  (chainId, chainProvider) => {
    const tx = chainProvider.create({
      ...options,
      network: 'livenet',
      recipients: [{address: other, amount: 100, data: '0x02'}],
      contractAddress: other,
      nonce: 1,
      gasPrice: 1,
      gasLimit: 200_000,
      data: '0x01',
    });
    expect(parseTransaction(tx as Hex)).toEqual({
      type: 'legacy',
      chainId,
      nonce: 1,
      gasPrice: 1n,
      gas: 200_000n,
      to: wallet.toLowerCase(),
      data: '0x01',
    });
  },
);
