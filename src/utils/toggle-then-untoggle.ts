import {sleep} from '@/utils/sleep';

/** Sets a flag for half a second, as a control does that jumps back to its start. */
export const toggleThenUntoggle = async (
  setFlag: (isSet: boolean) => void,
): Promise<void> => {
  setFlag(true);
  await sleep(500);
  setFlag(false);
};
