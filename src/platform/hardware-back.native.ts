/*
 * Passes hardware back presses to the handler until the returned function is called.
 */
import {BackHandler} from 'react-native';

export const onHardwareBack = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
