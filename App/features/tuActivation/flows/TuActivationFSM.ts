/*
 * Runs the credit activation as a state machine in which each state shows one screen. On entering
 * a state, its `onEnter` method navigates to the screen and hands it a submit callback. The
 * callback stores the answer in `this.data` or sends it to the bureau, then asks for the next
 * transition. `getNextMove` picks the target from the current state, `this.data` and the cached
 * status, so the data must be up to date before a transition is asked for. Requests that submit
 * something go through `consultBureau`, which lets a failure stop the move.
 */
import { createTUCustomer, setTUAuthentication, updateName } from 'auth-tools/actions';
import type { TuAnswer, TuCustomer } from 'auth-tools/actions/transUnion';
import { forOneAttempt, outcomeOf } from 'auth-tools/core';
import { getHasVerifiedPhone, hasTUDuplicateEmail } from 'auth-tools/selectors';
import { isBureauRefusal } from 'auth-tools/transUnion';
import { ReplaceType } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { tellFailure, withdrawFailure } from '@/components/toasts';
import { getTuAdminOverrides } from '@/devtools/tuAdmin/getTuAdminOverrides';
import { NativeNavigationFSM, progress } from '@/fsm/base';
import { extendFSM, FSM_TYPES, type FsmState } from '@/fsm/core';
import { SmsFSM } from '@/fsm/sms/SmsFSM';
import { getApolloClient } from '@/graphql/client';
import { FirstLastNameDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { getFirstName, getGlobalBirthDate, getIsOffline, getLastName } from '@/store/selectors';
import { getCreditCheckTimeouts } from '../creditCheck/getCreditCheckTimeouts';
import type { Address } from '../public/addressForm';
import { Bureau, fetchStatus } from './Bureau';
import { type FirstInsight, getCreditScoreAndInsight } from './getCreditScoreAndInsight';
import { type ActivationFacts, getNextActivationStep } from './getNextActivationStep';
import { readActivationStatus, readStatusProfile } from './readActivationStatus';
import { TRUST_SESSION_STEPS, type TrustSessionStep } from './TrustSession';

const logger = createNamedLogger('fsm/tu-activation');

const Screens = ScreenConfigs.TUActivation;
/**
 * Shared by the states that are to stay out of the progress display.
 */
const NO_STEP = { excludeProgress: true };

interface ActivationData {
  /**
   * Shapes more than the look: a thin file can lead from BLOCKED to a second attempt only when
   * this is set.
   */
  isUsedInOnboarding?: boolean;
  navigationSourceImpressionId?: string;
  /** As "1990-02-01". */
  birthdate?: string;
  /**
   * Stays undefined for a member who resumes at SMS, because that path goes on to FULL_SSN without
   * passing ADDRESS.
   */
  address?: Address;
  previousAddress?: Address;
  /**
   * Stored by FULL_SSN and needed by VERIFY_ADDRESS, which refuses to open without it.
   */
  fullSSN?: string;
  /**
   * Undefined and 0 both count as no score: CREDIT_CHECK_LOADING then leads an activated member to
   * NO_CREDIT_DATA.
   */
  creditScore?: number;
  insight?: FirstInsight;
  /** TransUnion refused the last answers. */
  creditCheckRequestFailed?: boolean;
  /** The number belongs to another account of the member's, which has the score. */
  isEnrolledElsewhere?: boolean;
  /** The one second attempt is used up. */
  isRetryDisabled?: boolean;
  /** For the flow around this one: the member got no score, and wants to link accounts next. */
  shouldSkipAccountLinkingIntro?: boolean;
  /** The same when they don't. */
  skippedAccountLinking?: boolean;
}

/**
 * Takes a member to their first credit score: asks what TransUnion needs to know, and more as long as it isn't sure.
 * Start it with `$performNextTransition()`; it goes on where the member left off.
 */
export class TuActivationFSM extends extendFSM(progress(NativeNavigationFSM, { useStepCount: true }), {
  type: FSM_TYPES.TU_ACTIVATION,
  data: {} as ActivationData,
  // These two come from the store but are read through `this.data` like the rest.
  // `hasVerifiedPhone` thereby reaches the step decision, where it makes the SMS step unnecessary.
  mapStateToData: (state) => ({
    hasVerifiedPhone: getHasVerifiedPhone(state.identity),
    isOffline: getIsOffline(state),
  }),
  states: {
    FETCH_TU_ACTIVATION_FSM_QUERY: NO_STEP,
    CREDIT_CHECK_INFO: NO_STEP,
    LEGAL_NAME: {},
    BIRTHDATE: {},
    ADDRESS: {},
    SHORT_SSN: {},
    CREDIT_CHECK_LOADING: NO_STEP,
    MOMENT_OF_DELIGHT: NO_STEP,
    NO_CREDIT_DATA: NO_STEP,
    ADDITIONAL_QUESTIONS_INFO: NO_STEP,
    SMS: {},
    FULL_SSN: {},
    PREVIOUS_ADDRESS: {},
    VERIFY_ADDRESS: {},
    VERIFICATION_QUESTIONS: {},
    BLOCKED: {},
  },
  // `getNextActivationStep` decides where the flow goes. These say where the member may go back: never to the loading
  // screen, nor into a phone verification that is over.
  transitions: [
    { name: 'promptBirthdate', from: 'LEGAL_NAME', to: 'BIRTHDATE', allowBack: true },
    { name: 'promptAddress', from: 'BIRTHDATE', to: 'ADDRESS', allowBack: true },
    { name: 'promptShortSSN', from: 'ADDRESS', to: 'SHORT_SSN', allowBack: true },
    { name: 'promptFullSSN', from: 'ADDITIONAL_QUESTIONS_INFO', to: 'FULL_SSN', allowBack: true },
    { name: 'verifyPreviousAddress', from: 'FULL_SSN', to: 'PREVIOUS_ADDRESS', allowBack: true },
    { name: 'verifyAddress', from: 'PREVIOUS_ADDRESS', to: 'VERIFY_ADDRESS', allowBack: true },
    {
      name: 'promptVerificationQuestions',
      from: ['SHORT_SSN', 'VERIFY_ADDRESS'],
      to: 'VERIFICATION_QUESTIONS',
      allowBack: true,
    },
    {
      name: 'complete',
      from: ['FETCH_TU_ACTIVATION_FSM_QUERY', 'MOMENT_OF_DELIGHT', 'NO_CREDIT_DATA', 'BLOCKED'],
      to: 'COMPLETE',
    },
  ],
}) {
  /**
   * One for the whole flow, so that `transitionBack` sees the same busy state that `consultBureau`
   * causes.
   */
  private readonly bureau = new Bureau();
  /**
   * The failure last shown to the member, kept so that the next request can take its message away.
   */
  private lastFailure: unknown;

  /**
   * Works out the target afresh at each call. For example, SHORT_SSN with a pending status and no
   * questions gives ADDITIONAL_QUESTIONS_INFO, while the same step with questions gives
   * VERIFICATION_QUESTIONS.
   */
  override getNextMove(): { state: FsmState } {
    return { state: this.getStates()[getNextActivationStep(this.getCurrentState().name, this.getFacts())] };
  }

  /**
   * Joins what the flow has gathered with the cached status. The cache is read again each time, so
   * a status that changed during a step counts in the next decision.
   */
  protected getFacts(): ActivationFacts {
    return { ...this.data, ...readActivationStatus() };
  }

  getThinFileReason() {
    return readActivationStatus().thinFileReason;
  }

  /** The bureau may take its time. The member can't go back meanwhile, but can close the flow. */
  override async transitionBack(...args: unknown[]) {
    // Going back during a request would leave the step whose answer is still under way, and the
    // move that follows the answer would then start from another state.
    return this.bureau.isBusy ? undefined : super.transitionBack(...args);
  }

  // The steps

  onEnterFetchTuActivationFsmQuery() {
    return this.navigateLoad(async () => {
      // Without a network the request is left out, and the next line throws. The flag is read
      // again after the request because the connection may have dropped in between.
      if (!this.data.isOffline) await this.fetchTuActivationFsmQuery();
      // The loading screen then says so, and tries again when the network is back.
      if (this.data.isOffline) throw new Error('The status is unknown without a network');
      // Reached only after a fetch. An empty status leads to CREDIT_CHECK_INFO, a pending one
      // without questions to BIRTHDATE, and an activated one to COMPLETE.
      this.$performNextTransition();
    });
  }

  onEnterCreditCheckInfo() {
    return this.navigateForward(withProps(Screens.CreditCheckInfo, { onButtonPress: this.toNextStep() }));
  }

  async onEnterLegalName() {
    // What the member chose after an attempt says nothing about the next one.
    this.setData({ shouldSkipAccountLinkingIntro: false });
    // Built without a callback of its own, since the name has to be saved on the server before the
    // flow moves.
    const goOn = this.toNextStep();
    // If `updateName` fails, `goOn` isn't reached and the member stays on this step with the name
    // unsaved.
    const submit = async (first_name: string, last_name: string) => {
      await this.dispatch(updateName({ first_name, last_name }));
      await goOn();
    };
    const names = await this.fetchNames();
    const passProps = { ...this.getLook(), ...names, subtitle: t('enterNameSubtitle'), submit };
    return this.navigateForward(withProps(Screens.LegalName, passProps));
  }

  onEnterBirthdate() {
    return this.askForBirthdate(this.toNextStep((birthdate: string) => this.setData({ birthdate })));
  }

  /**
   * Serves two states. BIRTHDATE passes a callback that moves to the next state; FULL_SSN passes
   * one that stays in its state and swaps the screen. What happens after the answer is therefore
   * up to the caller.
   */
  private askForBirthdate(submit: (birthdate: string) => unknown) {
    const { birthdate, navigationSourceImpressionId } = this.data;
    const subtitle = t('selectBirthdateSubtitle');
    const passProps = { ...this.getLook(), subtitle, birthdate, navigationSourceImpressionId, submit };
    return this.navigateForward(withProps(Screens.Birthdate, passProps));
  }

  onEnterAddress() {
    const submit = this.toNextStep((address: Address) => this.setData({ address }));
    const passProps = { ...this.getLook(), initialFormData: this.data.address, submit };
    return this.navigateForward(withProps(Screens.EnterAddress, passProps));
  }

  async onEnterShortSsn() {
    const { birthdate, address } = this.data;
    // Both are required for the request that this screen submits. BIRTHDATE and ADDRESS store
    // them, and a pending member who resumes at BIRTHDATE passes both as well.
    if (!birthdate || !address) throw new Error('The steps before this one were left out');
    const names = await this.fetchNames();
    return this.navigateForward(
      withProps(Screens.ShortSSN, {
        ...this.getLook(),
        ...names,
        title: t('shortSSNTitle'),
        subtitle: t('shortSSNSubtitle'),
        birthdate,
        address,
        // No `toNextStep` here: `createTUCustomer` asks for the transition itself once the bureau
        // has answered.
        submit: (customer) => this.createTUCustomer(customer, TRUST_SESSION_STEPS.SHORT_SSN),
      }),
    );
  }

  onEnterAdditionalQuestionsInfo() {
    return this.navigateForward(withProps(Screens.AdditionalQuestionsInfo, { onButtonPress: this.toNextStep() }));
  }

  async onEnterSms() {
    const { ADDITIONAL_QUESTIONS_INFO } = this.getStates();
    // Who comes back to an earlier attempt begins here, and has no screen to go back to.
    const allowBack = this.hasEnteredState(ADDITIONAL_QUESTIONS_INFO);
    const smsFSM = this.embed(SmsFSM, { ...this.getLook(), progressProps: this.getProgressProps() }, { allowBack });
    // Attached before the embedded flow is started below, so that its end can't be missed.
    // Completion leads on to FULL_SSN, and going back rewinds to the explanation that came before.
    // Other ends are logged and cause no move.
    smsFSM.whileActive().then((end) => {
      if (end.name === 'COMPLETE') this.$performNextTransition();
      else if (end.name === 'NAVIGATION_POP') this.$rewind(ADDITIONAL_QUESTIONS_INFO);
      else logger.error(`Unexpected SMS FSM result state: ${end.name}`);
    });
    await smsFSM.$fastForward();
  }

  onEnterFullSsn() {
    const submit = this.toNextStep((fullSSN: string) => this.setData({ fullSSN }));
    const screen = withProps(Screens.EnterFullSSN, { ...this.getLook(), subtitle: t('fullSSNSubtitle'), submit });

    // Who comes back to an earlier attempt hasn't been asked for their birth date this time.
    this.setData({ birthdate: this.data.birthdate || getGlobalBirthDate(this._getReduxState()) || undefined });
    if (this.data.birthdate) return this.navigateForward(screen);
    // The date is asked for inside FULL_SSN, without a transition. Replacing the top screen
    // afterwards means that going back from the number doesn't return to the date.
    return this.askForBirthdate((birthdate) => {
      this.setData({ birthdate });
      return this.navigateReplace(screen, { type: ReplaceType.Top });
    });
  }

  onEnterPreviousAddress() {
    const submit = this.toNextStep((previousAddress: Address) => this.setData({ previousAddress }));
    return this.navigateForward(withProps(Screens.VerifyPreviousAddress, { ...this.getLook(), submit }));
  }

  onEnterVerifyAddress() {
    const { address, birthdate, previousAddress, fullSSN } = this.data;
    // `address` isn't checked, because a member who resumed at SMS never entered it in this run.
    // The other three are gathered on the way here from FULL_SSN.
    if (!birthdate || !previousAddress || !fullSSN) throw new Error('The steps before this one were left out');
    const submit = (customer: TuCustomer) => this.createTUCustomer(customer, TRUST_SESSION_STEPS.FULL_SSN);
    const passProps = { ...this.getLook(), address, birthdate, previousAddress, fullSSN, submit };
    return this.navigateForward(withProps(Screens.VerifyAddress, passProps));
  }

  onEnterVerificationQuestions() {
    const goOn = this.toNextStep();
    // While questions remain and nothing was refused, no transition is asked for and the same
    // screen stays open. A refusal moves on even when the cached profile still lists questions: a
    // pending member then reaches NO_CREDIT_DATA.
    const submit = async (answers: TuAnswer[]) => {
      const { hasMoreQuestions } = await this.submitVerificationQuestions(answers);
      if (!hasMoreQuestions || this.data.creditCheckRequestFailed) goOn();
    };
    return this.navigateForward(withProps(Screens.VerificationQuestions, { ...this.getLook(), submit }));
  }

  async onEnterCreditCheckLoading() {
    await this.navigateForward(Screens.CreditCheckLoading);
    // Started together with the fetch, not after it. With a minimum of 2000 ms, a fetch of 500 ms
    // still takes 2000, and one of 3000 ms takes 3000.
    const minimumWait = new Promise((resolve) => setTimeout(resolve, getCreditCheckTimeouts().minimumMs));
    try {
      const [scoreAndInsight] = await Promise.all([getCreditScoreAndInsight(), minimumWait]);
      this.setData(scoreAndInsight);
    } catch (error) {
      // A failure doesn't stop the flow. `creditScore` is left unset, so the next step for an
      // activated member is NO_CREDIT_DATA and not an endless loading screen.
      report('Failed to fetch the first credit score', error);
    }
    this.$performNextTransition();
  }

  onEnterMomentOfDelight() {
    // The default only satisfies the type: `getNextActivationStep` leads here only with a score
    // other than 0.
    const { creditScore = 0, insight } = this.data;
    const passProps = { ...this.getLook(), creditScore, insight, onButtonPress: this.toNextStep() };
    return this.navigateForward(withProps(Screens.MomentOfDelight, passProps));
  }

  onEnterNoCreditData() {
    return this.navigateForward(withProps(Screens.NoCreditData, { ...this.getLook(), ...this.getWaysOn() }));
  }

  onEnterBlocked() {
    const { isRetryDisabled, isEnrolledElsewhere } = this.data;
    // Two sources tell of another account: a refusal during this run, kept in `this.data`, and the
    // blocked reason in the cached status. Either is enough.
    const facts = {
      thinFileReason: this.getThinFileReason(),
      hasRetried: isRetryDisabled,
      isEnrolledElsewhere: isEnrolledElsewhere || readActivationStatus().isBlockedByOtherEmail,
    };
    return this.navigateForward(withProps(Screens.TUBlocked, { ...this.getLook(), ...this.getWaysOn(), ...facts }));
  }

  onLeaveBlocked() {
    // From now on `canTryAgain` is false, so a second visit to BLOCKED ends in COMPLETE and the
    // attempts can't go round in circles.
    this.setData({ isRetryDisabled: true });
  }

  private getLook() {
    return { isUsedInOnboarding: this.data.isUsedInOnboarding };
  }

  /** For a member without a score. */
  private getWaysOn() {
    // Both ways ask for the same next step. They differ in the mark they leave in `this.data` for
    // the flow around this one; from NO_CREDIT_DATA, both lead to COMPLETE.
    return {
      onPrimaryPress: this.toNextStep(() => this.setData({ shouldSkipAccountLinkingIntro: true })),
      onSecondaryPress: this.toNextStep(() => this.setData({ skippedAccountLinking: true })),
    };
  }

  // The requests

  /** The next move finds the status in the cache. */
  fetchTuActivationFsmQuery() {
    return fetchStatus();
  }

  private async fetchNames() {
    // Asks the server first, bypassing the cache. A profile without names gives empty strings,
    // while a failed request falls back to the names in the store, so the screen opens either way.
    try {
      const { data } = await forOneAttempt(
        getApolloClient().query({ query: FirstLastNameDocument, fetchPolicy: 'network-only' }),
      );
      const profile = data.globalIdentityProfile;
      return { firstName: profile?.firstName ?? '', lastName: profile?.lastName ?? '' };
    } catch (error) {
      logger.warn('Taking the name that we know already', error);
      const state = this._getReduxState();
      return { firstName: getFirstName(state), lastName: getLastName(state) };
    }
  }

  /** Without an answer the member stays on the step, and reads that they can try again. */
  private async consultBureau(...request: Parameters<Bureau['consult']>) {
    // Removes the message of the earlier failure before trying again, so that it doesn't stand
    // beside a new outcome.
    withdrawFailure(this.lastFailure);
    try {
      await this.bureau.consult(...request);
    } catch (failure) {
      this.lastFailure = failure;
      // Someone who has left the flow isn't told about a request that no longer concerns them. The
      // failure is thrown on all the same, which keeps the caller from reaching its transition.
      if (!this._getHasMemberLeft()) tellFailure(failure, t('errorMessageRecoverable'));
      throw failure;
    }
  }

  /** A refusal is no failure here: the status says what it means. */
  async createTUCustomer(customer: TuCustomer, step: TrustSessionStep) {
    // Another activation, opened over this one, may have got the score.
    if (readActivationStatus().isActivated) return this.$performNextTransition();
    await this.consultBureau(step, async (trustSessionId) => {
      // Cleared for each request, because this flag is checked before `isActivated`: left over
      // from an earlier refusal, it would lead to BLOCKED even after a success.
      this.setData({ isEnrolledElsewhere: false });
      try {
        // Calls the imported action, not this method of the same name.
        await this.dispatch(createTUCustomer(customer, trustSessionId));
      } catch (error) {
        // The rest of the failure may hold what the member entered.
        const { internalMessage, httpMethod, httpStatusCode } = parseErrorDetails(error);
        report('Error in TU createCustomer', error, { internalMessage, httpMethod, httpStatusCode });
        // Only a refusal is swallowed, and the flow then moves on by its status. Other errors go
        // to `consultBureau`, which tells the member and keeps them on the step.
        if (!isBureauRefusal(error)) throw error;
        this.setData({ isEnrolledElsewhere: hasTUDuplicateEmail(this._getReduxState().identity) });
      }
    });
    await this.$performNextTransition();
  }

  async submitVerificationQuestions(answers: TuAnswer[]) {
    // With a score already there, the answers aren't sent. The caller sees no more questions and
    // goes on, which from this step leads to CREDIT_CHECK_LOADING.
    if (readActivationStatus().isActivated) return { hasMoreQuestions: false };
    // A refusal of earlier answers must not decide what follows these.
    this.setData({ creditCheckRequestFailed: false });
    await this.consultBureau(TRUST_SESSION_STEPS.VERIFICATION_QUESTIONS, async () => {
      try {
        await this.dispatch(setTUAuthentication(answers, getTuAdminOverrides(), true));
      } catch (error) {
        report('Failed to submit the verification answers', error);
        if (!isBureauRefusal(error)) throw error;
        this.setData({ creditCheckRequestFailed: true });
      }
    });
    // Read after the request, so that the answer below rests on the cached profile as it stands
    // now.
    const profile = readStatusProfile();
    reportTuAuthenticationStatus(profile);
    // A missing profile, a missing list and an empty list all count as no more questions.
    return { hasMoreQuestions: !!profile?.questions?.length };
  }
}

/** That the member has logged out meanwhile is no error. */
const report = (message: string, failure: unknown, details = failure) => {
  // Pass `details` when the failure itself shouldn't go into the log; without it, the whole
  // failure is logged.
  if (outcomeOf(failure) !== 'late') logger.error(message, details);
};

/**
 * Sends nothing when no profile is cached. Null fields become undefined, which the event takes for
 * absent.
 */
const reportTuAuthenticationStatus = (profile: ReturnType<typeof readStatusProfile>) => {
  if (!profile) return;
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_SCORE.ONBOARDING.TU_AUTHENTICATION_STATUS, {
    description: profile.description ?? undefined,
    state: profile.status ?? undefined,
    message: profile.message ?? undefined,
    previousState: profile.previousStatus ?? undefined,
  });
};
