import { setTimeout as sleep } from 'node:timers/promises';
import { clearFaults } from 'sandbox/faults';
import { endSession } from 'sandbox/members/sessions';
import { startSandbox } from 'sandbox/testVisitor';
import { SAMPLE_ADDRESS, SAMPLE_ANSWERS, sampleCustomer } from './sampleCustomer';
import { closeApp, untilCalm, whileOpen, whileUnderWay } from './untilCalm';

/** What the phone keeps when the app is closed. */
const mockDisk = new Map<string, Map<string, string>>();

jest.mock('shell/secureStorage', () => ({ secureStorage: (area: string) => mockStorage(area) }));
jest.mock('shell/storage', () => {
  const { get, set, remove } = mockStorage('storage');
  return { storage: { getItem: async (key: string) => (await get(key)) ?? null, setItem: set, removeItem: remove } };
});

// Without drawing nobody needs the screens' scripts, which would keep Node from answering during a sign-in.
jest.mock('@/assembly/screens/loadTabsEarly', () => ({ loadTabsEarly: () => {} }));

const mockStorage = (name: string) => {
  const area = mockDisk.get(name) ?? new Map<string, string>();
  mockDisk.set(name, area);
  return {
    get: async (key: string) => area.get(key),
    set: async (key: string, value: string) => void area.set(key, value),
    remove: async (key: string) => void area.delete(key),
    clear: async () => area.clear(),
  };
};

const networkFetch = globalThis.fetch;

/** Starts the whole app as if anew, with all but its drawing. */
const startApp = (fetchFromSandbox: typeof fetch, isOnline: boolean) => {
  jest.resetModules();
  const { Navigation }: typeof import('shell/navigation') = require('shell/navigation');
  const { start }: typeof import('@/assembly/start') = require('@/assembly/start');
  const { setSystemConsoleEnabled }: typeof import('@/boot/logging') = require('@/boot/logging');
  const { getStore }: typeof import('@/boot/getStore') = require('@/boot/getStore');
  const { AuthFSM }: typeof import('@/features/session') = require('@/features/session');
  const { getApolloClient }: typeof import('@/graphql/client') = require('@/graphql/client');
  const dialogs: typeof import('shell/dialogs/dialogs') = require('shell/dialogs/dialogs');
  const { setAirplaneMode }: typeof import('shell/network') = require('shell/network');
  const { changeAppState }: typeof import('shell/appState') = require('shell/appState');

  // Loading the platform's modules has put another one in its place.
  globalThis.fetch = fetchFromSandbox;
  if (!isOnline) setAirplaneMode(true);
  start();
  setSystemConsoleEnabled(!!process.env.SHOW_LOGS);
  return { Navigation, getStore, getApolloClient, AuthFSM, ...dialogs, setAirplaneMode, changeAppState };
};

type Props = Record<string, unknown>;

const ANSWERS: Record<string, [callback: string, ...args: unknown[]]> = {
  'onboarding/choose-security-question': ['submit', 'Pet?', 'fluffy'],
  'onboarding/biometric-verification': ['complete'],
  'onboarding/value-prop-intro': ['onPrimaryPress'],
  'tu-activation/credit-check-info': ['onButtonPress'],
  'tu-activation/legal-name': ['submit', 'Nora', 'Whitfield'],
  'tu-activation/birthdate': ['submit', '1990-02-01'],
  'tu-activation/enter-address': ['submit', SAMPLE_ADDRESS],
  'tu-activation/short-ssn': ['submit', sampleCustomer('6789')],
  'tu-activation/verification-questions': ['submit', SAMPLE_ANSWERS],
  'tu-activation/moment-of-delight': ['onButtonPress'],
  'onboarding/account-linking-intro': ['onSecondaryPress'],
  'onboarding/push-notifications': ['skip'],
};

/**
 * For the tests of one file: a phone that launches the whole app, again and again if need be, and keeps what the app
 * stores. The sandbox is its back end; only the drawing is missing. SHOW_LOGS=1 shows what the app logs.
 */
export const takePhone = () => {
  let app: ReturnType<typeof startApp>;
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  let shown: Props = {};
  let load: (() => Promise<unknown>) | undefined;

  const runLoad = () => {
    load?.().catch(() => phone.seen.push('failed'));
  };

  const answer = async (route: string) => {
    await phone.press(...ANSWERS[route]);
    // The second round comes on the same screen.
    if (route.endsWith('verification-questions')) await phone.press(...ANSWERS[route]);
  };

  const onTheWay = new Map<string, Promise<void>>();

  const fetchFromSandbox = async (url: string, options: RequestInit) => {
    const { pathname } = new URL(url);
    const operation = pathname.endsWith('/graphql') && JSON.parse(String(options.body)).operationName;
    const name = operation || pathname.split('/').at(-1);
    phone.requests.push(name);
    const reply = await whileUnderWay(
      networkFetch(url.replace('localhost:8081', `localhost:${sandbox.port}`), options),
    );
    await onTheWay.get(name);
    return Object.defineProperty(reply, 'url', { value: url });
  };

  const phone = {
    /** Routes of the screens that appeared since the launch. */
    seen: [] as string[],
    /** By path or operation, every request sent since the launch. */
    requests: [] as string[],
    get app() {
      return app;
    },
    get state() {
      return app.getStore().getState();
    },
    get dispatch() {
      return app.getStore().dispatch;
    },
    /** What is kept on the device. */
    get disk() {
      return Object.fromEntries([...mockDisk].map(([area, items]) => [area, Object.fromEntries(items)]));
    },
    /** The properties of the screen that appeared last. */
    get shown() {
      return shown;
    },
    get session() {
      return app.AuthFSM.getInstance().getCurrentState().name;
    },
    launch({ isOnline = true } = {}) {
      Object.assign(phone, { seen: [], requests: [] });
      closeApp();
      type Settle = (outcome: unknown) => void;
      const send = whileOpen((url: string, options: RequestInit, resolve: Settle, reject: Settle) => {
        fetchFromSandbox(url, options).then(whileOpen(resolve), whileOpen(reject));
      });
      const fetchWhileOpen = (url: string, options: RequestInit) =>
        new Promise((resolve, reject) => send(url, options, resolve, reject));
      const started = startApp(fetchWhileOpen as typeof fetch, isOnline);
      app = started;
      app.Navigation.onScreenDidAppear((screen) => {
        // The one before it may still have something to show.
        if (app !== started) return;
        shown = screen;
        phone.seen.push(screen.route);
        if (typeof screen.initializeLoadFn !== 'function') return;
        screen.initializeLoadFn((next: typeof load) => {
          load = next;
          runLoad();
        });
      });
    },
    /** Calls a function that the shown screen was given. */
    async press(name: string, ...args: unknown[]) {
      const press = shown[name];
      if (typeof press !== 'function') throw new Error(`"${shown.route}" has no "${name}"`);
      return press(...args);
    },
    /** Replies to such requests don't arrive until the answered function is called. */
    holdReplies(name: string) {
      let release = () => {};
      const isReleased = new Promise<void>((resolve) => {
        release = resolve;
      });
      onTheWay.set(name, isReleased);
      return () => {
        onTheWay.delete(name);
        release();
      };
    },
    /** The back end forgets the session, or only some of its tokens. */
    expire(...names: string[]) {
      const jar: { name: string; value: string }[] = JSON.parse(mockDisk.get('cookies')?.get('jar') ?? '[]');
      const expired = jar.filter(({ name }) => names.length === 0 || names.includes(name));
      endSession(Object.fromEntries(expired.map(({ name, value }) => [name, value])));
    },
    /** Signs a member in from the presentation, and leads them to the main tabs or to a screen before. */
    async signIn(email: string, destination?: string) {
      await phone.leadTo('onboarding/presentation');
      await phone.press('signin');
      await phone.untilSeen('onboarding/sign-in');
      await phone.press('submit', email, 'Quillhaven1');
      await phone.leadTo(destination);
    },
    /** Answers what each screen on the way asks, and tries again after each failure. */
    async leadTo(destination = 'home') {
      let answered = 0;
      await phone.until(() => {
        const route = phone.seen.at(-1) ?? '';
        if (route === destination) return true;
        if (phone.seen.length > answered) {
          answered = phone.seen.length;
          if (route === 'failed') runLoad();
          if (ANSWERS[route]) answer(route);
        }
        return false;
      });
    },
    untilInTabs: () => phone.leadTo(),
    async goBack() {
      await app.Navigation.back(String(shown.containerId));
      await untilCalm();
    },
    async until(isReached: () => boolean) {
      const start = Date.now();
      while (!isReached()) {
        if (Date.now() - start > 60_000) throw new Error(`Stuck in ${phone.session} at ${phone.seen.join(' > ')}`);
        await sleep(10);
      }
    },
    untilSeen: (route: string) => phone.until(() => phone.seen.at(-1) === route),
    rest: untilCalm,
  };

  beforeAll(async () => {
    sandbox = await startSandbox();
  });
  beforeEach(() => {
    for (const area of mockDisk.values()) area.clear();
    // A test that failed may hold some back.
    onTheWay.clear();
    clearFaults();
  });
  afterAll(async () => {
    app.setAirplaneMode(true);
    await sandbox.stop();
  });

  return phone;
};
