/**
 * Makes the running app's store known to its page as `appStore`, for what no screen can do.
 * React keeps the tree of components at the element it draws into.
 * @param {import('@playwright/test').Page} page
 * @returns {Promise<unknown>}
 */
export const exposeStore = page =>
  page.waitForFunction(() => {
    const container = document.getElementById('root');
    const key = Object.keys(container).find(name => name.startsWith('__reactContainer$'));
    let fiber = container[key]?.stateNode.current;
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    globalThis.appStore = fiber?.memoizedProps.store;
    return Boolean(fiber);
  });
