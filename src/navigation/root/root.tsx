/*
 * Puts together the app's component tree: one navigation container with the root stack, its screen
 * groups and the overlays. Small hooks carry stored settings to the first route, the language and
 * the page theme, and set off the start-up. In the other direction, changes of the app's activity
 * and of the navigation state are dispatched to the store. The theme is worked out once and handed
 * down twice, to React Navigation as a prop and to the app's own components through
 * `ThemeContext`.
 */
import {NavigationContainer, type NavigationState} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StatusBar} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {ThemeContext} from '@/components/use-theme';
import {DebugScreen} from '@/navigation/debug/debug-screen';
import {DebugScreens} from '@/navigation/debug/screens';
import {IntroScreens} from '@/navigation/intro/screens';
import {OnboardingScreens} from '@/navigation/onboarding/screens';
import {onAppStateChange, onNavigationReady} from '@/navigation/root/life-cycle';
import {baseNavigatorOptions} from '@/navigation/root/navigator-options';
import {Overlays} from '@/navigation/root/overlays';
import {reportNavigation} from '@/navigation/root/report-navigation';
import {Root, RootStacks} from '@/navigation/root/root-stack';
import {useCurrentTheme} from '@/navigation/root/use-current-theme';
import {noBackButton} from '@/navigation/screen-group';
import {renderScreenGroups} from '@/navigation/screen-groups';
import {TabsStack} from '@/navigation/tabs/tabs-stack';
import {addAppStateListener} from '@/platform/app-state';
import i18n from '@/platform/i18n';
import {setPageTheme} from '@/platform/page-theme';
import {startAppInit} from '@/store/app/start-up';
import {
  useAppDispatch,
  useAppSelector,
  useDeeplinks,
  useUrlEventHandler,
} from '@/store/hooks';
import {navigate, navigationRef} from '@/store/navigation-ref';
import {debounce} from '@/utils/debounce';

/**
 * Finished onboarding is checked first, so it leads to the tabs even if the intro was never marked
 * as completed. The result serves as the initial route only: a later change in the store doesn't
 * move the user.
 */
const useFirstRoute = () =>
  useAppSelector(({APP}) => {
    if (APP.onboardingCompleted) return RootStacks.TABS;
    return APP.introCompleted ? OnboardingScreens.ONBOARDING_START : IntroScreens.START;
  });

/** Starts the app, or shows what is known of a start that failed. */
const useStart = () => {
  const dispatch = useAppDispatch();
  const failed = useAppSelector(({APP}) => APP.failedAppInit);
  // Runs on mounting and again whenever the flag changes. Normally the first run starts the app;
  // if that start sets the flag, the second run opens the debug screen. Clearing the flag would
  // start the app again.
  useEffect(() => {
    if (failed) {
      navigate(DebugScreens.DEBUG, {name: 'Failed app init'});
    } else {
      void dispatch(startAppInit());
    }
  }, [dispatch, failed]);
};

const usePageTheme = () => {
  const chosen = useAppSelector(({APP}) => APP.colorScheme);
  // Passes on the raw choice, which may be missing, where `useCurrentTheme` would fall back to the
  // phone's. React takes the returned value as the effect's cleanup, so `setPageTheme` must return
  // nothing or a function.
  useEffect(() => setPageTheme(chosen), [chosen]);
};

const useStoredLanguage = () => {
  const language = useAppSelector(({APP}) => APP.defaultLanguage);
  useEffect(() => {
    // Without a stored language the one that i18n already uses stays, and a language already in
    // use isn't loaded again.
    if (language && language !== i18n.language) i18n.changeLanguage(language);
  }, [language]);
};

export default function AppRoot() {
  const dispatch = useAppDispatch();
  const theme = useCurrentTheme();
  const firstRoute = useFirstRoute();
  const linking = useDeeplinks();
  const handleUrl = useUrlEventHandler();
  // The state initializer makes one debounced function for the component's whole life. One made on
  // each render would have its own timer, and quick moves would each be reported. Moves at 0, 100
  // and 200 ms give one report, at 500 ms, of the last state.
  const [reportSoon] = useState(() =>
    debounce((state?: NavigationState) => dispatch(reportNavigation(state)), 300),
  );
  useStart();
  useStoredLanguage();
  usePageTheme();
  useEffect(() => {
    const listener = addAppStateListener(state => dispatch(onAppStateChange(state)));
    // Without this a remount would leave the old listener in place, and each change would be
    // dispatched twice.
    return () => listener.remove();
  }, [dispatch]);

  // The root hides headers by default, while the screen groups turn them on again with their own
  // `baseNavigatorOptions`, as the debug screen does. The overlays follow the navigator inside the
  // container, so they are drawn over its screens and can still use navigation. Links are handed
  // over in `onReady`, since the container can't navigate earlier.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar
        animated
        translucent
        backgroundColor="transparent"
        barStyle={theme.dark ? 'light-content' : 'dark-content'}
      />
      <ThemeContext value={theme}>
        <NavigationContainer
          ref={navigationRef}
          theme={theme}
          linking={linking}
          documentTitle={{enabled: false}}
          onReady={() => void dispatch(onNavigationReady(handleUrl))}
          onStateChange={reportSoon}
        >
          <Root.Navigator
            initialRouteName={firstRoute}
            screenOptions={{
              ...baseNavigatorOptions,
              headerShown: false,
              headerStyle: {backgroundColor: theme.colors.background},
            }}
          >
            <Root.Screen
              name={DebugScreens.DEBUG}
              component={DebugScreen}
              options={{...baseNavigatorOptions, ...noBackButton, gestureEnabled: false}}
            />
            <Root.Screen
              name={RootStacks.TABS}
              component={TabsStack}
              options={{gestureEnabled: false}}
            />
            {renderScreenGroups(Root)}
          </Root.Navigator>
          <Overlays />
        </NavigationContainer>
      </ThemeContext>
    </SafeAreaProvider>
  );
}
