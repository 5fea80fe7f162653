/*
 * Runs onboarding as a state machine: entering a state shows a screen or loads something, and the
 * callbacks given to the screen move the flow on. Where to is decided by `getNextOnboardingStep`,
 * from the flow's data, the store and the history. Sign-in and registration are different: they
 * lock the flow and leave it to the session to open it again. Activation and account linking are
 * flows of their own that are embedded here and followed to their end. The last state saves the
 * profile and replaces everything with the main tabs.
 */
import {
  getSecurityQuestions,
  register as registration,
  setSecurityQuestion,
  softSignout,
  updateOnboardingProfile,
} from 'auth-tools/actions';
import { digest } from 'auth-tools/digest';
import { createNamedLogger } from '@/boot/logging';
import { tellFailure } from '@/components/toasts';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { ROUTE_PREFIXES } from '@/constants/routes';
import { OnboardingAuthTypes } from '@/constants/session';
import type { TuActivationFSM } from '@/features/tuActivation/flows/TuActivationFSM';
import { NativeNavigationFSM, push } from '@/fsm/base';
import { extendFSM, FSM_TYPES } from '@/fsm/core';
import { getApolloClient } from '@/graphql/client';
import { GetTotalPortalsForLinkedAccountsCheckDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { getMainTabs } from '@/navigation/getMainTabs';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import {
  addLocalOnboardingData,
  eraseAppActivity,
  register,
  resetOnboardingData,
  setIsOnboardingFsmComplete,
  signin,
} from '@/store/actions';
import { QHAppLock } from '@/store/appLock';
import { shouldShowFeatureDiscovery } from '@/store/selectors/featureDiscovery';
import { hasCompletedSecurityQuestion } from '@/store/selectors/member';
import { hasEverCompletedOnboarding } from '@/store/selectors/onboarding';
import {
  shouldShowBiometricVerificationPrimingPrompt,
  shouldShowPushNotificationPrimingPrompt,
} from '@/store/selectors/prompts';
import { dismissSignInFailures } from './dismissSignInFailures';
import { getIdentityRegistrationProfiles } from './getIdentityRegistrationProfiles';
import { getNextOnboardingStep } from './getNextOnboardingStep';

const logger = createNamedLogger('fsm/onboarding');

const Screens = ScreenConfigs.Onboarding;

/** For the flows that are steps of this one. */
const STEP_DATA = { isUsedInOnboarding: true, routePrefix: ROUTE_PREFIXES.ONBOARDING };
/** Their first loading screen stands before they are loaded themselves. */
const STEP_LOADER = { routeOverride: `${ROUTE_PREFIXES.ONBOARDING}/${ScreenConfigs.Shared.Fetching.route}` };

/**
 * Leads from the first screen that a signed-out member sees to the main tabs. Members who come back see only what is
 * new to them, and whoever stopped half-way goes on there.
 */
export class OnboardingFSM extends extendFSM(push(NativeNavigationFSM, { allowBack: false }), {
  type: FSM_TYPES.ONBOARDING,
  data: {
    authType: undefined as OnboardingAuthTypes | undefined,
    /** The session waits for the member to go on from where they signed in, or from where they have gone since. */
    hasSignedIn: false,
    hasAccountLinked: false,
    skippedAccountLinking: false,
    skippedRegistrationOnboarding: false,
    /** The identity service knows whether the app is locked. */
    appLockStateReported: false,
  },
  // `getNextMove` spreads these into the facts for `getNextOnboardingStep`, so the names have to
  // match `OnboardingFacts`. All fields there are optional: a renamed one would count as not set,
  // without a type error.
  mapStateToData: (state) => ({
    isOnboardingCompleted: hasEverCompletedOnboarding(state),
    shouldShowBiometricPrompt: shouldShowBiometricVerificationPrimingPrompt(state),
    shouldShowPushNotificationPrompt: shouldShowPushNotificationPrimingPrompt(state),
    shouldShowFeatureDiscoveryPrompt: shouldShowFeatureDiscovery(state),
    isSecurityQuestionCompleted: hasCompletedSecurityQuestion(state),
  }),
  states: {
    PRESENTATION: {},
    SIGN_IN: {},
    REGISTER: {},
    SECURITY_QUESTION: {},
    BIOMETRIC_PRIMING: {},
    VALUE_PROP_INTRO: {},
    TU_ACTIVATION: {},
    CHECKING_ACCOUNT_LINKING_ACTIVATION: {},
    ACCOUNT_LINKING_INTRO: {},
    ACCOUNT_LINKING: {},
    PUSH_NOTIFICATIONS: {},
    FEATURE_DISCOVERY: {},
  },
  // `getNextOnboardingStep` decides where the flow goes. These say where the member may go back.
  transitions: [
    { name: 'startSignIn', from: ['INITIALIZED', 'PRESENTATION'], to: 'SIGN_IN' },
    { name: 'leaveSignIn', type: 'back', from: 'SIGN_IN', to: 'PRESENTATION' },
    { name: 'startRegistration', from: 'PRESENTATION', to: 'REGISTER', allowBack: true },
    {
      name: 'startValuePropIntro',
      from: ['SECURITY_QUESTION', 'BIOMETRIC_PRIMING'],
      to: 'VALUE_PROP_INTRO',
      allowBack: true,
    },
    {
      name: 'startAccountLinking',
      from: ['ACCOUNT_LINKING_INTRO', 'CHECKING_ACCOUNT_LINKING_ACTIVATION'],
      to: 'ACCOUNT_LINKING',
      allowBack: true,
    },
  ],
}) {
  /**
   * Set when activation starts and kept after it has ended: its data still decides about account
   * linking, and going back leads into it again.
   */
  private tuActivationFSM: TuActivationFSM | undefined;

  isInPreAuthenticatedState() {
    // The states are compared by identity, so they have to be the very objects that `getStates`
    // gives.
    const { PRESENTATION, SIGN_IN, REGISTER } = this.getStates();
    return [PRESENTATION, SIGN_IN, REGISTER].includes(this.getCurrentState());
  }

  /** Ends the flow from outside, with its screens: no late reply moves it any more. */
  leave() {
    this.setData({ containerId: null });
  }

  /** The first screen is a new root, whatever is open. */
  override _getIsInModal() {
    return false;
  }

  override getNextMove() {
    // Before activation has started, `choiceWithoutScore` is undefined, which reads as no choice
    // made.
    const facts = { ...this.data, history: this.getHistory(), choiceWithoutScore: this.tuActivationFSM?.data };
    // The step comes back as a name and is looked up here, so each name that
    // `getNextOnboardingStep` can return needs a state of the same name.
    return { state: this.getStates()[getNextOnboardingStep(this.getCurrentState().name, facts)] };
  }

  // The steps

  override onEnterInitialized() {
    // Set back to true in `onEnterComplete`, so the store tells whether a run is under way.
    this.dispatch(setIsOnboardingFsmComplete(false));
  }

  onEnterPresentation() {
    // The choice has to be in the data when the next step is worked out: from `PRESENTATION`
    // without an `authType` the answer is `PRESENTATION` again.
    const choose = (authType: OnboardingAuthTypes) => this.toNextStep(() => this.setData({ authType }));
    const passProps = { signin: choose(OnboardingAuthTypes.SignIn), register: choose(OnboardingAuthTypes.Register) };
    return this.navigateForward(withProps(Screens.Presentation, passProps));
  }

  onEnterSignIn() {
    // Nothing here moves the flow on after a success. A failure reaches the form as a rejection of
    // this promise.
    const submit = (email: string, password: string) =>
      this.whileLocked(async () => {
        await this.dispatch(signin(email, password));
      });
    const forgotPassword = (passProps: { initialEmail: string }) =>
      this.navigatePresent(withProps(Screens.ForgotPassword, passProps));
    return this.navigateForward(withProps(Screens.SignIn, { submit, forgotPassword }));
  }

  onLeaveSignIn() {
    dismissSignInFailures();
  }

  onEnterRegister() {
    /** Of what the account was made with: then only the sign-in is left. */
    let registered: string | undefined;
    // `registered` belongs to one visit to this state. Who leaves the form and comes back starts
    // without it.
    const submit = (email: string, password: string, pageImpressionId?: string) =>
      this.whileLocked(async () => {
        const credentials = await digest(email, password);
        // The digest covers both values. The same pair again skips the registration, while a
        // changed password or address is sent as a new one.
        if (credentials !== registered) {
          try {
            await this.dispatch(register(email, password, getIdentityRegistrationProfiles(pageImpressionId)));
          } catch (failure) {
            // All but a time-out has been told: of that only we know that no account was made after all.
            tellFailure(failure, t('timeOutMessage'), { requestName: registration.NAME });
            // Ends the attempt before `registered` is set, so the next try registers again and no
            // sign-in is sent for an account that may not exist.
            throw failure;
          }
        }
        // Remembered before the sign-in is tried: if only that fails, the next attempt does not
        // register a second time.
        registered = credentials;
        // Nobody is in before that has succeeded, too.
        this.dispatch(softSignout());
        await this.dispatch(signin(email, password));
      });
    return this.navigateForward(withProps(Screens.Register, { submit }));
  }

  onLeaveRegister() {
    dismissSignInFailures();
  }

  /** Nobody goes back while they are being signed in. When that has succeeded, the session opens the flow again. */
  private async whileLocked(attempt: () => Promise<unknown>) {
    // Takes away what the previous attempt said, so that a message still standing belongs to this
    // one.
    dismissSignInFailures();
    // Has to come before the attempt starts, or a press on back could move the flow while the
    // request is under way.
    this.setCanTransition(false);
    try {
      await attempt();
    } catch (error) {
      // Only a failure unlocks the flow. After a success it stays locked, so nothing moves it
      // before the session does.
      this.setCanTransition(true);
      throw error;
    }
  }

  onEnterSecurityQuestion() {
    const submit = async (securityQuestion: string, securityQuestionAnswer: string) => {
      this.dispatch(addLocalOnboardingData({ securityQuestion, securityQuestionAnswer }));
      // Awaited before the flow moves on: if saving fails, the form gets the error and the member
      // stays on the question.
      await this.dispatch(setSecurityQuestion(securityQuestion, securityQuestionAnswer));
      this.$performNextTransition();
    };
    return this.navigateLoad(async () => {
      // The screen is opened only once the questions have arrived, so it never stands there
      // without them.
      await this.dispatch(getSecurityQuestions());
      await this.navigateForward(withProps(Screens.SecurityQuestion, { submit }));
    });
  }

  onEnterBiometricPriming() {
    return this.navigateForward(withProps(Screens.BiometricPriming, { complete: this.toNextStep() }));
  }

  /** The member may answer anew. */
  onBackToBiometricPriming() {
    this.dispatch(eraseAppActivity(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
  }

  onLeaveBiometricPriming() {
    // Tells `showMainTabs` that the lock state needs no second report. It is set even if the
    // update below fails, which is only logged.
    this.setData({ appLockStateReported: true });
    QHAppLock.updateAppLockState(true).catch((error) => logger.error('The app lock was not set', error));
  }

  onEnterValuePropIntro() {
    // With this set, the next step comes from the final prompts, past activation and account
    // linking. The primary button leaves it unset and leads to `TU_ACTIVATION`.
    const onSecondaryPress = this.toNextStep(() => this.setData({ skippedRegistrationOnboarding: true }));
    const passProps = { onPrimaryPress: this.toNextStep(), onSecondaryPress };
    return this.navigateForward(withProps(Screens.ValuePropIntro, passProps));
  }

  onEnterTuActivation() {
    return this.navigateLoad(async () => {
      // Loaded only when a member gets here. The import at the top is of the type alone, so it
      // does not pull the module in.
      const { TuActivationFSM } = await import('@/features/tuActivation/flows/TuActivationFSM');
      const flow = this.embed(TuActivationFSM, STEP_DATA, { allowBack: false });
      // Kept before the flow starts, so that `getNextMove` and the way back find it however it
      // ends.
      this.tuActivationFSM = flow;
      flow.$performNextTransition();
      // Lasts until the activation flow has ended, which then moves this flow on or back.
      await this.followEmbedded(flow);
    }, STEP_LOADER);
  }

  async onRewindToTuActivation() {
    const flow = this.tuActivationFSM;
    const lastStep = flow?.getPreviousState();
    // Without a flow, or without a step in it to return to, nothing is shown and nothing moves.
    if (!flow || !lastStep) return;
    // The earlier wait ended when the activation flow did, so after reopening its last step it has
    // to be followed anew.
    flow.$rewind(lastStep);
    await this.followEmbedded(flow);
  }

  onEnterCheckingAccountLinkingActivation() {
    return this.navigateLoad(async () => {
      const query = GetTotalPortalsForLinkedAccountsCheckDocument;
      // Goes past the cache, which may not yet know of accounts linked a moment ago.
      const { data } = await getApolloClient().query({ query, fetchPolicy: 'network-only' });
      // A missing answer and an empty list both give false; one portal is enough for true.
      this.setData({ hasAccountLinked: !!data.linkedFinancialPortals?.portals.length });
      this.$performNextTransition();
    });
  }

  /** There is nothing to see here on the way back. */
  onRewindToCheckingAccountLinkingActivation() {
    // The step before this one is activation, so going back from the intro ends up there.
    this.rewindOneStep();
  }

  onEnterAccountLinkingIntro() {
    // Leads to the final prompts instead of `ACCOUNT_LINKING`.
    const onSecondaryPress = this.toNextStep(() => this.setData({ skippedAccountLinking: true }));
    const passProps = { onPrimaryPress: this.toNextStep(), onSecondaryPress };
    return this.navigateForward(withProps(Screens.AccountLinkingIntro, passProps));
  }

  onEnterAccountLinking() {
    return this.navigateLoad(async () => {
      const { ChainAccountLinkingFSM } = await import('@/features/accountLinking/flows/ChainAccountLinkingFSM');
      // Unlike the activation flow this one is not kept, as no later step reads its data.
      const flow = this.embed(ChainAccountLinkingFSM, { ...STEP_DATA, shouldSkipFinished: true });
      flow.$performNextTransition();
      await this.followEmbedded(flow);
    }, STEP_LOADER);
  }

  onEnterPushNotifications() {
    return this.navigateForward(withProps(Screens.PushNotifications, { skip: this.toNextStep() }));
  }

  onEnterFeatureDiscovery() {
    const complete = this.toNextStep(() => this.dispatch(addLocalOnboardingData({ featureDiscoveryCompleted: true })));
    return this.navigateForward(withProps(Screens.FeatureDiscovery, { complete }));
  }

  /** The member's profile says from now on that they are through. Who was so before needn't wait for it. */
  onEnterComplete() {
    // Read before the dispatches below, which change the store that it is taken from.
    const { isOnboardingCompleted } = this.data;
    const saveProfile = () => this.dispatch(updateOnboardingProfile({ onboarding_interest: null }));
    this.dispatch(setIsOnboardingFsmComplete(true));
    if (!isOnboardingCompleted) {
      // For a first run the tabs wait for the save. If it fails, they are not shown, and a retry
      // runs both steps again.
      return this.navigateLoad(async () => {
        await saveProfile();
        await this.showMainTabs();
      });
    }
    // Not awaited, so a failure is only logged and the tabs open at once.
    saveProfile().catch((error) => logger.warn('The onboarding profile was not saved', error));
    return this.showMainTabs();
  }

  private async showMainTabs() {
    // The member may have left while the profile was being saved. Then neither is the data reset
    // nor are the tabs shown.
    if (this._getHasMemberLeft()) return;
    this.dispatch(resetOnboardingData());
    // True for members who did not pass the biometric screen in this run. The report is not
    // awaited, so it cannot hold up the tabs.
    if (!this.data.appLockStateReported) {
      QHAppLock.reportCurrentAppLockStateToIdentity().catch((error) => logger.warn('The app lock is unknown', error));
    }
    await this.navigateSetRoot({ type: 'tabs', tabs: getMainTabs(), initialTabIndex: 0 });
  }

  private async followEmbedded(flow: NativeNavigationFSM) {
    // A completed flow moves this one on, a closed or cancelled one moves it back. Any other end
    // is logged and leaves the flow where it is.
    const end = await flow.whileActive();
    if (end.name === 'COMPLETE') this.$performNextTransition();
    else if (end.name === 'NAVIGATION_POP' || end.name === 'CANCELED') this.rewindOneStep();
    else logger.error(`Unexpected embedded FSM (${flow._type}) result state: ${JSON.stringify(end)}`);
  }

  private rewindOneStep() {
    const previous = this.getPreviousState();
    // Without a previous state nothing happens.
    if (previous) this.$rewind(previous);
  }
}
