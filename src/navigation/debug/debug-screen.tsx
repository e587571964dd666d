/*
 * Shows the log of this launch as text and offers to mail it. The text is made once per drawing
 * and goes both to the scroll view and to the button, so what is mailed is what was on screen at
 * the press. The mail opens only from the warning's "Continue"; if composing reports a failure, a
 * second alert tells of it.
 */
import {useHeaderHeight} from '@react-navigation/elements';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useTheme} from '@/components/use-theme';
import {Action, Caution, White} from '@/constants/colors';
import {fontFamily} from '@/constants/font-family';
import {logLines} from '@/navigation/debug/log-lines';
import {baseNavigatorOptions} from '@/navigation/root/navigator-options';
import {showAlert} from '@/platform/alert';
import {composeMail} from '@/platform/mail-composer';
import {useAppSelector} from '@/store/hooks/use-app-selector';

/**
 * Only the opening of the mail. The log travels apart from it, in the `log` field.
 */
const MAIL_START =
  'Session Logs.\nBe careful, this could contain sensitive private data\n\n\n\n';

/**
 * Passed to `composeMail` as its callback: the first argument becomes the alert's title, the
 * second its message. Neither button has a handler.
 */
const showMailFailure = (error: string, event: string) =>
  showAlert({
    title: error,
    message: event,
    buttons: [{text: 'Ok'}, {text: 'Cancel'}],
    cancelable: true,
  });

/**
 * Asks before the log leaves the app. "Cancel" has no handler, so that answer leads to no mail.
 */
const offerMail = (log: string) =>
  showAlert({
    title: 'Warning',
    message: 'Be careful, this could contain sensitive private data.',
    buttons: [
      {
        text: 'Continue',
        onPress: () =>
          composeMail({subject: 'Nexora Log', body: MAIL_START, log}, showMailFailure),
      },
      {text: 'Cancel'},
    ],
    cancelable: true,
  });

/** The last resort after a failed start: the log of this launch, and a way to send it. */
export const DebugScreen = ({route}: {route: {params?: {name?: string}}}) => {
  const {colors} = useTheme();
  const insets = useSafeAreaInsets();
  // Read on every drawing because a hook can't be called conditionally, though it is used only
  // under a transparent header, where the content would otherwise start beneath it.
  const headerHeight = useHeaderHeight();
  // The selector returns the stored array itself and the text is made outside it. A selector that
  // built a new array would give a new reference each time and cause needless redraws.
  const log = logLines(useAppSelector(({LOG}) => LOG.logs));

  return (
    <View
      style={[
        styles.screen,
        {backgroundColor: colors.background, paddingBottom: insets.bottom + 15},
        baseNavigatorOptions.headerTransparent && {paddingTop: headerHeight},
      ]}
    >
      <Text role="heading" style={[styles.title, {color: colors.text}]}>
        Oops, something went wrong.
      </Text>
      <Text style={styles.name}>{route.params?.name}</Text>
      <ScrollView style={[styles.log, {borderColor: colors.border}]}>
        <Text selectable style={[styles.lines, {color: colors.text}]}>
          {log}
        </Text>
      </ScrollView>
      <Pressable
        role="button"
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
        onPress={() => offerMail(log)}
      >
        <Text style={styles.buttonText}>Send Logs By Email</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {flex: 1, paddingHorizontal: 15, gap: 10},
  title: {fontFamily, fontSize: 20, fontWeight: '700'},
  name: {fontFamily, fontSize: 16, color: Caution},
  log: {flex: 1, borderWidth: 1, borderRadius: 12, padding: 10},
  lines: {fontFamily, fontSize: 13, lineHeight: 18},
  button: {backgroundColor: Action, borderRadius: 6, padding: 17, alignItems: 'center'},
  pressed: {opacity: 0.75},
  buttonText: {fontFamily, fontSize: 18, fontWeight: '500', color: White},
});
