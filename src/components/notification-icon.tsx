/*
 * Draws the round mark of a notification as an SVG, choosing colour and strokes by the
 * notification's type. The table is keyed by the same type that the store's config allows, so a
 * new type there fails to compile until it has a drawing here.
 */
import {StyleSheet} from 'react-native';
import {Circle, Path, Svg} from 'react-native-svg';
import {Caution, LinkBlue, Slate, Success, Warning, White} from '@/constants/colors';
import type {BottomNotificationConfig} from '@/store/app/types';

export type NotificationType = NonNullable<BottomNotificationConfig['type']>;

/** White lines on a coloured disc. */
const drawings: Record<NotificationType, {color: string; lines: string}> = {
  success: {color: Success, lines: 'm7.5 13 3.5 3.5 6.5-7'},
  info: {color: LinkBlue, lines: 'M12.5 12v5.5M12.5 8v.01'},
  warning: {color: Warning, lines: 'M12.5 7v6.5M12.5 17.3v.01'},
  error: {color: Caution, lines: 'm9 9 7 7M16 9l-7 7'},
  question: {
    color: LinkBlue,
    lines: 'M9.8 10a2.7 2.7 0 1 1 4.1 2.3c-.9.6-1.4 1-1.4 2M12.5 17.7v.01',
  },
  wait: {color: Slate, lines: 'M12.5 7.5v5l3.2 2'},
};

export const NotificationIcon = ({type}: {type: NotificationType}) => {
  // Each path is stroked and never filled. A piece such as "v.01" is nearly without length, so its
  // round caps make it a dot 2.2 wide: the dot of the "i".
  const {color, lines} = drawings[type];
  return (
    <Svg width={25} height={25} viewBox="0 0 25 25" style={styles.icon} aria-hidden>
      <Circle cx={12.5} cy={12.5} r={12.5} fill={color} />
      <Path
        d={lines}
        fill="none"
        stroke={White}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};

const styles = StyleSheet.create({
  // In a browser a long title beside it would press it flat.
  icon: {flexShrink: 0},
});
