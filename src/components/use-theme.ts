import {createContext, useContext} from 'react';
import {NexoraLightTheme, type NexoraTheme} from '@/constants/themes';

/** Holds the theme of everything below it; the root sets it. */
export const ThemeContext = createContext<NexoraTheme>(NexoraLightTheme);

export const useTheme = (): NexoraTheme => useContext(ThemeContext);
