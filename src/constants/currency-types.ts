import type {CSSProperties, FunctionComponent} from 'react';
import type {Network} from '@/constants/constants';
import type {FeeLevels} from '@/store/wallet/types';

/** Draws a currency in the size and style that it is given. */
export type CurrencyIcon = FunctionComponent<{
  /** In pixels, or as a share of its place ("100%"). */
  width?: number | string;
  height?: number | string;
  style?: CSSProperties;
}>;

/** All that the app knows of a currency. */
export interface SupportedCurrencyInfo {
  name: string;
  chain: string;
  coin: string;
  /** The coin in which network fees are paid. */
  feeCurrency: string;
  /** Coins only. */
  img?: CurrencyIcon;
  /** Tokens only, as is `logoURI`. */
  address?: string;
  logoURI?: string;
  unitInfo: {
    unitName: string;
    /** Atomic units in a whole one. */
    unitToSatoshi: number;
    unitDecimals: number;
    unitCode: string;
  };
  properties: {
    hasMultiSig: boolean;
    hasMultiSend: boolean;
    isUtxo: boolean;
    isERCToken: boolean;
    isStableCoin: boolean;
    singleAddress: boolean;
    isCustom?: boolean;
  };
  paymentInfo: {
    paymentCode: string;
    /** The scheme of payment links, without its colon. */
    protocolPrefix: Record<Network, string>;
    ratesApi: string;
    /** Host and path, without a scheme. */
    blockExplorerUrls: string;
    blockExplorerUrlsTestnet: string;
  };
  feeInfo: {
    feeUnit: string;
    /** Divides a fee per kilobyte into `feeUnit`. */
    feeUnitAmount: number;
    /** Minutes. */
    blockTime: number;
    maxMerchantFee: FeeLevels;
  };
  /** Coins only. */
  theme?: {coinColor: string; backgroundColor: string; gradientBackgroundColor: string};
}
