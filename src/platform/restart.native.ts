import {reloadAppAsync} from 'expo';

export const restartApp = async (): Promise<never> => {
  await reloadAppAsync();
  return new Promise(() => {});
};
