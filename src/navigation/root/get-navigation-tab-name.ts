import {TabsScreens} from '@/navigation/tabs/screens';
import {navigationRef} from '@/store/navigation-ref';

const tabNames = Object.values(TabsScreens);

/** The tab that the user is on, for rebuilding a stack on top of it. */
export const getNavigationTabName = (): string => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return tabNames[root?.routes[0]?.state?.index ?? 0] ?? TabsScreens.HOME;
};
