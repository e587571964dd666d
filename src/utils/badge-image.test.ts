/*
 * Checks that a coin on its own chain gets no badge, whatever its case, and that other currencies
 * get the chain's icon, even without a key.
 */
import {CurrencyListIcons} from '@/constants/currency-icons';
import {getBadgeImg} from '@/utils/badge-image';

test.each([
  ['eth', 'eth', ''],
  ['ETH', 'eth', ''],
  ['eth', 'base', CurrencyListIcons.base],
  ['usdc_e', 'eth', CurrencyListIcons.eth],
  [undefined, 'eth', CurrencyListIcons.eth],
])('the badge of %s on %s', (key, chain, badge) => {
  expect(badge).toBeDefined();
  expect(getBadgeImg(key, chain)).toBe(badge);
});
