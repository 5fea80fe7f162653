/*
 * Drives the onboarding screens as a visitor would, through one app that the tests share, with a
 * sandbox in place of the server. Tests type and press, then look at the texts shown or the
 * requests sent. State outlives a test, so the setup before each one signs out and walks back to
 * the first screen. Faults are added shortly before the request they should hit, and retries count
 * on them being used up by then.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signout } from 'auth-tools/actions';
import { addFault, type Fault } from 'sandbox/faults';
import { setBiometrics } from 'shell/modules/QHAppLock';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { REQUEST_TIMEOUT_MS } from '@/constants/requests';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { see, press, sent } = app;

const type = async (placeholder: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
/** Two presses of a button need more time between them than a test has. */
const pressReturnKey = (placeholder: string) => fireEvent(screen.getByPlaceholderText(placeholder), 'submitEditing');

/**
 * The defaults belong to an account that the sandbox knows. Expects the sign-in form to be open
 * already.
 */
const signIn = async (email = 'sam@quillhaven.test', password = 'Quillhaven1') => {
  await type('Email address', email);
  await type('Password', password);
  pressReturnKey('Password');
};

beforeEach(async () => {
  // Emptied in place, since the array belongs to the shared app. Requests of earlier tests would
  // otherwise still be in it.
  app.requests.length = 0;
  await Navigation.toast.dismissAll();
  app.draw();
  if (getStore().getState().identity.isSignedIn) getStore().dispatch(signout());
  // Each try presses one Close or Back. getByRole then throws until Sign up is there, which makes
  // waitFor try again, so this gets out of several screens step by step.
  await waitFor(() => {
    const wayBack = screen.queryByRole('button', { name: /^(Close|Back)$/ });
    if (wayBack) fireEvent.press(wayBack);
    screen.getByRole('button', { name: 'Sign up' });
  });
});

it('says why a member is not let in, and lets them try again', async () => {
  // A wrong password and an unknown address must read the same. The last case has the right
  // credentials and fails on the connection alone.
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
  // Nothing is typed again: the right credentials of the last round are still in the fields, and
  // its fault has been spent.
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
  // Too short with 7 characters, no capital, no digit: each breaks one rule, while the address is
  // fine.
  for (const password of ['Short1!', 'lowercase1', 'OnlyLetters']) {
    await type('Email address', 'kim@quillhaven.test');
    await type('Password', password);
    expect(button).toBeDisabled();
  }
  await type('Password', 'LongEnough1');
  await type('Email address', 'kim@quillhaven');
  expect(button).toBeDisabled();
  // An incomplete address disables the button at once, but the message waits until the field loses
  // focus.
  expect(screen.queryByText('Invalid email address')).toBeNull();
  fireEvent(screen.getByPlaceholderText('Email address'), 'blur');
  await see('Invalid email address');

  await type('Email address', 'sam@quillhaven.test');
  pressReturnKey('Password');
  await see(/An account with that email address already exists/);

  await type('Email address', 'kim@quillhaven.test ');
  fireEvent(screen.getByPlaceholderText('Email address'), 'blur');
  // One act holds both presses, so the screen isn't drawn again between them and a button disabled
  // by the first can't be what stops the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  const answer = await screen.findByLabelText('Security answer');
  // A single entry for kim shows that the double press made one request and that the trailing
  // space was cut off.
  expect(sent('register').map(({ email }) => email)).toEqual(['sam@quillhaven.test', 'kim@quillhaven.test']);

  fireEvent.changeText(answer, 'fluffy ');
  fireEvent(answer, 'submitEditing');
  await see(/Touch ID makes it even easier/);
  expect(sent('set_security_challenge')).toEqual([
    { question: 'What was the name of your first pet?', answer: 'fluffy' },
  ]);
});

it('tells a new member when nobody answers in time', async () => {
  await press('Sign up');
  await type('Email address', 'lee@quillhaven.test');
  await type('Password', 'LongEnough1');
  const { setTimeout } = globalThis;
  // Only the request timeout is shortened. It strikes after 50 ms, well before the answer that the
  // fault holds back for 500.
  const hurry = (run: () => void, delay?: number) => setTimeout(run, delay === REQUEST_TIMEOUT_MS ? 50 : delay);
  const clock = jest.spyOn(globalThis, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  addFault({ match: '/register', delayMs: 500 });
  pressReturnKey('Password');
  await see(/taking too long to respond/);
  // The second try runs with the full timeout again, so it can succeed and clear the message.
  clock.mockRestore();
  pressReturnKey('Password');
  await screen.findByLabelText('Security answer');
  expect(screen.queryByText(/taking too long to respond/)).toBeNull();
});

// The wrong password comes first, to show that the confirmation stays open for another try.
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
  ['Google', 'sam@quillhaven.test', 'nothing', 'Failed to sign in with your Google account.'],
])('explains what came of a sign-in with %s: %s, %s', async (provider, choice, flag, explanation) => {
  // The flag becomes the name of a field in the error data. With a name like nothing, which has no
  // explanation of its own, the general message must appear.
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
  // The address was typed on the sign-in screen and not again here, so the text below also shows
  // that it was carried over.
  pressReturnKey('Email address');
  await see('An email with instructions to reset your password has been sent to sam@quillhaven.test.');
});

it('goes on when the phone has no biometrics to offer any more', async () => {
  await press('Sign in');
  await signIn();
  await screen.findByRole('button', { name: 'Turn on Touch ID' });
  // Switched off while the offer is already on the screen, so pressing its button has to lead on
  // to notifications without it.
  setBiometrics(false);
  await press('Turn on Touch ID');
  await screen.findByRole('button', { name: 'Enable notifications' });
});
