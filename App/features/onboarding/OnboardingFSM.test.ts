/*
 * Walks through onboarding with the full app on a `phone` that the tests share. Each test launches
 * it, picks a way in from the presentation screen and submits a form; a loop then answers screen
 * after screen until `home` is seen. What is compared is the list of routes in `phone.seen`, so
 * the order of screens matters as much as their presence.
 */
import { addFault } from 'sandbox/faults';
import { takePhoneWithApp } from '@/features/session/takePhoneWithApp';

const phone = takePhoneWithApp();

/**
 * Keyed by route: first the name of the screen's callback, then its arguments. Routes without an
 * entry, such as `fetching`, are just waited out.
 */
const ANSWERS: Record<string, [callback: string, ...args: string[]]> = {
  'onboarding/choose-security-question': ['submit', 'Pet?', 'fluffy'],
  'onboarding/biometric-verification': ['complete'],
  'onboarding/value-prop-intro': ['onPrimaryPress'],
  'onboarding/account-linking-intro': ['onPrimaryPress'],
  'onboarding/push-notifications': ['skip'],
};

const start = async (path: 'signin' | 'register') => {
  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  await phone.press(path);
  // The presentation and the chosen form make two, which is why the walk below counts and slices
  // from 2.
  await phone.until(() => phone.seen.length === 2);
};

/** Answers what each screen asks, and tries again after each failure. Gives the screens on the way to the main tabs. */
const submitAndWalkToTabs = async (email: string) => {
  await phone.press('submit', email, 'Quillhaven1');
  // The condition below may run many times for one screen. Only a longer `seen` counts as a new
  // screen, so each press or retry is made once.
  let known = 2;
  await phone.until(() => {
    const route = phone.seen.at(-1) ?? '';
    if (phone.seen.length > known) {
      known = phone.seen.length;
      if (route === 'failed') phone.retry();
      if (ANSWERS[route]) phone.press(...ANSWERS[route]);
    }
    return route === 'home';
  });
  return phone.seen.slice(2).map((route) => route.replace('onboarding/', ''));
};

it('leads a new member through every step, also when requests fail', async () => {
  await start('register');
  // The first fault gives the `failed` before the security question, the second the `failed`
  // before `home`.
  addFault({ match: 'security_questions', status: 500 });
  addFault({ match: 'onboarding_profile', disconnect: true });
  expect(await submitAndWalkToTabs('ida@quillhaven.test')).toEqual([
    'fetching',
    'failed',
    'choose-security-question',
    'biometric-verification',
    'value-prop-intro',
    'fetching',
    'account-linking-intro',
    'push-notifications',
    'fetching',
    'failed',
    'home',
  ]);
  expect(phone.state.onboarding.local).toEqual({});
});

it('goes on where a member has stopped', async () => {
  await start('signin');
  expect(await submitAndWalkToTabs('halfway@quillhaven.test')).toEqual([
    'biometric-verification',
    'value-prop-intro',
    'fetching',
    'account-linking-intro',
    'push-notifications',
    'fetching',
    'home',
  ]);
});

it('lets a member go back from the sign-in, but not while they are being signed in', async () => {
  await start('signin');
  await phone.goBack();
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  const arrive = phone.holdReplies('login');
  // Not awaited yet: the reply is held until `arrive` is called, so waiting here would never end.
  const outcome = phone.press('submit', 'sam@quillhaven.test', 'wrong');
  await phone.goBack();
  expect(phone.seen.at(-1)).toBe('onboarding/sign-in');

  arrive();
  await expect(outcome).rejects.toEqual({ signinAttemptsRemaining: expect.any(Number) });
  await phone.goBack();
  await phone.untilSeen('onboarding/presentation');
});
