/*
 * Dispatches the outcomes of requests into a test store and checks which toasts the member gets to
 * see. start builds the store with both toast middlewares and brings it to a settled screen, after
 * which a test dispatches start, success or fail actions by hand. Real requests are recorded and
 * stopped, so nothing happens that a test has not dispatched. toasts and texts wait until all is
 * calm before they read, and buttons are pressed by calling the toast's own handler.
 */
import * as requests from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import type { ProviderAccount } from 'auth-tools/types';
import { Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { provideStore } from '@/boot/getStore';
import { showAccountLinkingToastForStatus } from '@/components/toasts';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { rootSettled, screenTransitioned, setIsOnboardingFsmComplete } from '@/store/actions/plain';
import type { AppMiddleware } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import { accountLinkingActivityMiddleware } from './accountLinkingActivity';
import { toastsMiddleware } from './toasts';

fakeNavigation();

/**
 * The number gives the account and the portal their ids, so reading the same number again means
 * the same connection in a new state.
 */
const connect = (provider_id: number, state: object): ProviderAccount => ({
  accounts: [{ id: `account ${provider_id}` }],
  provider_account_state: { id: `portal ${provider_id}`, provider_id, ...state },
});
const ACTIVE = { state: 'ACTIVE' };
const FAILED = { state: 'ERROR', error_priority: 'HIGH_PRIORITY' };
/**
 * Unlike FAILED, this one names a way out that the toast's button can take by itself.
 */
const FIXABLE = { ...FAILED, error_resolutions: { primary_action: 'REFRESH' } };

const start = (...provider_accounts: ProviderAccount[]) => {
  const sent: Action[] = [];
  // It stands first, so an action that would make a request is noted and goes no further, while
  // plain start, success and fail actions pass through.
  const recordRequests: AppMiddleware = () => (next) => (action) => {
    if (!('makeRequest' in action)) return next(action);
    sent.push(action);
    return Promise.resolve();
  };
  const store = createTestStore(
    {
      identity: { profiles: { yodlee_profile: { provider_accounts } } },
      appStatus: { appLaunchedDate: new Date(0) },
      local: { startupQueryResultLastFetchedTimestamp: Date.now() },
    },
    [recordRequests, toastsMiddleware, accountLinkingActivityMiddleware],
  );
  provideStore(() => store);
  const dispatch = (action: Action, more: object = {}) => store.dispatch({ ...action, ...more } as Action);
  // The buttons push onto this container, which is why the tests expect `container-1`.
  dispatch(screenTransitioned('home', { containerId: 'container-1', screenId: 'screen-1' }));
  dispatch(rootSettled('tabs'));
  dispatch(setIsOnboardingFsmComplete(true));
  return {
    dispatch,
    sent,
    // Each read hands over the whole list of accounts, so one that is left out is gone from the
    // profile.
    read: (...accounts: ProviderAccount[]) =>
      dispatch(requests.readYodleeProfile.success(), { payload: { data: { provider_accounts: accounts } }, meta: {} }),
  };
};

const toasts = async () => {
  // Toasts may come and go a little after the action, so reading at once could miss them.
  await untilCalm();
  return Navigation.toast.findBy(() => true);
};
const texts = async () => (await toasts()).map(({ messageText }) => messageText);

const TIMED_OUT = { resp: {}, err: { code: 'ETIMEDOUT' } };
const RECOVERABLE = { data: { error: { data: { requires_password: true } } } };
const TRY_AGAIN = 'Oops, something went wrong. Please try again.';

// Each row has the end of the test's title, the request that fails, what its failure carries and
// the messages expected. An empty list means that the member is told nothing.
it.each<[string, { FAIL_TYPE: string }, { payload?: unknown; resp?: object; isQuestion?: true }, (string | RegExp)[]]>([
  ['of its own', requests.setSecurityQuestion, {}, ['Error saving security questions.']],
  ['from the server', requests.requestIdentity, { resp: says('Come back on Monday.') }, ['Come back on Monday.']],
  ['that it took too long, and no other', requests.setSecurityQuestion, { resp: TIMED_OUT }, [/too long/]],
  ['that trying again may help', requests.deleteProviderAccount, {}, [TRY_AGAIN]],
  ['for a known member', requests.register, { payload: { _authType: 'signin' } }, [/correct email/]],
  // The reason of a lost connection is a record, not a text.
  ['that can be read', requests.verifyEmail, { resp: { resp: {}, err: { message: 'no network' } } }, [TRY_AGAIN]],
  ['also when it sounds like a question', requests.requestOtpSecret, {}, [TRY_AGAIN]],
  ['unless somebody only asked', requests.getTransactions, { isQuestion: true }, []],
  ['for what the member settles on the screen', requests.authenticateWithApple, { payload: RECOVERABLE }, []],
  ['unless the member called it off', requests.authenticateWithGoogle, { payload: { code: 'SIGN_IN_CANCELLED' } }, []],
])('a failed request has a message %s', async (_, { FAIL_TYPE }, { payload, resp, isQuestion }, messages) => {
  const { dispatch } = start();
  dispatch({ type: FAIL_TYPE, payload, meta: { asyncType: 'fail', resp, isQuestion } });
  // A plain string is taken as a pattern here and may match a part of the text. The number of
  // messages must be exact, so a second toast for the same failure would be noticed.
  expect(await texts()).toEqual(messages.map((message) => expect.stringMatching(message)));
});

/**
 * It has to be a function declaration: the table above calls it while the module loads, when a
 * const down here could not be used yet.
 */
function says(user_message: string) {
  return { resp: {}, data: { error: { data: { user_message } } } };
}

it('tells of a request that is repeated by itself only when the last try has failed', async () => {
  const { dispatch } = start();
  const { NAME, FAIL_TYPE } = requests.getCreditFactorHistory;
  const fail = (failures: number) => {
    // With one retry allowed, 0 failures before this one mean that another try follows, so nothing
    // is shown. With 1 the tries are used up and the toast appears. Each failure gets its own copy
    // of the response.
    const meta = {
      actionName: NAME,
      asyncType: 'fail',
      resp: structuredClone(TIMED_OUT),
      retryId: 'history',
      retries: 1,
      failures,
    };
    dispatch({ type: FAIL_TYPE, payload: {}, meta });
  };
  fail(0);
  expect(await texts()).toEqual([]);
  fail(1);
  expect(await texts()).toEqual([expect.stringMatching(/too long/)]);
});

it('confirms what went well, and shows a new transaction', async () => {
  const { dispatch } = start();
  // Signing out succeeds without a word: three successes give only two texts below.
  dispatch(requests.signout.success());
  dispatch(requests.updatePassword.success());
  dispatch(requests.createTransaction.success(), { payload: { id: 'transaction 7' }, meta: {} });
  expect(await texts()).toEqual(['Your password has been successfully updated.', 'Transaction added.']);

  // The first toast is about the password. The second one's button must open the transaction whose
  // id came in the payload.
  const [, added] = await toasts();
  added.onButtonPressed?.();
  expect(Navigation.push).toHaveBeenCalledWith(
    'container-1',
    expect.objectContaining({ passProps: { transactionId: 'transaction 7' } }),
  );
});

it('takes back what failed when the member tries again, and tells them anew when that fails, too', async () => {
  const { dispatch } = start();
  const { signin, deleteTransaction } = requests;
  const fail = ({ NAME, FAIL_TYPE }: { NAME: string; FAIL_TYPE: string }) =>
    dispatch({ type: FAIL_TYPE, payload: {}, meta: { actionName: NAME, asyncType: 'fail' } });
  fail(deleteTransaction);
  fail(signin);
  const [ofTransaction, ofSignin] = await toasts();
  expect(ofSignin.messageText).toMatch(/trouble logging you in/);
  // Starting again takes back the toast of the same action name only, so the one about the
  // transaction stays. The new failure is then added after it.
  dispatch(signin.start(), { meta: { actionName: signin.NAME, asyncType: 'start' } });
  expect(await toasts()).toEqual([ofTransaction]);
  fail(signin);
  expect(await texts()).toEqual([ofTransaction.messageText, ofSignin.messageText]);
});

it('follows the linking of accounts with one toast', async () => {
  const { dispatch, read, sent } = start();
  // Both logins are for provider 5, so only asyncId tells them apart. The text is plural while two
  // are under way and singular again once one has ended.
  const login = (asyncId: string, asyncType: 'start' | 'success') =>
    dispatch(requests.loginToProvider[asyncType](), { meta: { providerId: 5, asyncType, asyncId }, payload: {} });
  login('a', 'start');
  expect(await texts()).toEqual(['Authenticating account...']);
  login('b', 'start');
  expect(await texts()).toEqual(['Authenticating accounts...']);
  login('a', 'success');
  expect(await texts()).toEqual(['Authenticating account...']);
  login('b', 'success');

  read(connect(1, FIXABLE));
  expect(await texts()).toEqual(['Account linking failed']);
  const [fixIt] = await toasts();
  // The only failed account can be refreshed, so the button sends that request, and recordRequests
  // catches it.
  fixIt.onButtonPressed?.();
  expect(sent).toEqual([expect.objectContaining({ NAME: requests.refreshProviderAccount.NAME })]);

  // The second failure offers no action of its own, so one refresh would not settle both. The
  // toast changes its text, and its button leads to the accounts instead.
  read(connect(1, FIXABLE), connect(2, FAILED));
  expect(await texts()).toEqual(['Additional Info needed to link your account']);
  const [seeDetails] = await toasts();
  seeDetails.onButtonPressed?.();
  expect(Navigation.push).toHaveBeenCalledWith(
    'container-1',
    expect.objectContaining({ componentName: 'ManageAccountsScreen' }),
  );
  // The member is already on that screen this time, so the button must not push it again and the
  // count stays at 1. The mocked answer holds for a single call.
  jest.spyOn(Navigation, 'getFrontScreen').mockReturnValueOnce(ScreenConfigs.FinancialData.ManageAccounts);
  seeDetails.onButtonPressed?.();
  expect(Navigation.push).toHaveBeenCalledTimes(1);

  read(connect(1, ACTIVE), connect(2, ACTIVE));
  // Only this message has to be gone; other toasts may be there.
  expect(await texts()).not.toContain('Additional Info needed to link your account');
});

it('shows a toast that replaced another only once', async () => {
  // Both accounts are in the middle of linking from the start, before any toast is asked for.
  start(connect(1, { state: 'LOGIN_IN_PROGRESS', is_refreshing: true }), connect(2, { state: 'LOGIN_IN_PROGRESS' }));
  showAccountLinkingToastForStatus('account_linking_refreshing_account');
  // The first toast has to be up before the second is asked for, or nothing would be replaced.
  await untilCalm();
  showAccountLinkingToastForStatus('account_linking_syncing_account');
  expect(await texts()).toEqual(['Linking your account(s)...']);
  // If the replaced toast were still kept somewhere, it could come back once the visible one is
  // dismissed. The empty list shows that it doesn't.
  await Navigation.toast.dismissAll();
  expect(await texts()).toEqual([]);
});
