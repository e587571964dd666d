import {setTimeout as wait} from 'node:timers/promises';
import {matchPath, Refusal, type Reply} from './router';

interface PlannedAnswer {
  path: string;
  status?: number;
  delayMs?: number;
  body?: unknown;
}

const numberBetween = (least: number, most: number, name: string, value: unknown) => {
  if (value === undefined) return undefined;
  if (typeof value === 'number' && value >= least && value <= most) return value;
  throw new Refusal(400, `Expected ${name} to be a number from ${least} to ${most}`);
};

const parse = (wish: unknown): PlannedAnswer => {
  const {path, status, delayMs, body}: {[name in keyof PlannedAnswer]?: unknown} =
    typeof wish === 'object' && wish !== null ? wish : {};
  if (typeof path !== 'string' || !path.startsWith('/')) {
    throw new Refusal(400, 'Expected a path that begins with "/"');
  }
  return {
    path,
    status: numberBetween(200, 599, 'status', status),
    delayMs: numberBetween(0, 600_000, 'delayMs', delayMs),
    body,
  };
};

/** Answers that a test has asked for: each is given once, to the next request of its path. */
export const createPlannedAnswers = () => {
  const planned: PlannedAnswer[] = [];
  return {
    add: (wish: unknown) => {
      planned.push(parse(wish));
    },
    clear: () => {
      planned.length = 0;
    },
    /** The planned answer, or nothing if the request shall go its usual way (late, maybe). */
    take: async (path: string): Promise<Reply | undefined> => {
      const index = planned.findIndex(answer => matchPath(answer.path, path));
      const [answer] = index < 0 ? [] : planned.splice(index, 1);
      if (!answer) return undefined;
      const {status, delayMs, body} = answer;
      // A waiting answer alone must not keep the process alive.
      if (delayMs) await wait(delayMs, undefined, {ref: false});
      if (status === undefined && body === undefined) return undefined;
      return {status, json: body ?? {message: 'This answer was planned'}};
    },
  };
};
