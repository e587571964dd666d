/*
 * Builds the bottom tab bar, with four tabs that show an empty page under their own name and a
 * middle slot with its own button. `iconTab` gives the ordinary tabs their icon and label, while
 * the slot takes both its icon and its button from the transact module. Colors come from the theme
 * context, and the bar grows with the phone's bottom inset.
 */
import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {useFocusEffect} from '@react-navigation/native';
import type {ComponentProps} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useTheme} from '@/components/use-theme';
import {LuckySevens} from '@/constants/colors';
import {EmptyPageBody} from '@/navigation/empty-page';
import {TabsScreens} from '@/navigation/tabs/screens';
import {TabIcon} from '@/navigation/tabs/tab-icon';
import {renderTransactSlot, TransactIcon} from '@/navigation/tabs/transact-slot';
import {onHardwareBack} from '@/platform/hardware-back';
import {useTranslation} from '@/platform/i18n';

export const Tab = createBottomTabNavigator();

/**
 * Without the bottom inset, which is added in the style: an inset of 34 makes the bar 102 high.
 */
const BAR_HEIGHT = 68;

const TabPage = ({route}: {route: {name: string}}) => <EmptyPageBody name={route.name} />;

/**
 * The navigator demands a component for each screen, even for the slot that opens none.
 */
const NoPage = () => null;

/** The phone's back button neither leaves the tabs nor closes the app. */
const holdBackButton = () => onHardwareBack(() => true);

/** The five tabs at the bottom of the app. */
export const TabsStack = () => {
  const {colors} = useTheme();
  const {t} = useTranslation();
  const {bottom} = useSafeAreaInsets();
  // The callback is defined outside the component, so it stays the same between renders; a new one
  // each time would be removed and registered again. The cleanup it returns runs when the tabs
  // lose focus, which gives other screens their normal back button.
  useFocusEffect(holdBackButton);

  // The one name picks the drawing and is also the text to translate. Visible labels are off, so
  // the accessibility label is what a screen reader has to tell the tabs apart.
  const iconTab = (name: ComponentProps<typeof TabIcon>['name']) => ({
    tabBarAccessibilityLabel: t(name),
    tabBarIcon: ({focused, color}: {focused: boolean; color: string}) => (
      <TabIcon name={name} focused={focused} color={color} />
    ),
  });

  // `lazy: false` renders all tab pages at the start instead of on their first visit.
  const screenOptions: BottomTabNavigationOptions = {
    headerShown: false,
    lazy: false,
    tabBarShowLabel: false,
    tabBarLabelPosition: 'below-icon',
    tabBarActiveTintColor: colors.link,
    tabBarInactiveTintColor: LuckySevens,
    tabBarStyle: {height: BAR_HEIGHT + bottom, backgroundColor: colors.background},
    tabBarIconStyle: {flex: 1},
  };

  // The order of the screens is their order in the bar, which keeps the slot in the middle. With
  // `backBehavior` set to none, going back never returns to an earlier tab.
  return (
    <Tab.Navigator backBehavior="none" screenOptions={screenOptions}>
      <Tab.Screen name={TabsScreens.HOME} component={TabPage} options={iconTab('Home')} />
      <Tab.Screen name={TabsScreens.SHOP} component={TabPage} options={iconTab('Shop')} />
      <Tab.Screen
        name={TabsScreens.TRANSACT_BUTTON}
        component={NoPage}
        options={{tabBarIcon: TransactIcon, tabBarButton: renderTransactSlot}}
      />
      <Tab.Screen
        name={TabsScreens.BILLS}
        component={TabPage}
        options={iconTab('Bills')}
      />
      <Tab.Screen name={TabsScreens.CARD} component={TabPage} options={iconTab('Card')} />
    </Tab.Navigator>
  );
};
