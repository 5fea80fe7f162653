import {
  authenticateWithApple,
  authenticateWithGoogle,
  createPassword,
  initClientCSRF,
  register,
  requestIdentity,
  setSecurityQuestion,
  signin,
  signinWithRefreshToken,
  signout,
  updateEmail,
  updateProfile,
  verifySmsCode,
} from 'auth-tools/actions';
import { type Action, isActionOf } from 'auth-tools/core';
import { readMember } from 'auth-tools/reducers/memberReplies';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { readText } from '@/boot/readPath';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { NETWORK_STATUS } from '@/constants/network';
import { setReadyToRouteDeepLinks } from '@/deeplinks';
import { clearLocalFeatureOverrides } from '@/devtools/overrides';
import { NativeNavigationFSM } from '@/fsm/base';
import { persistor } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { RefetchRawIdentityDocument, RefetchRawIdentityProfileDocument } from '@/graphql/generated/operations';
import { getMainTabs } from '@/navigation/getMainTabs';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import {
  addLocalData,
  appMadeActive,
  appMadeInactive,
  appSignout,
  clearMemberData,
  networkStatusChanged,
  pushEnabledReceived,
  removeLocalData,
  screenTransitioned,
} from '@/store/actions';
import { rehydrate } from '@/store/persistence';
import { getIsOffline } from '@/store/selectors/appStatus';
import { getCurrentId } from '@/store/selectors/member';
import { getTopmostContainerId } from '@/store/selectors/navigation';
import type { AppMiddleware, AppStore, RootState } from '@/store/state';
import { AuthFSM } from './AuthFSM';
import { noteNewToken } from './renewal';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const logger = createNamedLogger('middleware/fsm');

/** Tells the session's flow what happens in the store. */
export const fsmMiddleware: AppMiddleware = (store) => (next) => (received) => {
  const action = withCertainSignout(received);
  const wasOffline = getIsOffline(store.getState());

  followAppState(action);
  emptyScreenAtSignout(action, store);
  endSession(action);
  letMemberIn(action, store);
  leaveForeignSession(action, store);

  const result = next(action);

  launch(action);
  if (wasOffline) catchUp(action);
  allowDeepLinks(action, store);
  noteCsrfSession(action, store);
  updateSavedStartupData(action);
  goOnAfterPushQuestion(action);
  return result;
};

/** Who logs out is logged out here, whatever the service answers. */
const withCertainSignout = (action: Action): Action =>
  isActionOf(signout.fail, action)
    ? signout.success({ meta: { ...action.meta, asyncType: 'success', resp: undefined } })
    : action;

// Before the store knows

const followAppState = (action: Action) => {
  if (!AuthFSM.getIsInstantiated()) return;
  if (isActionOf(appMadeActive, action)) {
    fireIfValid('sessionBecameActive');
    AuthFSM.getInstance().retry.hurry();
  }
  if (isActionOf(appMadeInactive, action)) fireIfValid('sessionBecameInactive');
};

const fireIfValid = (name: 'sessionBecameActive' | 'sessionBecameInactive' | 'signoutSucceeded') => {
  const auth = AuthFSM.getInstance();
  if (auth.getIsTransitionValid(auth.getTransitionsByName()[name])) auth[`$${name}`]();
};

const emptyScreenAtSignout = (action: Action, { dispatch, getState }: Store) => {
  if (!isActionOf(appSignout, action)) return;
  const containerId = getTopmostContainerId(getState());
  if (containerId) {
    Navigation.replace(containerId, ScreenConfigs.Shared.EmptyScreen).catch((error) =>
      logger.error('The screen was not emptied', error),
    );
  }
  dispatch(signout());
};

const endSession = (action: Action) => {
  if (!isActionOf(signout.success, action)) return;
  clearLocalFeatureOverrides();
  fireIfValid('signoutSucceeded');
};

const SIGN_INS = [signin, authenticateWithGoogle, authenticateWithApple].map(({ SUCCESS_TYPE }) => SUCCESS_TYPE);
/** With these somebody comes in. A renewed session is that of the same member. */
const ENTRANCES = [register.SUCCESS_TYPE, ...SIGN_INS];

/** Their address may have changed elsewhere. Older versions have saved nothing else. */
const isSomebodyElse = ({ payload }: Action, { local: { lastSigninId, lastSigninEmail } }: RootState) =>
  lastSigninId
    ? readText(payload, 'data.identity.id') !== lastSigninId
    : readText(payload, 'data.identity.email') !== lastSigninEmail;

const letMemberIn = (action: Action, { dispatch, getState }: Store) => {
  if (!ENTRANCES.includes(action.type)) return;
  noteNewToken();
  // A session that ran out has left the member's data, for them alone to come back to.
  if (isSomebodyElse(action, getState())) dispatch(clearMemberData());
  if (SIGN_INS.includes(action.type)) AuthFSM.getInstance().handleLogin();
};

/** Web pages share the app's cookies, and may have signed somebody else in: all that the member does would be theirs. */
const leaveForeignSession = ({ type, payload, meta }: Action, { dispatch, getState }: Store) => {
  if (type !== requestIdentity.SUCCESS_TYPE && type !== signinWithRefreshToken.SUCCESS_TYPE) return;
  const [known, answered] = [getCurrentId(getState()), readMember(payload, meta)?.id];
  if (known && answered && known !== answered) dispatch(appSignout());
};

// Once the store knows

const launch = (action: Action) => {
  if (isActionOf(rehydrate, action)) AuthFSM.getInstance().$appLaunched();
};

/** Does what could not be done without a network. */
const catchUp = (action: Action) => {
  if (!isActionOf(networkStatusChanged, action) || action.payload.networkStatus !== NETWORK_STATUS.ONLINE) return;
  AuthFSM.getInstance().retry.now();
};

/** A link may open screens as soon as the member stands in the main tabs and their data is there. */
const allowDeepLinks = async (action: Action, { getState }: Store) => {
  // Only members have tabs.
  if (!isActionOf(screenTransitioned, action) || !getCurrentId(getState())) return;
  if (!getMainTabs().some(({ screen }) => screen.route === action.payload.route)) return;

  const auth = AuthFSM.getInstance();
  const { READY, SESSION_INACTIVE } = auth.getStates();
  await auth.waitForStates([READY, SESSION_INACTIVE]);
  setTimeout(() => {
    if (auth.isInState(READY)) setReadyToRouteDeepLinks(true);
  });
};

const noteCsrfSession = ({ type }: Action, { dispatch }: Store) => {
  if (type === initClientCSRF.START_TYPE) dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
  if (type === initClientCSRF.SUCCESS_TYPE) dispatch(addLocalData(CLIENT_CSRF_INITIALIZED, true));
};

/** These change the member, not a profile of theirs. */
const IDENTITY_CHANGES = [setSecurityQuestion, updateEmail, verifySmsCode, createPassword].map(
  ({ SUCCESS_TYPE }) => SUCCESS_TYPE,
);
/** GraphQL has these profiles a second time. */
const OTHER_NAMES: Readonly<Record<string, string | undefined>> = {
  global_profile: 'globalIdentityProfile',
  financial_profile: 'financialIdentityProfile',
};

/** What the next launch starts with follows the member's changes. */
const updateSavedStartupData = (action: Action) => {
  if (IDENTITY_CHANGES.includes(action.type)) refetch({ query: RefetchRawIdentityDocument });
  if (!isActionOf(updateProfile.success, action) || !action.payload.profileType) return;
  const { profileType } = action.payload;
  // Not for the screen that made the change: it closes now.
  const fieldName = OTHER_NAMES[profileType];
  if (fieldName) getApolloClient().cache.evict({ fieldName, broadcast: false });
  refetch({ query: RefetchRawIdentityProfileDocument, variables: { profileType } });
};

const refetch = (options: Omit<Parameters<ReturnType<typeof getApolloClient>['query']>[0], 'fetchPolicy'>) => {
  getApolloClient()
    .query({ ...options, fetchPolicy: 'network-only' })
    .then(() => persistor.instance?.persist())
    .catch((error) => logger.warn('A change is missing in the saved start-up data', error));
};

const goOnAfterPushQuestion = (action: Action) => {
  if (!isActionOf(pushEnabledReceived, action)) return;
  const flow = NativeNavigationFSM.getActiveNavigationFSM();
  if (flow?.getCurrentState().name === 'PUSH_NOTIFICATIONS') flow.$performNextTransition();
};
