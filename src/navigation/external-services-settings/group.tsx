/*
 * Registers the settings and order routes of the external services on the navigator passed in.
 * Eight services have a settings route and a details route, and Moonpay has one more for sell
 * orders, which makes 8 × 2 + 1 = 17.
 */
import {ExternalServicesSettingsScreens} from '@/navigation/external-services-settings/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * The settings routes carry the service's name in their title, while the details routes share
 * "Order Details". Tell those apart by route name, never by title. A further service needs its
 * names in `ExternalServicesSettingsScreens` first, then its entries here.
 */
export const ExternalServicesSettingsGroup = ({
  ExternalServicesSettings,
}: {
  /**
   * `RootNavigator` is imported as a type only, so this adds no import of the root stack at run
   * time.
   */
  ExternalServicesSettings: RootNavigator;
}) =>
  screenGroup(ExternalServicesSettings, [
    {name: ExternalServicesSettingsScreens.BANXA_SETTINGS, title: 'Banxa Settings'},
    {name: ExternalServicesSettingsScreens.BANXA_DETAILS, title: 'Order Details'},
    {name: ExternalServicesSettingsScreens.MOONPAY_SETTINGS, title: 'Moonpay Settings'},
    {name: ExternalServicesSettingsScreens.MOONPAY_DETAILS, title: 'Order Details'},
    {
      name: ExternalServicesSettingsScreens.MOONPAY_SELL_DETAILS,
      title: 'Sell Order Details',
    },
    {name: ExternalServicesSettingsScreens.RAMP_SETTINGS, title: 'Ramp Settings'},
    {name: ExternalServicesSettingsScreens.RAMP_DETAILS, title: 'Order Details'},
    {name: ExternalServicesSettingsScreens.SARDINE_SETTINGS, title: 'Sardine Settings'},
    {name: ExternalServicesSettingsScreens.SARDINE_DETAILS, title: 'Order Details'},
    {name: ExternalServicesSettingsScreens.SIMPLEX_SETTINGS, title: 'Simplex Settings'},
    {name: ExternalServicesSettingsScreens.SIMPLEX_DETAILS, title: 'Order Details'},
    {name: ExternalServicesSettingsScreens.TRANSAK_SETTINGS, title: 'Transak Settings'},
    {name: ExternalServicesSettingsScreens.TRANSAK_DETAILS, title: 'Order Details'},
    {name: ExternalServicesSettingsScreens.WYRE_SETTINGS, title: 'Wyre Settings'},
    {name: ExternalServicesSettingsScreens.WYRE_DETAILS, title: 'Order Details'},
    {
      name: ExternalServicesSettingsScreens.CHANGELLY_SETTINGS,
      title: 'Changelly Settings',
    },
    {name: ExternalServicesSettingsScreens.CHANGELLY_DETAILS, title: 'Order Details'},
  ]);
