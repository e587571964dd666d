import {BlurView as ExpoBlurView} from 'expo-blur';
import {Platform, StyleSheet, View} from 'react-native';
import {isTransparencyReduced} from '@/platform/appearance';
import type {BlurViewProps} from '@/platform/blur-view';

// Android only tints what lies below, which can then still be read.
const canBlur = Platform.OS === 'ios';

export const BlurView = ({tint, amount, solidColor}: BlurViewProps) =>
  canBlur && !isTransparencyReduced() ? (
    <ExpoBlurView
      tint={tint}
      // The view counts in hundredths, of which five make a pixel.
      intensity={Math.min(amount * 5, 100)}
      style={StyleSheet.absoluteFill}
    />
  ) : (
    <View style={[StyleSheet.absoluteFill, {backgroundColor: solidColor}]} />
  );
