/** Runs at once, and then drops every call until this much time has passed. */
export const throttle = (run: () => void, milliseconds: number) => {
  let lastRun = -Infinity;
  return () => {
    const now = Date.now();
    // Either way: a clock that was set back must not stop the runs for as long.
    if (Math.abs(now - lastRun) < milliseconds) return;
    lastRun = now;
    run();
  };
};
