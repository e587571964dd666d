/*
 * Fires made-up browser events at the error handler and compares what it was told, in order. An
 * EventTarget serves as the page, so the test dispatches the events itself.
 */
import {setScriptErrorHandler} from '@/platform/crash-hooks';

test('each error is told once, and only what stopped a part of the app as fatal', () => {
  const page = new EventTarget();
  Object.assign(globalThis, {addEventListener: page.addEventListener.bind(page)});
  const emit = (type: string, members: object) =>
    page.dispatchEvent(Object.assign(new Event(type), members));
  const told: unknown[] = [];
  setScriptErrorHandler((error, isFatal) => {
    // Dispatching is synchronous, so this arrives while the handler is still running and is
    // dropped.
    told.push([error, isFatal]);
    // The handler's own failure must not call it again.
    emit('error', {error: new Error(`while telling of ${error}`)});
  });

  emit('error', {message: 'ResizeObserver loop completed', error: null});
  const rejection = new Error('no answer');
  emit('unhandledrejection', {reason: rejection});
  const crash = new Error('broken');
  emit('error', {error: crash});
  // Another object, but it reads "Error: broken" like the one before, so it counts as told.
  emit('error', {error: new Error('broken')});
  emit('error', {error: 'a text'});

  expect(told).toEqual([
    [null, false],
    [rejection, false],
    [crash, true],
    ['a text', true],
  ]);
});
