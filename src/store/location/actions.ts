/*
 * Defines the one action that carries a looked-up location to the reducer. Its type is a literal,
 * which types the reducer's switch.
 */
import type {LocationData} from '@/store/location/types';

export const LocationActionTypes = {
  SUCCESS_GET_LOCATION: 'LOCATION/SUCCESS_GET_LOCATION',
} as const;

export interface LocationAction {
  type: typeof LocationActionTypes.SUCCESS_GET_LOCATION;
  payload: {locationData: LocationData};
}

export const successGetLocation = (
  payload: LocationAction['payload'],
): LocationAction => ({
  type: LocationActionTypes.SUCCESS_GET_LOCATION,
  payload,
});
