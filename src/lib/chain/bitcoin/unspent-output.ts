import type {AtomicAmount} from '@/lib/chain/atomic-amount';
import type {Address, AddressClass} from '@/lib/chain/bitcoin/address';
import type {Script, ScriptClass} from '@/lib/chain/bitcoin/script';
import type {OutputClass} from '@/lib/chain/bitcoin/transaction-output';
import {Unit} from '@/lib/chain/bitcoin/unit';

/** An output to spend, in the words of the wallet service or of the caller. */
export interface UnspentOutputRecord {
  txid: string;
  /** Its place in the transaction that made it; `vout` is the service's word. */
  outputIndex?: number;
  vout?: number;
  satoshis?: AtomicAmount;
  /** In whole coins; read only without `satoshis`. */
  amount?: number | string;
  address?: Address | string;
  /** Read only without `address`, from which it follows. */
  script?: Script | Uint8Array | string;
}

/** A number of coins has at most 8 decimals, so its text with 8 decimals is the exact amount. */
const wholeCoins = (amount: number | string = ''): bigint => {
  const text = typeof amount === 'number' ? amount.toFixed(8) : amount;
  if (typeof amount === 'number' && Number(text) !== amount) {
    throw new Error(`Expected an amount with at most 8 decimals, got ${amount}`);
  }
  return new Unit(text, 'coin').atomic;
};

export type UnspentOutputClass = ReturnType<typeof unspentOutputClass>;
export type UnspentOutput = InstanceType<UnspentOutputClass>;

export const unspentOutputClass = (
  Address: AddressClass,
  Script: ScriptClass,
  Output: OutputClass,
) =>
  class UnspentOutput extends Output {
    readonly txid: string;
    readonly outputIndex: number;
    readonly address?: Address;

    constructor(record: UnspentOutputRecord) {
      const {txid, satoshis, amount, script} = record;
      const address = record.address ? new Address(record.address) : undefined;
      const outputIndex = record.outputIndex ?? record.vout;
      if (!/^[0-9a-f]{64}$/i.test(txid)) {
        throw new Error(`Expected a transaction id of 64 hex digits, got "${txid}"`);
      }
      if (outputIndex === undefined || outputIndex !== outputIndex >>> 0) {
        throw new Error(`Expected the place of an output, got "${outputIndex}"`);
      }
      const ownScript = address ? Script.fromAddress(address) : script;
      if (ownScript === undefined) {
        throw new Error('An unspent output needs an address or a script');
      }
      super({script: ownScript, satoshis: satoshis ?? wholeCoins(amount)});
      this.txid = txid.toLowerCase();
      this.outputIndex = outputIndex;
      this.address = address;
    }
  };
