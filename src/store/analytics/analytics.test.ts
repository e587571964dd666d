import * as config from '@/constants/config';
import {Analytics, waitingCalls} from '@/store/analytics/analytics';

const report = (effect: ReturnType<typeof Analytics.track>) =>
  effect(jest.fn(), jest.fn());

beforeEach(() => {
  waitingCalls.length = 0;
});

test('keeps calls in order, and of too many the newest', () => {
  report(Analytics.screen('Home Tab', {screen: ''}));
  for (let count = 1; count <= 500; count++) report(Analytics.track(`Event ${count}`));
  expect(waitingCalls).toHaveLength(500);
  expect(waitingCalls[0]).toMatchObject({kind: 'track', name: 'Event 1'});
  expect(waitingCalls[499]).toMatchObject({kind: 'track', name: 'Event 500'});
});

test('drops every call while analytics are switched off', () => {
  const enabled = jest.replaceProperty(config, 'APP_ANALYTICS_ENABLED', false);
  report(Analytics.track('Opened'));
  enabled.restore();
  expect(waitingCalls).toHaveLength(0);
});
