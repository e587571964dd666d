/**
 * Keeps the scan route name in one place for registration and navigation.
 */
export const ScanScreens = {
  Root: 'ScanRoot',
} as const;

export type ScanScreenName = (typeof ScanScreens)[keyof typeof ScanScreens];
