/*
 * Shows the message sheet from what the store holds: a flag for whether it is visible and a config
 * with its title, text and actions. A tap dispatches an effect, which looks at the store first and
 * does nothing if the sheet is already closed. An action button goes through `choose`, which
 * closes the sheet and then runs the action. The backdrop and the system's request to close go
 * through `dismissByBackdrop`, which needs the config's permission.
 */
import {
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BlurContainer} from '@/components/blur-container';
import {NotificationIcon} from '@/components/notification-icon';
import {useTheme} from '@/components/use-theme';
import {
  Black,
  LightBlack,
  LinkBlue,
  NotificationPrimary,
  Slate,
  SlateDark,
  White,
} from '@/constants/colors';
import {fontFamily} from '@/constants/font-family';
import {dismissBottomNotificationModal} from '@/store/app/actions';
import type {BottomNotificationAction, BottomNotificationConfig} from '@/store/app/types';
import type {Effect} from '@/store/effect';
import {useAppDispatch} from '@/store/hooks/use-app-dispatch';
import {useAppSelector} from '@/store/hooks/use-app-selector';
import {sleep} from '@/utils/sleep';

/** Closes the sheet first, so that the action may open another. */
const choose =
  ({action}: BottomNotificationAction): Effect<Promise<void>> =>
  async (dispatch, getState) => {
    // Read before the sheet closes and handed to the action later, so in the state that the action
    // gets, the sheet still counts as open.
    const state = getState();
    // The second tap of two meets a sheet that is on its way out.
    if (!state.APP.showBottomNotificationModal) return;
    dispatch(dismissBottomNotificationModal());
    // Without this pause an action that opens the next sheet would follow in the same turn, and
    // React could render the two changes as one, with no closing in between.
    await sleep(0);
    action(state);
  };

const dismissByBackdrop = (): Effect => (dispatch, getState) => {
  // Both are read before the dispatch, so the callback below belongs to the sheet that was closed,
  // whatever the dismissal does to the config.
  const {showBottomNotificationModal, bottomNotificationModalConfig} = getState().APP;
  if (!showBottomNotificationModal) return;
  // Without this permission a tap beside the sheet, Escape and Android's back button do nothing,
  // and the user has to choose an action.
  if (!bottomNotificationModalConfig?.enableBackdropDismiss) return;
  dispatch(dismissBottomNotificationModal());
  bottomNotificationModalConfig.onBackdropDismiss?.();
};

const actionColor = (dark: boolean, primary?: boolean) => {
  if (primary) return dark ? LinkBlue : NotificationPrimary;
  return dark ? Slate : Black;
};

/**
 * The defaults let the sheet do without a config: spreading `undefined` passes no props, which
 * gives an `info` sheet without text or buttons.
 */
const Sheet = ({
  type = 'info',
  title,
  message,
  message2,
  actions = [],
}: BottomNotificationConfig) => {
  const dispatch = useAppDispatch();
  const {dark, colors} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const {height} = useWindowDimensions();
  // Keeps at least 100 points free above the sheet, and a message too long for the rest scrolls.
  // With a window 800 high and a bottom inset of 34, the sheet is at most 700 high and its lower
  // padding is 49.
  const room = {maxHeight: height - 100, paddingBottom: 15 + bottom};

  return (
    // Takes the keyboard first, so that an Enter meant for the screen chooses nothing.
    <View
      tabIndex={-1}
      style={[styles.sheet, room, {backgroundColor: dark ? LightBlack : White}]}
    >
      <View style={styles.heading}>
        <NotificationIcon type={type} />
        <Text role="heading" style={[styles.title, {color: colors.text}]}>
          {title}
        </Text>
      </View>
      {message ? (
        <ScrollView style={styles.messageArea}>
          <Text style={[styles.message, {color: colors.text}]}>{message}</Text>
        </ScrollView>
      ) : null}
      {message2}
      <View style={[styles.line, {borderColor: dark ? SlateDark : '#ebebeb'}]} />
      <View style={styles.actions}>
        {actions.map(action => (
          <Pressable
            key={action.text}
            role="button"
            aria-label={action.text}
            style={({pressed}) => [styles.action, pressed && styles.pressed]}
            onPress={() => dispatch(choose(action))}
          >
            <Text style={[styles.actionText, {color: actionColor(dark, action.primary)}]}>
              {action.text.toUpperCase()}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

/** The app's one message sheet: whatever the app has to tell or to ask appears here. */
export const BottomNotification = () => {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(({APP}) => APP.showBottomNotificationModal);
  const config = useAppSelector(({APP}) => APP.bottomNotificationModalConfig);
  // Serves the backdrop and `onRequestClose` alike, so both keep to the same rule.
  const dismiss = () => dispatch(dismissByBackdrop());

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={isVisible}
      onRequestClose={dismiss}
      aria-label={config?.title}
    >
      {/* No button: a keyboard closes the sheet with Escape. */}
      <View
        style={styles.backdrop}
        testID="modalBackdrop"
        onStartShouldSetResponder={() => true}
        onResponderRelease={dismiss}
      />
      <Sheet {...config} />
      <BlurContainer />
    </Modal>
  );
};

/**
 * The automatic top margin pushes the sheet down to the window's lower edge. An action's side
 * margin of -10 cancels its padding of 10, so its text lines up with the rest of the sheet while
 * the area to tap reaches further.
 */
const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  sheet: {
    marginTop: 'auto',
    padding: 25,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  heading: {flexDirection: 'row', gap: 10, paddingRight: 25},
  title: {flexShrink: 1, fontFamily, fontSize: 18, lineHeight: 25, fontWeight: '700'},
  messageArea: {flexGrow: 0, marginTop: 15},
  message: {fontFamily, fontSize: 16, lineHeight: 24},
  line: {borderBottomWidth: 1, marginVertical: 20},
  actions: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  action: {marginHorizontal: -10, padding: 10, borderRadius: 6},
  pressed: {opacity: 0.6},
  actionText: {fontFamily, fontSize: 16, lineHeight: 24, letterSpacing: 0.5},
});
