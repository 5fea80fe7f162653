/*
 * Tests the onboarding flow on a `phone` that all tests here share: which screens come in which
 * order, and what happens when requests fail, replies are late or the session ends. Most tests
 * start from the presentation screen, submit an e-mail address that stands for a kind of member,
 * and compare `phone.seen`. Faults and held replies have to be set up before the press that sends
 * the request.
 */
import { addFault } from 'sandbox/faults';
import { takePhone } from '@/testing/takePhone';

const phone = takePhone();

const start = async (path: 'signin' | 'register') => {
  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  await phone.press(path);
  // Waits for the form itself, so that `submit` finds a screen to press on and may cut off exactly
  // two routes.
  await phone.until(() => phone.seen.length === 2);
};

/** Gives the screens between this one and the main tabs. */
const submit = async (email: string) => {
  await phone.press('submit', email, 'Quillhaven1');
  await phone.until(() => phone.seen.length > 2);
  await phone.untilInTabs();
  // Cuts off the presentation and the form in front and the tabs at the end. With five routes
  // seen, the third and the fourth remain.
  return phone.seen.slice(2, -1).map((route) => route.replace('onboarding/', ''));
};

/**
 * These keep their own prefix in the results, as only `onboarding/` is removed there:
 * `tu-activation/legal-name` is compared as it stands.
 */
const ACTIVATION = [
  'credit-check-info',
  'legal-name',
  'birthdate',
  'enter-address',
  'short-ssn',
  'verification-questions',
  'credit-check-loading',
  'moment-of-delight',
].map((step) => `tu-activation/${step}`);

it('leads a new member through every step, also when requests fail', async () => {
  await start('register');
  addFault({ match: 'security_questions', status: 500 });
  addFault({ match: 'onboarding_profile', disconnect: true });
  expect(await submit('ida@quillhaven.test')).toEqual([
    'fetching',
    'failed',
    'choose-security-question',
    'biometric-verification',
    'value-prop-intro',
    'fetching',
    ...ACTIVATION,
    'fetching',
    'account-linking-intro',
    'push-notifications',
    'fetching',
    'failed',
  ]);
  // The flow puts the security question and its answer there on the way, and has to clear them
  // before it shows the tabs.
  expect(phone.state.onboarding.local).toEqual({});
});

it('goes on where a member has stopped', async () => {
  await start('signin');
  const reported: unknown[] = [];
  // Listens only after the form is open, so it records just the loading screens that follow the
  // sign-in.
  phone.app.Navigation.onScreenDidAppear(({ route, routeOverride }) => {
    if (route === 'fetching') reported.push(routeOverride ?? route);
  });
  expect(await submit('halfway@quillhaven.test')).toEqual([
    'biometric-verification',
    'value-prop-intro',
    'fetching',
    ...ACTIVATION,
    'fetching',
    'account-linking-intro',
    'push-notifications',
    'fetching',
  ]);
  // The loader before the activation flow carries the onboarding prefix as its override. Those for
  // the linking check and for saving the profile have none.
  expect(reported).toEqual(['onboarding/fetching', 'fetching', 'fetching']);
});

it('has a member sign in again whose session ends before the last step', async () => {
  await start('register');
  await phone.press('submit', 'eva@quillhaven.test', 'Quillhaven1');
  await phone.untilSeen('onboarding/choose-security-question');
  await phone.press('submit', 'Pet?', 'fluffy');
  await phone.untilSeen('onboarding/biometric-verification');
  await phone.press('complete');
  await phone.untilSeen('onboarding/value-prop-intro');
  // The secondary button skips activation and account linking, so push notifications come next.
  await phone.press('onSecondaryPress');
  await phone.untilSeen('onboarding/push-notifications');
  // The session ends while the last screen is open, so it is the step after `skip` that has to
  // notice.
  phone.expire();
  await phone.press('skip');
  await phone.untilSeen('onboarding/presentation');
});

it('greets nobody with the name of a member whose session ended before the last step', async () => {
  // Searches the whole cache as text, so the name is found under whichever entry it is kept.
  const isNameKnown = () => JSON.stringify(phone.app.getApolloClient().cache.extract()).includes('Whitfield');
  phone.launch();
  await phone.signIn('halfway+gone@quillhaven.test', 'onboarding/push-notifications');
  // Without this check the last one would also pass if the name had never been in the cache.
  expect(isNameKnown()).toBe(true);
  phone.expire();
  await phone.press('skip');
  await phone.untilSeen('onboarding/presentation');
  await phone.signIn('blocked@quillhaven.test');
  expect(isNameKnown()).toBe(false);
});

it('takes one step however fast the buttons are pressed', async () => {
  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  // Both presses are made before either has moved the flow. The first one wins, and the wait after
  // it gives a second step time to show up.
  await Promise.all([phone.press('register'), phone.press('signin')]);
  await phone.rest();
  expect(phone.seen).toEqual(['onboarding/presentation', 'onboarding/register']);
});

it('has a new member sign in whose first sign-in failed', async () => {
  await start('register');
  // Two faults for two attempts: the account is made in the first, and in both the sign-in fails.
  addFault({ match: '/login', times: 2, status: 503 });
  for (let attempt = 1; attempt <= 2; attempt += 1) {
    await expect(phone.press('submit', 'uma@quillhaven.test', 'Quillhaven1')).rejects.toBeTruthy();
  }
  // The second attempt used the same e-mail address and password, so it went straight to the
  // sign-in.
  expect(phone.requests.filter((name) => name === 'register')).toHaveLength(1);
  // With another password they hear that the account exists.
  await expect(phone.press('submit', 'uma@quillhaven.test', 'Quillhaven2')).rejects.toMatchObject({
    data: { error: { data: { fields: { email: [{ type: 'unique' }] } } } },
  });
  await phone.goBack();
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  await phone.press('submit', 'uma@quillhaven.test', 'Quillhaven1');
  await phone.untilSeen('onboarding/choose-security-question');
  expect(phone.session).toBe('READY');
});

it('lets a new member in when only the answer to their registration got lost', async () => {
  await start('register');
  addFault({ match: '/register', disconnect: true, afterwards: true });
  await phone.press('submit', 'lea@quillhaven.test', 'Quillhaven1');
  await phone.untilSeen('onboarding/choose-security-question');
  // The condition matches every toast, so the member was told of no failure at all.
  expect(phone.app.Navigation.toast.findBy(() => true)).toEqual([]);
});

it('lets a member go back from the sign-in, but not while they are being signed in', async () => {
  await start('signin');
  await phone.goBack();
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  const arrive = phone.holdReplies('login');
  const outcome = phone.press('submit', 'sam@quillhaven.test', 'wrong');
  await phone.goBack();
  expect(phone.seen.at(-1)).toBe('onboarding/sign-in');

  arrive();
  await expect(outcome).rejects.toEqual({ signinAttemptsRemaining: expect.any(Number) });
  const toasts = () => phone.app.Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);
  expect(toasts()).toEqual(['Invalid email address or password.']);
  await phone.goBack();
  await phone.untilSeen('onboarding/presentation');
  // Leaving the sign-in screen takes its message away, so it does not stand over the presentation.
  expect(toasts()).toEqual([]);
});
