import {mkdtemp, rm} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import type {Page} from '@playwright/test';
import {dispatchAll, exposeStore, type PageStore, readApp} from './app-store';
import {expect, test} from './journey';
import {startOwnBrowser} from './own-browser';

const dark = {type: 'APP/SET_COLOR_SCHEME', payload: 'dark'};

const open = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByText('OnboardingStart')).toBeVisible();
  await exposeStore(page);
};

/** The stored texts. The database holds them in pieces, each under [key, place]. */
const readTexts = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<Record<string, string>>(resolve => {
        indexedDB.open('nexora').onsuccess = ({target}) => {
          const database = (target as IDBOpenDBRequest).result;
          const store = database.transaction('texts').objectStore('texts');
          const keys = store.getAllKeys();
          const pieces = store.getAll();
          store.transaction.oncomplete = () => {
            database.close();
            const texts: Record<string, string> = {};
            for (const [at, [key]] of (keys.result as [string][]).entries()) {
              texts[key] = (texts[key] ?? '') + pieces.result[at];
            }
            resolve(texts);
          };
        };
      }),
  );

/** Puts a short text in the place of a stored one. */
const writeText = (page: Page, key: string, text: string) =>
  page.evaluate(
    ([name = '', value]) =>
      new Promise<void>(resolve => {
        indexedDB.open('nexora').onsuccess = ({target}) => {
          const database = (target as IDBOpenDBRequest).result;
          const transaction = database.transaction('texts', 'readwrite');
          const store = transaction.objectStore('texts');
          store.delete(IDBKeyRange.bound([name], [name, []]));
          store.put(value, [name, 0]);
          transaction.oncomplete = () => {
            database.close();
            resolve();
          };
        };
      }),
    [key, text],
  );

test('a new user gets past the intro, and finds the same state after a reload', async ({
  browser,
  baseURL,
}) => {
  // A French phone changes nothing: the app speaks English until the user chooses.
  const page = await browser.newPage({locale: 'fr-FR', baseURL});
  await open(page);
  expect(await readApp(page)).toMatchObject({defaultLanguage: 'en', colorScheme: null});
  await dispatchAll(page, [dark]);
  await page.reload();
  await exposeStore(page);
  await expect(page.getByText('OnboardingStart')).toBeVisible();
  expect(await readApp(page)).toMatchObject({colorScheme: 'dark', introCompleted: true});
  await page.close();
});

test('a browser killed while it saves leaves a whole state', async ({baseURL}) => {
  const folder = await mkdtemp(join(tmpdir(), 'nexora-browser-'));
  let last = 0;
  for (let round = 0; round < 4; round += 1) {
    const {page, kill} = await startOwnBrowser(folder);
    await page.goto(baseURL ?? '');
    await exposeStore(page);
    await expect.poll(async () => (await readApp(page)).appWasInit).toBe(true);
    const app = await readApp(page);
    // Nothing was put aside, and what changed together came back together.
    expect(app.showBottomNotificationModal).toBe(false);
    expect(app.pinBannedUntil ?? 0).toBe(
      (app.appFirstOpenData as {firstOpenDate?: number}).firstOpenDate ?? 0,
    );
    if (round > 0) {
      expect(app.pinBannedUntil).toBeGreaterThan(last);
      last = Number(app.pinBannedUntil);
    }
    await changeWithoutEnd(page, last);
    await page.waitForTimeout(300 + round * 37);
    await kill();
  }
  await rm(folder, {recursive: true, force: true});
});

/** Counts up two fields that always change together, with enough weight to make saving slow. */
const changeWithoutEnd = (page: Page, first: number) =>
  page.evaluate(start => {
    const {appStore} = globalThis as typeof globalThis & {appStore: PageStore};
    const weight = Array.from({length: 20_000}, (_, at) => ({
      isoCode: `${at}`,
      name: 'x',
    }));
    let count = start;
    setInterval(() => {
      count += 1;
      const altCurrencyList = [...weight, {isoCode: `${count}`, name: 'last'}];
      appStore.dispatch({type: 'APP/ADD_ALT_CURRENCIES_LIST', altCurrencyList});
      appStore.dispatch({type: 'APP/SET_APP_FIRST_OPEN_DATE', payload: count});
      appStore.dispatch({type: 'APP/PIN_BANNED_UNTIL', payload: count});
    }, 5);
  }, first);

test('what changes as the page ends is kept, in a large state too', async ({page}) => {
  await open(page);
  const altCurrencyList = Array.from({length: 5000}, (_, at) => ({
    isoCode: `${at}`,
    name: 'x'.repeat(1000),
  }));
  await dispatchAll(page, [{type: 'APP/ADD_ALT_CURRENCIES_LIST', altCurrencyList}]);
  const reloaded = page.waitForEvent('load');
  await page.evaluate(action => {
    const {appStore} = globalThis as typeof globalThis & {appStore: PageStore};
    // By then the first change is being written, and this one must not wait for it.
    setTimeout(() => {
      appStore.dispatch(action);
      location.reload();
    }, 100);
  }, dark);
  await reloaded;
  await exposeStore(page);
  const app = await readApp(page);
  expect(app.colorScheme).toBe('dark');
  expect(app.altCurrencyList).toHaveLength(altCurrencyList.length);
});

test('a page from the cache of the browser never writes over what came after it', async ({
  baseURL,
}) => {
  const folder = await mkdtemp(join(tmpdir(), 'nexora-browser-'));
  const {page, kill} = await startOwnBrowser(folder);
  await page.goto(baseURL ?? '');
  await exposeStore(page);
  await page.evaluate(() => Object.assign(globalThis, {isFirstPage: true}));
  await page.goto(`${baseURL}/settings.js`);

  const second = await page.context().newPage();
  await second.goto(baseURL ?? '');
  await exposeStore(second);
  await dispatchAll(second, [dark]);
  await second.close();

  await page.goBack({waitUntil: 'commit'});
  await page.waitForFunction(() => !('isFirstPage' in globalThis));
  await exposeStore(page);
  expect(await readApp(page)).toMatchObject({colorScheme: 'dark'});
  await kill();
  await rm(folder, {recursive: true, force: true});
});

test('a damaged state is put aside, and the app starts all the same', async ({page}) => {
  await open(page);
  await dispatchAll(page, [dark]);
  await page.reload();
  await exposeStore(page);
  await page.goto('/settings.js');
  const damaged = (await readTexts(page))['persist:root']?.slice(0, 900) ?? '';
  await writeText(page, 'persist:root', damaged);

  await page.goto('/');
  await page.getByText('Some of your data could not be read').waitFor();
  await page.getByRole('button', {name: 'Got It'}).click();
  await expect(page.getByText('OnboardingStart')).toBeVisible();
  await expect
    .poll(async () => {
      const texts = Object.entries(await readTexts(page));
      return texts.filter(([key, text]) => key !== 'persist:root' && text === damaged)
        .length;
    })
    .toBe(1);
});

test('a full disk is told, and nothing is lost once there is room again', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const {put} = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...values) {
      const request = put.apply(this, values);
      if ('diskIsFull' in globalThis) this.transaction.abort();
      return request;
    };
  });
  await open(page);
  await page.evaluate(() => Object.assign(globalThis, {diskIsFull: true}));
  await dispatchAll(page, [dark]);
  await page.getByText('Your latest changes are not saved yet').waitFor();
  await page.evaluate(() => Reflect.deleteProperty(globalThis, 'diskIsFull'));
  await expect.poll(() => readTexts(page)).not.toEqual(await readTexts(page));
  await page.reload();
  await exposeStore(page);
  expect(await readApp(page)).toMatchObject({colorScheme: 'dark'});
});

test('without its storage the app starts, says so, and writes over nothing', async ({
  page,
}) => {
  await open(page);
  await dispatchAll(page, [dark]);
  await page.reload();
  await exposeStore(page);
  await page.goto('/settings.js');
  const before = await readTexts(page);

  await page.addInitScript(() => {
    const {open: openDatabase} = IDBFactory.prototype;
    IDBFactory.prototype.open = function (...values) {
      if (location.pathname === '/') throw new Error('The disk has a bad day');
      return openDatabase.apply(this, values);
    };
  });
  await page.goto('/');
  await page.getByText('Nexora cannot open its storage').waitFor();
  await page.getByRole('button', {name: 'Got It'}).click();
  await exposeStore(page);
  await dispatchAll(page, [{type: 'APP/SET_COLOR_SCHEME', payload: 'light'}]);
  await page.goto('/settings.js');
  expect(await readTexts(page)).toEqual(before);
});

test('a wallet whose data the browser deletes can be saved again', async ({
  context,
  page,
  baseURL,
}) => {
  await open(page);
  const browser = await context.newCDPSession(page);
  await browser.send('Storage.clearDataForOrigin', {
    origin: baseURL ?? '',
    storageTypes: 'all',
  });
  await dispatchAll(page, [dark]);
  await page.getByText('Your browser has deleted the data of Nexora').waitFor();
  await page.getByRole('button', {name: 'Save it again'}).click();
  await expect.poll(async () => (await readTexts(page))['persist:root']).toBeTruthy();
  await page.reload();
  await exposeStore(page);
  expect(await readApp(page)).toMatchObject({
    colorScheme: 'dark',
    showBottomNotificationModal: false,
  });
});

test('a second tab asks before it takes the wallet over, and finds it as it was left', async ({
  context,
  page,
}) => {
  await open(page);
  await dispatchAll(page, [dark]);
  const second = await context.newPage();
  await second.goto('/');
  await second.getByText('Nexora is open in another tab').waitFor();
  await expect(page.getByText('OnboardingStart')).toBeVisible();

  // What changes at the last moment goes along.
  await dispatchAll(page, [{type: 'APP/SET_DEFAULT_LANGUAGE', payload: 'fr'}]);
  await second.getByRole('button', {name: 'Use it here'}).click();
  await exposeStore(second);
  expect(await readApp(second)).toMatchObject({
    colorScheme: 'dark',
    defaultLanguage: 'fr',
  });

  // Now the first one waits, until it is asked to go on.
  await dispatchAll(second, [{type: 'APP/SET_COLOR_SCHEME', payload: 'light'}]);
  await page.getByRole('button', {name: 'Use it here'}).click();
  await exposeStore(page);
  expect(await readApp(page)).toMatchObject({colorScheme: 'light'});
  await second.getByText('Nexora is open in another tab').waitFor();
});
