import type {ReactNode} from 'react';
import {StyleSheet, Text, useWindowDimensions} from 'react-native';
import {useTheme} from '@/components/use-theme';
import {fontFamily} from '@/constants/font-family';
import {appWidth} from '@/platform/app-width';

/** The room that the buttons at both ends of a header take. */
const BUTTONS_WIDTH = 150;

/** The title of navigation headers and sheets, on one line. */
export const HeaderTitle = ({children}: {children: ReactNode}) => {
  const {colors} = useTheme();
  const width = appWidth(useWindowDimensions().width);

  return (
    <Text
      role="heading"
      numberOfLines={1}
      style={[styles.title, {color: colors.text, maxWidth: width - BUTTONS_WIDTH}]}
    >
      {children}
    </Text>
  );
};

const styles = StyleSheet.create({
  title: {fontFamily, fontSize: 18, fontWeight: '700'},
});
