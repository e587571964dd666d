import {sleep} from '@/utils/sleep';

/** Takes away the page's first picture. Resolves when it is gone. */
export const hideSplashScreen = async ({fade}: {fade: boolean}): Promise<void> => {
  const picture = document.getElementById('first-picture');
  if (!picture) return;
  if (fade) {
    picture.style.opacity = '0';
    await sleep(200); // the page's own style gives the fade this time
  }
  picture.remove();
};
