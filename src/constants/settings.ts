declare global {
  /** Set by the page's `settings.js` before the app's script, so one build serves everywhere. */
  var nexoraSettings: Readonly<Record<string, unknown>> | undefined;
}

type SettingRow = readonly [built: string | undefined, standIn: string];

/**
 * Every server, host and outside key of the app: the value from the build's environment,
 * and what stands in where there is none. The build only fills in a variable whose name is
 * written out here.
 */
const table = {
  // The company's web site, and the one it tests with.
  EXPO_PUBLIC_NEXORA_URL: [process.env.EXPO_PUBLIC_NEXORA_URL, 'https://nexora.example'],
  EXPO_PUBLIC_NEXORA_TEST_URL: [
    process.env.EXPO_PUBLIC_NEXORA_TEST_URL,
    'https://test.nexora.example',
  ],

  // The wallet service.
  EXPO_PUBLIC_QWS_URL: [
    process.env.EXPO_PUBLIC_QWS_URL,
    'https://qws.nexora.example/qws/api',
  ],

  // The chain-data service: Bitcoin and its family, Ethereum and its layers, Polygon, XRP.
  EXPO_PUBLIC_CHAIN_DATA_URL: [
    process.env.EXPO_PUBLIC_CHAIN_DATA_URL,
    'https://chain-data.nexora.example/api',
  ],
  EXPO_PUBLIC_CHAIN_DATA_ETH_URL: [
    process.env.EXPO_PUBLIC_CHAIN_DATA_ETH_URL,
    'https://chain-data-eth.nexora.example/api',
  ],
  EXPO_PUBLIC_CHAIN_DATA_POLYGON_URL: [
    process.env.EXPO_PUBLIC_CHAIN_DATA_POLYGON_URL,
    'https://chain-data-polygon.nexora.example/api',
  ],
  EXPO_PUBLIC_CHAIN_DATA_XRP_URL: [
    process.env.EXPO_PUBLIC_CHAIN_DATA_XRP_URL,
    'https://chain-data-xrp.nexora.example/api',
  ],
  EXPO_PUBLIC_CHAIN_DATA_KEY: [process.env.EXPO_PUBLIC_CHAIN_DATA_KEY, ''],

  // Pages that the app opens.
  EXPO_PUBLIC_HELP_URL: [process.env.EXPO_PUBLIC_HELP_URL, 'https://help.nexora.example'],
  EXPO_PUBLIC_FORMS_URL: [process.env.EXPO_PUBLIC_FORMS_URL, 'https://forms.example'],
  EXPO_PUBLIC_POLYGON_BRIDGE_URL: [
    process.env.EXPO_PUBLIC_POLYGON_BRIDGE_URL,
    'https://polygon-bridge.example',
  ],
  EXPO_PUBLIC_ARBITRUM_BRIDGE_URL: [
    process.env.EXPO_PUBLIC_ARBITRUM_BRIDGE_URL,
    'https://arbitrum-bridge.example',
  ],
  EXPO_PUBLIC_BASE_BRIDGE_URL: [
    process.env.EXPO_PUBLIC_BASE_BRIDGE_URL,
    'https://base-bridge.example',
  ],
  EXPO_PUBLIC_OPTIMISM_BRIDGE_URL: [
    process.env.EXPO_PUBLIC_OPTIMISM_BRIDGE_URL,
    'https://optimism-bridge.example',
  ],

  // Block explorers: bare hosts, one for each chain and its test network. The company's own
  // shows Bitcoin, Bitcoin Cash and Litecoin with their test networks.
  EXPO_PUBLIC_NEXORA_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_NEXORA_EXPLORER_HOST,
    'nexora.example',
  ],
  EXPO_PUBLIC_DOGECOIN_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_DOGECOIN_EXPLORER_HOST,
    'dogecoin-explorer.example',
  ],
  EXPO_PUBLIC_DOGECOIN_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_DOGECOIN_TEST_EXPLORER_HOST,
    'testnet.dogecoin-explorer.example',
  ],
  EXPO_PUBLIC_XRP_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_XRP_EXPLORER_HOST,
    'xrp-explorer.example',
  ],
  EXPO_PUBLIC_XRP_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_XRP_TEST_EXPLORER_HOST,
    'testnet.xrp-explorer.example',
  ],
  EXPO_PUBLIC_ETH_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_ETH_EXPLORER_HOST,
    'eth-explorer.example',
  ],
  EXPO_PUBLIC_ETH_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_ETH_TEST_EXPLORER_HOST,
    'sepolia.eth-explorer.example',
  ],
  EXPO_PUBLIC_POLYGON_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_POLYGON_EXPLORER_HOST,
    'polygon-explorer.example',
  ],
  EXPO_PUBLIC_POLYGON_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_POLYGON_TEST_EXPLORER_HOST,
    'amoy.polygon-explorer.example',
  ],
  EXPO_PUBLIC_ARBITRUM_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_ARBITRUM_EXPLORER_HOST,
    'arbitrum-explorer.example',
  ],
  EXPO_PUBLIC_ARBITRUM_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_ARBITRUM_TEST_EXPLORER_HOST,
    'sepolia.arbitrum-explorer.example',
  ],
  EXPO_PUBLIC_BASE_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_BASE_EXPLORER_HOST,
    'base-explorer.example',
  ],
  EXPO_PUBLIC_BASE_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_BASE_TEST_EXPLORER_HOST,
    'sepolia.base-explorer.example',
  ],
  EXPO_PUBLIC_OPTIMISM_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_OPTIMISM_EXPLORER_HOST,
    'optimism.eth-explorer.example',
  ],
  EXPO_PUBLIC_OPTIMISM_TEST_EXPLORER_HOST: [
    process.env.EXPO_PUBLIC_OPTIMISM_TEST_EXPLORER_HOST,
    'sepolia-optimism.eth-explorer.example',
  ],

  // Web links on these hosts open the app.
  EXPO_PUBLIC_LINK_HOST: [process.env.EXPO_PUBLIC_LINK_HOST, 'link.nexora.example'],
  EXPO_PUBLIC_LINK_TEST_HOST: [
    process.env.EXPO_PUBLIC_LINK_TEST_HOST,
    'link-test.nexora.example',
  ],
  EXPO_PUBLIC_LINK_STAGING_HOST: [
    process.env.EXPO_PUBLIC_LINK_STAGING_HOST,
    'link-staging.nexora.example',
  ],

  // Links in the company's e-mails are wrapped in links to these hosts.
  EXPO_PUBLIC_CLICK_TRACKING_HOST_1: [
    process.env.EXPO_PUBLIC_CLICK_TRACKING_HOST_1,
    'click.nexora.example',
  ],
  EXPO_PUBLIC_CLICK_TRACKING_HOST_2: [
    process.env.EXPO_PUBLIC_CLICK_TRACKING_HOST_2,
    'email.nexora.example',
  ],

  // The app in the stores: Apple's number, Android's package.
  EXPO_PUBLIC_APP_STORE_ID: [process.env.EXPO_PUBLIC_APP_STORE_ID, ''],
  EXPO_PUBLIC_ANDROID_PACKAGE: [
    process.env.EXPO_PUBLIC_ANDROID_PACKAGE,
    'com.nexora.wallet',
  ],

  // Product analytics, install attribution, and the two groups that get announcements.
  EXPO_PUBLIC_ANALYTICS_TOKEN: [process.env.EXPO_PUBLIC_ANALYTICS_TOKEN, ''],
  EXPO_PUBLIC_ATTRIBUTION_KEY: [process.env.EXPO_PUBLIC_ATTRIBUTION_KEY, ''],
  EXPO_PUBLIC_ANNOUNCEMENT_GROUP_1: [process.env.EXPO_PUBLIC_ANNOUNCEMENT_GROUP_1, ''],
  EXPO_PUBLIC_ANNOUNCEMENT_GROUP_2: [process.env.EXPO_PUBLIC_ANNOUNCEMENT_GROUP_2, ''],

  // The short source revision that this build was made from.
  EXPO_PUBLIC_BUILD_REVISION: [process.env.EXPO_PUBLIC_BUILD_REVISION, ''],
} satisfies Record<string, SettingRow>;

export type SettingName = keyof typeof table;

/** The value given at run time, else the built one, else the stand-in. Empty is not given. */
export const pickSetting = (atRunTime: unknown, [built, standIn]: SettingRow): string =>
  (typeof atRunTime === 'string' && atRunTime) || built || standIn;

export const setting = (name: SettingName): string =>
  pickSetting(globalThis.nexoraSettings?.[name], table[name]);
