import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import {type AtomicAmount, atomicAmount} from '@/lib/chain/atomic-amount';
import type {Address, AddressClass, PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import type {Coin, Network} from '@/lib/chain/bitcoin/coins';
import type {Ecdsa} from '@/lib/chain/bitcoin/ecdsa';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {hashedKey} from '@/lib/chain/bitcoin/output-lock';
import type {PrivateKey} from '@/lib/chain/bitcoin/private-key';
import {readWhole} from '@/lib/chain/bitcoin/read-whole';
import type {Schnorr} from '@/lib/chain/bitcoin/schnorr';
import type {Script, ScriptClass} from '@/lib/chain/bitcoin/script';
import {type Sighash, sighash} from '@/lib/chain/bitcoin/sighash';
import {defaultSighash} from '@/lib/chain/bitcoin/signature';
import {signingMethods} from '@/lib/chain/bitcoin/signing-methods';
import {
  checkAmounts,
  type SerializeOptions,
} from '@/lib/chain/bitcoin/transaction-checks';
import {
  readTransaction,
  type TransactionFields,
  virtualSize,
  writeTransaction,
} from '@/lib/chain/bitcoin/transaction-codec';
import {
  checkSigtype,
  type Input,
  type InputSignature,
  inputClass,
} from '@/lib/chain/bitcoin/transaction-input';
import {
  type Output,
  type OutputRecord,
  outputClass,
} from '@/lib/chain/bitcoin/transaction-output';
import {
  type UnspentOutput,
  type UnspentOutputRecord,
  unspentOutputClass,
} from '@/lib/chain/bitcoin/unspent-output';

type FeeRule = {readonly fixed: bigint} | {readonly perKb: bigint};

const FINAL_SEQUENCE = 0xffffffff;
/** The highest number that lets a payment be replaced by one with a higher fee. */
const REPLACEABLE_SEQUENCE = 0xfffffffd;

const total = (outputs: readonly Output[]): bigint =>
  outputs.reduce((sum, {satoshis}) => sum + satoshis, 0n);

/** Test networks share their base58 addresses, so such an address may be meant for either. */
const isAddressOf = (network: Network, {type, network: own}: Address): boolean =>
  type === 'pubkeyhash' || type === 'scripthash'
    ? network[type] === own[type]
    : network.bech32 === own.bech32;

const publicKeyBytes = (key: string | PublicKeyBytes): Uint8Array =>
  typeof key === 'string' ? hexToBytes(key) : key.toBuffer();

const spends =
  ({txid, outputIndex}: UnspentOutput) =>
  (input: Input): boolean =>
    input.prevTxId === txid && input.outputIndex === outputIndex;

interface Parts {
  Address: AddressClass;
  Script: ScriptClass;
  ECDSA: Ecdsa;
  /** Bitcoin Cash only. */
  Schnorr?: Schnorr;
}

export type TransactionClass = ReturnType<typeof transactionClass>;
export type Transaction = InstanceType<TransactionClass>;

/** The transactions of one coin. */
export const transactionClass = (
  coin: Coin,
  {Address, Script, ECDSA, Schnorr}: Parts,
) => {
  const Output = outputClass(Script);
  const UnspentOutput = unspentOutputClass(Address, Script, Output);
  const methods = signingMethods(ECDSA, Schnorr);
  const Input = inputClass(coin, Script, methods);

  /**
   * Built up step by step, each of which returns the transaction. A step that comes after the
   * signatures takes them away, because they cover everything.
   */
  return class Transaction implements TransactionFields {
    static readonly Output = Output;
    static readonly UnspentOutput = UnspentOutput;
    static readonly sighash = sighash;

    version = 2;
    inputs: readonly Input[] = [];
    /** The payments, and the change where there is any. */
    outputs: readonly Output[] = [];
    changeIndex?: number;
    lockTime = 0;

    private payments: readonly Output[] = [];
    private changeScript?: Script;
    /** Where sorting has put the change; without that it comes last. */
    private changePlace?: number;
    private feeRule?: FeeRule;
    private sequenceNumber = FINAL_SEQUENCE;
    /** Those that all addresses so far may belong to. */
    private networks: readonly Network[] = Object.values(coin.networks);
    private sighashes?: Sighash;

    /** A new transaction, a copy of another one, or one from its bytes or their hex text. */
    constructor(source?: string | Uint8Array | Transaction) {
      if (source instanceof Transaction) {
        Object.assign(this, source, {inputs: source.inputs.map(input => input.copy())});
      } else if (source !== undefined) {
        this.take(readWhole(source, readTransaction));
      }
    }

    /** Reads one of several transactions that stand one behind the other. */
    static readFrom(reader: ByteReader): Transaction {
      const transaction = new Transaction();
      transaction.take(readTransaction(reader));
      return transaction;
    }

    private take(source: ReturnType<typeof readTransaction>): void {
      this.version = source.version;
      this.inputs = source.inputs.map(fields => new Input(fields));
      this.payments = source.outputs.map(fields => new Output(fields));
      this.outputs = this.payments;
      this.lockTime = source.lockTime;
    }

    setVersion(version: number): this {
      this.version = version;
      return this.settle();
    }

    /**
     * Spends outputs: one or more that need one key each, or one that needs several signatures,
     * together with its keys.
     */
    from(
      unspent: UnspentOutputRecord | readonly UnspentOutputRecord[],
      publicKeys?: readonly (string | PublicKeyBytes)[],
      required?: number,
    ): this {
      const inputs = [...this.inputs];
      for (const record of [unspent].flat()) {
        const output = new UnspentOutput(record);
        const {txid: prevTxId, outputIndex} = output;
        if (inputs.some(spends(output))) {
          throw new Error(`The output ${prevTxId}:${outputIndex} can't be spent twice`);
        }
        if (output.address) this.limitNetworks(output.address);
        const input = new Input({
          prevTxId,
          outputIndex,
          sequenceNumber: this.sequenceNumber,
          script: '',
          witness: [],
        });
        input.spend(output, publicKeys?.map(publicKeyBytes), required);
        inputs.push(input);
      }
      this.inputs = inputs;
      return this.settle();
    }

    /** Tells a transaction that was read what it spends, which its own bytes don't hold. */
    addSpentOutputs(unspent: readonly UnspentOutputRecord[]): this {
      for (const output of unspent.map(record => new UnspentOutput(record))) {
        this.inputs.find(spends(output))?.spend(output);
      }
      return this;
    }

    to(address: Address | string, amount: AtomicAmount): this {
      return this.addOutput(
        new Output({script: this.scriptOf(address), satoshis: amount}),
      );
    }

    /** The deposit that lets a merchant take a payment at once; a payment like any other. */
    escrow(address: Address | string, amount: AtomicAmount): this {
      return this.to(address, amount);
    }

    addOutput(output: OutputRecord): this {
      // A copy: the same output may be added twice.
      this.payments = [...this.payments, new Output(output)];
      return this.settle();
    }

    /** What the inputs hold beyond the payments and the fee goes to the address. */
    change(address: Address | string): this {
      this.changeScript = this.scriptOf(address);
      return this.settle();
    }

    /** The whole fee. Like the two rates, it replaces what was set before. */
    fee(amount: AtomicAmount): this {
      this.feeRule = {fixed: atomicAmount(amount)};
      return this.settle();
    }

    feePerKb(rate: AtomicAmount): this {
      this.feeRule = {perKb: atomicAmount(rate)};
      return this.settle();
    }

    /** Such rates may have decimals. */
    feePerByte(rate: number): this {
      return this.feePerKb(Math.round(rate * 1000));
    }

    /** Lets the payment be replaced by one with a higher fee until it is in a block. */
    enableRBF(): this {
      this.sequenceNumber = REPLACEABLE_SEQUENCE;
      for (const input of this.inputs) {
        input.sequenceNumber = Math.min(input.sequenceNumber, REPLACEABLE_SEQUENCE);
      }
      return this.settle();
    }

    /** The change keeps the place that it gets here, whatever becomes of its amount. */
    sortOutputs(order: (outputs: Output[]) => readonly Output[]): this {
      const {outputs, changeIndex = -1} = this;
      const sorted = order([...outputs]);
      const kept = new Set(sorted);
      if (
        sorted.length !== outputs.length ||
        !outputs.every(output => kept.has(output))
      ) {
        throw new Error('Sorting may neither drop, double nor replace an output');
      }
      const change = outputs[changeIndex];
      if (change) this.changePlace = sorted.indexOf(change);
      this.payments = sorted.filter(output => output !== change);
      return this.settle();
    }

    /** What the inputs hold beyond the outputs. It is below zero when they hold too little. */
    get paidFee(): bigint {
      const spent = this.inputs.map(({spent}, at) => {
        if (!spent) throw new Error(`The amount that input ${at} spends is not known`);
        return spent;
      });
      return total(spent) - total(this.outputs);
    }

    /** The fee that was asked for. A rate makes it depend on the outputs. */
    wantedFee(outputs = this.outputs): bigint {
      const {feeRule} = this;
      if (!feeRule) return 0n;
      if ('fixed' in feeRule) return feeRule.fixed;
      const inputs = this.inputs.map(input => input.finished());
      return (feeRule.perKb * virtualSize({...this, inputs, outputs}) + 999n) / 1000n;
    }

    /** The signatures of all inputs that the key may sign. */
    getSignatures(
      privateKey: PrivateKey,
      sigtype = defaultSighash(coin),
      signingMethod = 'ecdsa',
    ): InputSignature[] {
      checkSigtype(coin, sigtype);
      const method = methods(signingMethod);
      const {publicKey} = privateKey;
      const key = hashedKey(publicKey);
      return this.inputs.flatMap((input, inputIndex) => {
        if (!input.canBeSignedWith(key)) return [];
        const signature = method.sign(input.hash(this), privateKey);
        return {inputIndex, signature, sigtype, publicKey};
      });
    }

    /** Signs every input that still wants the key's signature. */
    sign(privateKey: PrivateKey, sigtype?: number, signingMethod = 'ecdsa'): this {
      for (const signature of this.getSignatures(privateKey, sigtype, signingMethod)) {
        const input = this.inputs[signature.inputIndex];
        if (input && !input.isSigned) input.place(signature, signingMethod);
      }
      return this;
    }

    /** The transaction as hex text, if it is complete and nodes would take it. */
    serialize(options: SerializeOptions = {}): string {
      this.inputs.forEach(({isSigned}, at) => {
        if (!isSigned) throw new Error(`Input ${at} lacks signatures`);
      });
      checkAmounts(coin, this, options);
      return this.uncheckedSerialize();
    }

    /** As it is: inputs that lack signatures have empty scripts. */
    uncheckedSerialize(): string {
      return bytesToHex(this.toBuffer());
    }

    /** For logs, which show it as it is. */
    toString(): string {
      return this.uncheckedSerialize();
    }

    toBuffer(): Uint8Array {
      return writeTransaction(this);
    }

    /** What the chain knows it by. Witnesses don't change it. */
    get id(): string {
      return bytesToHex(sha256sha256(writeTransaction(this, false)).reverse());
    }

    /** What the signatures sign. */
    get hashes(): Sighash {
      this.sighashes ??= sighash(this);
      return this.sighashes;
    }

    private scriptOf(address: Address | string): Script {
      const known = new Address(address);
      this.limitNetworks(known);
      return Script.fromAddress(known);
    }

    /** All addresses of a transaction must be of one network. */
    private limitNetworks(address: Address): void {
      const networks = this.networks.filter(network => isAddressOf(network, address));
      if (networks.length === 0) {
        throw new Error(
          `The address is for ${address.network.name}, unlike the others of the transaction`,
        );
      }
      this.networks = networks;
    }

    /** After every step: drops the signatures and works out the change. */
    private settle(): this {
      this.sighashes = undefined;
      for (const input of this.inputs) input.clearSignatures();
      this.outputs = this.payments;
      this.changeIndex = undefined;
      const {changeScript, payments} = this;
      if (!changeScript) return this;
      const place = this.changePlace ?? payments.length;
      const withChange = (satoshis: bigint): Output[] => [
        ...payments.slice(0, place),
        new Output({script: changeScript, satoshis}),
        ...payments.slice(place),
      ];
      const change = this.paidFee - this.wantedFee(withChange(0n));
      // Less than that isn't worth an output; it is left to the fee.
      if (change >= coin.dustAmount) {
        this.outputs = withChange(change);
        this.changeIndex = place;
      }
      return this;
    }
  };
};
