import type {Network} from '@/constants/constants';

export interface GiftCardDiscount {
  /** Claimed by sending it with the invoice. */
  code: string;
  type: 'percentage' | 'flatrate' | 'custom';
  /** Percent, or money in `currency` for a flat rate. */
  amount?: number;
  currency?: string;
  /** The text of a custom discount, shown as it is. */
  value?: string;
  hidden?: boolean;
}

export interface ActivationFee {
  type: string;
  /** Both ends belong to the range. */
  amountRange: {min: number; max: number};
  fee: number;
}

/** How a brand hands over its claim. */
export type ClaimCodeType = 'barcode' | 'code' | 'link';

/** What differs for one face value of a brand. */
export interface AmountSpecificConfig {
  cardImage?: string;
  description?: string;
  terms?: string;
}

/** A gift-card brand. It has either a range of face values or a list of them. */
export interface CardConfig {
  name: string;
  displayName: string;
  currency: string;
  minAmount?: number;
  maxAmount?: number;
  supportedAmounts?: number[];
  amountSpecificConfig?: Record<string, AmountSpecificConfig>;
  activationFees: ActivationFee[];
  website: string;
  discounts?: GiftCardDiscount[];
  cardImage: string;
  icon: string;
  logo: string;
  /** A colour, or a CSS linear gradient. */
  logoBackgroundColor: string;
  brandColor?: string;
  /** Markdown. */
  description: string;
  /** HTML. */
  terms: string;
  /** The claim code is appended to it. */
  redeemUrl?: string;
  redeemButtonText?: string;
  redeemInstructions?: string;
  /** A brand without one hands over a code. */
  defaultClaimCodeType?: ClaimCodeType;
  emailRequired?: boolean;
  phoneRequired?: boolean;
  allowedPhoneCountries?: string[];
  featured?: boolean;
  hidden?: boolean;
  tags?: string[];
}

/** Brands by their `name`; lists that are made of it keep its order. */
export type CardConfigMap = Record<string, CardConfig>;

export interface GiftCardCuration {
  displayName: string;
  /** The display names of its brands. */
  merchants: string[];
}

export interface DirectoryCategory {
  displayName: string;
  tags?: string[];
}

export interface CategoriesAndCurations {
  curated: Record<string, GiftCardCuration>;
  categories: Record<string, DirectoryCategory>;
}

/** An online merchant that takes crypto directly. */
export interface DirectIntegration {
  displayName: string;
  caption: string;
  icon: string;
  link: string;
  instructions: string;
  tags: string[];
  discount?: GiftCardDiscount;
}

export interface PhoneCountryInfo {
  /** The calling code, digits only. */
  phoneCountryCode: string;
  countryIsoCode: string;
}

/** An invoice of the company's payment service. */
export interface MerchantInvoice {
  id: string;
  /** In `currency`, a fiat code. */
  price: number;
  currency: string;
  merchantName?: string;
  /** "new" while it can be paid. */
  status: string;
  expirationTime: string | number;
  /**
   * What is due without and with the network cost, in atomic units by invoice currency
   * code ("BTC", "USDC_m").
   */
  paymentSubtotals: Record<string, number>;
  paymentTotals: Record<string, number>;
  minerFees: Record<string, {totalFee: number}>;
  buyerProvidedEmail?: string;
  buyerProvidedInfo?: {emailAddress?: string};
  /** Whether, and up to which price, a Coinbase account may pay. */
  oauth?: {coinbase?: {enabled: boolean; threshold: number}};
}

/**
 * UNREDEEMED: not paid yet. PENDING: paid, not issued yet. SYNCED: bought through the
 * account elsewhere, not redeemed here yet.
 */
export type GiftCardStatus = 'UNREDEEMED' | 'PENDING' | 'SUCCESS' | 'FAILURE' | 'SYNCED';

/** A bought gift card. The answer to its redemption may add further fields. */
export interface GiftCard {
  invoiceId: string;
  /** The brand's `name`. */
  name: string;
  currency: string;
  amount: number;
  /** ISO 8601. */
  date: string;
  /** The id of the wallet or Coinbase account that paid. */
  clientId: string;
  accessKey: string;
  status: GiftCardStatus;
  /** This and the invoice are there only on cards that were bought in this app. */
  totalDiscount?: number;
  invoice?: MerchantInvoice;
  userEid?: string;
  archived?: boolean;
  claimCode?: string;
  claimLink?: string;
  pin?: string;
  barcodeImage?: string;
}

/** Amounts are in US dollars, times are ISO 8601 text. */
export interface BillPayAccountDetails {
  merchantName: string;
  merchantId: string;
  merchantIcon: string;
  /** The kind of account in snake case, such as "credit_card". */
  type: string;
  /** The last digits of the account number. */
  mask: string;
  balance: number;
  lastStatementBalance?: number;
  nextPaymentMinimumAmount?: number;
  nextPaymentDueDate?: string;
  /** The due date that the user sees. */
  paddedNextPaymentDueDate?: string;
  lastSuccessfulSync?: string;
  description: string;
}

/** A bill. Its details stand in the field that `type` names. */
export interface BillPayAccount {
  id: string;
  type: string;
  isPayable: boolean;
  /** "activating" while the connector still sets the bill up. */
  paymentStatus: string;
  isManuallyAdded: boolean;
  [field: string]: string | boolean | BillPayAccountDetails | undefined;
}

export interface BillPaymentItem {
  /** The id of the bill's `BillPayAccount`. */
  partnerAccountId: string;
  partnerPaymentId?: string;
  /** Both amounts are in US dollars. */
  amount: number;
  convenienceFee?: number;
  status: string;
  estimatedCompletionDate?: string;
  merchantName: string;
  icon: string;
  accountType?: string;
  mask?: string;
  accountDescription?: string;
}

/** The payments that were made with one invoice. */
export interface BillPayment {
  id: string;
  createdOn: string;
  payments: BillPaymentItem[];
}

export interface ShopState {
  /** The brands of the latest catalogue. */
  availableCardMap: CardConfigMap;
  /** Every brand that ever was in a catalogue, for the cards bought of it. */
  supportedCardMap: CardConfigMap;
  categoriesAndCurations: CategoriesAndCurations;
  integrations: Record<string, DirectIntegration>;
  email: string;
  /** The calling code and the number, digits only. */
  phone: string;
  phoneCountryInfo: PhoneCountryInfo;
  billPayAccounts: Record<Network, BillPayAccount[]>;
  billPayPayments: Record<Network, BillPayment[]>;
  giftCards: Record<Network, GiftCard[]>;
  /** Gift cards are bought through the paired account. */
  syncGiftCardPurchasesWithNexoraId: boolean;
  isJoinedWaitlist: boolean;
}
