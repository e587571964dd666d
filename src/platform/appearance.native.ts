import {AccessibilityInfo, Appearance} from 'react-native';

export const getAppearance = (): 'light' | 'dark' =>
  Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';

export const addAppearanceListener = (listener: () => void) =>
  Appearance.addChangeListener(listener);

// The phone only answers this one later, so its last answer is kept.
let reducedTransparency = false;
const noteReducedTransparency = (reduced: boolean) => {
  reducedTransparency = reduced;
};
AccessibilityInfo.addEventListener('reduceTransparencyChanged', noteReducedTransparency);
AccessibilityInfo.isReduceTransparencyEnabled().then(noteReducedTransparency, () => {});

export const isTransparencyReduced = () => reducedTransparency;
