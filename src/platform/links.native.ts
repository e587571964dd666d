import {Linking} from 'react-native';

export const linksOpenApp = true;

export const getLaunchUrl = () => Linking.getInitialURL();

export const addUrlListener = (listener: (url: string) => void) =>
  Linking.addEventListener('url', ({url}) => listener(url));
