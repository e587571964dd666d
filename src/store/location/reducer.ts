/*
 * Keeps the last location that was looked up. A new one replaces the old as a whole, so no field
 * of an earlier place lingers.
 */
import {type LocationAction, LocationActionTypes} from '@/store/location/actions';
import type {LocationState} from '@/store/location/types';

/**
 * Null means that no lookup has succeeded yet.
 */
const initialState: LocationState = {locationData: null};

export const locationPersistBlackList: (keyof LocationState)[] = [];

export const locationReducer = (
  state = initialState,
  action: LocationAction,
): LocationState => {
  switch (action.type) {
    case LocationActionTypes.SUCCESS_GET_LOCATION:
      return {...state, locationData: action.payload.locationData};

    default:
      return state;
  }
};
