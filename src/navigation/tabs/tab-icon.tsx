/*
 * Draws a tab's icon from two SVG paths, an outline and its inner lines, made on a grid of 24 by
 * 24 and shown at 28. A focused icon has its shape filled with the tab's color, so the lines
 * switch to the background color; in the same color they would vanish in the fill.
 */
import {Path, Svg} from 'react-native-svg';
import {useTheme} from '@/components/use-theme';

/** The shape is filled while its tab is focused. */
const drawings = {
  Home: {
    shape: 'M4 11 12 4l8 7v8a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19z',
    lines: 'M9.5 20v-6h5v6',
  },
  Shop: {
    shape: 'M12.5 4H19a1 1 0 0 1 1 1v6.5L11.5 20 4 12.5z',
    lines: 'M16 8h.01',
  },
  Bills: {
    shape: 'M5.5 3.5h13v17l-3.25-2-3.25 2-3.25-2-3.25 2z',
    lines: 'M9 8.5h6M9 12.5h6',
  },
  Card: {
    shape:
      'M4.5 5.5h15A1.5 1.5 0 0 1 21 7v10a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17V7a1.5 1.5 0 0 1 1.5-1.5z',
    lines: 'M3 10h18',
  },
};

interface TabIconProps {
  /**
   * Limited to the keys of `drawings`, so a tab without a drawing fails the type check.
   */
  name: keyof typeof drawings;
  focused: boolean;
  color: string;
}

export const TabIcon = ({name, focused, color}: TabIconProps) => {
  const {colors} = useTheme();
  const {shape, lines} = drawings[name];
  return (
    <Svg
      width={28}
      height={28}
      viewBox="0 0 24 24"
      fill="none"
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={shape} stroke={color} fill={focused ? color : 'none'} />
      <Path d={lines} stroke={focused ? colors.background : color} />
    </Svg>
  );
};
