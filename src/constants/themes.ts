/*
 * Defines the light and the dark theme for React Navigation from the app's palette, adding colours
 * for links and secondary text to the library's own set. Both share one font table and the same
 * primary and notification colours.
 */
import type {Theme} from '@react-navigation/native';
import {
  Action,
  Air,
  Black,
  Caution,
  LightBlack,
  LinkBlue,
  Nexora,
  OledBlack,
  Slate30,
  SlateDark,
  White,
} from '@/constants/colors';
import {fontFamily} from '@/constants/font-family';

export interface NexoraTheme extends Theme {
  colors: Theme['colors'] & {
    link: string;
    /** Secondary text. */
    description: string;
  };
}

/**
 * One family serves all four styles, and heavy has the same weight as bold, 700, so the two look
 * alike.
 */
const fonts: Theme['fonts'] = {
  regular: {fontFamily, fontWeight: '400'},
  medium: {fontFamily, fontWeight: '500'},
  bold: {fontFamily, fontWeight: '700'},
  heavy: {fontFamily, fontWeight: '700'},
};

export const NexoraLightTheme: NexoraTheme = {
  dark: false,
  colors: {
    primary: Nexora,
    background: White,
    card: White,
    text: Black,
    link: Action,
    description: SlateDark,
    border: Slate30,
    notification: Caution,
  },
  fonts,
};

export const NexoraDarkTheme: NexoraTheme = {
  dark: true,
  colors: {
    primary: Nexora,
    background: OledBlack,
    card: '#121212',
    text: White,
    link: LinkBlue,
    description: Air,
    border: LightBlack,
    notification: Caution,
  },
  fonts,
};
