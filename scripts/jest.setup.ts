import * as React from 'react';
import { SOON, underWay, whileOpen } from '@/testing/untilCalm';

// Expo puts a fetch in place that needs a phone; tests send their requests with Node's own.
globalThis.fetch = Reflect.get(globalThis, 'originalfetch') ?? fetch;

// Newer Nodes say who they are, as a browser does. A phone's script has a navigator that doesn't.
Object.defineProperty(globalThis, 'navigator', { value: {}, configurable: true });

// React looks at the clock for whatever it draws, and the preset's mock would remember each look.
performance.now = Date.now;

// Jest lets errors be ten times as long as Node.
Error.stackTraceLimit = 10;

// React makes an error for each of the first elements in a second, to know where they came from. No test asks for that.
Object.defineProperty(
  Reflect.get(React, '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE'),
  'recentlyCreatedOwnerStacks',
  { get: () => Number.POSITIVE_INFINITY, set: () => {} },
);

// Node hashes as a browser does.
jest.mock('shell/sha256', () => jest.requireActual('shell/sha256.web'));

// Tests answer the alerts that a browser draws.
jest.mock('shell/alert', () => jest.requireActual('shell/alert.web'));

// Other work may keep the machine busy, until a launch fails. The app tries again after 15 s.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 60_000 });
  return library;
});

// Icons are there at once.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

// What the app still means to do, such as trying a request again, ends with the test file: else it would fail in the midst
// of the worker's next one. Nor does it keep the worker from ending.
let isOver = false;
const { setTimeout: startOnce, setInterval: startRepeating, clearTimeout: stop } = globalThis;
const startWith =
  (start: typeof startOnce | typeof startRepeating) =>
  (handler: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
    const run = whileOpen(() => {
      if (start === startOnce) underWay.delete(timer);
      if (!isOver) handler(...args);
    });
    const timer: NodeJS.Timeout = start(run, delay).unref();
    if (delay <= SOON) underWay.add(timer);
    return timer;
  };
const stopTimer = (timer?: NodeJS.Timeout) => {
  underWay.delete(timer);
  stop(timer);
};
Object.assign(globalThis, {
  setTimeout: Object.assign(startWith(startOnce), startOnce),
  setInterval: Object.assign(startWith(startRepeating), startRepeating),
  clearTimeout: stopTimer,
  clearInterval: stopTimer,
});
afterAll(() => {
  isOver = true;
});
