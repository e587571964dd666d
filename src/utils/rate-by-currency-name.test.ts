/*
 * Checks which entry a coin and chain select, by identity: an equal copy of the list would fail.
 */
import {getRateByCurrencyName} from '@/utils/rate-by-currency-name';

const rate = (price: number) => [{code: 'USD', name: 'US Dollar', rate: price}];
/**
 * The empty dai_m list must still win over dai, as ?? passes on only null and undefined.
 */
const rates = {btc: rate(1), usdc: rate(2), usdc_e: rate(3), dai: rate(4), dai_m: []};

test.each([
  ['btc', 'btc', rates.btc],
  ['usdc', 'eth', rates.usdc_e],
  ['usdc', 'arb', rates.usdc],
  ['dai', 'matic', rates.dai_m],
  ['constructor', 'eth', undefined],
])('the rates of %s on %s', (coin, chain, expected) => {
  expect(getRateByCurrencyName(rates, coin, chain)).toBe(expected);
});
