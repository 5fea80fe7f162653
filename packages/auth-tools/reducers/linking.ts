/*
 * Follows the linking of an institution from the member's choice to the answer of the login. The
 * member's steps set what is selected, while requests bring accounts, migration details and the
 * last error. The list of accounts has several sources: a fetch replaces it, a read is merged with
 * the accounts known, and login and MFA answers go in through `withConnection`. Closing or
 * resetting returns to the initial state, apart from what `close` carries over.
 */
import * as actions from '../actions';
import type { SelectedProvider } from '../actions/accountLinking';
import type { ProviderType, YodleeSearchFallback } from '../constants';
import { createReducer } from '../core';
import type { LoginFormState, ProviderAccount, ProviderId } from '../types';
import { withConnection } from './connections';

/** How the accounts of a connection fare when it moves to another aggregator. */
interface MigrationDetails {
  /** New account by old account id; empty where an account wasn't found again. */
  accountsMapping?: Record<string, unknown> | null;
  oldAccountIds?: string[] | null;
  recommendedMarketplaceInstitutionId?: string | null;
}

/** The linking of an institution that is under way, or was last. */
export interface LinkingState {
  isComplete: boolean;
  isYodleeToPlaidMigrationEnabled: boolean;
  /** The request that failed last, by the type of its action. */
  lastAsyncError: { action: string; error: unknown } | null;
  /** Both forms stay empty: what a member types to get into a bank doesn't belong in the store. */
  loginForm: LoginFormState;
  mfaForm: LoginFormState;
  /** Those seen while linking. */
  providerAccounts: ProviderAccount[] | null;
  /**
   * Replaced as a whole by a reset, by the details of a portal or by a reinitialized portal. The
   * last brings just the recommended institution, so readers can't count on the other fields.
   */
  migrationDetails: MigrationDetails | null;
  selectedProvider: SelectedProvider | null;
  /**
   * Not the id by which `providerAccounts` are matched, which is `provider_account_state.id`. A
   * start that names no account clears this, whereas the provider and its type stay when left out.
   */
  selectedProviderAccountId: ProviderId | null;
  /**
   * For a selected provider this is its `externalId`, not its `id`.
   */
  selectedProviderId: ProviderId | null;
  shouldSkipErrorScreen: boolean | null;
  topProviderType: ProviderType | null;
  yodleeSearchFallback: YodleeSearchFallback;
}

const INITIAL_STATE: LinkingState = {
  isComplete: false,
  isYodleeToPlaidMigrationEnabled: false,
  lastAsyncError: null,
  loginForm: {},
  mfaForm: {},
  providerAccounts: null,
  migrationDetails: null,
  selectedProvider: null,
  selectedProviderAccountId: null,
  selectedProviderId: null,
  shouldSkipErrorScreen: null,
  topProviderType: null,
  yodleeSearchFallback: null,
};

/**
 * Whatever isn't named here falls back to its initial value, so a new field that should survive
 * closing must be added to both lists.
 */
const close = ({ providerAccounts, isYodleeToPlaidMigrationEnabled }: LinkingState): LinkingState => ({
  ...INITIAL_STATE,
  providerAccounts,
  isYodleeToPlaidMigrationEnabled,
});

const forgetError = (state: LinkingState): LinkingState => ({ ...state, lastAsyncError: null });

/**
 * Copies every level it changes, so that the account in the previous state stays untouched.
 */
const withPrimaryAction = (one: ProviderAccount, primary_action?: string | null): ProviderAccount => {
  const { provider_account_state: connection } = one;
  const error_resolutions = { ...connection.error_resolutions, primary_action };
  return { ...one, provider_account_state: { ...connection, error_resolutions } };
};

/** What only the linking itself brings outlives a new read of the linked institutions. */
const mergeProviderAccount = (next: ProviderAccount, known?: ProviderAccount): ProviderAccount => {
  if (!known) return next;
  // The form is taken from the known account even when it is undefined there. The provider falls
  // back to the one just read.
  const { mfa_form, provider, error_resolutions } = known.provider_account_state;
  const connection = next.provider_account_state;
  const merged = {
    ...next,
    provider_account_state: { ...connection, mfa_form, provider: provider ?? connection.provider },
  };
  // MIGRATE is the one action that a read can't replace: known MIGRATE and read REFRESH give
  // MIGRATE, but known FIX and read REFRESH give REFRESH.
  return error_resolutions?.primary_action === 'MIGRATE' ? withPrimaryAction(merged, 'MIGRATE') : merged;
};

export const linking = createReducer(INITIAL_STATE, (on) => {
  // Steps of the member

  on(actions.startYodleeOnboarding, (state, start) => ({
    ...state,
    selectedProviderId: start.providerId ?? state.selectedProviderId,
    selectedProviderAccountId: start.providerAccountId ?? null,
    topProviderType: start.topProviderType ?? state.topProviderType,
    shouldSkipErrorScreen: start.shouldSkipErrorScreen ?? state.shouldSkipErrorScreen,
  }));
  on(actions.selectProvider, (state, provider) => ({
    ...state,
    selectedProvider: provider,
    selectedProviderId: provider.externalId ?? null,
  }));
  // Unlike `selectProvider`, this leaves `selectedProviderId` as it was.
  on(actions.chooseUnavailableProvider, (state, provider) => ({ ...state, selectedProvider: provider }));
  on(actions.selectProviderAccount, (state, id) => ({ ...forgetError(state), selectedProviderAccountId: id }));
  on(actions.setYodleeSearchFallback, (state, yodleeSearchFallback) => ({ ...state, yodleeSearchFallback }));
  on(actions.setIsYodleeToPlaidMigrationEnabled, (state, isYodleeToPlaidMigrationEnabled) => ({
    ...state,
    isYodleeToPlaidMigrationEnabled,
  }));
  on(actions.markYodleeOnboardingAsComplete, (state) => ({ ...state, isComplete: true }));
  // The provider's id and type stay, so the retry still knows which institution it is for.
  on(actions.retryYodleeOnboarding, (state) => ({
    ...forgetError(state),
    selectedProvider: null,
    selectedProviderAccountId: null,
  }));
  on([actions.closeYodleeOnboarding, actions.resetPlaidOnboarding], close);
  // With `preserveProviderType: true` the type, say BANKING, is kept and the details are null.
  // With the key set to false both are null. An object without the key becomes the details, and
  // the type is null.
  on(actions.resetYodleeOnboarding, (state, next) => ({
    ...close(state),
    topProviderType: next?.preserveProviderType === true ? state.topProviderType : null,
    migrationDetails: !next || 'preserveProviderType' in next ? null : (next as MigrationDetails),
  }));

  // Requests

  on(actions.loginToProvider.start, forgetError);
  on(actions.attemptProviderMFA.start, forgetError);
  // Each handler records the type it was registered for, such as 'FAIL_loginToProvider'. Of these
  // requests, only the login and the MFA attempt clear the error when they start.
  for (const { FAIL_TYPE } of [
    actions.getProviderDetails,
    actions.loginToProvider,
    actions.attemptProviderMFA,
    actions.getProviderAccountStatus,
    actions.requestIdentity,
  ]) {
    on(FAIL_TYPE, (state, error) => ({ ...state, lastAsyncError: { action: FAIL_TYPE, error } }));
  }
  on(actions.loginToProvider.success, (state, connection) => ({
    ...state,
    selectedProviderAccountId: connection.provider_account_id ?? state.selectedProviderAccountId,
    providerAccounts: withConnection(state.providerAccounts, connection),
  }));
  on(actions.attemptProviderMFA.success, (state, connection) => ({
    ...state,
    providerAccounts: withConnection(state.providerAccounts, connection),
  }));

  // Nothing is merged here: forms and a pending MIGRATE known from before are lost unless the
  // answer has them. A missing list becomes null, but an empty one in the read below.
  on(actions.fetchYodleeProfile.success, (state, { data }) => ({
    ...state,
    providerAccounts: data.provider_accounts ?? null,
  }));
  // The new read decides which accounts exist and in what order; known ones that it lacks are
  // dropped.
  on(actions.readYodleeProfile.success, (state, { data }) => {
    const known = new Map(state.providerAccounts?.map((one) => [one.provider_account_state.id, one]));
    const providerAccounts = data.provider_accounts ?? [];
    return {
      ...state,
      providerAccounts: providerAccounts.map((one) =>
        mergeProviderAccount(one, known.get(one.provider_account_state.id)),
      ),
    };
  });

  on(actions.getPortalMigrationDetails.success, (state, { data }) => ({
    ...state,
    migrationDetails: (data.financialPortalById?.migrationDetails ?? null) as MigrationDetails | null,
  }));
  // An answer without a recommended institution clears the details. The action of the portal is
  // written only to the account with the same id, and a list that isn't there yet stays null.
  on(actions.reinitializePortal.success, (state, { data }) => {
    const { details, financialPortal: portal } = data?.reinitializeFinancialPortal ?? {};
    const institutionId = details?.recommendedInstitutionId;
    return {
      ...state,
      migrationDetails: institutionId ? { recommendedMarketplaceInstitutionId: institutionId } : null,
      providerAccounts:
        state.providerAccounts?.map((one) =>
          one.provider_account_state.id === portal?.id ? withPrimaryAction(one, portal.primaryClientAction) : one,
        ) ?? null,
    };
  });
});
