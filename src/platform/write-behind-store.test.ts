import {createWriteBehindStore} from '@/platform/write-behind-store';

/** A disk that can be made to refuse, and to take its time. */
const createDisk = () => {
  const kept = new Map<string, string | undefined>();
  const disk = {kept, writes: 0, broken: false, slow: false, failures: 0};
  const store = createWriteBehindStore({
    values: new Map([['old', 'value']]),
    write: async changes => {
      disk.writes += 1;
      const {broken} = disk;
      await (disk.slow ? new Promise(resolve => setTimeout(resolve, 100)) : undefined);
      if (broken) {
        throw new Error('The disk is full');
      }
      for (const [key, text] of changes) {
        kept.set(key, text);
      }
    },
    onFailure: () => {
      disk.failures += 1;
    },
  });
  return {disk, store};
};

beforeEach(() => jest.useFakeTimers({doNotFake: ['queueMicrotask']}));
afterEach(() => jest.useRealTimers());

test('answers at once and writes what changed together in one piece', async () => {
  const {disk, store} = createDisk();
  store.set('a', '1');
  store.set('a', '2');
  store.set('b', '1');
  store.delete('old');
  store.set('b', '1');
  expect([store.getString('a'), store.getString('old')]).toEqual(['2', undefined]);
  expect(store.getAllKeys()).toEqual(['a', 'b']);
  await store.settled();
  expect([...disk.kept]).toEqual([
    ['a', '2'],
    ['b', '1'],
    ['old', undefined],
  ]);
  expect(disk.writes).toBe(1);
});

test('a failed write is told once, tried again, and never undoes a newer one', async () => {
  const {disk, store} = createDisk();
  disk.broken = true;
  store.set('a', '1');
  store.set('b', '1');
  await jest.advanceTimersByTimeAsync(3000);
  expect(disk.writes).toBeGreaterThan(1);
  expect(disk.failures).toBe(1);
  expect([disk.kept.size, store.isFailing()]).toEqual([0, true]);
  store.set('a', '2');
  disk.broken = false;
  await jest.advanceTimersByTimeAsync(10000);
  expect(Object.fromEntries(disk.kept)).toEqual({a: '2', b: '1'});
  expect(store.isFailing()).toBe(false);
});

test('at the end of a page nothing new waits for a write under way, whatever becomes of it', async () => {
  const {disk, store} = createDisk();
  disk.slow = true;
  disk.broken = true;
  store.set('copy', 'of the older text');
  store.set('a', '1');
  await Promise.resolve();
  disk.broken = false;
  store.set('a', '2');
  store.hurry();
  store.hurry();
  expect(disk.writes).toBe(2);
  await jest.advanceTimersByTimeAsync(100);
  // What the first one failed to write came along with the second.
  expect(Object.fromEntries(disk.kept)).toEqual({copy: 'of the older text', a: '2'});
  await jest.advanceTimersByTimeAsync(60000);
  expect([disk.writes, store.isFailing()]).toEqual([2, false]);
});

test('everything can be written again', async () => {
  const {disk, store} = createDisk();
  store.writeAll();
  await store.settled();
  expect([...disk.kept]).toEqual([['old', 'value']]);
});

test('a frozen store writes no more', async () => {
  const {disk, store} = createDisk();
  store.set('a', '1');
  await store.settled();
  store.freeze();
  store.set('a', '2');
  store.hurry();
  await jest.advanceTimersByTimeAsync(60000);
  expect(disk.kept.get('a')).toBe('1');
});
