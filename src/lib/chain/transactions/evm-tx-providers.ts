import {
  EVM_CHAIN_ID_TO_CHAIN,
  EVM_CHAIN_NETWORK_TO_CHAIN_ID,
} from '@/lib/chain/constants/chain-ids';
import {
  readUnsigned,
  signedTransaction,
  signTransaction,
  transactionHash,
  type UnsignedTransaction,
  unsignedTransaction,
} from '@/lib/chain/evm/evm-transaction';
import {multiSend} from '@/lib/chain/evm/multi-send';
import type {
  ApplyOptions,
  CreateOptions,
  HashOptions,
  Recipient,
  SignOptions,
  TransactionProvider,
} from '@/lib/chain/transactions/provider';

const chainIdOf = (chain: string, network = ''): number => {
  const ids = EVM_CHAIN_NETWORK_TO_CHAIN_ID[chain] ?? {};
  const id = Object.hasOwn(ids, network) ? ids[network] : undefined;
  if (id === undefined) throw new Error(`${chain} has no network "${network}"`);
  return id;
};

/** An ordinary transaction pays one recipient; to leave out the others would be a loss. */
export const onlyRecipient = (recipients: readonly Recipient[]): Recipient => {
  const [recipient] = recipients;
  if (!recipient || recipients.length > 1) {
    throw new Error(`Expected one recipient, got ${recipients.length}`);
  }
  return recipient;
};

/** Builds and signs the transactions of one EVM chain. */
export class EvmTxProvider implements TransactionProvider {
  constructor(private readonly chain: string) {}

  create(options: CreateOptions): string {
    const {recipients, network, nonce, gasPrice} = options;
    const {address, amount, data, gasLimit} =
      multiSend(options) ?? onlyRecipient(recipients);
    return unsignedTransaction({
      chainId: chainIdOf(this.chain, network),
      nonce,
      gasPrice,
      gasLimit: gasLimit ?? options.gasLimit,
      to: address,
      value: amount,
      data: data ?? options.data,
    });
  }

  sign({tx, key}: SignOptions): string {
    return this.applySignature({tx, signature: this.getSignature({tx, key})});
  }

  getSignature({tx, key}: SignOptions): string {
    return signTransaction(this.read(tx), key.privKey);
  }

  applySignature({tx, signature}: ApplyOptions): string {
    return signedTransaction(this.read(tx), signature);
  }

  getHash({tx}: HashOptions): string {
    return transactionHash(tx);
  }

  /** All EVM chains have the same keys, so a transaction for another chain would pay there. */
  private read(tx: string): UnsignedTransaction {
    const transaction = readUnsigned(tx);
    const chain = EVM_CHAIN_ID_TO_CHAIN[transaction.chainId];
    if (chain !== this.chain) {
      const {chainId} = transaction;
      throw new Error(`Expected a transaction of ${this.chain}, got chain id ${chainId}`);
    }
    return transaction;
  }
}

export class ETHTxProvider extends EvmTxProvider {
  constructor() {
    super('ETH');
  }
}

export class MATICTxProvider extends EvmTxProvider {
  constructor() {
    super('MATIC');
  }
}

export class ARBTxProvider extends EvmTxProvider {
  constructor() {
    super('ARB');
  }
}

export class BASETxProvider extends EvmTxProvider {
  constructor() {
    super('BASE');
  }
}

export class OPTxProvider extends EvmTxProvider {
  constructor() {
    super('OP');
  }
}
