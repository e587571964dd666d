import type {BottomTabBarButtonProps} from '@react-navigation/bottom-tabs';
import {View} from 'react-native';
import {Circle, Path, Svg} from 'react-native-svg';
import {useTheme} from '@/components/use-theme';
import {Disabled, DisabledDark, DisabledText, DisabledTextDark} from '@/constants/colors';

/** The middle of the tab bar takes no presses, so that its empty route is never focused. */
export const renderTransactSlot = ({style, children}: BottomTabBarButtonProps) => (
  <View testID="transact-slot" style={style}>
    {children}
  </View>
);

/** Greyed out until there is a menu to open. */
export const TransactIcon = () => {
  const {dark} = useTheme();
  return (
    <Svg width={50} height={50} viewBox="0 0 50 50" aria-hidden>
      <Circle cx={25} cy={25} r={25} fill={dark ? DisabledDark : Disabled} />
      <Path
        d="M20 33V17m-5 5 5-5 5 5M30 17v16m-5-5 5 5 5-5"
        fill="none"
        stroke={dark ? DisabledTextDark : DisabledText}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};
