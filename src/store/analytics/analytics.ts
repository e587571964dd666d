import {APP_ANALYTICS_ENABLED} from '@/constants/config';
import type {Effect} from '@/store/effect';

type Properties = Record<string, unknown>;

interface AnalyticsCall {
  kind: 'screen' | 'track';
  name: string;
  properties: Properties;
  onDone?: () => void;
}

const MOST_WAITING = 500;

/**
 * What was reported so far, oldest first. Nothing is sent yet: once the services are
 * there, their start sends these in order and empties the list.
 */
export const waitingCalls: AnalyticsCall[] = [];

const report =
  (kind: AnalyticsCall['kind']) =>
  (name: string, properties: Properties = {}, onDone?: () => void): Effect =>
  () => {
    if (!APP_ANALYTICS_ENABLED) return;
    waitingCalls.push({kind, name, properties, onDone});
    if (waitingCalls.length > MOST_WAITING) waitingCalls.shift();
  };

/** The one door to the outside services that count how the app is used. */
export const Analytics = {
  /** Reports a viewed screen. */
  screen: report('screen'),
  /** Reports an event. */
  track: report('track'),
};
