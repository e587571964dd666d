/*
 * Holds the names of the networks, the platform flags and the addresses of web pages. The
 * addresses are put together once, when the module loads, so a setting that changes later doesn't
 * reach them. A module that imports URL from here hides the global class of that name.
 */
import {setting} from '@/constants/settings';

/**
 * The key and the value differ for the main network: Network.mainnet is 'livenet'. Tables by
 * network therefore use 'livenet' as their key, and a comparison with the string 'mainnet' never
 * matches.
 */
export const Network = {
  mainnet: 'livenet',
  testnet: 'testnet',
  regtest: 'regtest',
} as const;

/**
 * Shares its name with the object above, so one import serves as value and as type. It is the
 * union of the values, 'livenet', 'testnet' and 'regtest', not of the keys.
 */
export type Network = (typeof Network)[keyof typeof Network];

// The build fills in the platform, so these also hold where no React Native is loaded.
export const IS_ANDROID = process.env.EXPO_OS === 'android';
/**
 * In a browser both flags are false, so "not Android" doesn't mean iOS.
 */
export const IS_IOS = process.env.EXPO_OS === 'ios';

const companySite = setting('EXPO_PUBLIC_NEXORA_URL');
/**
 * The paths added here and below begin with a slash, so the settings must end without one.
 */
const helpCentre = `${setting('EXPO_PUBLIC_HELP_URL')}/hc/en-us`;
const forms = `${setting('EXPO_PUBLIC_FORMS_URL')}/to`;

/** The web pages that the app opens. */
export const URL = {
  PRIVACY_POLICY: `${companySite}/about/privacy`,
  ACCESSIBILITY_STATEMENT: `${companySite}/legal/accessibility/`,
  TOU_NEXORA_ID: `${companySite}/legal/terms-of-use/#nexora-id-terms-of-use`,
  TOU_WALLET: `${companySite}/legal/terms-of-use/#wallet-terms-of-use`,
  PERSONAL_DASHBOARD_CARD: `${companySite}/id/card`,
  HELP_WIZARD: `${companySite}/request-help`,
  REPORT_ISSUE: `${companySite}/request-help/wizard?category=wallet`,
  MASTERCARD_CARDHOLDER_AGREEMENT: `${companySite}/assets/docs/nexora-prepaid-debit-cha-022823.pdf`,
  MASTERCARD_FEES_DISCLOSURE: `${companySite}/assets/docs/gpr-mastercard-short-form-022823.pdf`,
  HELP_AND_SUPPORT: helpCentre,
  HELP_MINER_FEES: `${helpCentre}/articles/115003393863-What-are-bitcoin-miner-fees-`,
  HELP_SPENDING_PASSWORD: `${helpCentre}/articles/360000244506-What-Does-a-Spending-Password-Do-`,
  HELP_LOW_AMOUNT: `${helpCentre}/articles/115004497783-What-does-the-Nexora-wallet-s-warning-amount-too-low-to-spend-mean-`,
  HELP_TXS_UNCONFIRMED: `${helpCentre}/articles/360025484512-Missing-transactions-Why-is-my-transaction-unconfirmed-`,
  HELP_FORGOT_WALLET_ENCRYPT_PASSWORD: `${helpCentre}/articles/115003004403-I-forgot-my-wallet-s-encrypted-password-What-can-I-do-`,
  HELP_SINGLE_ADDRESS: `${helpCentre}/articles/360015920572-Setting-up-the-Single-Address-Feature-for-your-Nexora-Wallet`,
  HELP_PAYPRO_NETWORK_COST: `${helpCentre}/articles/115002990803-What-is-the-Network-Cost-fee-on-Nexora-invoices-and-why-is-Nexora-charging-it`,
  HELP_DESTINATION_TAG: `${helpCentre}/articles/360039839312-What-are-XRP-Destination-Tags-`,
  VISA_FAQ: `${helpCentre}/categories/360004308991-Nexora-Prepaid-Debit-Visa-Card-US-`,
  MASTERCARD_FAQ: `${helpCentre}/categories/115000745966-Nexora-Card`,
  POLYGON_BRIDGE: `${setting('EXPO_PUBLIC_POLYGON_BRIDGE_URL')}/bridge`,
  ARBITRUM_BRIDGE: `${setting('EXPO_PUBLIC_ARBITRUM_BRIDGE_URL')}/`,
  BASE_BRIDGE: `${setting('EXPO_PUBLIC_BASE_BRIDGE_URL')}/`,
  OPTIMISM_BRIDGE: `${setting('EXPO_PUBLIC_OPTIMISM_BRIDGE_URL')}/bridge/`,
  LEAVE_FEEDBACK: `${forms}/UBAG5Grc`,
  REQUEST_FEATURE: `${forms}/WZhfcNqm`,
} as const;
