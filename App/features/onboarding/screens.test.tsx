import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signout } from 'auth-tools/actions';
import { useEffect as mockUseEffect } from 'react';
import { addFault, type Fault } from 'sandbox/faults';
import { createSandbox } from 'sandbox/server';
import { DialogHost } from 'shell/dialogs';
import { setBiometrics } from 'shell/modules/QHAppLock';
import { Navigation, NavigationHost } from 'shell/navigation';
import { start } from '@/assembly/start';
import { getStore } from '@/boot/getStore';
import { setSystemConsoleEnabled } from '@/boot/logging';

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
    requests.push({ name: String(url).split('/').at(-1), body: JSON.parse(String(options?.body ?? '{}')) });
    return networkFetch(String(url).replace('localhost:8081', `localhost:${port}`), options);
  };
  start();
  setSystemConsoleEnabled(!!process.env.SHOW_LOGS);
});
afterAll(() => server.close());

const SOON = { timeout: 5000 };
const see = (text: string | RegExp) => screen.findByText(text, {}, SOON);
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name }, SOON);
  await act(async () => fireEvent.press(button));
};
const type = async (placeholder: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder, {}, SOON), text);
/** Two presses of a button need more time between them than a test has. */
const pressReturnKey = (placeholder: string) => fireEvent(screen.getByPlaceholderText(placeholder), 'submitEditing');
const sentTo = (path: string) => requests.filter(({ name }) => name === path).map(({ body }) => body);

const signIn = async (email = 'sam@quillhaven.test', password = 'Quillhaven1') => {
  await type('Email address', email);
  await type('Password', password);
  pressReturnKey('Password');
};

beforeEach(async () => {
  requests = [];
  await Navigation.toast.dismissAll();
  render(
    <>
      <NavigationHost />
      <DialogHost />
    </>,
  );
  if (getStore().getState().identity.isSignedIn) getStore().dispatch(signout());
  await waitFor(() => {
    const wayBack = screen.queryByRole('button', { name: /^(Close|Back)$/ });
    if (wayBack) fireEvent.press(wayBack);
    screen.getByRole('button', { name: 'Sign up' });
  }, SOON);
});

it('says why a member is not let in, and lets them try again', async () => {
  const refusals: [email: string, password: string, message: RegExp, fault?: Fault][] = [
    ['sam@quillhaven.test', 'wrong', /Invalid email address or password/],
    ['nobody@quillhaven.test', 'Quillhaven1', /Invalid email address or password/],
    ['locked@quillhaven.test', 'Quillhaven1', /Too many failed login attempts/],
    ['sam@quillhaven.test', 'Quillhaven1', /having trouble logging you in/, { match: '/login', disconnect: true }],
  ];
  await press('Sign in');
  for (const [email, password, message, fault] of refusals) {
    if (fault) addFault(fault);
    await signIn(email, password);
    await see(message);
    await press('Dismiss');
  }
  pressReturnKey('Password');
  await see(/Touch ID makes it even easier/);

  // The network is gone while the member signs out, and still when they come back.
  addFault({ match: 'init_csrf_session', times: 2, disconnect: true });
  getStore().dispatch(signout());
  await press('Sign in');
  await signIn();
  await see(/having trouble logging you in/);
});

it('makes one account of an address and a password that will do, with a security question', async () => {
  await press('Sign up');
  const button = await screen.findByRole('button', { name: 'Create account' });
  for (const password of ['Short1!', 'lowercase1', 'OnlyLetters']) {
    await type('Email address', 'kim@quillhaven.test');
    await type('Password', password);
    expect(button).toBeDisabled();
  }
  await type('Password', 'LongEnough1');
  await type('Email address', 'kim@quillhaven');
  expect(button).toBeDisabled();
  expect(screen.queryByText('Invalid email address')).toBeNull();
  fireEvent(screen.getByPlaceholderText('Email address'), 'blur');
  await see('Invalid email address');

  await type('Email address', 'sam@quillhaven.test');
  pressReturnKey('Password');
  await see(/An account with that email address already exists/);

  await type('Email address', 'kim@quillhaven.test ');
  fireEvent(screen.getByPlaceholderText('Email address'), 'blur');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  const answer = await screen.findByLabelText('Security answer', {}, SOON);
  expect(sentTo('register').map(({ email }) => email)).toEqual(['sam@quillhaven.test', 'kim@quillhaven.test']);

  fireEvent.changeText(answer, 'fluffy ');
  fireEvent(answer, 'submitEditing');
  await see(/Touch ID makes it even easier/);
  expect(sentTo('set_security_challenge')).toEqual([
    { question: 'What was the name of your first pet?', answer: 'fluffy' },
  ]);
});

it('adds Google to an account only for whoever knows its password', async () => {
  await press('Sign in');
  await press('Sign in with Google');
  await press('sam@quillhaven.test');
  await see('Enter your password to confirm you’re you.');
  await type('Password', 'wrong');
  pressReturnKey('Password');
  await see('Invalid Password');
  await type('Password', 'Quillhaven1');
  pressReturnKey('Password');
  await see(/Touch ID makes it even easier/);
});

it.each([
  ['Apple', 'Continue', 'provider_id_conflict', 'A Quillhaven account already exists for this Apple ID.'],
  ['Google', 'sam@quillhaven.test', 'provider_id_conflict', /already exists for this Google email address/],
  ['Google', 'sam@quillhaven.test', 'user_must_set_password', /please log in like you usually do/],
  ['Google', 'Cancel', 'nothing', 'Failed to sign in with your Google account.'],
])('explains what came of a sign-in with %s: %s, %s', async (provider, choice, flag, explanation) => {
  addFault({ match: 'login_via', status: 409, body: { error: { data: { [flag]: true } } } });
  await press('Sign in');
  await press(`Sign in with ${provider}`);
  await press(choice);
  await see(explanation);
});

it('sends an e-mail to whoever has forgotten their password', async () => {
  await press('Sign in');
  await type('Email address', 'sam@quillhaven.test');
  await press('Forgot password?');
  addFault({ match: 'send_password_reset_email', disconnect: true });
  await press('Send reset email');
  await see('Oops, something went wrong. Please try again.');
  pressReturnKey('Email address');
  await see('An email with instructions to reset your password has been sent to sam@quillhaven.test.');
});

it('goes on when the phone has no biometrics to offer any more', async () => {
  await press('Sign in');
  await signIn();
  await screen.findByRole('button', { name: 'Turn on Touch ID' }, SOON);
  setBiometrics(false);
  await press('Turn on Touch ID');
  await screen.findByRole('button', { name: 'Enable notifications' }, SOON);
});
