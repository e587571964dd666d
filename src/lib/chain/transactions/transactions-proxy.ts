import {BCHTxProvider} from '@/lib/chain/transactions/bch-tx-provider';
import {BTCTxProvider} from '@/lib/chain/transactions/btc-tx-provider';
import {DOGETxProvider} from '@/lib/chain/transactions/doge-tx-provider';
import {
  ARBERC20TxProvider,
  BASEERC20TxProvider,
  ERC20TxProvider,
  MATICERC20TxProvider,
  OPERC20TxProvider,
} from '@/lib/chain/transactions/erc20-tx-providers';
import {
  ARBTxProvider,
  BASETxProvider,
  ETHTxProvider,
  MATICTxProvider,
  OPTxProvider,
} from '@/lib/chain/transactions/evm-tx-providers';
import {LTCTxProvider} from '@/lib/chain/transactions/ltc-tx-provider';
import {
  ETHMULTISIGTxProvider,
  MATICMULTISIGTxProvider,
} from '@/lib/chain/transactions/multisig-tx-providers';
import type {
  ApplyOptions,
  CreateOptions,
  HashOptions,
  SignOptions,
  TransactionProvider,
} from '@/lib/chain/transactions/provider';
import {XRPTxProvider} from '@/lib/chain/transactions/xrp-tx-provider';

/** Names the provider: a chain code in upper case, with "ERC20" or "MULTISIG" behind it. */
interface OnChain {
  chain: string;
}

/** Builds and signs the transactions of every chain. */
export class TransactionsProxy {
  private readonly providers = new Map<string, TransactionProvider>([
    ['BTC', new BTCTxProvider()],
    ['BCH', new BCHTxProvider()],
    ['ETH', new ETHTxProvider()],
    ['ETHERC20', new ERC20TxProvider()],
    ['ETHMULTISIG', new ETHMULTISIGTxProvider()],
    ['XRP', new XRPTxProvider()],
    ['DOGE', new DOGETxProvider()],
    ['LTC', new LTCTxProvider()],
    ['MATIC', new MATICTxProvider()],
    ['MATICMULTISIG', new MATICMULTISIGTxProvider()],
    ['MATICERC20', new MATICERC20TxProvider()],
    ['ARB', new ARBTxProvider()],
    ['ARBERC20', new ARBERC20TxProvider()],
    ['BASE', new BASETxProvider()],
    ['BASEERC20', new BASEERC20TxProvider()],
    ['OP', new OPTxProvider()],
    ['OPERC20', new OPERC20TxProvider()],
  ]);

  get({chain}: OnChain): TransactionProvider | undefined {
    return this.providers.get(chain);
  }

  create(options: CreateOptions & OnChain): string {
    return this.providerOf(options).create(options);
  }

  sign(options: SignOptions & OnChain): string {
    return this.providerOf(options).sign(options);
  }

  getSignature(options: SignOptions & OnChain): string {
    return this.providerOf(options).getSignature(options);
  }

  applySignature(options: ApplyOptions & OnChain): string {
    return this.providerOf(options).applySignature(options);
  }

  getHash(options: HashOptions & OnChain): string {
    return this.providerOf(options).getHash(options);
  }

  private providerOf(options: OnChain): TransactionProvider {
    const provider = this.get(options);
    if (!provider) {
      throw new Error(`No transactions can be made for the chain "${options.chain}"`);
    }
    return provider;
  }
}
