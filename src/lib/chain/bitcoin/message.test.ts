/*
 * Signs and verifies texts with the Bitcoin classes: first a fixed text, key and signature, then
 * other forms of key and address, and last a table of inputs that verify has to turn down. Each
 * row of that table changes one part of the good set at the top.
 */
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import {messageClass} from '@/lib/chain/bitcoin/message';

const {Address, PrivateKey} = QuendraLib;
const Message = messageClass(Address);

const message = new Message('This is an example of a signed message.');
const key = new PrivateKey('L4rK1yDtCWekvXuE6oXD9jCYfFNV2cWRpVuPLBcCU2z8TrisoyY1');
const address = '1F3sAm6ZtwLAUnj7d38pGFxtP3RVEvtsbV';
const signature =
  'H9L5yLFjti0QTHhPyFrZCT1V/MMnBtXKmoiKDZ78NDBjERki6ZTQZdSMCtkgoNmp17By9ItJr8o7ChX0XxY91nk=';

test('a published signature', () => {
  // Comparing the exact text works because signing draws no random number: the same key and text
  // give the same signature.
  expect(message.sign(key)).toBe(signature);
  expect(message.verify(address, signature)).toBe(true);
});

test('the owner of every kind of address can sign', () => {
  const uncompressed = new PrivateKey(
    '5HueCGU8rMjxEXxiPuD5BDku4MkFqeZyd4dZ1jvhTVqvbTLvyTJ',
  );
  // The two letters take 2 and 3 bytes in UTF-8, so 200 pairs make 1000 bytes, too many for a
  // length written in one byte.
  const long = new Message('ä€'.repeat(200));
  expect(long.verify(uncompressed.publicKey.toAddress(), long.sign(uncompressed))).toBe(
    true,
  );
  expect(long.verify(new Address(key.publicKey, 'testnet'), long.sign(key))).toBe(true);
  expect(
    long.verify(new Address(key.publicKey, 'livenet', 'P2WPKH'), long.sign(key)),
  ).toBe(true);
});

test.each([
  [
    'another text',
    new Message('this is an example of a signed message.'),
    address,
    signature,
  ],
  [
    'another address',
    message,
    new PrivateKey().publicKey.toAddress().toString(),
    signature,
  ],
  ['the address of a script', message, '3CWFddi6m4ndiGyKqzYvsFYagqDLPVMTzC', signature],
  ['a changed signature', message, address, signature.replace('H9', 'H8')],
  [
    'the signature of an uncompressed key',
    message,
    address,
    signature.replace('H9', 'G9'),
  ],
  ['an unknown first byte', message, address, signature.replace('H9', 'A9')],
  ['a signature that is cut off', message, address, signature.slice(0, 40)],
  ['no base64 text', message, address, 'signed, Satoshi'],
  ['nothing', message, address, ''],
])('%s proves nothing', (_, text, owner, proof) => {
  // H9 decodes to a first byte of 31, 4 above the start at 27: a compressed key. G9 gives 27, the
  // uncompressed form, A9 gives 3, which is below the range, and H8 keeps 31 but alters the second
  // byte.
  expect(text.verify(owner, proof)).toBe(false);
});
