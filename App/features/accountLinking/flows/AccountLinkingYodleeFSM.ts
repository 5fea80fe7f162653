/*
 * Leads the member from the search for a bank through its login form and further questions to
 * success, an error or another way out. For each step `getNextMove` gathers the institution, the
 * portal, the connection's state and the form's details, and `chooseYodleeStep` picks the state.
 * The portal comes from the Apollo cache and the connection from the Redux store; `connectionId`
 * ties the two together once a login has been answered. Both forms go out through `sendForm`,
 * which covers them with the global loader until an answer, a further question or a failure takes
 * it away.
 */
import {
  attemptProviderMFA,
  closeYodleeOnboarding,
  getProviderDetails,
  loginToProvider,
  readYodleeProfile,
  startYodleeOnboarding,
} from 'auth-tools/actions';
import type { ProviderType } from 'auth-tools/constants';
import { outcomeOf, sendOnce } from 'auth-tools/core';
import { getLinkedConnection, getYodleeFieldsArrayFromFormState } from 'auth-tools/selectors';
import type { LoginFormState } from 'auth-tools/types';
import { QHSupport } from 'shell/modules/QHSupport';
import type { ScreenConfigRecord } from 'shell/navigation';
import { logError } from '@/boot/errors';
import { mergeDeep } from '@/boot/mergeDeep';
import { QHApptentive } from '@/boot/native';
import { ALERT_TYPE } from '@/constants/alerts';
import { EngageEvents } from '@/constants/engageEvents';
import { type DataWatch, NativeNavigationFSM, openAlert } from '@/fsm/base';
import { withRightButton } from '@/fsm/base/withRightButton';
import { extendFSM, FSM_TYPES, type FsmLifecycle, type FsmMove, TRANSITION_TYPES } from '@/fsm/core';
import { getApolloClient } from '@/graphql/client';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import {
  GetFinancialPortalByIdForYodleeFsmDocument,
  GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmDocument,
  ReinitializeFinancialPortalFromYodleeFsmDocument,
} from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { clearGlobalLoaderOverride } from '@/store/actions';
import { getGlobalLoaderOverrideStatus } from '@/store/selectors/appStatus';
import type { LinkingInstitution, LinkingPortal } from '../linkingRecords';
import { getFinancialDataScreenAnalytics } from '../public/linkingAnalytics';
import { confirmUnlink } from '../shared/confirmUnlink';
import { unlinkPortal } from '../shared/unlinkPortal';
import { chooseYodleeStep, type ErrorResolution, getIsUnderWay } from './chooseYodleeStep';
import { coverForm } from './coverForm';
import { type ProviderDetails, providerDetailsByProviderIdVar } from './providerDetailsByProviderIdVar';

const { FinancialData, Yodlee } = ScreenConfigs;
const { BACK, REWIND } = TRANSITION_TYPES;

interface YodleeLinkingData {
  marketplaceInstitution?: LinkingInstitution | null;
  /** The member's portal at that institution, as the cache has it. */
  financialPortal?: LinkingPortal | null;
  /** The connection that this is about, once it is known: the member may have several there. */
  connectionId?: string;
  /**
   * Sent along as `addIAV` with both the login and the answers to further questions.
   */
  withIAV: boolean;
  isUsedInOnboarding?: boolean;
  shouldUseDovuzezivTitle?: boolean;
  isMigrate?: boolean;
  providerType?: ProviderType;
  /** The institution that the server recommends for the move to Plaid. */
  migrationSourceMarketplaceInstitutionId?: string | null;
}

const DEFAULTS: YodleeLinkingData = { withIAV: false };

/**
 * Each of the two portal queries fills one of these fields, depending on whether `getPortalLookup`
 * searched by id or by institution.
 */
interface CachedPortal {
  _financialPortalById?: LinkingPortal | null;
  _financialPortalByMarketplaceInstitutionId?: LinkingPortal | null;
}

const FORMS = ['LOGIN_CREDENTIALS', 'MFA_VERIFICATION'] as const;
/**
 * Entering one of these from a form means that the form was answered. The login form and the
 * search are left out, as going back to them answers nothing.
 */
const ANSWERS_TO_A_FORM = ['MFA_VERIFICATION', 'AUTHENTICATED', 'ERROR', 'BACKGROUNDED'];

/**
 * Keeps the id and value of each field and makes the value a string, so 1234 goes out as '1234'.
 */
const toFields = (answers: LoginFormState) =>
  getYodleeFieldsArrayFromFormState(answers).map(({ id, value }) => ({ id, value: String(value) }));

/**
 * Turns the result of either query into one shape. A missing result becomes null, not undefined.
 */
const unwrapPortal = (data?: CachedPortal | null) =>
  data?._financialPortalById ?? data?._financialPortalByMarketplaceInstitutionId ?? null;

/**
 * Links or repairs an institution through Yodlee, with forms that the app draws itself. A step of `AccountLinkingFSM`.
 * It doesn't wait for the bank's answer to a form: the store polls for that, and `yodleeLoginStateMiddleware` moves it on.
 */
export class AccountLinkingYodleeFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.ACCOUNT_LINKING_YODLEE,
  data: DEFAULTS,
  // Worked out from the store with the flow's own data, so a new `connectionId` can change which
  // connection is meant. Without an institution the number is NaN, which equals no id.
  mapStateToData: ({ identity }, { connectionId, marketplaceInstitution }) => ({
    connection: getLinkedConnection(identity, connectionId, Number(marketplaceInstitution?.externalId)),
  }),
  states: {
    FETCHING_PROVIDER_DETAILS: {},
    INSTITUTION_SEARCH: {},
    LOGIN_CREDENTIALS: {},
    MFA_VERIFICATION: {},
    ERROR: {},
    DUPLICATE_PORTAL_IN_ERROR: {},
    DUPLICATE_AUTHENTICATED_PORTAL: {},
    DELETING_FINANCIAL_PORTAL: {},
    AUTHENTICATED: {},
    MIGRATE_TO_PLAID: { active: false },
    BACKGROUNDED: { active: false },
    RETRY_PLAID_SEARCH: { active: false },
    ACCOUNT_LINKING_SKIPPED: { active: false },
    CANCELED: { active: false },
  },
  // The other moves forward are made by `getNextMove`.
  transitions: [
    { name: 'loadInBackground', from: FORMS, to: 'BACKGROUNDED' },
    { name: 'showError', from: FORMS, to: 'ERROR' },
    { name: 'accountLinkingSkipped', from: 'INSTITUTION_SEARCH', to: 'ACCOUNT_LINKING_SKIPPED' },
    { name: 'cancel', from: '*', to: 'CANCELED' },
    {
      name: 'backToInstitutionSearch',
      from: [...FORMS, 'FETCHING_PROVIDER_DETAILS', 'DUPLICATE_PORTAL_IN_ERROR', 'DUPLICATE_AUTHENTICATED_PORTAL'],
      to: 'INSTITUTION_SEARCH',
      type: BACK,
    },
    {
      name: 'backToDuplicatePortalInError',
      from: ['LOGIN_CREDENTIALS', 'FETCHING_PROVIDER_DETAILS'],
      to: 'DUPLICATE_PORTAL_IN_ERROR',
      type: BACK,
    },
    { name: 'backToFetchingProviderDetails', from: [...FORMS, 'ERROR'], to: 'FETCHING_PROVIDER_DETAILS', type: BACK },
    { name: 'backToError', from: ['LOGIN_CREDENTIALS', 'FETCHING_PROVIDER_DETAILS'], to: 'ERROR', type: BACK },
  ],
}) {
  /** What Plaid has failed on means nothing to Yodlee: the member searches for the bank again. */
  override onEnterInitialized(lifecycle: FsmLifecycle) {
    const { financialPortal, marketplaceInstitution } = this._data;
    if (financialPortal?.marketplaceInstitution?.aggregatorType === 'plaid') this.setData({ financialPortal: null });
    if (marketplaceInstitution?.aggregatorType === 'plaid') this.setData({ marketplaceInstitution: null });
    // Read afresh, after the lines above: the id of a Plaid portal is gone by then and
    // `connectionId` becomes undefined, so no Yodlee lookup starts from it.
    this.setData({ connectionId: this._data.financialPortal?.id });
    return super.onEnterInitialized(lifecycle);
  }

  /**
   * A move asked for while a further question is due may enter no new state, so the loader is
   * dealt with before the move is chosen.
   */
  override $performNextTransition(...args: unknown[]) {
    this.uncoverNextQuestion();
    return super.$performNextTransition(...args);
  }

  /**
   * Leaving INITIALIZED, the portal is the one that the starter gave. Later it is read from the
   * cache at each call, which also updates `data`. If no step is found, the empty object means
   * that there is no move to make.
   */
  override getNextMove(resolution?: ErrorResolution): FsmMove {
    const { INITIALIZED } = this.getStates();
    const step = chooseYodleeStep(this.getCurrentState().name, {
      institution: this.data.marketplaceInstitution,
      // The starter says whether the member's portal is to be repaired, or linked as if there were none.
      portal: this.isInState(INITIALIZED) ? this.data.financialPortal : this.readPortal(),
      connectionState: this.data.connection?.state,
      hasLoginForm: !!this._providerDetailsForSelectedMarketplaceInstitution(),
      canMoveToPlaid: getIsFeatureFlagEnabled('YodleeToPlaidMigration'),
      resolution,
    });
    if (!step) return {};
    const state = this.getStates()[step];
    // The form stands there still. A further question or error has a page of its own.
    return { state, ...(step === 'LOGIN_CREDENTIALS' && this.hasEnteredState(state) && { type: REWIND }) };
  }

  /**
   * The details live in a variable outside the flow, keyed by the institution's `externalId`, so
   * those fetched in an earlier run are found again. The result is undefined until they have been
   * fetched.
   */
  _providerDetailsForSelectedMarketplaceInstitution() {
    return providerDetailsByProviderIdVar()[this.data.marketplaceInstitution?.externalId ?? ''];
  }

  /**
   * Called anew after a choice and on entering either form, because the lookup may have changed:
   * first it goes by institution, and once a login reply has set `connectionId`, by that id.
   */
  _watchFinancialPortal() {
    const lookup = this.getPortalLookup();
    if (lookup) this.watchData({ financialPortal: { ...lookup, transform: unwrapPortal } });
  }

  /** The portal at this very moment: the watch may hear of a change only after the store has. */
  private readPortal() {
    // A synchronous read that overwrites `data.financialPortal`, with null if the cache can't
    // answer. When there is nothing to look up, the portal in `data` stays as it is.
    const lookup = this.getPortalLookup();
    if (lookup) this.setData({ financialPortal: unwrapPortal(getApolloClient().readQuery<CachedPortal>(lookup)) });
    return this.data.financialPortal;
  }

  /**
   * The id comes first: a search by institution could return another of the member's portals
   * there. With neither an id nor an institution the result is undefined, and the callers skip the
   * watch or the read.
   */
  private getPortalLookup(): Pick<DataWatch, 'query' | 'variables'> | undefined {
    const { connectionId, marketplaceInstitution: institution } = this.data;
    if (connectionId)
      return { query: GetFinancialPortalByIdForYodleeFsmDocument, variables: { financialPortalId: connectionId } };
    if (!institution) return undefined;
    return {
      query: GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmDocument,
      variables: { marketplaceInstitutionId: institution.id },
    };
  }

  /**
   * The way back may lead past a loading screen: then a page has to stand before that. Outside a modal, a screen from
   * which no way leads back gets a button that ends the flow.
   */
  override getScreenConfig(config: ScreenConfigRecord) {
    // A page before this one is not enough: the state must also have a valid transition back. If
    // either is lacking, the back button is hidden.
    const hasPageBefore = !!this.getPreviousNavigationState() || this._getCanNavigationPop();
    const leadsBack = hasPageBefore && this._getHasValidBackTransition();
    const screen = mergeDeep(super.getScreenConfig(config), { topBar: { hideBackButton: !leadsBack } });
    // One of these is enough to leave the screen as it is. An ERROR page outside a modal that was
    // reached from FETCHING_PROVIDER_DETAILS, with no way back and no right button, has none of
    // them and gets the close button.
    const hasWayOut =
      this.$dismiss ||
      screen.topBar?.rightButton ||
      leadsBack ||
      this.getIsPreviousState(this.getStates().INITIALIZED) ||
      this.isInState(this.getStates().AUTHENTICATED);
    return hasWayOut ? screen : withRightButton(screen, { ...Buttons.closeButton, onPress: () => this.$cancel() });
  }

  override onLeaveInitialized(lifecycle: FsmLifecycle) {
    // Tells the store which bank and portal the session is about; a null `externalId` is passed as
    // undefined. The close is tied to the end of the flow, so each start gets its counterpart
    // however the flow ends.
    const { marketplaceInstitution, financialPortal } = this.data;
    this.dispatch(
      startYodleeOnboarding({
        providerId: marketplaceInstitution?.externalId ?? undefined,
        providerAccountId: financialPortal?.id,
      }),
    );
    this.whileActive().then(() => this.dispatch(closeYodleeOnboarding()));
    this._watchFinancialPortal();
    return super.onLeaveInitialized(lifecycle);
  }

  override onEnterState(lifecycle: FsmLifecycle) {
    // From LOGIN_CREDENTIALS to MFA_VERIFICATION the loader is cleared; from LOGIN_CREDENTIALS to
    // INSTITUTION_SEARCH it is left alone, since that is no answer to a form.
    const isAnswered = FORMS.some((form) => form === lifecycle.from) && ANSWERS_TO_A_FORM.includes(lifecycle.to);
    if (isAnswered) this.dispatch(clearGlobalLoaderOverride());
    return super.onEnterState(lifecycle);
  }

  onEnterInstitutionSearch() {
    const { isMigrate, isUsedInOnboarding } = this.data;
    const screen = withProps(FinancialData.Providers, {
      isMigrate,
      isUsedInOnboarding,
      onSkipAccountLinking: () => this.$accountLinkingSkipped(),
      onSelectProvider: (institution) => this.selectInstitution(institution),
    });
    // In onboarding the page brings its own close button, and `getScreenConfig` leaves a right
    // button that is already there in place.
    return this.navigateForward(isUsedInOnboarding ? withRightButton(screen, Buttons.closeButton) : screen);
  }

  onBackToInstitutionSearch() {
    // The watch ends before the fields are emptied; a late result could otherwise put the old
    // portal back. With all three cleared, `getPortalLookup` finds nothing until the next choice.
    this.cancelWatchData('financialPortal');
    this.setData({ marketplaceInstitution: null, financialPortal: null, connectionId: undefined });
  }

  private async selectInstitution(marketplaceInstitution: LinkingInstitution) {
    // Returns before anything is stored, so the member stays on the search with the data
    // unchanged.
    if (marketplaceInstitution.displayStatus === 'UNAVAILABLE') {
      return openAlert({
        type: ALERT_TYPE.ACCOUNT_AGGREGATION_INSTITUTION_UNAVAILABLE,
        title: t('marketplaceInstitutionUnavailableTitle'),
        message: t('marketplaceInstitutionUnavailableSubtitle'),
        buttons: [{ text: t('marketplaceInstitutionUnavailableConfirmation') }],
      });
    }
    // A choice that led nowhere may have left its portal here.
    this.setData({ marketplaceInstitution, financialPortal: null, connectionId: undefined });
    // Needs the institution set above, from which its lookup is built. The transition comes last,
    // as it reads the portal of the new choice.
    this._watchFinancialPortal();
    await this.$performNextTransition();
  }

  onEnterFetchingProviderDetails() {
    // Fixed before the request: the answer is filed under the bank it was asked for, even if
    // another has been chosen by then.
    const providerId = this.data.marketplaceInstitution?.externalId ?? '';
    return this.navigateLoad(async () => {
      // Logged and thrown again, so the load fails and neither the details nor the transition
      // below is reached.
      const details = await this.dispatch(getProviderDetails({ providerId })).catch((error) => {
        logError('Failed to fetch provider details by ID', error);
        throw error;
      });
      // Copies the map to keep the details of other banks. It is stored even if the member has
      // left, which spares a later visit the wait.
      providerDetailsByProviderIdVar({ ...providerDetailsByProviderIdVar(), [providerId]: details as ProviderDetails });
      // The member may have gone back meanwhile.
      if (this.isInState(this.getStates().FETCHING_PROVIDER_DETAILS)) this.$performNextTransition();
    });
  }

  onBackToFetchingProviderDetails() {
    // Going back to a loading state would leave the member without a page, so it goes back one
    // step further and doesn't fetch again.
    this.$back();
  }

  onEnterDuplicatePortalInError() {
    return this.showDuplicate(
      withProps(FinancialData.DuplicatePortalInError, {
        portalId: this.data.financialPortal?.id,
        onConfirm: () => this.$performNextTransition(),
      }),
    );
  }

  onEnterDuplicateAuthenticatedPortal() {
    return this.showDuplicate(
      withProps(FinancialData.DuplicateAuthenticatedPortal, {
        portalId: this.data.financialPortal?.id,
        // Takes no argument, like the confirmation of the other duplicate page: the state that the
        // flow is in tells `chooseYodleeStep` which of the two was answered.
        onLinkDifferentAccount: () => this.$performNextTransition(),
        onClose: () => this.$cancel(),
      }),
    );
  }

  /**
   * Shared by both duplicate pages, so that they report the same portal and institution to
   * analytics.
   */
  private showDuplicate(screen: ScreenConfigRecord) {
    const { financialPortal, marketplaceInstitution: institution } = this.data;
    return this.navigateForward(
      mergeDeep(screen, getFinancialDataScreenAnalytics(financialPortal?.id, institution?.id, institution?.name)),
    );
  }

  onEnterLoginCredentials() {
    // A repair, or a login sent before, may have set `connectionId` since the last watch; this one
    // follows the portal by that id.
    this._watchFinancialPortal();
    return this.navigateForward(
      withProps(Yodlee.Login, {
        providerDetails: {
          ...this._providerDetailsForSelectedMarketplaceInstitution(),
          logo: this.data.marketplaceInstitution?.logoUrl,
        },
        onLogin: ({ providerId, loginFormState }) =>
          this.sendForm(async () => {
            const fields = toFields(loginFormState);
            const reply = await this.dispatch(loginToProvider({ addIAV: this.data.withIAV, providerId, fields }));
            // Set before `sendForm` judges the outcome: from now on the connection's state and the
            // portal are those of this login, not of another one at the same bank.
            this.setData({ connectionId: reply.id });
            return reply;
          }),
      }),
    );
  }

  onEnterMfaVerification() {
    this._watchFinancialPortal();
    return this.navigateForward(
      withProps(Yodlee.Mfa, {
        providerId: Number(this.data.marketplaceInstitution?.externalId),
        connectionId: this.data.connectionId,
        submit: ({ providerAccountId, mfaFormState }) =>
          this.sendForm(async () => {
            const fields = toFields(mfaFormState);
            const answer = attemptProviderMFA({ addIAV: this.data.withIAV, providerAccountId, fields });
            const reply = await this.dispatch(answer);
            // The reply may already bring the next question. The flow then stays in
            // MFA_VERIFICATION, and the loader has to be removed here for the member to see it.
            this.uncoverNextQuestion();
            return reply;
          }),
      }),
    );
  }

  /**
   * Fails if the member is to send the form again, because no answer came. The bank may have got it all the same: then its
   * connection goes on. Of a refusal `yodleeLoginStateMiddleware` has told them.
   */
  private async sendForm(send: () => Promise<unknown>) {
    // Remembers which form was sent, as the flow may move on during the request. The form counts
    // as open while the flow is still in that state and the connection isn't under way.
    const form = this.getCurrentState();
    const isOpen = () => this.isInState(form) && !getIsUnderWay(this.data.connection?.state);
    coverForm(this);
    try {
      await sendOnce(getApolloClient(), {
        kind: 'form of a bank',
        // What the member has typed since is for a further try: the bank takes one at a time.
        values: [this.data.marketplaceInstitution?.id, form.name],
        send,
        // Finds out what became of a form whose answer got lost. If the fresh profile shows the
        // connection under way, the form is no longer open and this returns true. If it is still
        // open and the loader still up, it returns false.
        look: async () => {
          await this.dispatch(readYodleeProfile());
          // The loader goes when the bank has refused.
          return !isOpen() || !getGlobalLoaderOverrideStatus(this._getReduxState());
        },
      });
    } catch (failure) {
      // Two failures end quietly: the flow has gone on without the reply, or the bank has refused.
      // In any other case the loader goes first, then the error reaches the form, which can be
      // sent again.
      if (!isOpen() || outcomeOf(failure) === 'refused') return;
      this.dispatch(clearGlobalLoaderOverride());
      throw failure;
    }
  }

  /** A further question enters no new state, which is what takes the loader away otherwise. */
  private uncoverNextQuestion() {
    // Both conditions are needed. In another state the loader may still cover a form that is
    // waiting, and with another connection state no new question is there to uncover.
    if (this.isInState(this.getStates().MFA_VERIFICATION) && this.data.connection?.state === 'MFA_REQUIRED') {
      this.dispatch(clearGlobalLoaderOverride());
    }
  }

  /** A request that failed says nothing about the portal, which may still tell of an attempt before it. */
  onEnterError(_: FsmLifecycle, { hasRequestFailed = false } = {}) {
    // Read at this moment, so that the page shows the latest error and `relink` and the deletion
    // work on the same portal. If no institution was chosen, the portal's own stands in.
    const portal = this.readPortal();
    const marketplaceInstitution = this.data.marketplaceInstitution ?? portal?.marketplaceInstitution;
    // After a failed request the page gets a copy whose `errorMessage` is null; the portal in
    // `data` keeps its message.
    return this.navigateForward(
      withProps(Yodlee.Error, {
        financialPortal: hasRequestFailed && portal ? { ...portal, errorMessage: null } : portal,
        marketplaceInstitution,
        onRelink: () => this.relink(),
        onUnlink: () =>
          confirmUnlink({
            name: marketplaceInstitution?.name,
            onConfirm: () => this.$performNextTransition({ isDeleting: true }),
          }),
        onClose: () => this.$cancel(),
        onContactUs: () => QHSupport.openMessageCenter(),
      }),
    );
  }

  /**
   * Has the server prepare the portal for another try, then lets its response decide the next
   * step. Without a portal nothing happens, and a failed request leaves the flow in ERROR.
   */
  private async relink() {
    const { financialPortal } = this.data;
    if (!financialPortal) return;
    const { data } = await getApolloClient().mutate({
      mutation: ReinitializeFinancialPortalFromYodleeFsmDocument,
      variables: { financialPortalId: financialPortal.id },
    });
    // The member may have closed the page or begun to unlink during the request; the response must
    // not move the flow on from another state.
    if (!this.isInState(this.getStates().ERROR)) return;
    const { recommendedInstitutionId } = data?.reinitializeFinancialPortal?.details ?? {};
    // Stored before the transition, so that the recommended institution is there if the next step
    // is the move to Plaid. A response without details stores undefined.
    this.setData({ migrationSourceMarketplaceInstitutionId: recommendedInstitutionId });
    this.$performNextTransition({ reinitializeFinancialPortalResponse: data });
  }

  onEnterDeletingFinancialPortal() {
    const { financialPortal } = this.data;
    return this.navigateLoad(async () => {
      // The next step is chosen after the unlinking, when `getNextMove` reads the portal from the
      // cache again. If the unlinking fails, no step is taken.
      if (financialPortal) await unlinkPortal(financialPortal.id);
      this.$performNextTransition();
    });
  }

  onEnterAuthenticated() {
    // Reported on entry, before the member has pressed anything, so a success counts even if the
    // page is left in another way.
    QHApptentive.engage(EngageEvents.LinkFinancialInstitution);
    return this.navigateForward(
      withProps(Yodlee.Success, {
        providerDetails: this._providerDetailsForSelectedMarketplaceInstitution(),
        financialPortal: this.data.financialPortal,
        onPrimaryCTA: () => this.$performNextTransition(),
      }),
    );
  }
}
