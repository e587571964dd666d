import type {LinkingOptions, ParamListBase} from '@react-navigation/native';
import {useMemo} from 'react';
import {APP_DEEPLINK_PREFIX} from '@/constants/config';
import {addUrlListener, linksOpenApp} from '@/platform/links';
import {getLinkingConfig} from '@/store/hooks/linking-config';
import {useUrlEventHandler} from '@/store/hooks/use-url-event-handler';

/** The link options of the root navigator. */
export const useDeeplinks = (): LinkingOptions<ParamListBase> => {
  const handleUrl = useUrlEventHandler();
  return useMemo(
    () => ({
      enabled: linksOpenApp,
      prefixes: [APP_DEEPLINK_PREFIX],
      config: getLinkingConfig(),
      // The root hands on the link that started the app, once there are screens to open.
      getInitialURL: () => null,
      subscribe: () => {
        const subscription = addUrlListener(url => void handleUrl({url}));
        return () => subscription.remove();
      },
    }),
    [handleUrl],
  );
};
