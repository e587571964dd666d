/*
 * Turns the drawings into React components and files them under the currency keys that the rest of
 * the app looks up. Tokens have a key for each chain, such as usdc_m, and all the keys of a row
 * lead to one component.
 */
import {type CurrencyDrawing, currencyDrawings} from '@/constants/currency-drawings';
import type {CurrencyIcon} from '@/constants/currency-types';
import {Circle, G, Path, Svg} from '@/constants/svg';

/**
 * Makes a new component type at each call. Call it once outside of rendering: React would unmount
 * and rebuild an icon whose type changes with every render.
 */
export const iconOf =
  ({color, areas, lines, thinLines, turn = 0}: CurrencyDrawing): CurrencyIcon =>
  ({width = 40, height = 40, style}) => (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 40 40"
      // In a browser a long name beside it would press it flat.
      style={{flexShrink: 0, ...style}}
      aria-hidden
    >
      <Circle cx={20} cy={20} r={20} fill={color} />
      <G
        fill="none"
        stroke="#fff"
        strokeLinecap="round"
        strokeLinejoin="round"
        transform={`rotate(${turn} 20 20)`}
      >
        {areas && <Path d={areas} fill="#fff" fillRule="evenodd" strokeWidth={0.6} />}
        {lines && <Path d={lines} strokeWidth={2.8} />}
        {thinLines && <Path d={thinLines} strokeWidth={1.7} />}
      </G>
    </Svg>
  );

/**
 * The drawing's name comes first and is not itself a key. That is why btc stands twice in its row,
 * while usdc has no entry without a chain.
 */
const keysOfDrawings: readonly [keyof typeof currencyDrawings, ...string[]][] = [
  ['btc', 'btc'],
  ['bch', 'bch'],
  ['eth', 'eth', 'eth_arb', 'eth_base', 'eth_op'],
  ['matic', 'matic', 'matic_e'],
  ['arb', 'arb'],
  ['base', 'base'],
  ['op', 'op'],
  ['doge', 'doge'],
  ['ltc', 'ltc'],
  ['xrp', 'xrp'],
  ['usdc', 'usdc_e', 'usdc_m', 'usdc.e_m', 'usdc_arb', 'usdc_base', 'usdc_op'],
  ['gusd', 'gusd_e'],
  ['busd', 'busd_e', 'busd_m'],
  ['dai', 'dai_e', 'dai_m'],
  ['usdp', 'usdp_e'],
  ['wbtc', 'wbtc_e', 'wbtc_m', 'wbtc_arb', 'wbtc_base', 'wbtc_op'],
  ['weth', 'weth_m', 'weth_arb', 'weth_base', 'weth_op'],
  ['shib', 'shib_e', 'shib_m'],
  ['ape', 'ape_e', 'ape_m'],
  ['euroc', 'euroc_e', 'euroc_m'],
  ['pyusd', 'pyusd_e'],
  ['usdt', 'usdt_arb', 'usdt_base', 'usdt_op'],
];

/** By currency key in symbol form. */
export const CurrencyListIcons: Readonly<Record<string, CurrencyIcon>> =
  Object.fromEntries(
    keysOfDrawings.flatMap(([currency, ...keys]) => {
      // Made once for each row, so icons of the same currency can be compared by identity.
      const icon = iconOf(currencyDrawings[currency]);
      return keys.map(key => [key, icon]);
    }),
  );
