/*
 * Gives the price slice an empty start and a reducer that returns its state unchanged; with an
 * empty black list, the slice is saved whole.
 */
import type {RateState} from '@/store/rate/types';

export const rateReduxPersistBlackList: readonly (keyof RateState)[] = [];

const initialState: RateState = {
  rates: {},
  lastDayRates: {},
  ratesByDateRange: {1: {}, 7: {}, 30: {}},
  ratesCacheKey: {},
  ratesHistoricalCacheKey: {},
};

export const rateReducer = (state: RateState = initialState): RateState => state;
