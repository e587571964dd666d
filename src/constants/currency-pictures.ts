import {currencyDrawings} from '@/constants/currency-drawings';

/** A picture that comes with the app: its address in a browser, its number on a phone. */
export type CurrencyPicture = {uri: string} | number;

/** By the names of the drawings. */
export const currencyPictures: Readonly<Record<string, CurrencyPicture>> =
  Object.fromEntries(
    Object.keys(currencyDrawings).map(name => [name, {uri: `/currencies/${name}.png`}]),
  );
