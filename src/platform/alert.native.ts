/*
 * Shows the system's alert, which on Android needs a button press unless "cancelable" is set.
 */
import {Alert} from 'react-native';
import type {AlertContent} from '@/platform/alert';

export const showAlert = ({title, message, buttons, cancelable = false}: AlertContent) =>
  Alert.alert(title, message, buttons, {cancelable});
