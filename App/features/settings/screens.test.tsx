import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signin, signout } from 'auth-tools/actions';
import { useEffect as mockUseEffect } from 'react';
import { addFault } from 'sandbox/faults';
import { createSandbox } from 'sandbox/server';
import { DialogHost } from 'shell/dialogs';
import { QHAppLock } from 'shell/modules/QHAppLock';
import { Navigation, NavigationHost } from 'shell/navigation';
import { setSystemConsoleEnabled } from '@/boot/logging';
import { start } from '@/boot/start';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getStore } from '@/store/getStore';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Screens are in place at once.
jest.mock('shell/navigation/host/motion', () => ({
  useMotion: (_axis: string, _start: number, _offset: number, phase: string, onSettled: () => void) => {
    mockUseEffect(onSettled, [phase]);
    return {};
  },
}));

const server = createServer((request, response) => createSandbox()(request, response, () => response.end()));
let requests: { name?: string; body: Record<string, unknown> }[] = [];

/** The whole app, with the sandbox as its back end. */
beforeAll(async () => {
  await new Promise<void>((ready) => server.listen(0, ready));
  const { port } = server.address() as AddressInfo;
  const networkFetch = globalThis.fetch;
  globalThis.fetch = async (url, options) => {
    const body = JSON.parse(String(options?.body ?? '{}'));
    requests.push({ name: body.operationName ?? String(url).split('/').at(-1), body });
    return networkFetch(String(url).replace('localhost:8081', `localhost:${port}`), options);
  };
  start();
  setSystemConsoleEnabled(!!process.env.SHOW_LOGS);
});
afterAll(() => server.close());

const SOON = { timeout: 8000 };
const see = (text: string | RegExp) => screen.findByText(text, {}, SOON);
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name }, SOON);
  await act(async () => fireEvent.press(button));
};

it('works', async () => {
  render(
    <>
      <NavigationHost />
      <DialogHost />
    </>,
  );
  await press('Sign in');
  fireEvent.changeText(await screen.findByPlaceholderText('Email address', {}, SOON), 'sam@quillhaven.test');
  fireEvent.changeText(await screen.findByPlaceholderText('Password', {}, SOON), 'Quillhaven1');
  fireEvent(screen.getByPlaceholderText('Password'), 'submitEditing');
  await press('Maybe later');
  await press('Maybe later');
  await press('Menu');
  await press('Settings');
  await see('My account');
  screen.debug();
});
