/*
 * Leads a member through linking an institution as a state machine made of loading states,
 * prompts, a phone check and the two aggregators' own flows. `getNextMove` picks the move from the
 * current state, the shared data and the way the embedded step ended. The `onEnter` methods then
 * show a screen, fetch something into the data or embed a step, and ask for the next transition
 * when that is done. The institution's aggregator type decides between Yodlee and Plaid. States
 * that only load are passed over on the way back.
 */
import type { ProviderType } from 'auth-tools/constants';
import { getHasVerifiedPhone, getProviderAccountById, getProviderAccountByProviderId } from 'auth-tools/selectors';
import type { ProviderId } from 'auth-tools/types';
import type { ScreenConfigRecord } from 'shell/navigation';
import { mergeDeep } from '@/boot/mergeDeep';
import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, type FsmLifecycle, type FsmMove, type FsmState, TRANSITION_TYPES } from '@/fsm/core';
import { SmsFSM } from '@/fsm/sms/SmsFSM';
import { getApolloClient } from '@/graphql/client';
import {
  GetFinancialPortalByIdDocument,
  GetFinancialPortalByInstitutionIdForAccountLinkingFsmDocument,
  GetMarketplaceInstitutionByIdDocument,
  InstitutionAutocompleteDocument,
} from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import type { LinkingInstitution, LinkingPortal } from '../linkingRecords';
import { shouldRelinkPortal } from '../public/portalPredicates';
import { YODLEE_INSTITUTIONS_QUERY } from '../search/institutionSearch';
import { reportLinkEvent } from '../shared/publishLinkEvent';
import { AccountLinkingPlaidFSM } from './AccountLinkingPlaidFSM';
import { AccountLinkingYodleeFSM } from './AccountLinkingYodleeFSM';

const Screens = ScreenConfigs.FinancialData;
const { BACK } = TRANSITION_TYPES;

interface AccountLinkingData {
  /** Also asks the institution to confirm that the accounts are the member's. */
  withIAV: boolean;
  /** The Yodlee login to repair. */
  providerAccountId?: number | null;
  /** The marketplace institution to link. */
  providerId?: ProviderId | null;
  /** The portal to relink. */
  financialPortal?: LinkingPortal | null;
  /**
   * Its `aggregatorType` decides which aggregator is in charge. When a portal is given or fetched,
   * this is taken from it.
   */
  marketplaceInstitution?: LinkingInstitution | null;
  providerType?: ProviderType;
  isUsedInOnboarding?: boolean;
  shouldUseDovuzezivTitle?: boolean;
  /** The Plaid link replaces a Yodlee portal: this one. */
  isMigrate?: boolean;
  migrateFromFinancialPortalId?: string;
  /** False where nothing leads back from the flow's first screen, nor then from that of a step. */
  allowBack: boolean;
  /**
   * The steps are handed in as classes, so that whoever starts the flow can replace one through
   * its data.
   */
  yodleeFSMClass: typeof AccountLinkingYodleeFSM;
  plaidFSMClass: typeof AccountLinkingPlaidFSM;
  smsFSMClass: typeof SmsFSM;
}

const DEFAULTS: AccountLinkingData = {
  allowBack: true,
  withIAV: false,
  providerAccountId: null,
  providerId: null,
  financialPortal: null,
  marketplaceInstitution: null,
  yodleeFSMClass: AccountLinkingYodleeFSM,
  plaidFSMClass: AccountLinkingPlaidFSM,
  smsFSMClass: SmsFSM,
};

const AGGREGATORS = ['YODLEE_ACCOUNT_LINKING', 'PLAID_ACCOUNT_LINKING'] as const;

/**
 * The one way to link an institution or to repair a link. It finds out which aggregator is in charge, has the phone
 * verified, and hands over to that aggregator's flow, or from one to the other. Start it with `$performNextTransition()`.
 */
export class AccountLinkingFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Account linking',
  data: DEFAULTS,
  // The login asked for by id comes first. Without an id, or with one that finds nothing, the
  // login found through the institution is taken.
  mapStateToData: ({ identity }, { providerAccountId, providerId }) => ({
    requiresSmsVerification: !getHasVerifiedPhone(identity),
    // A member may have several logins at one institution.
    selectedProviderAccount:
      (providerAccountId && getProviderAccountById(identity, providerAccountId)) ||
      getProviderAccountByProviderId(identity, providerId),
  }),
  states: {
    FETCHING_FINANCIAL_PORTAL: {},
    FETCHING_MARKETPLACE_INSTITUTION: {},
    FETCHING_FALLBACK_YODLEE_INSTITUTION: {},
    YODLEE_FALLBACK_PROMPT: {},
    SMS: {},
    PLAID_ACCOUNT_LINKING: {},
    YODLEE_ACCOUNT_LINKING: {},
    MIGRATE_LOST_DATA_WARNING: {},
    ACCOUNT_LINKING_SKIPPED: { active: false },
    CANCELED: { active: false },
  },
  // The moves forward are made by `getNextMove`.
  transitions: [
    { name: 'showMigrateLostDataWarning', from: 'YODLEE_ACCOUNT_LINKING', to: 'MIGRATE_LOST_DATA_WARNING' },
    {
      name: 'backFromFetchingMarketplaceInstitutionToFetchingFinancialPortal',
      from: 'FETCHING_MARKETPLACE_INSTITUTION',
      to: 'FETCHING_FINANCIAL_PORTAL',
      type: BACK,
    },
    {
      name: 'backFromAccountLinkingToFetchingFinancialPortal',
      from: AGGREGATORS,
      to: 'FETCHING_FINANCIAL_PORTAL',
      type: BACK,
    },
    {
      name: 'backFromAccountLinkingToFetchingMarketplaceInstitution',
      from: AGGREGATORS,
      to: 'FETCHING_MARKETPLACE_INSTITUTION',
      type: BACK,
    },
    { name: 'backToYodleeFallbackPrompt', from: 'YODLEE_ACCOUNT_LINKING', to: 'YODLEE_FALLBACK_PROMPT', type: BACK },
  ],
}) {
  /**
   * Each is set when its state is entered and kept afterwards, because later moves read how the
   * step ended and what its data holds. Entering the state again replaces it.
   */
  private sms?: SmsFSM;
  private plaid?: AccountLinkingPlaidFSM;
  private yodlee?: AccountLinkingYodleeFSM;

  /**
   * Puts two checks before the entry into an aggregator's flow. With an unverified phone and
   * nothing given, `chooseMove` answers Plaid and this turns it into SMS. When that step is
   * complete, `chooseMove` answers Plaid again, and `requiresSmsVerification` must be false by
   * then, or the flow would return to SMS.
   */
  override getNextMove(): FsmMove {
    const { YODLEE_ACCOUNT_LINKING, PLAID_ACCOUNT_LINKING, SMS, COMPLETE } = this.getStates();
    const isYodlee = this.data.marketplaceInstitution?.aggregatorType === 'yodlee';
    // Whatever is not marked as Yodlee goes to Plaid, also when no institution is known yet.
    const aggregator = isYodlee ? YODLEE_ACCOUNT_LINKING : PLAID_ACCOUNT_LINKING;

    const move = this.chooseMove(aggregator);
    // Moves to other states, and those out of the aggregator's own state, pass unchecked.
    if (move.state !== aggregator || this.isInState(aggregator)) return move;
    if (isYodlee && this.hasNothingToRepair()) return { state: COMPLETE };
    return this.data.requiresSmsVerification ? { state: SMS } : move;
  }

  private chooseMove(aggregator: FsmState): FsmMove {
    const states = this.getStates();
    const { financialPortal, marketplaceInstitution, providerAccountId, providerId } = this.data;

    switch (this.getCurrentState()) {
      case states.INITIALIZED:
        // Only an explicit false counts; a portal without migration details takes the usual way.
        // The move starts from this portal, so its id is kept for Plaid's step.
        if (financialPortal?.migrationDetails?.hasUserConfirmed === false) {
          this.setData({ migrateFromFinancialPortalId: financialPortal.id });
          return { state: states.PLAID_ACCOUNT_LINKING };
        }
        if (financialPortal) return { state: aggregator };
        if (providerAccountId || marketplaceInstitution?.id || providerId) {
          return { state: states.FETCHING_FINANCIAL_PORTAL };
        }
        return { state: states.PLAID_ACCOUNT_LINKING };
      case states.FETCHING_FINANCIAL_PORTAL:
        // No portal at this institution means a first link, so the institution itself must be
        // fetched to learn its aggregator. With nothing but a `providerAccountId` there is no
        // institution to ask for.
        if (!financialPortal && !marketplaceInstitution && providerId) {
          return { state: states.FETCHING_MARKETPLACE_INSTITUTION };
        }
        return { state: aggregator };
      case states.FETCHING_MARKETPLACE_INSTITUTION:
      case states.MIGRATE_LOST_DATA_WARNING:
        return { state: aggregator };
      case states.FETCHING_FALLBACK_YODLEE_INSTITUTION:
        return { state: states.YODLEE_FALLBACK_PROMPT };
      case states.YODLEE_FALLBACK_PROMPT:
        return { state: states.YODLEE_ACCOUNT_LINKING };
      case states.SMS:
        // Handled before `followStep`, which would take the end of the phone check for the end of
        // the whole flow.
        return this.sms?.getCurrentState().name === 'COMPLETE' ? { state: aggregator } : this.followStep(this.sms);
      case states.PLAID_ACCOUNT_LINKING:
        return this.followPlaid();
      case states.YODLEE_ACCOUNT_LINKING:
        return this.followYodlee();
      default:
        return {};
    }
  }

  private followPlaid(): FsmMove {
    const { FETCHING_FALLBACK_YODLEE_INSTITUTION, YODLEE_FALLBACK_PROMPT } = this.getStates();
    // With a name from Plaid's step the bank is first looked up at Yodlee; without one the prompt
    // comes straight away.
    if (this.plaid?.getCurrentState().name !== 'CANCELED_WITH_FALLBACK') return this.followStep(this.plaid);
    return {
      state: this.plaid.data.fallbackInstitutionName ? FETCHING_FALLBACK_YODLEE_INSTITUTION : YODLEE_FALLBACK_PROMPT,
    };
  }

  private followYodlee(): FsmMove {
    const states = this.getStates();
    switch (this.yodlee?.getCurrentState().name) {
      case 'RETRY_PLAID_SEARCH':
        return { state: states.PLAID_ACCOUNT_LINKING };
      case 'ACCOUNT_LINKING_SKIPPED':
        return { state: states.ACCOUNT_LINKING_SKIPPED };
      // For this flow a login that goes on in the background counts as complete.
      case 'BACKGROUNDED':
        return { state: states.COMPLETE };
      case 'MIGRATE_TO_PLAID': {
        const { financialPortal, migrationSourceMarketplaceInstitutionId: recommendedId } = this.yodlee.data;
        // The old portal and institution must go. Otherwise `getWhatToLink` would hand them to the
        // next step, and the institution would still point to Yodlee. Without a recommended
        // institution `providerId` stays as it was, and Plaid opens with no institution chosen.
        this.setData({
          financialPortal: null,
          marketplaceInstitution: null,
          isMigrate: true,
          migrateFromFinancialPortalId: financialPortal?.id,
          ...(recommendedId && { providerId: recommendedId }),
        });
        return { state: recommendedId ? states.FETCHING_MARKETPLACE_INSTITUTION : states.PLAID_ACCOUNT_LINKING };
      }
      default:
        return this.followStep(this.yodlee);
    }
  }

  /** The ends that all steps have in common. */
  private followStep(step?: NativeNavigationFSM): FsmMove {
    const { COMPLETE, CANCELED } = this.getStates();
    switch (step?.getCurrentState().name) {
      case 'COMPLETE':
        return { state: COMPLETE };
      case 'CANCELED':
        return { state: CANCELED };
      case 'NAVIGATION_POP': {
        // Back needs an earlier state, a page below the flow or a modal to close. With none of
        // these it would lead nowhere, so the flow ends as canceled.
        const hasWayBack = this._getHasValidBackTransition() || this._getCanNavigationPop() || !!this.$dismiss;
        return hasWayBack ? { type: BACK } : { state: CANCELED };
      }
      // Also covers a step that is still active and one that was never started: the move names no
      // state.
      default:
        return {};
    }
  }

  /** Such as a portal that has healed meanwhile. The Yodlee flow has no screen for it. */
  private hasNothingToRepair() {
    // Without a portal this is false, so a first link is not taken for one that is already done.
    const { financialPortal: portal } = this.data;
    return (
      portal?.marketplaceInstitution?.aggregatorType === 'yodlee' && !shouldRelinkPortal(portal) && !portal.errorMessage
    );
  }

  /** Outside a modal nothing but a back button leads out of the flow. */
  override getScreenConfig(config: ScreenConfigRecord) {
    const screen = super.getScreenConfig(config);
    const needsBackButton = !this.$dismiss && this._getCanNavigationPop();
    return needsBackButton ? mergeDeep(screen, { topBar: { hideBackButton: false } }) : screen;
  }

  override onEnterInitialized(lifecycle: FsmLifecycle) {
    const { financialPortal } = this._data;
    // `getNextMove` reads the aggregator from the institution, so a portal given at the start must
    // bring its own along before the first move.
    if (financialPortal) this.setData({ marketplaceInstitution: financialPortal.marketplaceInstitution });
    return super.onEnterInitialized(lifecycle);
  }

  override onLeaveInitialized(lifecycle: FsmLifecycle) {
    // Not awaited, so it does not hold up the transition. No event is sent from here if both
    // aggregators' steps were started.
    this.whileActive().then(() => {
      if (!this.plaid || !this.yodlee) reportLinkEvent({ event: 'FLOW_CLOSED' });
    });
    return super.onLeaveInitialized(lifecycle);
  }

  onEnterFetchingFinancialPortal() {
    return this.navigateLoad(async () => {
      const financialPortal = await this.fetchPortal();
      // Finding no portal is not an error: the data stays as it is and `chooseMove` decides how to
      // go on.
      if (financialPortal)
        this.setData({ financialPortal, marketplaceInstitution: financialPortal.marketplaceInstitution });
      this.$performNextTransition();
    });
  }

  private async fetchPortal() {
    const { providerAccountId, providerId, marketplaceInstitution, selectedProviderAccount } = this.data;
    if (providerAccountId) {
      // The store knows no such login, so there is no portal id to ask for.
      if (!selectedProviderAccount) return null;
      // The cache is bypassed because the portal's present state decides whether there is anything
      // to repair.
      const { data } = await getApolloClient().query({
        query: GetFinancialPortalByIdDocument,
        variables: { financialPortalId: selectedProviderAccount.provider_account_state.id },
        fetchPolicy: 'network-only',
      });
      return data.financialPortalById;
    }
    // An institution's own id comes before `providerId`, which may be a number and is sent as
    // text: 11195 becomes "11195".
    const { data } = await getApolloClient().query({
      query: GetFinancialPortalByInstitutionIdForAccountLinkingFsmDocument,
      variables: { marketplaceInstitutionId: marketplaceInstitution?.id || String(providerId) },
      fetchPolicy: 'network-only',
    });
    return data.financialPortalByInstitutionId;
  }

  /**
   * Loading again would only lead forward once more, so the way back goes on to the state before.
   */
  onBackToFetchingFinancialPortal() {
    this.$back();
  }

  onEnterFetchingMarketplaceInstitution() {
    return this.navigateLoad(async () => {
      const { data } = await getApolloClient().query({
        query: GetMarketplaceInstitutionByIdDocument,
        variables: { accountAggregationInstitutionId: String(this.data.providerId) },
        fetchPolicy: 'network-only',
      });
      // If nothing is found this is undefined, and Plaid takes over with no institution chosen.
      this.setData({ marketplaceInstitution: data.accountAggregationInstitutionById?.institution });
      this.$performNextTransition();
    });
  }

  onBackToFetchingMarketplaceInstitution() {
    this.$back();
  }

  /** Only a name that fits one institution alone is taken for it. */
  onEnterFetchingFallbackYodleeInstitution() {
    return this.navigateLoad(async () => {
      const { data } = await getApolloClient().query({
        query: InstitutionAutocompleteDocument,
        variables: {
          keyword: this.plaid?.data.fallbackInstitutionName ?? '',
          limit: 2,
          namedQuery: YODLEE_INSTITUTIONS_QUERY,
        },
      });
      const found = data.institutionsForAccountLinkingByKeyword?.institutions ?? [];
      // A limit of two is enough to tell one match from several. With none or two, the institution
      // in the data stays as it was.
      if (found.length === 1) this.setData({ marketplaceInstitution: found[0] });
      this.$performNextTransition();
    });
  }

  onEnterYodleeFallbackPrompt() {
    return this.navigateForward({
      ...withProps(Screens.YodleeFallbackPrompt, {
        marketplaceInstitution: this.data.marketplaceInstitution,
        onConfirm: () => this.$performNextTransition(),
      }),
      // The Plaid page below has ended.
      overrideBackPress: () => (this.$dismiss ? this.$dismiss() : this.$back()),
    });
  }

  onEnterMigrateLostDataWarning() {
    return this.navigateForward(
      withProps(Screens.MigrateLostDataWarning, {
        marketplaceInstitution: this.data.marketplaceInstitution,
        onConfirm: () => this.$performNextTransition(),
        onCancel: () => this.$dismiss?.(),
      }),
    );
  }

  onEnterSms() {
    const { smsFSMClass, isUsedInOnboarding, allowBack } = this.data;
    this.sms = this.embed(smsFSMClass, { isUsedInOnboarding }, { allowBack });
    this.sms.$fastForward();
    return this.goOnAfter(this.sms);
  }

  onEnterYodleeAccountLinking() {
    const { yodleeFSMClass, providerType, shouldUseDovuzezivTitle, isUsedInOnboarding } = this.data;
    // A modal has a button to close it; elsewhere the way back is the only way out.
    const hasPageBefore =
      this.getIsPreviousState(this.getStates().YODLEE_FALLBACK_PROMPT) || this._getCanNavigationPop();
    // Outside a modal the step may lead back in any case. Inside one it may only do so after the
    // fallback prompt or with a page below.
    this.yodlee = this.embed(
      yodleeFSMClass,
      { ...this.getWhatToLink(), providerType, shouldUseDovuzezivTitle, isUsedInOnboarding },
      { closeOnInactive: false, allowBack: !this.$dismiss || hasPageBefore },
    );
    // Started only after it has been stored, since the next move is read from `this.yodlee`.
    this.yodlee.$performNextTransition();
    return this.goOnAfter(this.yodlee);
  }

  onEnterPlaidAccountLinking() {
    const { plaidFSMClass, isMigrate, migrateFromFinancialPortalId, allowBack } = this.data;
    this.plaid = this.embed(
      plaidFSMClass,
      { ...this.getWhatToLink(), isMigrate, migrateFromFinancialPortalId },
      { closeOnInactive: false, allowBack },
    );
    this.plaid.$performNextTransition();
    return this.goOnAfter(this.plaid);
  }

  /**
   * A portal's own institution comes before the one in the data, which the fallback search may
   * have replaced, so that a step does not get a portal together with another bank.
   */
  private getWhatToLink() {
    const { financialPortal, marketplaceInstitution, withIAV } = this.data;
    return {
      financialPortal,
      marketplaceInstitution: financialPortal ? financialPortal.marketplaceInstitution : marketplaceInstitution,
      withIAV,
    };
  }

  /**
   * Waits for any end of the step, good or bad. The transition then reads from the step's last
   * state which end it was.
   */
  private async goOnAfter(step: NativeNavigationFSM) {
    await step.whileActive();
    this.$performNextTransition();
  }
}
