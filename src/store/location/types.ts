/** Where the device's IP address is. A field is absent where the answer had none. */
export interface LocationData {
  countryShortCode?: string;
  isEuCountry: boolean;
  stateShortCode?: string;
  cityFullName?: string;
  locationFullName?: string;
}

export interface LocationState {
  locationData: LocationData | null;
}
