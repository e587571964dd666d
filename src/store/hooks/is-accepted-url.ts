import {
  APP_CRYPTO_PREFIX,
  APP_DEEPLINK_PREFIX,
  APP_UNIVERSAL_LINK_DOMAINS,
} from '@/constants/config';

// The app takes its own links without the two slashes too.
const appScheme = APP_DEEPLINK_PREFIX.replace('//', '');

/** Whether a link is for this app: its own, one of the company's hosts, or a payment's. */
export const isAcceptedUrl = (url: string): boolean => {
  const [scheme = ''] = /^[^:]+(?=:)/.exec(url) ?? [];
  const [, host = ''] = /https:\/\/([^/]*)/.exec(url) ?? [];
  return (
    url.startsWith(appScheme) ||
    APP_UNIVERSAL_LINK_DOMAINS.includes(host) ||
    APP_CRYPTO_PREFIX.includes(scheme)
  );
};
