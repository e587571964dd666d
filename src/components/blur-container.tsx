import {Blur} from '@/components/blur';
import {useAppSelector} from '@/store/hooks/use-app-selector';

/**
 * The blur while the app asks for it. Whatever opens a window of its own above the root's
 * overlays holds one too.
 */
export const BlurContainer = () =>
  useAppSelector(({APP}) => APP.showBlur) ? <Blur /> : null;
