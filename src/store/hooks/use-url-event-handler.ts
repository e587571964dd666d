import {useState} from 'react';
import {isAcceptedUrl} from '@/store/hooks/is-accepted-url';
import {openPath} from '@/store/hooks/open-path';
import {useLogger} from '@/store/log/use-logger';

/** What follows a "?" may be a pairing secret or a login code, which the log must not hold. */
const withoutQuery = (url = '') => url.replace(/\?.*/s, '?[...]');

/**
 * Returns what every link goes to that reaches the app from outside. It answers whether the link
 * was taken, or nothing when it isn't for this app.
 */
export const useUrlEventHandler = () => {
  const logger = useLogger();
  const [handler] = useState(() => async ({url}: {url?: string}) => {
    logger.debug(`[deeplink] received: ${withoutQuery(url)}`);
    if (!url || !isAcceptedUrl(url)) return undefined;
    logger.info(`[deeplink] valid: ${withoutQuery(url)}`);
    return openPath(url);
  });
  return handler;
};
