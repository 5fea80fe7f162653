/*
 * Takes one institution through Plaid: the terms first, then the link page, a repair page or the
 * move of an older portal. `$performNextTransition` asks `getNextMove` where to go, while the
 * named transitions serve the ends that a page or a request decides by itself. The steps share
 * `data`: a page's callback writes what a later step reads, so it does that before it moves on.
 * The Apollo cache, not `data`, tells whether the terms are accepted. A move to Plaid that is
 * still marked as open when the flow ends is declined on the server.
 */
import { sendOnce, throwUnlessGone } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { mergeDeep } from '@/boot/mergeDeep';
import { QHApptentive } from '@/boot/native';
import {
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_SOURCE,
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE,
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_VERSION,
} from '@/constants/accountLinking';
import { EngageEvents } from '@/constants/engageEvents';
import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, FSM_TYPES, type FsmLifecycle, type FsmMove, type FsmState } from '@/fsm/core';
import { getApolloClient } from '@/graphql/client';
import {
  AcknowledgeTermsOfServiceDocument,
  FinishPortalMigrationFromPlaidFsmDocument,
  GetFinancialPortalByIdFromPlaidFsmDocument,
  GetHasAcknowledgedTermsOfServiceDocument,
  GetTermsOfServiceDocument,
} from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { getCurrentRoute, getTopmostContainerId } from '@/store/selectors/navigation';
import type { LinkingInstitution, LinkingPortal } from '../linkingRecords';
import { countLostAccounts } from '../migration/accountsMapping';
import type { LinkedPortal, LinkFailure } from '../plaid/plaidLinkProps';
import { getFinancialDataScreenAnalytics, trackFinancialDataEnrollmentChange } from '../public/linkingAnalytics';
import { shouldRelinkPortal } from '../public/portalPredicates';
import { confirmUnlink } from '../shared/confirmUnlink';
import { refreshLinkedAccounts } from '../shared/refreshLinkedAccounts';
import { unlinkPortal } from '../shared/unlinkPortal';

const Screens = ScreenConfigs.FinancialData;
const logger = createNamedLogger('fsm/AccountLinkingPlaid');

interface PlaidLinkingData {
  marketplaceInstitution?: LinkingInstitution | null;
  /** The portal to repair; in a move, from its attempt on, the one that is replaced. */
  financialPortal?: LinkingPortal | null;
  withIAV?: boolean;
  /** The link replaces a Yodlee portal, and that move isn't finished. */
  isMigrate?: boolean;
  migrateFromFinancialPortalId?: string;
  /** What the member looked for in vain. */
  fallbackInstitutionName?: string;
}

const DEFAULTS: PlaidLinkingData = {};

/**
 * Goes to the network each time and leaves its answer in the cache, where `hasAcknowledgedTerms`
 * looks for it.
 */
const fetchAcknowledgements = () =>
  getApolloClient().query({ query: GetTermsOfServiceDocument, fetchPolicy: 'network-only' });

/**
 * Reads the cache without waiting, since `getNextMove` must answer at once. `readQuery` gives null
 * for what isn't cached, so an unknown acceptance counts as none.
 */
const hasAcknowledgedTerms = () =>
  !!getApolloClient().readQuery({ query: GetHasAcknowledgedTermsOfServiceDocument })
    ?._hasAcknowledgedPlaidTermsOfService;

/**
 * Both ends of a move use this: `finishMigration` sends true, `abandonUnfinishedMigration` sends
 * false.
 */
const sendMigrationDecision = (financialPortalId: string, shouldMigrate: boolean) =>
  getApolloClient().mutate({
    mutation: FinishPortalMigrationFromPlaidFsmDocument,
    variables: { financialPortalId, shouldMigrate },
  });

/** Links, relinks or unlinks an institution through Plaid, or moves one there from Yodlee. A step of `AccountLinkingFSM`. */
export class AccountLinkingPlaidFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.ACCOUNT_LINKING_PLAID,
  data: DEFAULTS,
  // `cancelLinkingAndViewAccounts` uses both, after this flow has been canceled, to find where the
  // list of accounts can be pushed.
  mapStateToData: (state) => ({
    currentRoute: getCurrentRoute(state),
    topMostContainerId: getTopmostContainerId(state),
  }),
  states: {
    FETCHING_TERMS_OF_SERVICE: {},
    TERMS_OF_SERVICE: {},
    PLAID_WEBVIEW: {},
    RELINK_ERROR: {},
    DELETING_FINANCIAL_PORTAL: {},
    MISSING_INSTITUTION: {},
    TRY_AGAIN_LATER_ERROR: {},
    ATTEMPT_MIGRATION: {},
    MIGRATION_CONFIRMATION: {},
    CANCELED: { active: false },
    CANCELED_WITH_FALLBACK: { active: false },
  },
  // The other moves are made by `getNextMove`.
  transitions: [
    { name: 'attemptMigration', from: 'PLAID_WEBVIEW', to: 'ATTEMPT_MIGRATION' },
    { name: 'startMigrationConfirmation', from: 'ATTEMPT_MIGRATION', to: 'MIGRATION_CONFIRMATION' },
    { name: 'showTryAgainLaterError', from: ['PLAID_WEBVIEW', 'ATTEMPT_MIGRATION'], to: 'TRY_AGAIN_LATER_ERROR' },
    { name: 'complete', from: ['PLAID_WEBVIEW', 'ATTEMPT_MIGRATION', 'MIGRATION_CONFIRMATION'], to: 'COMPLETE' },
    {
      name: 'cancel',
      from: ['PLAID_WEBVIEW', 'TRY_AGAIN_LATER_ERROR', 'MIGRATION_CONFIRMATION', 'MISSING_INSTITUTION'],
      to: 'CANCELED',
    },
    { name: 'cancelWithFallback', from: 'PLAID_WEBVIEW', to: 'CANCELED_WITH_FALLBACK' },
  ],
}) {
  /**
   * The argument is what a page handed to `$performNextTransition`; without one, every flag is
   * undefined. A state that has no onward move here gets an empty object.
   */
  override getNextMove({
    silentFail,
    missingInstitution,
    isDeleting,
  }: LinkFailure & { isDeleting?: boolean } = {}): FsmMove {
    const states = this.getStates();
    switch (this.getCurrentState()) {
      case states.INITIALIZED:
        return { state: hasAcknowledgedTerms() ? this.chooseStart() : states.FETCHING_TERMS_OF_SERVICE };
      case states.FETCHING_TERMS_OF_SERVICE:
      case states.TERMS_OF_SERVICE:
        // The cache is asked again after the load and after the member's consent. If it still
        // shows no acceptance, as after a failed fetch, the terms page is next.
        return { state: hasAcknowledgedTerms() ? this.chooseStart() : states.TERMS_OF_SERVICE };
      case states.PLAID_WEBVIEW:
        // `silentFail` outranks the other flag: with both set the flow ends as COMPLETE. With
        // `missingInstitution` alone it shows that page, and with neither the one for trying
        // later.
        if (silentFail) return { state: states.COMPLETE };
        return { state: missingInstitution ? states.MISSING_INSTITUTION : states.TRY_AGAIN_LATER_ERROR };
      case states.MISSING_INSTITUTION:
        return { state: states.PLAID_WEBVIEW };
      case states.RELINK_ERROR:
        return { state: isDeleting ? states.DELETING_FINANCIAL_PORTAL : states.PLAID_WEBVIEW };
      case states.DELETING_FINANCIAL_PORTAL:
        return { state: states.CANCELED };
      default:
        return {};
    }
  }

  /**
   * The order matters: a portal with `hasUserConfirmed: false` goes to the migration even if it
   * also needs a relink. The strict comparison keeps null, undefined and absent details out of
   * that branch. With `isMigrate` set, the repair page is passed over and Plaid opens directly.
   */
  private chooseStart(): FsmState {
    const { ATTEMPT_MIGRATION, RELINK_ERROR, PLAID_WEBVIEW } = this.getStates();
    const { financialPortal, isMigrate } = this.data;
    if (financialPortal?.migrationDetails?.hasUserConfirmed === false) return ATTEMPT_MIGRATION;
    return shouldRelinkPortal(financialPortal) && !isMigrate ? RELINK_ERROR : PLAID_WEBVIEW;
  }

  override onLeaveInitialized(lifecycle: FsmLifecycle) {
    // Not awaited, so the first step isn't held up. The follow-up is registered once, here, and so
    // covers each way in which the flow may end; if it fails, that is just logged.
    this.whileActive()
      .then(() => this.abandonUnfinishedMigration())
      .catch((error) => logger.warn('the move was not called off', error));
    return super.onLeaveInitialized(lifecycle);
  }

  onEnterFetchingTermsOfService() {
    return this.navigateLoad(async () => {
      // The failure is caught inside the load, so the transition below still runs and the member
      // is asked for consent.
      await fetchAcknowledgements().catch((error) => logger.warn('the accepted terms are not known', error));
      this.$performNextTransition();
    });
  }

  onEnterTermsOfService() {
    return this.navigateForward({
      ...withProps(Screens.PlaidTermsOfService, { onConfirm: () => this.acknowledgeTerms() }),
      topBar: { hideBackButton: !this._getCanNavigationPop() },
    });
  }

  private async acknowledgeTerms() {
    const input = {
      type: PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE,
      source: PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_SOURCE,
      version: PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_VERSION,
    } as const;
    await getApolloClient().mutate({ mutation: AcknowledgeTermsOfServiceDocument, variables: { input } });
    // The next move is chosen from the cache, so the new acceptance has to be there first;
    // otherwise the terms page could be chosen again. If either request fails, no move is made.
    await fetchAcknowledgements();
    await this.$performNextTransition();
  }

  onEnterPlaidWebview() {
    // Taken once, on entry: the callbacks below judge by the `isMigrate` that the page was opened
    // with.
    const { withIAV, marketplaceInstitution, financialPortal, isMigrate, migrateFromFinancialPortalId } = this.data;
    return this.navigateForward({
      ...withProps(Screens.PlaidAccountLink, {
        linkWithIAV: withIAV,
        marketplaceInstitutionId: marketplaceInstitution?.id,
        financialPortal,
        isMigrate,
        migrateFromFinancialPortalId: isMigrate ? migrateFromFinancialPortalId : null,
        migrateToExternalInstitutionId: isMigrate ? marketplaceInstitution?.externalId : null,
        // The name is stored before the transition, so that it is already in `data` when the flow
        // reaches CANCELED_WITH_FALLBACK.
        onCancel: ({ shouldFallbackToYodlee, fallbackInstitutionName }) => {
          if (!shouldFallbackToYodlee) return this.$cancel();
          this.setData({ fallbackInstitutionName });
          return this.$cancelWithFallback();
        },
        onError: ({ silentFail, missingInstitution }) =>
          this.$performNextTransition({ silentFail, missingInstitution }),
        // In a move, a successful link is half the work: the old portal has still to be given up,
        // and `attemptMigration` looks that up by itself. A plain link is finished here.
        onSuccess: (linked) => (isMigrate ? this.$attemptMigration() : this.finishLink(linked)),
      }),
      // An empty handler: a back press that reaches it changes no state, which leaves the page's
      // own callbacks to end the step.
      overrideBackPress: () => {},
    });
  }

  private async finishLink({ financialPortalId, marketplaceInstitutionId }: LinkedPortal) {
    // Awaited, so that the accounts are fresh before the flow completes. The tracking below isn't,
    // and its failure doesn't keep the member from going on.
    await refreshLinkedAccounts();
    trackFinancialDataEnrollmentChange(financialPortalId, marketplaceInstitutionId, 'enroll').catch((error) =>
      logger.warn('the enrollment was not tracked', error),
    );
    QHApptentive.engage(EngageEvents.LinkFinancialInstitution);
    this.$complete();
  }

  onEnterRelinkError() {
    const { financialPortal } = this.data;
    return this.navigateForward(
      withProps(Screens.PlaidRelinkError, {
        financialPortal,
        // The wrapper passes no argument on, so `isDeleting` stays undefined and `getNextMove`
        // opens Plaid for the repair.
        onConfirm: () => this.$performNextTransition(),
        onUnlink: () =>
          confirmUnlink({
            name: financialPortal?.marketplaceInstitution?.name,
            // Deleting starts after the member has confirmed; until then the flow stays in
            // RELINK_ERROR.
            onConfirm: () => this.$performNextTransition({ isDeleting: true }),
          }),
      }),
    );
  }

  onEnterDeletingFinancialPortal() {
    const { financialPortal } = this.data;
    return this.navigateLoad(async () => {
      // If this rejects, the transition is not reached. Without a portal there is nothing to
      // unlink and the flow goes straight on to CANCELED.
      if (financialPortal) await unlinkPortal(financialPortal.id);
      this.$performNextTransition();
    });
  }

  onEnterMissingInstitution() {
    return this.navigateForward(
      withProps(Screens.PlaidMissingInstitution, {
        onLinkAnotherAccount: () => this.$performNextTransition(),
        onClose: () => this.$cancel(),
      }),
    );
  }

  onEnterAttemptMigration() {
    return this.navigateLoad(() => this.attemptMigration());
  }

  /** Finishes the move, unless it would cost the member accounts: then they are asked first. */
  async attemptMigration() {
    // Past the cache, because the link just made may have changed which accounts match, and the
    // count below decides whether the member is asked.
    const { data } = await getApolloClient().query({
      query: GetFinancialPortalByIdFromPlaidFsmDocument,
      variables: { financialPortalId: this.data.migrateFromFinancialPortalId ?? '' },
      fetchPolicy: 'network-only',
    });
    const financialPortal = data.financialPortalById;
    if (!financialPortal?.migrationDetails) return this.$showTryAgainLaterError();
    // From here on `financialPortal` is the old portal. The confirmation page shows it, and
    // calling the move off uses its id.
    this.setData({ financialPortal });
    // With 2 lost accounts the member decides; with 0 the move is finished without a question.
    return countLostAccounts(financialPortal) > 0 ? this.$startMigrationConfirmation() : this.finishMigration();
  }

  onEnterMigrationConfirmation() {
    return this.navigateForward(
      withProps(Screens.MigrationConfirmation, {
        financialPortal: this.data.financialPortal,
        onConfirm: () => this.finishMigration(),
        // `isMigrate` is still true at this point, so this cancel also makes the flow decline the
        // move.
        onCancel: () => this.$cancel(),
      }),
    );
  }

  private async finishMigration() {
    const { migrateFromFinancialPortalId: portalId = '' } = this.data;
    // The same function serves as `send` and `look`. A repeat does no harm: the error for a portal
    // that is gone passes `throwUnlessGone`, and the result is true as after a first success.
    const send = async () => {
      await sendMigrationDecision(portalId, true).catch(throwUnlessGone);
      return true;
    };
    // The move ends the old portal: sent again, it finds that gone.
    await sendOnce(getApolloClient(), { kind: 'move to Plaid', values: portalId, send, look: send });
    // Has to come before `$complete`: the follow-up from `onLeaveInitialized` would otherwise
    // decline the move that was just accepted. Standing before the refresh, it also holds if that
    // fails.
    this.setData({ isMigrate: false });
    await refreshLinkedAccounts();
    this.$complete();
  }

  private async abandonUnfinishedMigration() {
    const { isMigrate, financialPortal } = this.data;
    if (isMigrate && financialPortal) await sendMigrationDecision(financialPortal.id, false);
  }

  onEnterTryAgainLaterError() {
    const { financialPortal, marketplaceInstitution: institution } = this.data;
    const screen = withProps(Screens.TryAgainLaterError, {
      financialPortalId: financialPortal?.id,
      // The wait goes on after the flow has been canceled, so a failure ends here in the log.
      onConfirm: () =>
        this.cancelLinkingAndViewAccounts().catch((error) =>
          logger.error('The linked accounts could not be shown', error),
        ),
    });
    return this.navigateForward(
      mergeDeep(screen, getFinancialDataScreenAnalytics(financialPortal?.id, institution?.id, institution?.name)),
    );
  }

  async cancelLinkingAndViewAccounts() {
    // Looked up before `$cancel`, while this flow is still active. Without a modal, the timer
    // below lets one turn of the event loop pass for the flows around to react.
    const modalFlow = findOutermostModalFlow(this);
    this.$cancel();
    // The flows around this one close their modal, or go back, before there is a place for the list.
    await (modalFlow
      ? modalFlow.waitForStates([modalFlow.getStates().NAVIGATION_DISMISS])
      : new Promise((resolve) => setTimeout(resolve)));
    await this._loadingScreenMeta.lastNavigation;

    // Read after the waits, since closing a modal changes the topmost container. Nothing is pushed
    // if there is none or if the list is already on display.
    const { currentRoute, topMostContainerId } = this.data;
    if (topMostContainerId && currentRoute !== Screens.ManageAccounts.route) {
      await Navigation.push(topMostContainerId, Screens.ManageAccounts);
    }
  }
}

/**
 * Climbs from embedder to embedder while each has `$dismiss`, and returns the last of them. For a
 * flow inside modal B inside modal C that is C; if the direct embedder has no `$dismiss`, the
 * result is undefined, whatever stands further out.
 */
const findOutermostModalFlow = (flow: NativeNavigationFSM): NativeNavigationFSM | undefined => {
  const embedder = flow._getNavigationEmbedder();
  return embedder?.$dismiss ? (findOutermostModalFlow(embedder) ?? embedder) : undefined;
};
