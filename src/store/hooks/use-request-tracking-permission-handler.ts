/**
 * Returns what a screen calls before it moves on: it gets the analytics ready, which may ask the
 * user for leave, and then calls `next`. There are no analytics services to get ready yet.
 */
export const useRequestTrackingPermissionHandler = () => passOn;

const passOn = async <Result>(next: () => Result): Promise<Awaited<Result>> =>
  await next();
