/*
 * Draws one centered page with a heading, a text and a single button, and leaves what the button
 * does to the caller's `onPress`. The colors come from `useCurrentTheme`, which reads the store
 * and the phone directly, so the page doesn't depend on the `ThemeContext` that the app's root
 * provides.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Action, White} from '@/constants/colors';
import {fontFamily} from '@/constants/font-family';
import {useCurrentTheme} from '@/navigation/root/use-current-theme';
import {hideSplashScreen} from '@/platform/splash-screen';
import {useMount} from '@/store/hooks/use-mount';

interface MessagePageProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** Stands in place of the whole app when it can't be shown, and so needs only its store. */
export const MessagePage = ({title, text, button, onPress}: MessagePageProps) => {
  const {colors} = useCurrentTheme();
  // A splash screen that is still up would cover the message and its button, so it is lifted as
  // soon as the page has mounted, without a fade. `void` drops the call's result, so nothing here
  // waits for it.
  useMount(() => void hideSplashScreen({fade: false}));
  return (
    <View style={[styles.page, {backgroundColor: colors.background}]}>
      <Text role="heading" style={[styles.title, {color: colors.text}]}>
        {title}
      </Text>
      <Text style={[styles.text, {color: colors.description}]}>{text}</Text>
      <Pressable
        role="button"
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
        onPress={onPress}
      >
        <Text style={styles.buttonText}>{button}</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30, gap: 15},
  title: {fontFamily, fontSize: 20, fontWeight: '700', textAlign: 'center'},
  text: {fontFamily, fontSize: 16, lineHeight: 24, textAlign: 'center'},
  button: {
    marginTop: 10,
    paddingHorizontal: 30,
    paddingVertical: 15,
    borderRadius: 6,
    backgroundColor: Action,
  },
  pressed: {opacity: 0.75},
  buttonText: {fontFamily, fontSize: 16, fontWeight: '500', color: White},
});
