/** A white drawing on a coloured disc of 40 by 40. */
export interface CurrencyDrawing {
  /**
   * Fills the disc. The drawing on it is white, so a pale colour would swallow it.
   */
  color: string;
  /**
   * Path data that is filled with white by the even-odd rule: a shape inside another becomes a
   * hole, as the eyes of shib do.
   */
  areas?: string;
  /**
   * Path data that is stroked 2.8 wide and not filled, so a closed shape stays an outline.
   */
  lines?: string;
  /** What surrounds the sign of the currency. */
  thinLines?: string;
  /** Turns the drawing to the right, in degrees. */
  turn?: number;
}

/**
 * Drawn upright and shared by btc, bch and wbtc. The first two tilt it by their own turn, 12
 * degrees to the right and 14 to the left.
 */
const bitcoinSign =
  'M15.5 11.5v17M12.5 11.5h9a4 4 0 0 1 0 8h-6M21.5 19.5h1a4.5 4.5 0 0 1 0 9h-10M18 8v3.5M22 8v3.5M18 28.5V32M22 28.5V32';
/**
 * Two closed shapes, the diamond and the wedge beneath it, with a gap where the disc shows
 * through. A change here alters both eth and weth.
 */
const etherSign =
  'M20 6.5 28.5 20.4 20 25.4 11.5 20.4zM11.8 23.2 20 28 28.2 23.2 20 33.8z';
/**
 * A circle of two half arcs, because SVG leaves out an arc that ends where it starts. It runs from
 * x 3.5 to 36.5 about the centre 20; with a stroke of 1.7 it reaches 17.35 from there, inside the
 * disc's 20.
 */
const ring = 'M3.5 20a16.5 16.5 0 1 0 33 0 16.5 16.5 0 1 0-33 0z';
/**
 * Two arcs, open at the top and the bottom, that bulge to about x 3.4 and 36.6, so they lie close
 * to where the ring would.
 */
const brackets = 'M13 5a16.5 16.5 0 0 0 0 30M27 5a16.5 16.5 0 0 1 0 30';

/**
 * The names are also the file names of the pictures, so a new drawing needs its PNG, a line in the
 * native picture table and a row of currency keys beside the icons. With "satisfies" the names
 * stay known to the compiler, which can then refuse a row for a drawing that doesn't exist.
 */
export const currencyDrawings = {
  btc: {color: '#f7931a', lines: bitcoinSign, turn: 12},
  bch: {color: '#2fcf6e', lines: bitcoinSign, turn: -14},
  eth: {color: '#6b71d6', areas: etherSign},
  matic: {
    color: '#8247e5',
    lines:
      'M20 16v-2.6l-5.7-3.3-5.7 3.3V20l5.7 3.3L25.7 16.7l5.7 3.3v6.6l-5.7 3.3-5.7-3.3V24',
  },
  arb: {
    color: '#12AAFF',
    lines: 'M20 7 31.3 13.5v13L20 33 8.7 26.5v-13zM15 26 20 14l5 12',
  },
  base: {color: '#1B4ADD', areas: 'M8.15 18.1a12 12 0 1 1 0 3.8H24v-3.8z'},
  op: {
    color: '#FF0420',
    lines:
      'M13.2 14.5a4.2 4.2 0 0 1 4.2 4.2v2.6a4.2 4.2 0 0 1-8.4 0v-2.6a4.2 4.2 0 0 1 4.2-4.2M22.8 25.5v-11h4.5a3.5 3.5 0 0 1 0 7H22.8',
  },
  doge: {color: '#d8c172', lines: 'M15 11v18h4.5a9 9 0 0 0 0-18zM11.5 20h9'},
  ltc: {color: '#A6A9AA', lines: 'M19.5 10 15.5 29H27M13.5 22.5l9-4'},
  xrp: {
    // Its black would vanish on a dark ground.
    color: '#565d6d',
    lines: 'M11 11l5 5a5.7 5.7 0 0 0 8 0l5-5M11 29l5-5a5.7 5.7 0 0 1 8 0l5 5',
  },
  usdc: {
    color: '#2775CA',
    lines:
      'M24.4 16.2a4.4 3.7 0 0 0-8.8 0c0 5.2 8.8 2.4 8.8 7.6a4.4 3.7 0 0 1-8.8 0M20 9.5v3M20 27.5v3',
    thinLines: brackets,
  },
  gusd: {
    color: '#00BCDD',
    lines: 'M16 24v-7.8a7.8 7.8 0 1 1 7.8 7.8zM24 16v7.8a7.8 7.8 0 1 1-7.8-7.8z',
  },
  busd: {
    color: '#F0B90B',
    areas:
      'M20 8.8l2.6 2.6-6.2 6.2-2.6-2.6zM24.4 13.2l2.6 2.6-10.6 10.6-2.6-2.6zM28.8 17.6l2.6 2.6-10.6 10.6-2.6-2.6zM12 16.8l2.6 2.6-2.6 2.6-2.6-2.6z',
  },
  dai: {color: '#F5AC37', lines: 'M14 11v18h5a9 9 0 0 0 0-18zM10.5 17h19M10.5 23h19'},
  usdp: {color: '#00845D', lines: 'M15.5 29.5V11h6a5.7 5.7 0 0 1 0 11.4h-6'},
  wbtc: {color: '#4d4266', lines: bitcoinSign, thinLines: ring},
  weth: {color: '#d9267d', areas: etherSign, thinLines: ring},
  shib: {
    color: '#F05A1A',
    areas:
      'M10.8 9.5 16.6 12.6c2.2-.6 4.6-.6 6.8 0L29.2 9.5c1.2 2.8 1.4 6 .8 9l1.6 4.3-3.2 1.1c-1.4 4.7-4.8 7.6-8.4 7.6s-7-2.9-8.4-7.6l-3.2-1.1 1.6-4.3c-.6-3-.4-6.2.8-9zM13.9 19a1.8 1.8 0 1 0 3.6 0 1.8 1.8 0 1 0-3.6 0zM22.5 19a1.8 1.8 0 1 0 3.6 0 1.8 1.8 0 1 0-3.6 0zM17.3 24.4c0-1.8 5.4-1.8 5.4 0 0 1.3-1.6 2.7-2.7 2.7s-2.7-1.4-2.7-2.7z',
  },
  ape: {
    color: '#0052F2',
    areas:
      'M20 8.5c5.5 0 9 3.5 9.4 8a3.6 3.6 0 0 1 0 7.2C28.5 29 25 32 20 32s-8.5-3-9.4-8.3a3.6 3.6 0 0 1 0-7.2C11 12 14.5 8.5 20 8.5zM20 15.5c-1.5-2-6.5-1.5-6.5 2.5 0 2 .8 3 1.8 3.8C13 25 15 29 20 29s7-4 4.7-7.2c1-.8 1.8-1.8 1.8-3.8 0-4-5-4.5-6.5-2.5zM15.6 18.5a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0M21.8 18.5a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0',
  },
  euroc: {
    color: '#1F56C3',
    lines: 'M26 14.8a6.7 6.7 0 1 0 0 10.4M12.3 17.8h7.7M12.3 22.2h7.7',
    thinLines: brackets,
  },
  pyusd: {
    color: '#0070E0',
    lines: 'M16.5 29.5V11h5.5a5.6 5.6 0 0 1 0 11.2h-5.5M11.5 17.5h5M11.5 22.2h5',
  },
  usdt: {
    color: '#26A17B',
    lines: 'M12 11.5h16M20 11.5V30',
    thinLines:
      'M16 17c-4 .3-7.5 1.3-7.5 2.7 0 1.7 5 3 11.5 3s11.5-1.3 11.5-3c0-1.4-3.5-2.4-7.5-2.7',
  },
} satisfies Record<string, CurrencyDrawing>;
