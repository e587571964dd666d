/** The price of one whole coin or token in one currency. */
export interface RateEntry {
  /** The ISO code, such as "USD". */
  code: string;
  name: string;
  rate: number;
  /** Milliseconds since the epoch, as is `ts`. */
  fetchedOn?: number;
  ts?: number;
}

/** By coin ("btc") or token ("usdc_e"). */
export type Rates = Record<string, RateEntry[]>;

/** Past prices in the order in which the service sends them. */
export type HistoricRates = Record<string, {rate: number}[]>;

/** The ranges of the price chart: a day, a week, a month. */
export type DateRanges = 1 | 7 | 30;

export interface RateState {
  rates: Rates;
  /** The prices of 24 hours ago. */
  lastDayRates: Rates;
  ratesByDateRange: Record<DateRanges, HistoricRates>;
  /** When prices were last fetched, in milliseconds. */
  ratesCacheKey: Partial<Record<DateRanges, number>>;
  ratesHistoricalCacheKey: Partial<Record<DateRanges, number>>;
}
