/*
 * Compares the script commands by name with those of bitcoinjs-lib, then checks five Bitcoin Cash
 * codes and the error for a misspelt name.
 */
import {opcodes} from 'bitcoinjs-lib';
import {OPCODES, opcode} from '@/lib/chain/bitcoin/opcodes';

test('commands have the codes that another library gives them', () => {
  const own = Object.entries(OPCODES).filter(([name]) => name in opcodes);
  // Without a fixed count, names that stop matching would drop out of the comparison unnoticed.
  expect(own).toHaveLength(108);
  for (const [name, code] of own) {
    expect([name, code]).toEqual([name, Reflect.get(opcodes, name)]);
  }
  // Those that Bitcoin Cash has added or changed.
  const cash = ['SPLIT', 'NUM2BIN', 'BIN2NUM', 'CHECKDATASIG', 'CHECKDATASIGVERIFY'];
  expect(cash.map(name => opcode(`OP_${name}`))).toEqual([0x7f, 0x80, 0x81, 0xba, 0xbb]);
  expect(() => opcode('OP_CHEKSIG')).toThrow('There is no script command OP_CHEKSIG');
});
