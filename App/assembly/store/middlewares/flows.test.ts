/*
 * Sends actions through the middlewares for linking an institution, verifying an e-mail and
 * covering the app, and looks at what comes out on a simulated phone. A test pushes a small flow
 * into the phone's container, starts it, lets the phone come to rest and then dispatches an
 * action. What counts is the state that the flow ends up in, the toasts on show, or how often the
 * overlay was changed. The phone is set up once and serves all the tests.
 */
import { loginToProvider, signout, verifyEmail } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import type { ProviderAccountState } from 'auth-tools/linkedAccounts';
import { Navigation } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import * as legacyAnalytics from '@/analytics/legacy/trackLegacyAmplitudeEvent';
import { getStore } from '@/boot/getStore';
import { NativeNavigationFSM, push } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { dismissGlobalLoader, setGlobalLoaderOverride } from '@/store/actions/plain';
import { screen, takeFlowPhone } from '@/testing/takeFlowPhone';
import { emailVerificationMiddleware } from './emailVerification';
import { globalLoaderMiddleware } from './globalLoader';
import { yodleeLoginStateMiddleware } from './yodleeLoginState';

/** Links institution 16441, as far as the store has to do with it. */
class YodleeFSM extends extendFSM(NativeNavigationFSM, {
  type: 'YodleeAccountLinking',
  data: { marketplaceInstitution: { externalId: '16441' } },
  states: { LOGIN_CREDENTIALS: {}, MFA_VERIFICATION: {}, ERROR: {}, BACKGROUNDED: { active: false } },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'LOGIN_CREDENTIALS' },
    { name: 'showError', from: 'LOGIN_CREDENTIALS', to: 'ERROR' },
    { name: 'loadInBackground', from: 'LOGIN_CREDENTIALS', to: 'BACKGROUNDED' },
  ],
}) {
  onEnterLoginCredentials() {
    return this.navigateForward(ScreenConfigs.Yodlee.Login);
  }
  /**
   * No transition in the table leads to MFA_VERIFICATION. This move supplies that target, and the
   * first linking test expects the flow to arrive there after MFA_REQUIRED.
   */
  override getNextMove() {
    return { state: this.getStates().MFA_VERIFICATION };
  }
}

class EmailFSM extends extendFSM(NativeNavigationFSM, {
  states: { WAIT_FOR_EMAIL_VERIFICATION: {} },
  transitions: [
    { name: 'sendEmail', from: 'INITIALIZED', to: 'WAIT_FOR_EMAIL_VERIFICATION' },
    { name: 'verifyEmail', from: 'WAIT_FOR_EMAIL_VERIFICATION', to: 'COMPLETE' },
  ],
}) {
  onEnterWaitForEmailVerification() {
    return this.navigateForward(screen('wait'));
  }
}

class OnboardingFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Onboarding',
  states: { SIGN_IN: {} },
  transitions: [{ name: 'start', from: 'INITIALIZED', to: 'SIGN_IN' }],
}) {
  onEnterSignIn() {
    return this.navigateForward(screen('sign-in'));
  }
}

/**
 * The `provider_id` matches the `externalId` of the flow above, once that is read as a number.
 * Source and account id matter too: `handleStateChangesForAllProviderAccounts` skips a connection
 * that isn't from YODLEE or has no id.
 */
const connection = (state: ProviderAccountState, status_code = '0') => ({
  id: 'portal',
  provider_account_id: 7,
  provider_id: 16441,
  primary_source: 'YODLEE',
  state,
  status_code,
});

/**
 * The connection is in LOGIN_IN_PROGRESS from the start, so a later state counts as a change from
 * a known one.
 */
const phone = takeFlowPhone(
  {
    identity: {
      profiles: {
        yodlee_profile: { provider_accounts: [{ provider_account_state: connection('LOGIN_IN_PROGRESS') }] },
      },
    },
  },
  [yodleeLoginStateMiddleware, globalLoaderMiddleware, emailVerificationMiddleware],
);

// The phone of the tests would take the loader for the screen that the member has come to.
beforeEach(() => {
  // The loader middleware calls `catch` on what these return, so the mocks have to give promises.
  jest.spyOn(Navigation, 'setOverlay').mockResolvedValue();
  jest.spyOn(Navigation, 'removeOverlay').mockResolvedValue();
});

const dispatch = async (action: Action) => {
  getStore().dispatch(action);
  await phone.rest();
};

/**
 * Carries a response, unlike the bare `Error` of the lost request below. The first ends in ERROR,
 * the second leaves the member on the form.
 */
const refusal = { resp: { statusCode: 404 }, data: { error: { type: 'NotFoundError' } } };

/** The outcome of a request. */
const outcome = (action: Action, payload?: unknown, asyncType = 'success') =>
  ({ ...action, payload, meta: { asyncType, asyncId: '1' } }) as Action;

describe('while the member waits for the institution to take the login', () => {
  const startLinking = async () => {
    const flow = push(YodleeFSM).create({ containerId: phone.containerId });
    await flow.$start();
    await phone.rest();
    return flow;
  };
  const received = (state: ProviderAccountState, code?: string) =>
    outcome(loginToProvider.success(), connection(state, code));

  it('goes on to the next step when the institution asks for more', async () => {
    const track = jest.spyOn(legacyAnalytics, 'trackLegacyAmplitudeEvent').mockReturnValue();
    const flow = await startLinking();
    await dispatch(received('LOGIN_IN_PROGRESS'));
    expect(flow.getCurrentState().name).toBe('LOGIN_CREDENTIALS');
    await dispatch(received('MFA_REQUIRED'));
    expect(flow.getCurrentState().name).toBe('MFA_VERIFICATION');
    expect(track).toHaveBeenCalledWith(
      LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.ONBOARDING.CHANGE_PROVIDER_ACCOUNT_STATE,
      expect.objectContaining({
        accountState: 'MFA_REQUIRED',
        prevAccountState: 'LOGIN_IN_PROGRESS',
        providerId: 16441,
      }),
    );
  });

  // Both failures come as ERROR and differ in the code alone: 409 leads to the ERROR state without
  // a toast, 402 stays at LOGIN_CREDENTIALS with a toast that contains 'wrong'.
  it.each([
    ['shows a failure', received('ERROR', '409'), 'ERROR', []],
    ['says on the form that the login was wrong', received('ERROR', '402'), 'LOGIN_CREDENTIALS', ['wrong']],
    ['shows a refused request', outcome(loginToProvider.fail(), refusal, 'fail'), 'ERROR', []],
    ['stays after a lost one', outcome(loginToProvider.fail(), new Error('502'), 'fail'), 'LOGIN_CREDENTIALS', []],
    ['lets the member leave', dismissGlobalLoader(), 'BACKGROUNDED', []],
  ])('%s', async (_, action, state, toasts) => {
    const flow = await startLinking();
    await dispatch(action);
    expect(flow.getCurrentState().name).toBe(state);
    const texts = Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);
    // The lengths must agree as well, so an empty list means that no toast may show.
    expect(texts).toEqual(toasts.map((text) => expect.stringContaining(text)));
    await Navigation.toast.dismissAll();
  });
});

it('completes the flow that waits for the link in an e-mail', async () => {
  // Nothing waits for this one yet. It must neither fail nor complete the flow that is pushed
  // afterwards.
  await dispatch(outcome(verifyEmail.success()));
  const flow = push(EmailFSM).create({ containerId: phone.containerId });
  await flow.$sendEmail();
  await phone.rest();
  await dispatch(outcome(verifyEmail.success()));
  expect(flow.getCurrentState().name).toBe('COMPLETE');
});

it('covers the app while the member is signed out, unless the onboarding shows that', async () => {
  // Calls so far, as [laid, removed].
  const counts = () =>
    [Navigation.setOverlay, Navigation.removeOverlay].map((change) => jest.mocked(change).mock.calls.length);
  const start = outcome(signout.start(), undefined, 'start');
  const fail = outcome(signout.fail(), undefined, 'fail');

  await dispatch(start);
  // The loader middleware checks after every action, and an unrelated one must not lay or remove
  // the overlay again.
  await dispatch({ type: 'anything', payload: undefined });
  expect(counts()).toEqual([1, 0]);
  await dispatch(fail);
  await dispatch({ type: 'anything', payload: undefined });
  expect(counts()).toEqual([1, 1]);

  await push(OnboardingFSM).create({ containerId: phone.containerId }).$start();
  await phone.rest();
  // The same sign-out as before, but now with the Onboarding flow at SIGN_IN: the counts stay at
  // [1, 1] until the override asks for the loader all the same.
  await dispatch(start);
  expect(counts()).toEqual([1, 1]);
  await dispatch(setGlobalLoaderOverride(true));
  expect(counts()).toEqual([2, 1]);
});
