import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { startSandbox } from 'sandbox/testVisitor';
import { DialogHost } from 'shell/dialogs';
import { NavigationHost } from 'shell/navigation';
import { setSystemConsoleEnabled } from '@/boot/logging';
import { start } from '@/boot/start';

/** The first screen loads most of the app. */
configure({ asyncUtilTimeout: 8000 });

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
    draw: () =>
      render(
        <>
          <NavigationHost />
          <DialogHost />
        </>,
      ),
  };

  beforeAll(async () => {
    sandbox = await startSandbox();
    const networkFetch = globalThis.fetch;
    globalThis.fetch = async (url, options) => {
      const body = JSON.parse(String(options?.body ?? '{}'));
      app.requests.push({ name: body.operationName ?? String(url).split('/').at(-1), body });
      return networkFetch(String(url).replace('localhost:8081', `localhost:${sandbox.port}`), options);
    };
    start();
    setSystemConsoleEnabled(!!process.env.SHOW_LOGS);
  });
  afterAll(() => sandbox.stop());

  return app;
};
