interface Precision {
  /** Further digits are cut off, not rounded. */
  readonly maxDecimals: number;
  /** How far trailing zeros are stripped. */
  readonly minDecimals: number;
}

export interface Unit {
  /** Atomic units in one whole unit. */
  readonly toSatoshis: number;
  readonly full: Precision;
  readonly short: Precision;
}

const precision = (maxDecimals: number, minDecimals: number): Precision => ({
  maxDecimals,
  minDecimals,
});

const unit = (
  toSatoshis: number,
  full = precision(8, 8),
  short = precision(6, 2),
): Unit => ({toSatoshis, full, short});

/** How amounts of each currency are counted and shown, by its lower-case code. */
export const UNITS: Readonly<Record<string, Unit>> = {
  btc: unit(1e8),
  bch: unit(1e8),
  eth: unit(1e18),
  matic: unit(1e18),
  arb: unit(1e18),
  base: unit(1e18),
  op: unit(1e18),
  xrp: unit(1e6, precision(6, 6)),
  busd: unit(1e18),
  dai: unit(1e18),
  wbtc: unit(1e8, precision(8, 8), precision(8, 2)),
  usdc: unit(1e6),
  pyusd: unit(1e6),
  usdp: unit(1e18),
  pax: unit(1e18),
  gusd: unit(100),
  bit: unit(100, precision(2, 2), precision(0, 0)),
  doge: unit(1e8),
  ltc: unit(1e8),
  shib: unit(1e18),
  ape: unit(1e18),
  euroc: unit(1e6),
  usdt: unit(1e6),
  weth: unit(1e18),
};
