// Expo puts a fetch in place that needs a phone; tests send their requests with Node's own.
globalThis.fetch = Reflect.get(globalThis, 'originalfetch') ?? fetch;

// Node hashes as a browser does.
jest.mock('shell/sha256', () => jest.requireActual('shell/sha256.web'));

// Icons are there at once.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

// What the app still means to do, such as sending its events, ends with the test file, and keeps no worker from ending.
const timers: ReturnType<typeof setTimeout>[] = [];
const startTimer = globalThis.setTimeout;
globalThis.setTimeout = Object.assign((...args: Parameters<typeof startTimer>) => {
  const timer = startTimer(...args).unref();
  timers.push(timer);
  return timer;
}, startTimer);
afterAll(() => timers.forEach(clearTimeout));

export {};
