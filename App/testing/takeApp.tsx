import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { signin, signout } from 'auth-tools/actions';
import type { Dayjs } from 'dayjs';
import { startSandbox } from 'sandbox/testVisitor';
import { DialogHost } from 'shell/dialogs';
import { Navigation, NavigationHost, type ScreenConfigRecord } from 'shell/navigation';
import { loadFeature } from '@/assembly/screens/loadFeature';
import { start } from '@/assembly/start';
import { getStore } from '@/boot/getStore';
import { setSystemConsoleEnabled } from '@/boot/logging';
import { networkStatusChanged, updateEffectiveDateOverride } from '@/store/actions/plain';
import { whileUnderWay } from './untilCalm';

const LOADED_BY_A_SIGN_IN = ['onboarding', 'home', 'credit', 'cashFlow', 'netWorth', 'marketplace'] as const;

/** For the tests of one file: the whole app, drawn, with the sandbox as its back end. SHOW_LOGS=1 shows what it logs. */
export const takeApp = () => {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;

  const app = {
    /** Every request sent, by path or operation. */
    requests: [] as { name?: string; body: Record<string, unknown> }[],
    sent: (name: string) => app.requests.filter((request) => request.name === name).map(({ body }) => body),
    see: (text: string | RegExp) => screen.findByText(text),
    find: (label: string | RegExp) => screen.findByLabelText(label),
    async press(name: string | RegExp) {
      const button = await screen.findByRole('button', { name });
      await act(async () => fireEvent.press(button));
    },
    async type(label: string, text: string) {
      fireEvent.changeText(await app.find(label), text);
    },
    /** Today, without a day. */
    setDay: (day?: Dayjs) => act(async () => void getStore().dispatch(updateEffectiveDateOverride(day?.toDate()))),
    setOffline: (isOffline: boolean) =>
      act(async () => {
        getStore().dispatch(networkStatusChanged({ networkStatus: isOffline ? 'OFFLINE' : 'ONLINE' }));
      }),
    draw() {
      render(
        <>
          <NavigationHost />
          <DialogHost />
        </>,
      );
      // Else each look for what is to disappear would print the whole app into a message that nobody reads.
      Object.getPrototypeOf(screen.UNSAFE_root).toJSON = () => '<drawn element>';
    },
    /** Draws the app with this screen alone. The member signs in, unless they are there from the test before. */
    async open(config: ScreenConfigRecord, email = 'sam@quillhaven.test') {
      app.draw();
      if (getStore().getState().identity.current?.email !== email) await signIn(email);
      app.requests.length = 0;
      await act(async () => {
        Navigation.toast.dismissAll();
        await Navigation.setSingleRoot([config]);
      });
    },
  };

  /** Up to the first step of the onboarding: by then the session has loaded what every screen needs. */
  const signIn = async (email: string) => {
    const { dispatch, getState } = getStore();
    if (getState().identity.isSignedIn) await act(async () => void (await dispatch(signout())));
    await app.see(/^sign in$/i);
    await dispatch(signin(email, 'Quillhaven1'));
    await app.see(/Touch ID makes it even easier|under lock and key/);
  };

  beforeAll(async () => {
    // It lives on between the steps of a test. Else React would warn of all that changes meanwhile.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    // Scripts that load during a sign-in would keep Node from answering in time.
    await Promise.all(LOADED_BY_A_SIGN_IN.map(loadFeature));
    sandbox = await startSandbox();
    const networkFetch = globalThis.fetch;
    globalThis.fetch = async (url, options) => {
      const body = JSON.parse(String(options?.body ?? '{}'));
      app.requests.push({ name: body.operationName ?? String(url).split('/').at(-1), body });
      return whileUnderWay(networkFetch(String(url).replace('localhost:8081', `localhost:${sandbox.port}`), options));
    };
    start();
    setSystemConsoleEnabled(!!process.env.SHOW_LOGS);
  });
  afterAll(() => sandbox.stop());

  return app;
};
