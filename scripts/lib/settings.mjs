/**
 * Where the app finds each of its servers: in the sandbox, unless the environment says else.
 * @param {string} sandboxUrl
 * @param {NodeJS.ProcessEnv} environment
 * @returns {Record<string, string | undefined>}
 */
export const appSettings = (sandboxUrl, environment) => ({
  EXPO_PUBLIC_NEXORA_URL: `${sandboxUrl}/company`,
  EXPO_PUBLIC_NEXORA_TEST_URL: `${sandboxUrl}/company`,
  EXPO_PUBLIC_QWS_URL: `${sandboxUrl}/qws/api`,
  EXPO_PUBLIC_CHAIN_DATA_URL: `${sandboxUrl}/chain-data/btc/api`,
  EXPO_PUBLIC_CHAIN_DATA_ETH_URL: `${sandboxUrl}/chain-data/eth/api`,
  EXPO_PUBLIC_CHAIN_DATA_POLYGON_URL: `${sandboxUrl}/chain-data/polygon/api`,
  EXPO_PUBLIC_CHAIN_DATA_XRP_URL: `${sandboxUrl}/chain-data/xrp/api`,
  ...Object.fromEntries(
    Object.entries(environment).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  ),
});
