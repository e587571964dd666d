import {Network} from '@/constants/constants';
import {setting} from '@/constants/settings';
import {version} from '../../package.json';

export const APP_NAME = 'nexora';
export const APP_NAME_UPPERCASE = 'Nexora';
export const APP_VERSION = version;

/** The network of a fresh install. The user can change it; read the app slice for today's. */
export const APP_NETWORK: Network = Network.mainnet;

export const APP_ANALYTICS_ENABLED: boolean = true;

/** Shows the built-in offers and quick links where the engagement service has none. */
export const STATIC_CONTENT_CARDS_ENABLED: boolean = true;

// Server addresses end without a slash: callers append paths that begin with one.
export const BASE_NEXORA_URLS: Readonly<Record<Network, string>> = {
  livenet: setting('EXPO_PUBLIC_NEXORA_URL'),
  testnet: setting('EXPO_PUBLIC_NEXORA_TEST_URL'),
  regtest: '',
};

const chainData = setting('EXPO_PUBLIC_CHAIN_DATA_URL');
const ethChainData = setting('EXPO_PUBLIC_CHAIN_DATA_ETH_URL');

/** The chain-data service of each chain. */
export const BASE_QUENDRA_URL = {
  btc: chainData,
  ltc: chainData,
  bch: chainData,
  doge: chainData,
  eth: ethChainData,
  arb: ethChainData,
  base: ethChainData,
  op: ethChainData,
  matic: setting('EXPO_PUBLIC_CHAIN_DATA_POLYGON_URL'),
  xrp: setting('EXPO_PUBLIC_CHAIN_DATA_XRP_URL'),
} as const;

/** The wallet service. */
export const BASE_QWS_URL = setting('EXPO_PUBLIC_QWS_URL');
/** How long the wallet-service client waits for an answer, in milliseconds. */
export const QWC_TIMEOUT = 100_000;

export const DOWNLOAD_NEXORA_URL = `${BASE_NEXORA_URLS.livenet}/wallet`;

export const APP_DEEPLINK_PREFIX = 'nexora://';
/** Web links on these hosts belong to the app: production, test, staging. */
export const APP_UNIVERSAL_LINK_DOMAINS: readonly string[] = [
  setting('EXPO_PUBLIC_LINK_HOST'),
  setting('EXPO_PUBLIC_LINK_TEST_HOST'),
  setting('EXPO_PUBLIC_LINK_STAGING_HOST'),
];
/** Payment-URI schemes that the app takes as links. */
export const APP_CRYPTO_PREFIX: readonly string[] = [
  'bitcoin',
  'bitcoincash',
  'ethereum',
  'matic',
  'arb',
  'base',
  'op',
  'dogecoin',
  'litecoin',
];

// Waiting for the user to confirm a login by e-mail, in milliseconds.
export const TWO_FACTOR_EMAIL_POLL_INTERVAL = 3_000;
export const TWO_FACTOR_EMAIL_POLL_TIMEOUT = 300_000;

// Reaching a Ledger over Bluetooth or USB, in milliseconds.
export const OPEN_TIMEOUT = 3_000;
export const LISTEN_TIMEOUT = 10_000;

/** The bill connector's name for the environment of each network. */
export const METHOD_ENVS: Readonly<Record<Network, 'production' | 'dev'>> = {
  livenet: 'production',
  testnet: 'dev',
  regtest: 'dev',
};

/** Searched in this order for the chain that a WalletConnect request names. */
export const EVM_BLOCKCHAIN_ID = {
  eth: 1,
  matic: 137,
  arb: 42161,
  base: 8453,
  op: 10,
} as const;

/** Explorer hosts with a slash at the end and no scheme. */
export const EVM_BLOCKCHAIN_EXPLORERS = {
  eth: {
    livenet: `${setting('EXPO_PUBLIC_ETH_EXPLORER_HOST')}/`,
    testnet: `${setting('EXPO_PUBLIC_ETH_TEST_EXPLORER_HOST')}/`,
  },
  matic: {
    livenet: `${setting('EXPO_PUBLIC_POLYGON_EXPLORER_HOST')}/`,
    testnet: `${setting('EXPO_PUBLIC_POLYGON_TEST_EXPLORER_HOST')}/`,
  },
  arb: {
    livenet: `${setting('EXPO_PUBLIC_ARBITRUM_EXPLORER_HOST')}/`,
    testnet: `${setting('EXPO_PUBLIC_ARBITRUM_TEST_EXPLORER_HOST')}/`,
  },
  base: {
    livenet: `${setting('EXPO_PUBLIC_BASE_EXPLORER_HOST')}/`,
    testnet: `${setting('EXPO_PUBLIC_BASE_TEST_EXPLORER_HOST')}/`,
  },
  op: {
    livenet: `${setting('EXPO_PUBLIC_OPTIMISM_EXPLORER_HOST')}/`,
    testnet: `${setting('EXPO_PUBLIC_OPTIMISM_TEST_EXPLORER_HOST')}/`,
  },
} as const;

type NetworkNames = Partial<Record<Network, string>>;

/** What a chain calls its networks; `default` names those that a chain has no word for. */
export const PROTOCOL_NAME: Readonly<
  Record<string, NetworkNames> & {default: Record<Network, string>}
> = {
  eth: {livenet: 'Ethereum Mainnet', testnet: 'Sepolia'},
  matic: {livenet: 'Polygon', testnet: 'Amoy'},
  arb: {livenet: 'Arbitrum', testnet: 'Sepolia'},
  base: {livenet: 'Base', testnet: 'Sepolia'},
  op: {livenet: 'Optimism', testnet: 'Sepolia'},
  btc: {testnet: 'Testnet3'},
  bch: {testnet: 'Testnet3'},
  doge: {testnet: 'Testnet3'},
  ltc: {testnet: 'Testnet4'},
  default: {livenet: 'Mainnet', testnet: 'Testnet', regtest: 'Regtest'},
};
