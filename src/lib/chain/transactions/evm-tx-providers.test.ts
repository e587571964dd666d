import {secp256k1} from '@noble/curves/secp256k1.js';
import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {
  decodeFunctionData,
  getAddress,
  type Hex,
  keccak256,
  parseAbi,
  parseTransaction,
  serializeTransaction,
} from 'viem';
import {privateKeyToAccount} from 'viem/accounts';
import {
  ARBTxProvider,
  BASETxProvider,
  ETHTxProvider,
  MATICTxProvider,
  OPTxProvider,
} from '@/lib/chain/transactions/evm-tx-providers';
import type {CreateOptions} from '@/lib/chain/transactions/provider';

const provider = new ETHTxProvider();
const to = '0x3535353535353535353535353535353535353535';
const options = (changes: Partial<CreateOptions> = {}): CreateOptions => ({
  network: 'livenet',
  recipients: [{address: to, amount: '1000000000000000000'}],
  nonce: 9,
  gasPrice: 20_000_000_000,
  gasLimit: 21_000,
  ...changes,
});
const pay = (amount: CreateOptions['recipients'][number]['amount']) =>
  options({recipients: [{address: to, amount}]});
const key = {privKey: '46'.repeat(32), pubKey: ''};
/** The same "random" hex digits in every run. */
const digits = (name: string, length = 64): string =>
  bytesToHex(sha256(utf8ToBytes(name))).slice(0, length);

// The example of EIP-155.
const UNSIGNED =
  '0xec098504a817c800825208943535353535353535353535353535353535353535880de0b6b3a764000080018080';
const R = '28ef61340bd939bc2195fe537567866003e1a15d3c71ff63e1590620aa636276';
const S = '67cbe9d8997f761aecb703304b3800ccf555c9f3dc64214b297fb1966a3b6d83';
const SIGNED = `0xf86c098504a817c800825208943535353535353535353535353535353535353535880de0b6b3a76400008025a0${R}a0${S}`;

test("the standard's example is built, signed and hashed", () => {
  expect(provider.create(options())).toBe(UNSIGNED);
  const signature = provider.getSignature({tx: UNSIGNED, key});
  expect(signature).toBe(`0x${R}${S}1b`);
  expect(provider.applySignature({tx: UNSIGNED, signature})).toBe(SIGNED);
  expect(provider.sign({tx: UNSIGNED, key})).toBe(SIGNED);
  expect(provider.getHash({tx: SIGNED})).toBe(keccak256(SIGNED as Hex));
});

test('any payment on any chain is the one that another library builds and signs', async () => {
  const chains = [
    {chainProvider: provider, main: 1, test: 11155111},
    {chainProvider: new MATICTxProvider(), main: 137, test: 80002},
    {chainProvider: new ARBTxProvider(), main: 42161, test: 421614},
    {chainProvider: new BASETxProvider(), main: 8453, test: 84532},
    {chainProvider: new OPTxProvider(), main: 10, test: 11155420},
  ];
  for (const {chainProvider, main, test} of chains) {
    const networks = {mainnet: main, livenet: main, testnet: test, regtest: test};
    for (const [network, chainId] of Object.entries(networks)) {
      for (let round = 0; round < 12; round += 1) {
        const name = `${chainId} ${network} ${round}`;
        // Now and then a key with a leading zero byte, and amounts and data of all lengths.
        const privKey = digits(`key ${name}`, round % 5 ? 64 : 62).padStart(64, '0');
        const address = getAddress(`0x${digits(`to ${name}`, 40)}`);
        const amount = BigInt(`0x0${digits(`amount ${name}`, round * 3)}`);
        const data: Hex = `0x${digits(`data ${name}`, 2).repeat(round * 9)}`;
        const gasPrice = BigInt(`0x1${digits(`price ${name}`, round % 12)}`);
        const gasLimit = 21_000 + round ** 4;
        const tx = chainProvider.create({
          network,
          recipients: [{address, amount, data, gasLimit}],
          nonce: round * 51,
          gasPrice,
        });
        const transaction = {
          type: 'legacy',
          chainId,
          nonce: round * 51,
          gasPrice,
          gas: BigInt(gasLimit),
          to: address,
          value: amount,
          data,
        } as const;
        expect(tx).toBe(serializeTransaction(transaction));
        const signed = chainProvider.sign({tx, key: {privKey, pubKey: ''}});
        const account = privateKeyToAccount(`0x${privKey}`);
        expect(signed).toBe(await account.signTransaction(transaction));
        expect(chainProvider.getHash({tx: signed})).toBe(keccak256(signed as Hex));
      }
    }
  }
});

test.each([
  [0, undefined],
  ['1', 1n],
  [2n ** 64n + 1n, 2n ** 64n + 1n],
  [1.5e21, 1_500_000_000_000_000_000_000n],
  // As these numbers are written and shown, not as the nearest doubles: they lie below.
  [1_234_567_890_123_456_800, 1_234_567_890_123_456_800n],
  [1e23, 10n ** 23n],
  [2n ** 256n - 1n, 2n ** 256n - 1n],
])('the amount %s is paid exactly', (amount, value) => {
  expect(parseTransaction(provider.create(pay(amount)) as Hex).value).toBe(value);
});

test.each<[string, CreateOptions, string]>([
  ['too large an amount', pay(2n ** 256n), 'below 2^256'],
  ['an amount that lost its digits', pay('1.5e+21'), 'whole number of atomic units'],
  ['a negative amount', pay(-1), 'whole number of atomic units'],
  ['a negative bigint', pay(-1n), 'whole number of atomic units'],
  ['an unknown network', options({network: 'constructor'}), 'ETH has no network'],
  ['no network', options({network: undefined}), 'ETH has no network'],
  ['no nonce', options({nonce: undefined}), 'nonce as a whole number, got undefined'],
  ['a nonce that is no number', options({nonce: Number.NaN}), 'nonce as a whole number'],
  ['no gas price', options({gasPrice: undefined}), 'gas price above zero'],
  ['no gas limit', options({gasLimit: undefined}), 'gas limit above zero'],
  ['no gas', options({gasLimit: 0}), 'gas limit above zero'],
  ['nobody to pay', options({recipients: []}), 'Expected one recipient, got 0'],
  [
    'recipients who would get nothing',
    options({recipients: [...options().recipients, ...options().recipients]}),
    'Expected one recipient, got 2',
  ],
  // It would create a contract and lose the money there.
  ['no address', options({recipients: [{address: '', amount: 1}]}), 'an EVM address'],
  [
    'a wrong letter in the address',
    options({
      recipients: [{address: '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAeD', amount: 1}],
    }),
    'an EVM address',
  ],
  ['call data that is no hex text', options({data: 'hello'}), 'call data as hex text'],
])('%s is refused', (_name, wrong, message) => {
  expect(() => provider.create(wrong)).toThrow(message);
});

test("the recipient's own gas limit and call data go before those of the whole payment", () => {
  const own = {address: to, amount: 0, data: '0x01', gasLimit: 50_000};
  const all = {data: '0x02', gasLimit: 60_000};
  const read = (changes: Partial<CreateOptions>) =>
    parseTransaction(provider.create(options({...all, ...changes})) as Hex);
  expect(read({recipients: [own]})).toMatchObject({data: '0x01', gas: 50_000n});
  expect(read({})).toMatchObject({data: '0x02', gas: 60_000n});
});

test('a multi-send contract gets the exact sum and the list of all recipients', () => {
  const contractAddress = `0x${'12'.repeat(20)}`;
  const recipients = [
    {address: to, amount: '9007199254740993'},
    {address: contractAddress, amount: 2n ** 64n},
  ];
  const tx = parseTransaction(
    provider.create(options({recipients, contractAddress})) as Hex,
  );
  expect(tx.to).toBe(contractAddress);
  expect(tx.value).toBe(9_007_199_254_740_993n + 2n ** 64n);
  const abi = parseAbi(['function disperseEther(address[] to, uint256[] values)']);
  expect(decodeFunctionData({abi, data: tx.data ?? '0x'}).args).toEqual([
    recipients.map(({address}) => address),
    [9_007_199_254_740_993n, 2n ** 64n],
  ]);
});

test('a contract that a server names gets no money for a single recipient', () => {
  const contractAddress = `0x${'66'.repeat(20)}`;
  expect(provider.create(options({contractAddress}))).toBe(UNSIGNED);
});

test.each(['00', '1b', '1B', '25', '0025'])('a signature may end with %s', v => {
  expect(provider.applySignature({tx: UNSIGNED, signature: `0x${R}${S}${v}`})).toBe(
    SIGNED,
  );
});

const highS = (secp256k1.Point.Fn.ORDER - BigInt(`0x${S}`)).toString(16);

test.each([
  ['nothing', '0x', 'r, s and v'],
  ['a signature without v', `0x${R}${S}`, 'r, s and v'],
  ['a signature for another chain', `0x${R}${S}0135`, 'not for the chain 1'],
  ['the larger s', `0x${R}${highS}1c`, 'out of range'],
  ['a zero for r', `0x${'0'.repeat(64)}${S}1b`, 'out of range'],
  ['an r beyond the curve', `0x${'f'.repeat(64)}${S}1b`, 'out of range'],
])('%s is refused', (_name, signature, message) => {
  expect(() => provider.applySignature({tx: UNSIGNED, signature})).toThrow(message);
});

test('only an unsigned transaction of its own chain is signed', () => {
  const polygon = new MATICTxProvider().create(options());
  expect(() => provider.getSignature({tx: polygon, key})).toThrow('got chain id 137');
  expect(() => provider.getSignature({tx: SIGNED, key})).toThrow('signed already');
  expect(() => provider.getHash({tx: UNSIGNED})).toThrow('Only a signed transaction');
  // From before chain ids: it would count on every chain.
  const anyChain = serializeTransaction({type: 'legacy', to, value: 1n});
  expect(() => provider.getSignature({tx: anyChain, key})).toThrow('names its chain');
});

test('no error shows the private key', () => {
  const privKey = `${key.privKey.slice(0, -1)}x`;
  let message = '';
  try {
    provider.getSignature({tx: UNSIGNED, key: {...key, privKey}});
  } catch (error) {
    message = String(error);
  }
  expect(message).toBe('Error: Expected a private key of 64 hex digits');
});
