/** A fatal error is one that nothing caught: a part of the app has stopped. */
export type ScriptErrorHandler = (error: unknown, isFatal: boolean) => void;

/**
 * Hears of every error that nothing caught. What is broken is often tried again and again (a
 * timer, a redraw), so each error is told once, and none that the handler itself causes.
 */
export const setScriptErrorHandler = (handler: ScriptErrorHandler) => {
  const told = new Set<string>();
  let telling = false;
  const tell = (error: unknown, isFatal: boolean) => {
    const key = `${isFatal} ${error}`;
    if (telling || told.has(key)) return;
    told.add(key);
    telling = true;
    try {
      handler(error, isFatal);
    } finally {
      telling = false;
    }
  };
  // Without an error object it is a notice of the browser's (a resize observer that needs
  // another round) or comes from a script that isn't the app's.
  addEventListener('error', ({error}) => tell(error, error != null));
  addEventListener('unhandledrejection', ({reason}) => tell(reason, false));
};

/** A page can't outlive its browser, nor tell of its crash. */
export const setNativeCrashHandler = (_handler: () => void) => {};
