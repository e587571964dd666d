import type {Page} from '@playwright/test';

export {exposeStore} from './expose-store.mjs';

export interface PageStore {
  dispatch(action: object): unknown;
  getState(): Record<string, Record<string, unknown>>;
}

/** Dispatches actions together, as one thing that the user did. */
export const dispatchAll = async (page: Page, actions: object[]) =>
  page.evaluate(all => {
    const {appStore} = globalThis as typeof globalThis & {appStore: PageStore};
    for (const action of all) {
      appStore.dispatch(action);
    }
  }, actions);

export const readApp = (page: Page) =>
  page.evaluate(() => {
    const {appStore} = globalThis as typeof globalThis & {appStore: PageStore};
    return appStore.getState().APP ?? {};
  });
