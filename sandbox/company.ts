import {Refusal, type Route, type Stage} from './router';

/** Where the company's site believes its visitor to be. */
interface Location {
  country: string;
  state: string | null;
  city: string | null;
  locationString: string | null;
}

const NEW_YORK: Location = {
  country: 'US',
  state: 'NY',
  city: 'New York',
  locationString: 'New York, NY, US',
};

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null);

const parseLocation = (value: unknown): Location | undefined => {
  const {country, state, city, locationString}: {[name in keyof Location]?: unknown} =
    typeof value === 'object' && value !== null ? value : {};
  if (typeof country !== 'string' || !/^[A-Z]{2}$/.test(country)) return undefined;
  return {
    country,
    state: textOrNull(state),
    city: textOrNull(city),
    locationString: textOrNull(locationString),
  };
};

/** The company's web site. */
export const companyRoutes = ({state}: Stage): Route[] => {
  const location = state.part(
    'company/location',
    saved => parseLocation(saved) ?? NEW_YORK,
  );
  return [
    {
      method: 'GET',
      path: '/company/location/ipAddress',
      handler: () => ({json: location.value}),
    },
    {
      method: 'PUT',
      path: '/control/company/location',
      handler: ({body}) => {
        const moved = parseLocation(body);
        if (!moved) throw new Refusal(400, 'Expected a country of two capital letters');
        location.value = moved;
        location.save();
        return {json: moved};
      },
    },
  ];
};
