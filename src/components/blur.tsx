/*
 * Lays a blur over what is behind it, tinted light or dark to suit the theme.
 */
import {useTheme} from '@/components/use-theme';
import {BlurView} from '@/platform/blur-view';

/** Hides what lies below it. */
export const Blur = () => {
  const {dark, colors} = useTheme();
  return (
    <BlurView tint={dark ? 'dark' : 'light'} amount={10} solidColor={colors.background} />
  );
};

export default Blur;
