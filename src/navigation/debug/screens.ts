/**
 * The one route name of the debug screen.
 */
export const DebugScreens = {DEBUG: 'Debug'} as const;

/**
 * Resolves to `'Debug'`.
 */
export type DebugScreenName = (typeof DebugScreens)[keyof typeof DebugScreens];
