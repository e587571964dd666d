/*
 * Runs samples of addresses and links past every chain code, so that a validator accepting another
 * chain's format shows up. Further tests cover plain text, the network of an address and unknown
 * codes.
 */
import {ValidationProxy} from '@/lib/chain/validation/validation-proxy';

const Validation = new ValidationProxy();
const CHAINS = 'BTC BCH ETH XRP DOGE LTC MATIC ARB BASE OP'.split(' ');
const EVM_ADDRESS = '0x9858EfFD232B4033E47d90003D41EC34EcaEda94';

// The last two columns list the chains that accept the address and those that accept the link. An
// EVM address suits five chains, yet its link only one.
test.each([
  ['bitcoin', 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu', 'BTC', 'BTC'],
  ['bitcoincash', 'qqyx49mu0kkn9ftfj6hje6g2wfer34yfnq5tahq3q6', 'BCH', 'BCH'],
  ['dogecoin', 'DBus3bamQjgJULBJtYXpEzDWQRwF5iwxgC', 'DOGE', 'DOGE'],
  ['litecoin', 'LUWPbpM43E2p7ZSh8cyTBEkvpHmr3cB8Ez', 'LTC', 'LTC'],
  ['ripple', 'rHsMGQEkVNJmpGWs8XUBoTBiAAbwxZN5v3', 'XRP', 'XRP'],
  ['ethereum', EVM_ADDRESS, 'ETH MATIC ARB BASE OP', 'ETH'],
  ['matic', EVM_ADDRESS, 'ETH MATIC ARB BASE OP', 'MATIC'],
  ['arb', EVM_ADDRESS, 'ETH MATIC ARB BASE OP', 'ARB'],
  ['base', EVM_ADDRESS, 'ETH MATIC ARB BASE OP', 'BASE'],
  ['op', EVM_ADDRESS, 'ETH MATIC ARB BASE OP', 'OP'],
])('%s:%s', (scheme, address, addressOf, uriOf) => {
  // Joins the accepting codes in the order of CHAINS, so the expected lists must keep that order
  // too.
  const accepting = (test: (chain: string) => boolean) => CHAINS.filter(test).join(' ');
  expect(accepting(chain => Validation.validateAddress(chain, 'livenet', address))).toBe(
    addressOf,
  );
  expect(accepting(chain => Validation.validateUri(chain, `${scheme}:${address}`))).toBe(
    uriOf,
  );
  // Asks again with the code in lower case, which must find the same validator.
  const [first = ''] = addressOf.split(' ');
  expect(Validation.validateAddress(first.toLowerCase(), 'livenet', address)).toBe(true);
});

test.each(['', 'hello', 'https://example.com', '\u{1f600}', '1'.repeat(10_000)])(
  'ordinary text is nothing on any chain: %.20s',
  text => {
    for (const chain of CHAINS) {
      expect(Validation.validateAddress(chain, 'livenet', text)).toBe(false);
      expect(Validation.validateUri(chain, text)).toBe(false);
    }
  },
);

// Unlike the EVM and XRP validators, the Bitcoin one does heed the network.
test('an address is for one network', () => {
  const address = 'tb1q6rz28mcfaxtmd6v789l9rrlrusdprr9pqcpvkl';
  expect(Validation.validateAddress('btc', 'testnet', address)).toBe(true);
  expect(Validation.validateAddress('btc', 'livenet', address)).toBe(false);
});

// An unknown chain throws rather than returning false, and the message quotes the code as given,
// even an empty one.
test.each(['constructor', 'DOT', ''])('knows no chain "%s"', chain => {
  expect(() => Validation.validateUri(chain, '')).toThrow(`"${chain}"`);
  expect(() => Validation.validateAddress(chain, 'livenet', '')).toThrow(`"${chain}"`);
});
