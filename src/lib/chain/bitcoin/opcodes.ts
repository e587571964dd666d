/** Consecutive codes from the first one on. */
const sequence = (first: number, names: string): [string, number][] =>
  names.split(' ').map((name, at) => [`OP_${name}`, first + at]);

/** The commands of the script language by name. */
export const OPCODES: Readonly<Record<string, number>> = Object.fromEntries([
  ['OP_0', 0x00],
  ...sequence(0x4c, 'PUSHDATA1 PUSHDATA2 PUSHDATA4 1NEGATE RESERVED'),
  ...sequence(0x51, '1 2 3 4 5 6 7 8 9 10 11 12 13 14 15 16'),
  ...sequence(0x61, 'NOP VER IF NOTIF VERIF VERNOTIF ELSE ENDIF VERIFY RETURN'),
  ...sequence(
    0x6b,
    'TOALTSTACK FROMALTSTACK 2DROP 2DUP 3DUP 2OVER 2ROT 2SWAP IFDUP DEPTH',
  ),
  ...sequence(0x75, 'DROP DUP NIP OVER PICK ROLL ROT SWAP TUCK'),
  // Bitcoin has switched some of these off; Bitcoin Cash uses them, partly with a new meaning.
  ...sequence(0x7e, 'CAT SPLIT NUM2BIN BIN2NUM SIZE'),
  ...sequence(0x83, 'INVERT AND OR XOR EQUAL EQUALVERIFY RESERVED1 RESERVED2'),
  ...sequence(0x8b, '1ADD 1SUB 2MUL 2DIV NEGATE ABS NOT 0NOTEQUAL'),
  ...sequence(0x93, 'ADD SUB MUL DIV MOD LSHIFT RSHIFT BOOLAND BOOLOR NUMEQUAL'),
  ...sequence(0x9d, 'NUMEQUALVERIFY NUMNOTEQUAL LESSTHAN GREATERTHAN LESSTHANOREQUAL'),
  ...sequence(0xa2, 'GREATERTHANOREQUAL MIN MAX WITHIN'),
  ...sequence(0xa6, 'RIPEMD160 SHA1 SHA256 HASH160 HASH256 CODESEPARATOR'),
  ...sequence(0xac, 'CHECKSIG CHECKSIGVERIFY CHECKMULTISIG CHECKMULTISIGVERIFY'),
  ...sequence(0xb0, 'NOP1 CHECKLOCKTIMEVERIFY CHECKSEQUENCEVERIFY NOP4 NOP5 NOP6 NOP7'),
  ...sequence(0xb7, 'NOP8 NOP9 NOP10 CHECKDATASIG CHECKDATASIGVERIFY REVERSEBYTES'),
]);

/** The code of a command; a misspelt name must not end up in a script. */
export const opcode = (name: string): number => {
  const code = OPCODES[name];
  if (code === undefined) throw new Error(`There is no script command ${name}`);
  return code;
};
