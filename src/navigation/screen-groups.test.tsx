/*
 * Checks that the tables of screen names and the registered groups agree, using the real root
 * stack without the store or the app's root. One part compares names with the routes the navigator
 * knows; the other visits screens that aren't built yet and goes back. Both work through
 * `navigationRef`, so each test needs the freshly rendered container.
 */
import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AboutScreens} from '@/navigation/about/screens';
import {AuthScreens} from '@/navigation/auth/screens';
import {BillScreens} from '@/navigation/bill/screens';
import {BuyCryptoScreens} from '@/navigation/buy-crypto/screens';
import {CardActivationScreens} from '@/navigation/card-activation/screens';
import {CoinbaseScreens} from '@/navigation/coinbase/screens';
import {ContactsScreens} from '@/navigation/contacts/screens';
import {ExternalServicesSettingsScreens} from '@/navigation/external-services-settings/screens';
import {GeneralSettingsScreens} from '@/navigation/general-settings/screens';
import {GiftCardScreens} from '@/navigation/gift-card/screens';
import {IntroScreens} from '@/navigation/intro/screens';
import {MerchantScreens} from '@/navigation/merchant/screens';
import {NetworkFeePolicySettingsScreens} from '@/navigation/network-fee-policy/screens';
import {NexoraIdScreens} from '@/navigation/nexora-id/screens';
import {NotificationsSettingsScreens} from '@/navigation/notifications/screens';
import {OnboardingScreens} from '@/navigation/onboarding/screens';
import {Root} from '@/navigation/root/root-stack';
import {ScanScreens} from '@/navigation/scan/screens';
import {renderScreenGroups} from '@/navigation/screen-groups';
import {SellCryptoScreens} from '@/navigation/sell-crypto/screens';
import {SettingsScreens} from '@/navigation/settings/screens';
import {SwapCryptoScreens} from '@/navigation/swap-crypto/screens';
import {WalletScreens} from '@/navigation/wallet/screens';
import {WalletConnectScreens} from '@/navigation/wallet-connect/screens';
import {ZenLedgerScreens} from '@/navigation/zenledger/screens';
import {navigate, navigationRef} from '@/store/navigation-ref';

/**
 * The keys become the test titles. A table is checked only if it stands here, so a new screen
 * group needs its table added by hand.
 */
const tables = {
  AboutScreens,
  AuthScreens,
  BillScreens,
  BuyCryptoScreens,
  CardActivationScreens,
  CoinbaseScreens,
  ContactsScreens,
  ExternalServicesSettingsScreens,
  GeneralSettingsScreens,
  GiftCardScreens,
  IntroScreens,
  MerchantScreens,
  NetworkFeePolicySettingsScreens,
  NexoraIdScreens,
  NotificationsSettingsScreens,
  OnboardingScreens,
  ScanScreens,
  SellCryptoScreens,
  SettingsScreens,
  SwapCryptoScreens,
  WalletScreens,
  WalletConnectScreens,
  ZenLedgerScreens,
};

// The navigator itself refuses a name that two groups register, so rendering checks that too.
beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>{renderScreenGroups(Root)}</Root.Navigator>
    </NavigationContainer>,
  );
});

test.each(Object.entries(tables))('every name of %s opens a screen', (_, table) => {
  // `routeNames` holds what is registered, whether visited or not. All groups share one stack, so
  // the list is longer than any single table: a name missing from the stack fails the test, while
  // a registered name missing from the table goes unnoticed.
  expect(navigationRef.getRootState()?.routeNames).toEqual(
    expect.arrayContaining(Object.values(table)),
  );
});

// The cases differ in their header because the way back must come from the page itself: the last
// two offer no back button above it.
test.each([
  ['with a header', WalletScreens.SEND_TO],
  ['whose header has no back button', WalletScreens.BACKUP_KEY],
  ['without a header', IntroScreens.START],
])('a screen %s that is not built yet can be left again', (_, name) => {
  // Puts a known screen below the one under test. The stack then holds its initial screen, the
  // settings and the tested screen, so one step back must end at the settings.
  act(() => navigate(SettingsScreens.SETTINGS_HOME));
  act(() => navigate(name));
  // The empty page shows its route name as text, which proves that the right screen is in front.
  expect(screen.getByText(name)).toBeVisible();

  fireEvent.press(screen.getByText('Go Back'));

  expect(navigationRef.getCurrentRoute()?.name).toBe(SettingsScreens.SETTINGS_HOME);
});
