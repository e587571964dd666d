import '@/platform/environment';
import {loadFonts} from '@/platform/fonts';
import {openStorage} from '@/platform/storage';

loadFonts();

// The app is loaded only now, so that none of it runs before the stored values can be read.
openStorage(() => {
  const {
    startApp,
  }: typeof import('@/navigation/root/start-app') = require('@/navigation/root/start-app');
  startApp();
});
