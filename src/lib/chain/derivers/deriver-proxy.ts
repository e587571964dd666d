/*
 * Sends each call to the deriver of the named chain and builds the paths of accounts. The methods
 * that take keys look the chain up in one table and pass the other arguments on untouched; an
 * unknown code throws. pathFor works from Paths alone and answers for unknown chains too. Its path
 * leads from the master key to the account, and the derivers count their own paths from there.
 */
import {
  BchDeriver,
  BtcDeriver,
  DogeDeriver,
  LtcDeriver,
} from '@/lib/chain/derivers/bitcoin-derivers';
import type {DerivedKey, Deriver} from '@/lib/chain/derivers/deriver';
import {
  ArbDeriver,
  BaseDeriver,
  EthDeriver,
  MaticDeriver,
  OpDeriver,
} from '@/lib/chain/derivers/evm-derivers';
import {XrpDeriver} from '@/lib/chain/derivers/xrp-deriver';

/** The beginnings of account paths (BIP44) by chain code and network. */
export const Paths: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  BTC: {mainnet: "m/44'/0'/", livenet: "m/44'/0'/", default: "m/44'/1'/"},
  BCH: {mainnet: "m/44'/145'/", livenet: "m/44'/145'/", default: "m/44'/1'/"},
  ETH: {default: "m/44'/60'/"},
  XRP: {default: "m/44'/144'/"},
  DOGE: {default: "m/44'/3'/"},
  LTC: {default: "m/44'/2'/"},
  MATIC: {default: "m/44'/60'/"},
  ARB: {default: "m/44'/60'/"},
  OP: {default: "m/44'/60'/"},
  BASE: {default: "m/44'/60'/"},
  default: {testnet: "m/44'/1'/"},
};

/**
 * Used when Paths gives no beginning, so that an unknown chain still gets a path.
 */
const UNKNOWN_CHAIN_PATH = "m/44'/1'/";

/** Turns keys into addresses for every chain, by its code in upper case. */
export class DeriverProxy {
  /**
   * Each deriver is made once per proxy and serves all its calls.
   */
  private readonly derivers = new Map<string, Deriver>([
    ['BTC', new BtcDeriver()],
    ['BCH', new BchDeriver()],
    ['ETH', new EthDeriver()],
    ['XRP', new XrpDeriver()],
    ['DOGE', new DogeDeriver()],
    ['LTC', new LtcDeriver()],
    ['MATIC', new MaticDeriver()],
    ['ARB', new ArbDeriver()],
    ['BASE', new BaseDeriver()],
    ['OP', new OpDeriver()],
  ]);

  /**
   * The code must be in upper case: "btc" throws here, though pathFor takes it.
   */
  get(chain: string): Deriver {
    const deriver = this.derivers.get(chain);
    if (!deriver) throw new Error(`No addresses can be derived for the chain "${chain}"`);
    return deriver;
  }

  /**
   * Parameters takes the argument list from Deriver, so the two signatures cannot drift apart.
   */
  deriveAddress(chain: string, ...key: Parameters<Deriver['deriveAddress']>): string {
    return this.get(chain).deriveAddress(...key);
  }

  derivePrivateKey(
    chain: string,
    ...key: Parameters<Deriver['derivePrivateKey']>
  ): DerivedKey {
    return this.get(chain).derivePrivateKey(...key);
  }

  deriveAddressWithPath(
    chain: string,
    ...key: Parameters<Deriver['deriveAddressWithPath']>
  ): string {
    return this.get(chain).deriveAddressWithPath(...key);
  }

  derivePrivateKeyWithPath(
    chain: string,
    ...key: Parameters<Deriver['derivePrivateKeyWithPath']>
  ): DerivedKey {
    return this.get(chain).derivePrivateKeyWithPath(...key);
  }

  getAddress(chain: string, ...key: Parameters<Deriver['getAddress']>): string {
    return this.get(chain).getAddress(...key);
  }

  /** The path of an account, for a chain code in any case. */
  pathFor(chain: string, network: string, account = 0): string {
    const paths = Paths[chain.toUpperCase()] ?? {};
    // hasOwn keeps an inherited name such as "constructor" from passing as a network. BCH on
    // regtest has no entry of its own and takes the default, m/44'/1'/; ETH has only a default, so
    // its path begins with m/44'/60'/ on every network.
    const start = Object.hasOwn(paths, network) ? paths[network] : paths.default;
    // The account step is hardened, so its key can be derived only from a private key.
    return `${start ?? UNKNOWN_CHAIN_PATH}${account}'`;
  }
}
