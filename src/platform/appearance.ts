const darkScheme = '(prefers-color-scheme: dark)';

/** What the phone's owner chose for all apps. */
export const getAppearance = (): 'light' | 'dark' =>
  matchMedia(darkScheme).matches ? 'dark' : 'light';

export const addAppearanceListener = (listener: () => void) => {
  const query = matchMedia(darkScheme);
  query.addEventListener('change', listener);
  return {remove: () => query.removeEventListener('change', listener)};
};

/** True where the owner asked for solid colours in place of see-through ones. */
export const isTransparencyReduced = () =>
  matchMedia('(prefers-reduced-transparency: reduce)').matches;
