import {DeviceEventEmitter} from 'react-native';
import {type DeviceEventHub, isolated} from '@/platform/device-event-hub';

/** React Native's own hub, which also carries the events of native modules. */
export const deviceEvents: DeviceEventHub = {
  emit: (name, value) => {
    DeviceEventEmitter.emit(name, value);
  },
  addListener: (name, listener) =>
    DeviceEventEmitter.addListener(name, isolated(listener)),
};
