// Expo puts a fetch in place that needs a phone; tests send their requests with Node's own.
globalThis.fetch = Reflect.get(globalThis, 'originalfetch') ?? fetch;

// Node hashes as a browser does.
jest.mock('shell/sha256', () => jest.requireActual('shell/sha256.web'));

// Icons are there at once.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

// What the app still means to do, such as trying a request again, ends with the test file: else it would fail in the midst
// of the worker's next one. Nor does it keep the worker from ending.
let isOver = false;
const endWithFile = (start: typeof setTimeout | typeof setInterval) =>
  Object.assign((handler: (...args: unknown[]) => void, ...rest: [delay?: number, ...args: unknown[]]) => {
    const run = (...args: unknown[]) => !isOver && handler(...args);
    const timer: unknown = start(run, ...rest);
    return (timer as NodeJS.Timeout).unref();
  }, start);
globalThis.setTimeout = endWithFile(setTimeout) as typeof setTimeout;
globalThis.setInterval = endWithFile(setInterval) as typeof setInterval;
afterAll(() => {
  isOver = true;
});

export {};
