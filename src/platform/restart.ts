/** Starts the app's code afresh. Never resolves: nothing after it is to run. */
export const restartApp = (): Promise<never> => {
  location.reload();
  return new Promise(() => {});
};
