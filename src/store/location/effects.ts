/*
 * Looks up the device's location and dispatches it to the reducer. The answer passes through
 * parseLocation, which keeps only text fields and works out the EU flag from the country code. A
 * failed request and an unusable answer end alike: nothing is dispatched and the promise still
 * resolves.
 */
import axios from 'axios';
import {BASE_NEXORA_URLS} from '@/constants/config';
import {Network} from '@/constants/constants';
import type {Effect} from '@/store/effect';
import {successGetLocation} from '@/store/location/actions';
import type {LocationData} from '@/store/location/types';

const TIMEOUT_MS = 10_000;

/** The member states of the European Union. */
export const EUCountries: readonly string[] =
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE'.split(
    ' ',
  );

/**
 * Codes must be in upper case, and a missing code counts as outside the EU.
 */
export const isEuCountry = (code?: string): boolean =>
  code !== undefined && EUCountries.includes(code);

const textOrNone = (value: unknown) => (typeof value === 'string' ? value : undefined);

const parseLocation = (answer: unknown): LocationData => {
  // A page of HTML arrives as a string and stops here. The throw lands in the catch of
  // getLocationData, before any dispatch.
  if (typeof answer !== 'object' || answer === null) {
    throw new Error('The location answer is no record');
  }
  // The copy lets unknown fields be read by name, each checked by textOrNone.
  const fields: Record<string, unknown> = {...answer};
  const countryShortCode = textOrNone(fields.country);
  return {
    countryShortCode,
    isEuCountry: isEuCountry(countryShortCode),
    stateShortCode: textOrNone(fields.state),
    cityFullName: textOrNone(fields.city),
    locationFullName: textOrNone(fields.locationString),
  };
};

/** Asks the company's site where this device is. Always the production site. */
export const getLocationData = (): Effect<Promise<void>> => async dispatch => {
  try {
    const {data} = await axios.get<unknown>(
      `${BASE_NEXORA_URLS[Network.mainnet]}/location/ipAddress`,
      {headers: {'Content-Type': 'application/json'}, timeout: TIMEOUT_MS},
    );
    dispatch(successGetLocation({locationData: parseLocation(data)}));
  } catch {
    // The last known location stays good enough.
  }
};
