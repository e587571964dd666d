export type NetworkName = 'livenet' | 'testnet' | 'regtest';

/** What a coin's texts begin with on one of its networks. */
export interface Network {
  readonly name: NetworkName;
  /** Version bytes of base58 texts: addresses of a key and of a script, private keys. */
  readonly pubkeyhash: number;
  readonly scripthash: number;
  readonly privatekey: number;
  /** Version numbers of extended keys. */
  readonly xpubkey: number;
  readonly xprivkey: number;
  /** Only coins with segregated witness have it. */
  readonly bech32?: string;
  /** Only Bitcoin Cash has it. */
  readonly cashPrefix?: string;
  /** The scheme of payment URIs. */
  readonly uriScheme: string;
}

export type Networks = Readonly<Record<NetworkName, Network>>;

/** All that sets one coin of the Bitcoin family apart from the others. */
export interface Coin {
  readonly name: string;
  readonly packageName: string;
  readonly version: string;
  /** The process-wide variable that tells that the coin's library is loaded. */
  readonly globalMarker: string;
  readonly networks: Networks;
  /** Signatures name the fork that they are for, and may be Schnorr signatures. */
  readonly hasForkId: boolean;
  /** Blocks are mined with scrypt. */
  readonly usesScrypt: boolean;
  /** No node passes on an output below this amount. */
  readonly dustAmount: bigint;
  /** The fee rates, per 1000 bytes, between which a finished transaction looks sane. */
  readonly minFeePerKb: bigint;
  readonly maxFeePerKb: bigint;
}

// The extended-key versions of BIP32, which wallets use for all coins.
const live = {xpubkey: 0x0488b21e, xprivkey: 0x0488ade4};
const test = {xpubkey: 0x043587cf, xprivkey: 0x04358394};

const bitcoinNetworks = {
  livenet: {
    name: 'livenet',
    pubkeyhash: 0x00,
    scripthash: 0x05,
    privatekey: 0x80,
    ...live,
    bech32: 'bc',
    uriScheme: 'bitcoin',
  },
  testnet: {
    name: 'testnet',
    pubkeyhash: 0x6f,
    scripthash: 0xc4,
    privatekey: 0xef,
    ...test,
    bech32: 'tb',
    uriScheme: 'bitcoin',
  },
  regtest: {
    name: 'regtest',
    pubkeyhash: 0x6f,
    scripthash: 0xc4,
    privatekey: 0xef,
    ...test,
    bech32: 'bcrt',
    uriScheme: 'bitcoin',
  },
} as const satisfies Networks;

const cashNetwork = (network: Network, prefix: string): Network => ({
  ...network,
  bech32: undefined,
  cashPrefix: prefix,
  uriScheme: prefix,
});

export const bitcoin: Coin = {
  name: 'Bitcoin',
  packageName: 'quendra-lib',
  version: '1.0.0',
  globalMarker: '_quendra',
  networks: bitcoinNetworks,
  hasForkId: false,
  usesScrypt: false,
  dustAmount: 546n,
  minFeePerKb: 100n,
  maxFeePerKb: 2_000_000n,
};

export const bitcoinCash: Coin = {
  name: 'Bitcoin Cash',
  packageName: 'quendra-lib-cash',
  version: '1.0.0',
  globalMarker: '_quendraCash',
  networks: {
    livenet: cashNetwork(bitcoinNetworks.livenet, 'bitcoincash'),
    testnet: cashNetwork(bitcoinNetworks.testnet, 'bchtest'),
    regtest: cashNetwork(bitcoinNetworks.regtest, 'bchreg'),
  },
  hasForkId: true,
  usesScrypt: false,
  dustAmount: 546n,
  minFeePerKb: 100n,
  maxFeePerKb: 2_000_000n,
};

export const dogecoin: Coin = {
  name: 'Dogecoin',
  packageName: 'quendra-lib-doge',
  version: '1.0.0',
  globalMarker: '_quendraDoge',
  networks: {
    livenet: {
      name: 'livenet',
      pubkeyhash: 0x1e,
      scripthash: 0x16,
      privatekey: 0x9e,
      xpubkey: 0x02facafd,
      xprivkey: 0x02fac398,
      uriScheme: 'dogecoin',
    },
    testnet: {
      name: 'testnet',
      pubkeyhash: 0x71,
      scripthash: 0xc4,
      privatekey: 0xf1,
      ...test,
      uriScheme: 'dogecoin',
    },
    regtest: {
      name: 'regtest',
      pubkeyhash: 0x6f,
      scripthash: 0xc4,
      privatekey: 0xef,
      ...test,
      uriScheme: 'dogecoin',
    },
  },
  hasForkId: false,
  usesScrypt: true,
  dustAmount: 1_000_000n,
  minFeePerKb: 100n,
  // Dogecoins are worth little, and for years a whole one per 1000 bytes was the rule.
  maxFeePerKb: 10_000_000_000n,
};

export const litecoin: Coin = {
  name: 'Litecoin',
  packageName: 'quendra-lib-ltc',
  version: '1.0.0',
  globalMarker: '_quendraLtc',
  networks: {
    livenet: {
      name: 'livenet',
      pubkeyhash: 0x30,
      scripthash: 0x32,
      privatekey: 0xb0,
      ...live,
      bech32: 'ltc',
      uriScheme: 'litecoin',
    },
    testnet: {
      name: 'testnet',
      pubkeyhash: 0x6f,
      scripthash: 0x3a,
      privatekey: 0xef,
      ...test,
      bech32: 'tltc',
      uriScheme: 'litecoin',
    },
    regtest: {
      name: 'regtest',
      pubkeyhash: 0x6f,
      scripthash: 0x3a,
      privatekey: 0xef,
      ...test,
      bech32: 'rltc',
      uriScheme: 'litecoin',
    },
  },
  hasForkId: false,
  usesScrypt: true,
  dustAmount: 5_460n,
  minFeePerKb: 100n,
  maxFeePerKb: 10_000_000n,
};

/** The coin's network of that name; "mainnet" is another name of "livenet". */
export const networkOf = (coin: Coin, name: string): Network => {
  const ownName = name === 'mainnet' ? 'livenet' : name;
  const network = Object.values(coin.networks).find(each => each.name === ownName);
  if (!network) throw new Error(`${coin.name} has no network "${name}"`);
  return network;
};

/**
 * The first network, or the one of the given name, that the test accepts. Several networks
 * share their version bytes, so a text alone may leave open which of them it is for.
 */
export const findNetwork = (
  coin: Coin,
  name: string | undefined,
  accepts: (network: Network) => boolean,
): Network | undefined =>
  (name === undefined ? Object.values(coin.networks) : [networkOf(coin, name)]).find(
    accepts,
  );

/** Whether an extended key's version belongs to the network, in the coin's own form or in BIP32's. */
export const isExtendedKeyVersion = (
  network: Network,
  kind: 'xpubkey' | 'xprivkey',
  version: number,
): boolean =>
  version === network[kind] || version === bitcoinNetworks[network.name][kind];
