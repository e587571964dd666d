/**
 * "inactive" is a moment in which the app is seen but can't be used, such as a system prompt
 * over it; in the "background" it isn't seen.
 */
export type AppActivity = 'active' | 'inactive' | 'background';

export const addAppStateListener = (listener: (state: AppActivity) => void) => {
  const report = () => listener(document.hidden ? 'background' : 'active');
  document.addEventListener('visibilitychange', report);
  return {remove: () => document.removeEventListener('visibilitychange', report)};
};
