import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { provideStore } from '@/boot/getStore';
import { setSystemConsoleEnabled } from '@/boot/logging';
import type { LoadFunction } from '@/fsm/base/NativeNavigationFSM';
import { FlattenedScreenConfigs } from '@/navigation/screenConfigs';
import { dismissModal, screenTransitioned, showModal } from '@/store/actions/plain';
import { createTestStore } from './createTestStore';

/** A screen for tests; the name is its route. */
export const screen = (route: string, passProps?: ScreenConfigRecord['passProps']): ScreenConfigRecord => ({
  componentName: 'Screen',
  route,
  passProps,
});

/**
 * For the tests of one file: a phone with the real navigation layer, of which only the drawing is missing. Before each
 * test the member looks at the screen "home", from which flows are started. The arguments are for `createTestStore`.
 */
export const takeFlowPhone = (...storeOptions: Parameters<typeof createTestStore>) => {
  let cleanUp: (() => void)[] = [];
  let load: LoadFunction | undefined;

  const configs = () => [
    ...jest.mocked(Navigation.setRoot).mock.calls.flatMap(([root]) => (root.type === 'stack' ? root.screens : [])),
    ...[Navigation.push, Navigation.present, Navigation.replace].flatMap((show) =>
      jest.mocked(show).mock.calls.map(([, config]) => config),
    ),
  ];

  const phone = {
    containerId: '',
    /** Routes of the screens that appeared, one after the other. */
    seen: [] as string[],
    modals: 0,
    get route() {
      return phone.seen[phone.seen.length - 1];
    },
    /** The config with which the shown screen was opened last. */
    get screen() {
      const config = configs()
        .reverse()
        .find(({ route }) => route === phone.route);
      if (!config) throw new Error(`Nobody opened "${phone.route}"`);
      return config;
    },
    /** Failures that the flows' functions handed to their screens. */
    failures: [] as unknown[],
    /** Calls a function that the flow gave to the shown screen, and lets the phone come to rest. */
    async press(name: string, ...args: unknown[]) {
      const press: unknown = phone.screen.passProps?.[name];
      if (typeof press !== 'function') throw new Error(`"${phone.route}" has no "${name}"`);
      Promise.resolve(press(...args)).catch((error) => phone.failures.push(error));
      await phone.rest();
    },
    async goBack() {
      await Navigation.back(phone.containerId);
      await phone.rest();
    },
    async pressTopRight() {
      const button = phone.screen.topBar?.rightButton;
      button?.onPress?.(button);
      await phone.rest();
    },
    /** What the loading screen offers after a failure. */
    async retry() {
      runLoad();
      await phone.rest();
    },
    rest: () => new Promise((resolve) => setTimeout(resolve, 5)),
  };

  const runLoad = () => {
    load?.().catch(() => phone.seen.push('failed'));
  };

  beforeEach(async () => {
    setSystemConsoleEnabled(false);
    const store = createTestStore(...storeOptions);
    provideStore(() => store);
    for (const name of ['setRoot', 'push', 'present', 'replace', 'dismiss'] as const) jest.spyOn(Navigation, name);
    const names = ['Screen', ...FlattenedScreenConfigs.map(({ componentName }) => componentName)];
    Navigation.register(Object.fromEntries(names.map((name) => [name, () => null])), store);
    cleanUp = [
      Navigation.onModalPresented(() => {
        phone.modals += 1;
        store.dispatch(showModal());
      }),
      Navigation.onModalDismissed(() => {
        phone.modals -= 1;
        store.dispatch(dismissModal());
      }),
      Navigation.onScreenDidAppear(({ route, containerId, screenId, componentName, initializeLoadFn }) => {
        phone.containerId = containerId;
        phone.seen.push(route);
        store.dispatch(screenTransitioned(route, { screenId, containerId, componentName }));
        if (typeof initializeLoadFn !== 'function') return;
        initializeLoadFn((next: LoadFunction) => {
          load = next;
          runLoad();
        });
      }),
    ];
    await Navigation.setRoot({ type: 'stack', screens: [screen('home')] });
    Object.assign(phone, { seen: ['home'], failures: [] });
  });

  afterEach(() => {
    for (const stop of cleanUp) stop();
    jest.restoreAllMocks();
  });

  return phone;
};
