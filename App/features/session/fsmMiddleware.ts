import {
  authenticateWithApple,
  authenticateWithGoogle,
  initClientCSRF,
  register,
  setSecurityQuestion,
  signin,
  signout,
  updateProfile,
} from 'auth-tools/actions';
import { identityRequestMissingAuth } from 'auth-tools/auth';
import { type Action, isActionOf } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { readNumber, readText } from '@/boot/readPath';
import { NETWORK_STATUS } from '@/constants/app';
import { environment } from '@/constants/environment';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { setReadyToRouteDeepLinks } from '@/deeplinks';
import { clearLocalFeatureOverrides } from '@/devtools/overrides';
import { NativeNavigationFSM } from '@/fsm/base';
import { persistor } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { RefetchRawIdentityDocument, RefetchRawIdentityProfileDocument } from '@/graphql/generated/operations';
import { getMainTabs } from '@/navigation/getMainTabs';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { redactUrl } from '@/sdk/url';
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
import type { AppMiddleware, AppStore } from '@/store/state';
import { AuthFSM } from './AuthFSM';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const logger = createNamedLogger('middleware/fsm');

const SIGN_INS = [signin, authenticateWithGoogle, authenticateWithApple].map(({ SUCCESS_TYPE }) => SUCCESS_TYPE);
/** With these somebody comes in. A renewed session is that of the same member. */
const ENTRANCES = [register.SUCCESS_TYPE, ...SIGN_INS];

/** GraphQL has these profiles a second time. */
const OTHER_NAMES: Readonly<Record<string, string | undefined>> = {
  global_profile: 'globalIdentityProfile',
  financial_profile: 'financialIdentityProfile',
};

/** Tells the session's flow what happens in the store. */
export const fsmMiddleware: AppMiddleware = (store) => (next) => (received) => {
  const action = withCertainSignout(received, store);
  const wasOffline = getIsOffline(store.getState());
  beforeReducers(action, store);
  const result = next(action);
  afterReducers(action, store, wasOffline);
  return result;
};

/** Who logs out is logged out here, whatever the service answers. Unless somebody has signed in by then. */
const withCertainSignout = (action: Action, { getState }: Store): Action => {
  if (!isActionOf(signout.fail, action)) return action;
  const { auth, identity } = getState();
  const hasSignedInSince = !!identity.current.id && !auth.isSigningOut;
  return hasSignedInSince ? action : signout.success({ meta: action.meta });
};

const beforeReducers = (action: Action, store: Store) => {
  const { dispatch, getState } = store;

  if (isActionOf(appMadeActive, action)) {
    if (AuthFSM.getIsInstantiated()) fireIfValid('sessionBecameActive');
  } else if (isActionOf(appMadeInactive, action)) {
    if (AuthFSM.getIsInstantiated()) fireIfValid('sessionBecameInactive');
  } else if (isActionOf(appSignout, action)) {
    const containerId = getTopmostContainerId(getState());
    if (containerId) {
      Navigation.replace(containerId, ScreenConfigs.Shared.EmptyScreen).catch((error) =>
        logger.error('The screen was not emptied', error),
      );
    }
    dispatch(signout());
  } else if (isActionOf(signout.success, action)) {
    clearLocalFeatureOverrides();
    fireIfValid('signoutSucceeded');
  } else if (ENTRANCES.includes(action.type)) {
    // A session that ran out has left the member's data, for them alone to come back to.
    const isSomebodyElse = readText(action.payload, 'data.identity.email') !== getState().local.lastSigninEmail;
    if (isSomebodyElse) dispatch(clearMemberData());
    if (SIGN_INS.includes(action.type)) AuthFSM.getInstance().handleLogin();
  } else if (identityRequestMissingAuth(action)) {
    reportMissingAuth(action);
  }
};

const fireIfValid = (name: 'sessionBecameActive' | 'sessionBecameInactive' | 'signoutSucceeded') => {
  const auth = AuthFSM.getInstance();
  if (auth.getIsTransitionValid(auth.getTransitionsByName()[name])) auth[`$${name}`]();
};

const reportMissingAuth = ({ type, meta }: Action) =>
  AuthFSM.getInstance().handleUnauthenticatedRequest({
    requestName: type,
    requestId: readText(meta, 'resp.resp.rawRequest.headers.X-Request-ID'),
    url: redactUrl(readText(meta, 'resp.resp.url') ?? environment.IDENTITY_BASE_URL),
    httpStatusCode: readNumber(meta, 'resp.resp.statusCode') ?? 0,
    httpMethod: readText(meta, 'resp.resp.method') ?? '',
  });

const afterReducers = (action: Action, { dispatch, getState }: Store, wasOffline: boolean) => {
  if (isActionOf(rehydrate, action)) {
    AuthFSM.getInstance().$appLaunched();
  } else if (isActionOf(networkStatusChanged, action)) {
    if (wasOffline && action.payload.networkStatus === NETWORK_STATUS.ONLINE) catchUp(dispatch);
  } else if (isActionOf(screenTransitioned, action)) {
    const { route } = action.payload;
    // Only members have tabs.
    if (getCurrentId(getState()) && getMainTabs().some(({ screen }) => screen.route === route)) allowDeepLinks();
  } else if (action.type === initClientCSRF.START_TYPE) {
    dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
  } else if (action.type === initClientCSRF.SUCCESS_TYPE) {
    dispatch(addLocalData(CLIENT_CSRF_INITIALIZED, true));
  } else if (isActionOf(updateProfile.success, action)) {
    const { profileType } = action.payload;
    if (!profileType) return;
    // Not for the screen that made the change: it closes now.
    const fieldName = OTHER_NAMES[profileType];
    if (fieldName) getApolloClient().cache.evict({ fieldName, broadcast: false });
    refetch({ query: RefetchRawIdentityProfileDocument, variables: { profileType } });
  } else if (action.type === setSecurityQuestion.SUCCESS_TYPE) {
    refetch({ query: RefetchRawIdentityDocument });
  } else if (isActionOf(pushEnabledReceived, action)) {
    const flow = NativeNavigationFSM.getActiveNavigationFSM();
    if (flow?.getCurrentState().name === 'PUSH_NOTIFICATIONS') flow.$performNextTransition();
  }
};

/** Does what could not be done without a network. */
const catchUp = (dispatch: AppStore['dispatch']) => {
  const auth = AuthFSM.getInstance();
  // After a sign-out without a network, there is no token with which to sign in.
  if (auth.isInState(auth.getStates().UNAUTHENTICATED)) dispatch(initClientCSRF());
  else auth.resume();
};

/** A link may open screens as soon as the member stands in the main tabs and their data is there. */
const allowDeepLinks = async () => {
  const auth = AuthFSM.getInstance();
  const { READY, SESSION_INACTIVE } = auth.getStates();
  await auth.waitForStates([READY, SESSION_INACTIVE]);
  setTimeout(() => {
    if (auth.isInState(READY)) setReadyToRouteDeepLinks(true);
  });
};

/** What the next launch starts with follows the member's changes. */
const refetch = (options: Omit<Parameters<ReturnType<typeof getApolloClient>['query']>[0], 'fetchPolicy'>) => {
  getApolloClient()
    .query({ ...options, fetchPolicy: 'network-only' })
    .then(() => persistor.instance?.persist())
    .catch((error) => logger.warn('A change is missing in the saved start-up data', error));
};
