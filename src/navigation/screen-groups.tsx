import type {ReactElement} from 'react';
import {AboutGroup} from '@/navigation/about/group';
import {AuthGroup} from '@/navigation/auth/group';
import {BillGroup} from '@/navigation/bill/group';
import {BuyCryptoGroup} from '@/navigation/buy-crypto/group';
import {CardActivationGroup} from '@/navigation/card-activation/group';
import {CoinbaseGroup} from '@/navigation/coinbase/group';
import {ContactsGroup} from '@/navigation/contacts/group';
import {ExternalServicesSettingsGroup} from '@/navigation/external-services-settings/group';
import {GeneralSettingsGroup} from '@/navigation/general-settings/group';
import {GiftCardGroup} from '@/navigation/gift-card/group';
import {IntroStack} from '@/navigation/intro/group';
import {MerchantGroup} from '@/navigation/merchant/group';
import {NetworkFeePolicySettingsGroup} from '@/navigation/network-fee-policy/group';
import {NexoraIdGroup} from '@/navigation/nexora-id/group';
import {NotificationsSettingsGroup} from '@/navigation/notifications/group';
import {OnboardingStack} from '@/navigation/onboarding/group';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {ScanGroup} from '@/navigation/scan/group';
import {SellCryptoGroup} from '@/navigation/sell-crypto/group';
import {SettingsGroup} from '@/navigation/settings/group';
import {SwapCryptoGroup} from '@/navigation/swap-crypto/group';
import {WalletGroup} from '@/navigation/wallet/group';
import {WalletConnectGroup} from '@/navigation/wallet-connect/group';
import {ZenLedgerGroup} from '@/navigation/zenledger/group';

/** The groups of the root stack in their order. Each takes the stack under its own name. */
const screenGroups: ((root: RootNavigator) => ReactElement)[] = [
  Auth => AuthGroup({Auth}),
  Intro => IntroStack({Intro}),
  Onboarding => OnboardingStack({Onboarding}),
  Settings => SettingsGroup({Settings}),
  NexoraId => NexoraIdGroup({NexoraId}),
  Wallet => WalletGroup({Wallet}),
  CardActivation => CardActivationGroup({CardActivation}),
  Scan => ScanGroup({Scan}),
  GiftCard => GiftCardGroup({GiftCard}),
  Merchant => MerchantGroup({Merchant}),
  Bill => BillGroup({Bill}),
  GeneralSettings => GeneralSettingsGroup({GeneralSettings}),
  Contacts => ContactsGroup({Contacts}),
  ExternalServicesSettings => ExternalServicesSettingsGroup({ExternalServicesSettings}),
  Notifications => NotificationsSettingsGroup({Notifications}),
  NetworkFeePolicySettings => NetworkFeePolicySettingsGroup({NetworkFeePolicySettings}),
  About => AboutGroup({About}),
  Coinbase => CoinbaseGroup({Coinbase}),
  BuyCrypto => BuyCryptoGroup({BuyCrypto}),
  SellCrypto => SellCryptoGroup({SellCrypto}),
  SwapCrypto => SwapCryptoGroup({SwapCrypto}),
  WalletConnect => WalletConnectGroup({WalletConnect}),
  ZenLedger => ZenLedgerGroup({ZenLedger}),
];

/** All groups, to stand as children of the root stack's navigator. */
export const renderScreenGroups = (root: RootNavigator) =>
  screenGroups.map(group => group(root));
