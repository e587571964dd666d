/*
 * Runs the location lookup against a real local HTTP server and feeds what it dispatches through
 * the reducer. Each case sets the server's answer first, then compares the stored location with
 * the one from before.
 */
import {createServer} from 'node:http';
import {BASE_NEXORA_URLS} from '@/constants/config';
import {getLocationData} from '@/store/location/effects';
import {locationReducer} from '@/store/location/reducer';
import type {LocationData} from '@/store/location/types';

let answer = {status: 200, body: ''};
const site = createServer((request, response) => {
  // Any other method or path gets a 404, so a wrong request fails the cases that expect a new
  // location.
  const known = request.method === 'GET' && request.url === '/location/ipAddress';
  response.writeHead(known ? answer.status : 404).end(answer.body);
});

beforeAll(async () => {
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>(listening => site.listen(0, '127.0.0.1', listening));
  const address = site.address();
  const port = typeof address === 'object' ? address?.port : undefined;
  jest.replaceProperty(BASE_NEXORA_URLS, 'livenet', `http://127.0.0.1:${port}`);
});
afterAll(() => {
  jest.restoreAllMocks();
  site.close();
});

const before: LocationData = {countryShortCode: 'NL', isEuCountry: true};

/** The stored location after a lookup that the site answers so. */
const lookUp = async (status: number, body: string) => {
  answer = {status, body};
  const dispatch = jest.fn();
  await getLocationData()(dispatch, jest.fn());
  // With no dispatch the reduce returns its starting state, so the result is the same object as
  // before.
  return dispatch.mock.calls.reduce((state, [action]) => locationReducer(state, action), {
    locationData: before,
  }).locationData;
};

// Values that aren't text become undefined, which toEqual treats like an absent field. The country
// match is case-sensitive, so "fr" is kept but doesn't count as in the EU.
test.each([
  [
    '{"country":"FR","state":"IDF","city":"Paris","locationString":"Paris, FR"}',
    {
      countryShortCode: 'FR',
      isEuCountry: true,
      stateShortCode: 'IDF',
      cityFullName: 'Paris',
      locationFullName: 'Paris, FR',
    },
  ],
  ['{"country":"GB","state":null}', {countryShortCode: 'GB', isEuCountry: false}],
  ['{"country":"fr"}', {countryShortCode: 'fr', isEuCountry: false}],
  ['{"country":["FR"],"city":7}', {isEuCountry: false}],
])('takes the answer %s', async (body, expected) => {
  expect(await lookUp(200, body)).toEqual(expected);
});

test.each([
  [500, '{"country":"FR"}'],
  [200, ''],
  [200, 'null'],
  [200, '<html>Please log in to this network</html>'],
])('keeps the last location after the answer %i %s', async (status, body) => {
  expect(await lookUp(status, body)).toBe(before);
});
