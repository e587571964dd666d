/*
 * Runs payment links through the link classes of four coins. Accepted links are checked for
 * address, amount, message and request, and must be valid for exactly one class; refused ones must
 * fail in all four. The last tests cover very long text and values that are no text.
 */
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const classes = {
  btc: QuendraLib.URI,
  bch: QuendraLibCash.URI,
  doge: QuendraLibDoge.URI,
  ltc: QuendraLibLtc.URI,
};

const legacy = '1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu';
const segwit = 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu';
/**
 * Both cash addresses stand without their prefix, because the link's scheme takes its place:
 * `bitcoincash:` or `bchtest:` is put in front where they are used.
 */
const cash = 'qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a';
const testCash = 'pr6m7j9njldwwzlg9v7v53unlr4jkmx6eyvwc0uz5t';
const doge = 'DBus3bamQjgJULBJtYXpEzDWQRwF5iwxgC';
const litecoinAddress = 'LUWPbpM43E2p7ZSh8cyTBEkvpHmr3cB8Ez';

// Each row names the class, the link, the address as it is written back, and the fields that
// should be set. A decimal comma counts as a point, so "0,5" gives 50,000,000 units, and the first
// of two amounts wins. The dogecoin amount comes to 15 * 10^18 units, more than a signed 64-bit
// integer holds.
test.each([
  ['btc', `bitcoin:${legacy}`, legacy, {}],
  [
    'btc',
    'bitcoin:mkpZhYtJu2r87Js3pDiWJDmPte2NRZ8bJV',
    'mkpZhYtJu2r87Js3pDiWJDmPte2NRZ8bJV',
    {},
  ],
  ['btc', `BITCOIN:${segwit.toUpperCase()}?AMOUNT=0.29`, segwit, {amount: 29_000_000n}],
  [
    'btc',
    `bitcoin:${legacy}?label=Shop&amount=20.3&message=50%25%20off%3F%20%C3%A4&somethingnew=1`,
    legacy,
    {amount: 2_030_000_000n, message: '50% off? ä'},
  ],
  [
    'btc',
    `bitcoin:${legacy}?amount=0,5&message=100%`,
    legacy,
    {amount: 50_000_000n, message: '100%'},
  ],
  ['btc', `bitcoin:${legacy}?amount=&r=`, legacy, {}],
  ['btc', `bitcoin:${legacy}?amount=1&amount=2`, legacy, {amount: 100_000_000n}],
  [
    'btc',
    'bitcoin:?r=https%3A%2F%2Fexample.com%2Fi%2F7%3Fa%3D1%26b%3D2',
    undefined,
    {r: 'https://example.com/i/7?a=1&b=2'},
  ],
  [
    'btc',
    `bitcoin:${legacy}?r=https://example.com/i?a=1`,
    legacy,
    {r: 'https://example.com/i?a=1'},
  ],
  ['bch', `bitcoincash:${cash}?amount=1`, `bitcoincash:${cash}`, {amount: 100_000_000n}],
  ['bch', `BCHTEST:${testCash.toUpperCase()}`, `bchtest:${testCash}`, {}],
  ['bch', 'bitcoincash:?r=https://example.com', undefined, {r: 'https://example.com'}],
  [
    'doge',
    `dogecoin:${doge}?amount=150000000000`,
    doge,
    {amount: 15_000_000_000_000_000_000n},
  ],
  ['ltc', `litecoin:${litecoinAddress}`, litecoinAddress, {}],
] as const)('%s reads %s', (coin, text, address, expected) => {
  const uri = new classes[coin](text);
  expect(uri.address?.toString()).toBe(address);
  const {amount, message, r} = uri;
  // Fields that a row leaves out must be undefined, so empty parameters such as `amount=&r=` count
  // as absent.
  expect({amount, message, r}).toEqual({
    amount: undefined,
    message: undefined,
    r: undefined,
    ...expected,
  });
  // No other coin takes it for its own.
  expect(Object.values(classes).filter(each => each.isValid(text))).toEqual([
    classes[coin],
  ]);
});

// A link without a target passes only with a non-empty `r`, so `bitcoin:?amount=1` and
// `bitcoin:?r=` both fail.
test.each([
  // Without a scheme, it is an address and no link.
  legacy,
  `bitcoin:${cash}`,
  `bitcoin:${legacy.slice(1)}`,
  `bitcoin://${legacy}`,
  `litecoin:${legacy}`,
  'bitcoin:',
  'bitcoin:?amount=1',
  'bitcoin:?r=',
  `bitcoin:${legacy}?amount=0.000000001`,
  `bitcoin:${legacy}?amount=1,000.5`,
  `bitcoin:${legacy}?amount=-1`,
  `bitcoin:${legacy}?amount=1e3`,
  `bitcoin:${legacy}?amount=one`,
  `bitcoin:${legacy}?req-somethingnew=1&amount=1`,
  // What stands behind a line break counts too.
  `bitcoin:${legacy}?message=two\nlines&amount=1`,
  // These may be meant for Bitcoin, and are handled apart.
  `bitcoincash:${legacy}`,
  'bchtest:mkpZhYtJu2r87Js3pDiWJDmPte2NRZ8bJV',
  `bitcoincash:bitcoincash:${cash}`,
  `bitcoincash:${testCash}`,
  `bchtest:${cash}`,
  '',
])('"%s" is a payment link of no coin', text => {
  for (const URI of Object.values(classes)) {
    expect(URI.isValid(text)).toBe(false);
    // `isValid` turns the constructor's error into false, so the constructor is checked for
    // throwing as well.
    expect(() => new URI(text)).toThrow();
  }
});

// The flaw stands at the very end of each text, so a pattern that backtracks heavily would show up
// as a long run time.
test.each([
  ['a target', `${'a'.repeat(100_000)}?\n`],
  ['a number', `${legacy}?amount=${'1'.repeat(100_000)}x`],
  ['a fraction', `${legacy}?amount=0.${'0'.repeat(100_000)}1`],
])('%s as long as a book is refused at once', (_, text) => {
  const start = performance.now();
  expect(classes.btc.isValid(`bitcoin:${text}`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(1000);
});

// `isValid` looks at the type before it parses, so these values give false instead of an error.
test('what is no text is no link either', () => {
  expect([undefined, null, 7, {}].some(each => classes.btc.isValid(each))).toBe(false);
});
