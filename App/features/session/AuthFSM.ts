import { signout, softSignout } from 'auth-tools/actions';
import { Dimensions } from 'react-native';
import type { ScreenConfigRecord } from 'shell/navigation';
import { analytics } from '@/analytics';
import { startActivationTracking } from '@/analytics/activationStreams';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { QHCore, QHCrypto, QHDevice } from '@/boot/native';
import { readPath } from '@/boot/readPath';
import { LEGACY_APP_URL_PREFIX } from '@/constants/analytics';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { OnboardingAuthTypes } from '@/constants/session';
import { setReadyToRouteDeepLinks } from '@/deeplinks';
import { OnboardingFSM } from '@/features/onboarding/flows/OnboardingFSM';
import { NativeBaseFSM } from '@/fsm/base/NativeBaseFSM';
import { extendFSM, FSM_TYPES, type FsmLifecycle, type FsmState, singletonMixin } from '@/fsm/core';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { setRoot } from '@/navigation/setRoot';
import { clearCookiesForLogout } from '@/sdk/cookies';
import type { UnauthenticatedRequest } from '@/sdk/session';
import {
  appLaunched,
  clearGlobalLoaderOverride,
  clearMemberData,
  disableEncryption,
  enableEncryption,
  leaveDeeplinkBehind,
  setHiddenFromStrangers,
} from '@/store/actions';
import { QHAppLock } from '@/store/appLock';
import { getAppLaunches, getIsOffline, isOnboardingFsmComplete } from '@/store/selectors/appStatus';
import { isPinLockEnabled } from '@/store/selectors/auth';
import { getIsBiometricAppLockEnabled } from '@/store/selectors/local';
import { getCurrentId, isEntering } from '@/store/selectors/member';
import { resetAllAuthData, resetAppLockState } from './cleanUp';
import { createRetry } from './createRetry';
import {
  getLaunchFailureScreen,
  handleBootstrapFailed,
  showForceUpgradeMessageIfNecessary,
  startShowingAppLaunchStatusMessages,
  stopShowingAppLaunchStatusMessages,
} from './launchMessages';
import { noteTransition, reportTimeToReady } from './launchTiming';
import {
  areRenewalsExceeded,
  getTokenState,
  isRenewalSettled,
  isSessionValid,
  noteRefusedToken,
  renewSession,
  resetRenewalCount,
  untilRenewed,
} from './renewal';
import { updateAuthenticatedStartupData } from './startupData';
import { trackUnauthenticatedRequest } from './trackUnauthenticatedRequest';
import { takeCsrfSession, takeFlags } from './visitorStart';
import { waitBriefly } from './waitBriefly';

const logger = createNamedLogger('auth-fsm');
const lockLogger = createNamedLogger('auth-fsm/AppLock');

/**
 * Who is here, from the launch to the sign-out. It checks the session, has the app unlocked, loads what the first
 * screen needs, and lets the onboarding show the screens. It lives as long as the app.
 */
export class AuthFSM extends extendFSM(singletonMixin(NativeBaseFSM), {
  type: FSM_TYPES.AUTH,
  data: {
    /** The next member begins on the sign-in screen. */
    appUnlockFailed: false,
    /** The member has signed in, and the onboarding's screen waits to go on. */
    shouldAdvanceOnboarding: false,
  },
  states: {
    APP_BOOTSTRAP: {},
    PENDING_SESSION_VERIFICATION: {},
    REQUIRE_APP_UNLOCK: {},
    UNAUTHENTICATED: {},
    AUTHENTICATED: {},
    READY: {},
    SESSION_INACTIVE: {},
    LOCAL_CLEANUP: {},
  },
  transitions: [
    { name: 'appLaunched', from: 'INITIALIZED', to: 'APP_BOOTSTRAP' },
    { name: 'bootstrapCompleted', from: 'APP_BOOTSTRAP', to: 'PENDING_SESSION_VERIFICATION' },
    { name: 'authenticationRequired', from: 'PENDING_SESSION_VERIFICATION', to: 'UNAUTHENTICATED' },
    {
      name: 'loginSucceeded',
      from: ['UNAUTHENTICATED', 'REQUIRE_APP_UNLOCK', 'PENDING_SESSION_VERIFICATION'],
      to: 'AUTHENTICATED',
    },
    { name: 'userDataReady', from: 'AUTHENTICATED', to: 'READY' },
    {
      name: 'signoutSucceeded',
      from: ['READY', 'AUTHENTICATED', 'PENDING_SESSION_VERIFICATION', 'REQUIRE_APP_UNLOCK', 'SESSION_INACTIVE'],
      to: 'LOCAL_CLEANUP',
    },
    { name: 'localStateCleared', from: 'LOCAL_CLEANUP', to: 'UNAUTHENTICATED' },
    {
      name: 'identityRequestFailedAuth',
      from: ['READY', 'AUTHENTICATED', 'SESSION_INACTIVE'],
      to: 'PENDING_SESSION_VERIFICATION',
    },
    { name: 'accessTokenRefreshAttemptsExceeded', from: 'PENDING_SESSION_VERIFICATION', to: 'LOCAL_CLEANUP' },
    {
      name: 'appLaunchFailedIrrecoverably',
      from: ['APP_BOOTSTRAP', 'UNAUTHENTICATED', 'AUTHENTICATED', 'PENDING_SESSION_VERIFICATION'],
      to: 'LOCAL_CLEANUP',
    },
    { name: 'unlockApp', from: 'PENDING_SESSION_VERIFICATION', to: 'REQUIRE_APP_UNLOCK' },
    // The lock screen itself may make the app inactive.
    { name: 'appUnlockSucceeded', from: ['REQUIRE_APP_UNLOCK', 'SESSION_INACTIVE'], to: 'AUTHENTICATED' },
    {
      name: 'appUnlockFailed',
      from: ['REQUIRE_APP_UNLOCK', 'SESSION_INACTIVE', 'PENDING_SESSION_VERIFICATION'],
      to: 'LOCAL_CLEANUP',
    },
    {
      name: 'sessionBecameInactive',
      from: ['READY', 'AUTHENTICATED', 'UNAUTHENTICATED', 'REQUIRE_APP_UNLOCK', 'PENDING_SESSION_VERIFICATION'],
      to: 'SESSION_INACTIVE',
    },
    {
      name: 'sessionBecameActive',
      from: ['SESSION_INACTIVE', 'PENDING_SESSION_VERIFICATION'],
      to: 'PENDING_SESSION_VERIFICATION',
    },
  ],
}) {
  onboardingFSM: OnboardingFSM | null = null;
  readonly retry = createRetry(() => this.tryAgain());
  private latestWork: object | undefined;

  override onTransition({ from, to }: FsmLifecycle) {
    noteTransition(from, to);
  }

  // The launch

  override async onLeaveInitialized() {
    const isFirstLaunch = getAppLaunches(this._getReduxState()) === 0;
    // A phone keeps its encrypted store when the app is removed.
    if (isFirstLaunch) await QHCrypto.eraseAll().catch((error) => logger.error('Old secrets were not erased', error));
    const { systemName, systemVersion, systemManufacturer, brand, model, carrier } = QHDevice.systemInfo;
    analytics.track('app_launched', {
      first_launch: isFirstLaunch,
      native_os: systemName,
      native_os_version: systemVersion,
      native_device_manufacturer: systemManufacturer,
      native_device_brand: brand,
      native_device_model: model,
      native_carrier: carrier,
    });
    this.dispatch(appLaunched());
  }

  async onEnterAppBootstrap() {
    const { width, height } = Dimensions.get('window');
    await analytics.track('user_navigated', {
      url: `${QH_APP_URL_PREFIX}/splash`,
      native_legacy_url: `${LEGACY_APP_URL_PREFIX}splash`,
      viewport_width: Math.round(width),
      viewport_height: Math.round(height),
    });
    QHCore.flushQueuedAnalyticsEventsThatRequireNavigationId();
    analytics.track('page_impression', { entity_name: 'splash_screen' });
    await this.fetchBootstrapData();
  }

  /** Makes sure that requests can be sent at all. */
  async fetchBootstrapData() {
    const isCurrent = this.begin(this.getStates().APP_BOOTSTRAP);
    startShowingAppLaunchStatusMessages();
    try {
      await takeCsrfSession();
    } catch (error) {
      if (isCurrent()) this.handleAppLaunchFailure(error);
      return;
    }
    if (isCurrent()) this.$bootstrapCompleted();
  }

  onLeaveAppBootstrap() {
    stopShowingAppLaunchStatusMessages();
  }

  // The session

  /** The lock shows once the session has been renewed. Until then nobody reads on. */
  onBeforeSessionBecameActive() {
    const state = this._getReduxState();
    const isLocked = isPinLockEnabled(state) || getIsBiometricAppLockEnabled(state);
    if (isLocked && !isSessionValid() && this.hasMembersScreens()) this.dispatch(setHiddenFromStrangers(true));
  }

  async onEnterPendingSessionVerification() {
    // Who logs out and puts the phone away doesn't wait for the service.
    const isCurrent = this.begin(this.getStates().PENDING_SESSION_VERIFICATION);
    const state = this._getReduxState();
    if (state.auth.isSigningOut) {
      await this.tellLogout();
      if (isCurrent()) this.$signoutSucceeded();
      return;
    }
    // A session that is found now may be one that is only being begun, and may yet fail.
    if (!getCurrentId(state) && isEntering(state)) return this.$authenticationRequired();

    const token = await renewSession();
    if (!isCurrent()) return;

    if (areRenewalsExceeded()) {
      const name = 'Access tokens refreshed too many times per session';
      logger.error(name, { name, code: 'access_token_refresh_attempts_exceeded' });
      this.$accessTokenRefreshAttemptsExceeded();
    } else if (token === 'lost') {
      await resetAppLockState().catch((error) => logger.error('The app lock was not reset', error));
      if (!isCurrent()) return;
      if (getCurrentId(state)) this.dispatch(leaveDeeplinkBehind());
      // Before anybody who waits for the check can look.
      this.dispatch(softSignout());
      this.$authenticationRequired();
    } else {
      this.$unlockApp();
    }
  }

  async onEnterRequireAppUnlock() {
    const { REQUIRE_APP_UNLOCK, SESSION_INACTIVE, PENDING_SESSION_VERIFICATION } = this.getStates();
    const isCurrent = this.begin(REQUIRE_APP_UNLOCK, SESSION_INACTIVE);
    const outcome = await this.askToUnlock();
    // The lock stays open while the member leaves and comes back. Who gives up there is not asked once more.
    const isReturning = this.isInState(PENDING_SESSION_VERIFICATION) || this.isInState(SESSION_INACTIVE);
    // Whose session has ended meanwhile is out already, and keeps their PIN.
    const hasGivenUp = isReturning && outcome === 'canceled' && !this.onboardingFSM?.isInPreAuthenticatedState();
    if (!isCurrent() && !hasGivenUp) {
      // Whoever is logged out when the app is active again reads no further until then.
      if (isReturning && outcome === 'logout' && this.hasMembersScreens()) this.dispatch(setHiddenFromStrangers(true));
      return;
    }
    // A call, say, has closed the phone's prompt. Whoever comes back is asked again.
    if (outcome === 'interrupted' && this.isInState(SESSION_INACTIVE)) return;

    if (outcome === 'unlocked') {
      if (isOnboardingFsmComplete(this._getReduxState())) setReadyToRouteDeepLinks(true);
      this.$appUnlockSucceeded();
      return;
    }
    this.setData({ appUnlockFailed: true });
    this.dispatch(setHiddenFromStrangers(true));
    if (outcome === 'logout') {
      await QHAppLock.acknowledgePendingLogout().catch((error) => lockLogger.error('The phone was not told', error));
      await this.tellLogout();
      if (!isCurrent()) return;
    }
    this.$appUnlockFailed();
  }

  /** The service gets a moment: without the cookies, which go next, it wouldn't know whose session ends. */
  private async tellLogout() {
    await waitBriefly(this.dispatch(signout())).catch((error) => logger.warn('The service was not told', error));
  }

  private async askToUnlock() {
    try {
      if (await QHAppLock.isPendingLogout()) return 'logout';
      await QHAppLock.unlock(this._getReduxState());
      return 'unlocked';
    } catch (error) {
      if (QHAppLock.wasInterrupted(error)) return 'interrupted';
      if (!QHAppLock.wasUnrecoverableAppLockError(error)) return 'canceled';
      lockLogger.warn('unlock() error is unrecoverable');
      return 'logout';
    }
  }

  onEnterSessionInactive() {
    setReadyToRouteDeepLinks(false);
  }

  /**
   * For a client whose request was refused because nobody is signed in. Ends when it is known who is here, and says
   * whether their session is good again.
   */
  async check(request: UnauthenticatedRequest) {
    const { AUTHENTICATED, READY, UNAUTHENTICATED } = this.getStates();
    this.handleUnauthenticatedRequest(request);
    await untilRenewed();
    const state = await this.waitForStates([AUTHENTICATED, READY, UNAUTHENTICATED]);
    return state !== UNAUTHENTICATED && getTokenState() === 'good';
  }

  /** Has the session renewed if it can be. */
  handleUnauthenticatedRequest(request: UnauthenticatedRequest) {
    if (this.isInState(this.getStates().UNAUTHENTICATED)) {
      logger.warn('caught an unauthenticated request, but already in an unauthenticated state');
      return;
    }
    trackUnauthenticatedRequest(request, this._getReduxState().auth);
    if (isRenewalSettled()) return;
    if (getTokenState() === 'doubtful') {
      // No news. The member has unlocked the app already, so the session is renewed behind what they see. While their data
      // is being loaded, that does it.
      if (this.isInState(this.getStates().READY) || this.retry.isPlanned()) this.renewBehindScreens();
      return;
    }
    // A screen sends many requests at once. The first one refused has the session checked, for all of them.
    if (!this.getIsTransitionValid(this.getTransitionsByName().identityRequestFailedAuth)) return;
    noteRefusedToken();
    this.$identityRequestFailedAuth();
  }

  private async renewBehindScreens() {
    const token = await renewSession();
    if (token === 'good') this.retry.hurry();
    const { identityRequestFailedAuth } = this.getTransitionsByName();
    if (token === 'lost' && this.getIsTransitionValid(identityRequestFailedAuth)) this.$identityRequestFailedAuth();
  }

  // Nobody is signed in

  async onEnterUnauthenticated() {
    const isCurrent = this.begin(this.getStates().UNAUTHENTICATED);
    const { appUnlockFailed, shouldAdvanceOnboarding } = this.data;
    if (this.onboardingFSM?.isInPreAuthenticatedState() && !shouldAdvanceOnboarding) {
      logger.log('onEnterUnauthenticated: onboardingFSM already in pre-authenticated state -- nothing to do');
      return;
    }
    await this.leaveOnboarding();
    this.dispatch(clearGlobalLoaderOverride());
    this.dispatch(setHiddenFromStrangers(false));
    this.dispatch(disableEncryption());
    this.dispatch(softSignout());
    try {
      await takeFlags();
    } catch (error) {
      if (isCurrent()) this.handleAppLaunchFailure(error);
    }
    if (!isCurrent() || showForceUpgradeMessageIfNecessary()) return;

    this.setData({ appUnlockFailed: false, shouldAdvanceOnboarding: false });
    this.onboardingFSM = this.embed(OnboardingFSM);
    if (appUnlockFailed) this.onboardingFSM.$startSignIn();
    else this.onboardingFSM.$performNextTransition();
  }

  /** The member has signed in. That may end in any state: the windows of Google and Apple make the app inactive. */
  handleLogin() {
    this.setData({ shouldAdvanceOnboarding: true });
    QHAppLock.letIn();
    // Who only had to sign in again still has a PIN, of which the phone no longer knows.
    QHAppLock.updateAppLockState().catch((error) => lockLogger.error('The app lock was not restored', error));
    // Who chose to log out on the lock of a session that had ended is out already. It must not end the new one.
    QHAppLock.acknowledgePendingLogout().catch((error) => lockLogger.error('The phone was not told', error));
    const { loginSucceeded } = this.getTransitionsByName();
    if (this.getIsTransitionValid(loginSucceeded)) this.$loginSucceeded();
    else if (this.isInState(this.getStates().READY)) this.advanceOnboarding();
  }

  // Somebody is signed in

  onEnterAuthenticated() {
    this.dispatch(clearGlobalLoaderOverride());
    this.dispatch(setHiddenFromStrangers(false));
    startActivationTracking();
    return this.fetchUserData();
  }

  /** Loads what the first screen needs. */
  async fetchUserData() {
    const isCurrent = this.begin(this.getStates().AUTHENTICATED);
    startShowingAppLaunchStatusMessages();
    try {
      await updateAuthenticatedStartupData(isCurrent);
    } catch (error) {
      if (isCurrent()) this.handleAppLaunchFailure(error);
      return;
    }
    if (!isCurrent()) return;
    stopShowingAppLaunchStatusMessages();
    QHCore.injectTimeToInteractEventProps({ wasUserDataFetched: true });
    if (!showForceUpgradeMessageIfNecessary()) this.$userDataReady();
  }

  onLeaveAuthenticated() {
    stopShowingAppLaunchStatusMessages();
  }

  onEnterReady() {
    this.retry.reset();
    this.dispatch(enableEncryption());
    this.advanceOnboarding();
    reportTimeToReady();
  }

  private hasMembersScreens() {
    return !!this.onboardingFSM && !this.onboardingFSM.isInPreAuthenticatedState();
  }

  /** Leads from the sign-in to the main tabs. Wherever else the member is, they stay. */
  private advanceOnboarding() {
    this.setData({ shouldAdvanceOnboarding: false });
    if (!this.onboardingFSM) {
      this.onboardingFSM = this.embed(OnboardingFSM, { authType: OnboardingAuthTypes.SignIn });
      this.onboardingFSM.$performNextTransition();
    } else if (this.onboardingFSM.isInPreAuthenticatedState()) {
      this.onboardingFSM.setData({ hasSignedIn: true });
      this.onboardingFSM.setCanTransition(true);
      this.onboardingFSM.$performNextTransition();
    }
  }

  // The member leaves

  async onEnterLocalCleanup() {
    // First: a member who closes the app now must not find it open.
    await clearCookiesForLogout().catch((error) => logger.error('The session stays on the device', error));
    await this.leaveOnboarding();
    this.dispatch(clearMemberData());
    await resetAllAuthData();
    resetRenewalCount();
    this.setData({ shouldAdvanceOnboarding: false });
    this.$localStateCleared();
  }

  /** The screens go along: they show what is the member's alone. */
  private async leaveOnboarding() {
    setReadyToRouteDeepLinks(false);
    if (this.onboardingFSM) await this.showInstead(ScreenConfigs.Shared.GlobalLoader);
  }

  private async showInstead(screen: ScreenConfigRecord) {
    this.onboardingFSM?.leave();
    this.onboardingFSM = null;
    await setRoot({ type: 'stack', screens: [screen] }).catch((error) =>
      logger.error('The screens were not replaced', error),
    );
  }

  // What fails is tried again

  /** Tells the member and us, and has the step tried again, unless the server wants a new start. */
  handleAppLaunchFailure(error: unknown) {
    const failureReason = handleBootstrapFailed(error);
    logger.error(`App launch failed (reason: ${failureReason})`, error);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.APP_LAUNCH_FAILED, {
      failureReason,
      authFsmState: this.getCurrentState().name,
      errorClassName: error instanceof Error ? error.constructor.name : undefined,
      ...parseErrorDetails(error),
    });
    const resets = readPath(getFeatureFlagData('AppLaunch'), 'should_reset_app_for_failure_reason');
    if (readPath(resets, failureReason)) this.$appLaunchFailedIrrecoverably();
    else if (!this.isInState(this.getStates().UNAUTHENTICATED)) this.offerRetry(error);
  }

  private offerRetry(error: unknown) {
    // The network says when it is back.
    if (getIsOffline(this._getReduxState())) this.retry.cancel();
    else this.retry.plan();
    if (!this.hasMembersScreens()) this.showInstead(getLaunchFailureScreen(error, this.retry.again));
  }

  private async tryAgain() {
    const { APP_BOOTSTRAP, AUTHENTICATED, READY } = this.getStates();
    if (this.isInState(APP_BOOTSTRAP)) return this.fetchBootstrapData();
    if (!this.isInState(AUTHENTICATED) && !this.isInState(READY)) return;
    if (getTokenState() === 'doubtful') await this.renewBehindScreens();
    if (this.isInState(AUTHENTICATED)) return this.fetchUserData();
  }

  /**
   * For work that waits for something. Ask after each wait whether to go on: not when the machine has moved on, nor when
   * such work has begun anew.
   */
  private begin(...states: FsmState[]) {
    const work = {};
    this.latestWork = work;
    return () => this.latestWork === work && states.includes(this.getCurrentState());
  }
}
