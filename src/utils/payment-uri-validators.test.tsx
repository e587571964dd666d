import {IsValidNexoraUri} from '@/utils/payment-uri-validators';

// These tests run with a phone's reader of queries, which is not that of a browser.
test.each(['+', '%', '&'])('a phone reads a long row of "%s" at once', piece => {
  const begin = performance.now();
  expect(IsValidNexoraUri(`nexora:1Bp?a=${piece.repeat(2 ** 17)}`)).toBe(false);
  expect(performance.now() - begin).toBeLessThan(1000);
});
