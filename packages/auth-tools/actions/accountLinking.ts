/*
 * Holds the actions for linking a member's bank accounts, from the steps of the onboarding to the
 * requests behind them. Plain actions carry the steps, questions and async actions call the
 * aggregator through the identity client, and the last three change linked institutions and
 * accounts through GraphQL. Those three turn the GraphQL replies into the older account shapes
 * before they return them. Meta carries ids, search words and flags, but not the form answers.
 */
import {
  DeleteFinancialPortalDocument,
  GetFinancialAccountsByPortalDocument,
  RefreshFinancialPortalMutationDocument,
  UpdateFinancialAccountVisibilityDocument,
} from '@/graphql/generated/operations';
import type { ServerRequest } from '@/sdk/http';
import type { ProviderType, YodleeSearchFallback } from '../constants';
import { createAction, createAsyncAction, createQuestion, deleteOnce, queryServer, type RequestOptions } from '../core';
import {
  convertFinancialAccountToYodleeAccount,
  convertPortalToProviderAccount,
  fetchFinancialData,
  transformFinancialDataProfileToLegacyDataShape,
} from '../financialData';
import type { ProviderId, YodleeProfile } from '../types';

/**
 * Lets a caller pass its own request context along; calls without one leave it undefined.
 */
type Call = { serverRequest?: ServerRequest };
type AccountId = string | number;

/** The member's answers to a bank's form: never part of meta. */
type FormFields = Parameters<RequestOptions['IdentitySDK']['Yodlee']['loginToProvider']>[0]['fields'];

// Steps of linking an institution

/** An institution as the search offers it. */
export interface SelectedProvider extends Record<string, unknown> {
  id?: string;
  externalId?: string;
}

/**
 * All of these are optional, so the onboarding can be started with an empty record.
 */
interface LinkingStart {
  providerId?: ProviderId;
  providerAccountId?: ProviderId;
  topProviderType?: ProviderType;
  shouldSkipErrorScreen?: boolean;
  portalId?: string;
}

export const startYodleeOnboarding = createAction<LinkingStart>('Start yodlee onboarding');
export const selectProvider = createAction<SelectedProvider>('Select provider by ID');
export const selectProviderAccount = createAction<ProviderId>('Select provider account by ID');
export const setYodleeSearchFallback = createAction<YodleeSearchFallback>('Set Yodlee search fallback');
// Nothing listens to these two, and nobody should send them: what a member types to get into a bank stays on the screen
// that asks for it.
export const loginFormFieldChanged = createAction('Login form field changed', (key: string, value: unknown) => ({
  key,
  value,
}));
export const mfaFormFieldChanged = createAction('MFA form field changed', (key: string, value: unknown) => ({
  key,
  value,
}));

export const retryYodleeOnboarding = createAction('Retry yodlee onboarding');
/**
 * The same creator under a second name, so both send the same action type and a reducer can't tell
 * them apart. Changing what a retry does changes this too.
 */
export const unselectProviderAccount = retryYodleeOnboarding;
export const markYodleeOnboardingAsComplete = createAction('Finish yodlee onboarding');
export const closeYodleeOnboarding = createAction('Close yodlee onboarding');
/** Takes what is to be kept or selected afterwards; a record without these two becomes the migration details. */
export const resetYodleeOnboarding = createAction(
  'Reset yodlee onboarding',
  (next?: { preserveProviderType?: boolean; portalId?: string } & Record<string, unknown>) => next,
);

// Requests to the aggregator

export const searchProviders = createQuestion(
  'searchProviders',
  ({ query, serverRequest }: Call & { query: string }) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.searchProviders({ query, serverRequest }),
    meta: { query },
  }),
);

/**
 * The details of a provider include what `loginToProvider` is later called with only through the
 * caller: nothing is handed on between these actions here.
 */
export const getProviderDetails = createQuestion(
  'getProviderDetails',
  ({ providerId, serverRequest }: Call & { providerId: ProviderId }) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.getProviderDetails({ providerId, serverRequest }),
    meta: { providerId },
  }),
);

/** `addIAV` also asks the institution to confirm the accounts' numbers. */
export const loginToProvider = createAsyncAction(
  'loginToProvider',
  (call: Call & { providerId: ProviderId; fields: FormFields; addIAV?: boolean }) => ({
    // The whole call goes to the client, `fields` and `addIAV` included, while meta picks out the
    // provider's id so that the answers stay out of the action.
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.loginToProvider(call),
    // The linking of the bank says what has become of it.
    meta: { providerId: call.providerId, isQuiet: true },
  }),
);

export const attemptProviderMFA = createAsyncAction(
  'attemptProviderMFA',
  (call: Call & { providerAccountId: AccountId; fields: FormFields; addIAV?: boolean }) => ({
    // Works as `loginToProvider` does, but names the provider account instead of the provider,
    // because a login has already been begun.
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.attemptProviderMFA(call),
    meta: { providerAccountId: call.providerAccountId, isQuiet: true },
  }),
);

/**
 * Asks once and returns; a caller that waits for the linking to finish has to dispatch it again.
 */
export const getProviderAccountStatus = createQuestion(
  'getProviderAccountStatus',
  ({ providerAccountId, serverRequest }: Call & { providerAccountId: AccountId }) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.Yodlee.getProviderAccountStatus({
        providerAccountId,
        serverRequest,
      }),
    meta: { providerAccountId },
  }),
);

/** All accounts without an `accountId`. */
export const getFinancialAccounts = createQuestion(
  'getFinancialAccounts',
  ({ accountId, serverRequest }: Call & { accountId?: AccountId } = {}) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.getFinancialAccounts({ accountId, serverRequest }),
    meta: { accountId },
  }),
);

/**
 * Meta names the account but leaves out `extraData`, so a listener that needs the reported values
 * can't find them there.
 */
export const setSelfReportedData = createAsyncAction(
  'setSelfReportedData',
  ({ accountId, extraData, serverRequest }: Call & { accountId: AccountId; extraData?: object }) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.Yodlee.setSelfReportedData({ accountId, extraData, serverRequest }),
    meta: { accountId },
  }),
);

/**
 * May be called with no argument at all, in which case the client gets an undefined `accountId`,
 * and so does meta.
 */
export const getInvestmentHoldings = createQuestion(
  'getInvestmentHoldings',
  ({ accountId, serverRequest }: Call & { accountId?: AccountId } = {}) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.getInvestmentHoldings({ accountId, serverRequest }),
    meta: { accountId },
  }),
);

export const deactivateYodlee = createAsyncAction('deactivateYodlee', ({ serverRequest }: Call = {}) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.deactivate({ serverRequest }),
}));

/** The linked accounts as the identity service has them; `readYodleeProfile` brings the present ones. */
export const fetchYodleeProfile = createQuestion('fetchYodleeProfile', (serverRequest?: ServerRequest) => ({
  // Needs the current identity in the store, since its id says whose profile is read.
  makeRequest: async ({ identity }, { IdentitySDK }) => {
    const profileType = IdentitySDK.PROFILES.YODLEE_PROFILE;
    const reply = await IdentitySDK.readProfile({ id: identity.current.id }, profileType, serverRequest);
    // Takes the transport's additions off the reply, so that what goes on as the profile holds the
    // profile's own fields.
    const { __meta, __headers, ...profile } = reply;
    const data: YodleeProfile = profile;
    // The type travels with the data, so that whoever receives the result can tell which profile
    // it is.
    return { data, profileType };
  },
}));

// Linked institutions and their accounts

interface Deletion {
  /**
   * The id that is sent to the service as `financialPortalId` and that names the entry in the
   * cache.
   */
  providerAccountStateId: string;
  /**
   * Goes into meta alone; the deletion itself doesn't use it.
   */
  providerAccountId?: ProviderId;
  /** Also brings what is linked after the deletion. */
  getYodleeProfile?: boolean;
}

export const deleteProviderAccount = createAsyncAction(
  'deleteProviderAccount',
  ({ providerAccountStateId, providerAccountId, getYodleeProfile }: Deletion) => ({
    // The order matters: the deletion comes first and its failure rejects the action, then the
    // cache is cleared, and the optional question about the remaining accounts comes last so that
    // it can't bring back the deleted one.
    makeRequest: async (_state, { apolloClient }) => {
      await deleteOnce(apolloClient, 'deleteFinancialPortal', {
        mutation: DeleteFinancialPortalDocument,
        variables: { financialPortalId: providerAccountStateId },
      });
      // Apollo keeps an object under its type name and id. Without this, queries answered from the
      // cache could still show the institution.
      apolloClient.cache.evict({ id: `FinancialPortal:${providerAccountStateId}` });
      // It is deleted, whatever becomes of this question.
      const linked = getYodleeProfile ? await fetchFinancialData(apolloClient).catch(() => null) : null;
      // `yodlee_profile` is null both when it wasn't asked for and when the question failed, so
      // null doesn't mean that nothing is linked.
      return {
        deleted: true,
        deletedPortalId: providerAccountStateId,
        yodlee_profile: linked && transformFinancialDataProfileToLegacyDataShape(linked),
      };
    },
    meta: { providerAccountId, providerAccountStateId },
  }),
);

export const refreshProviderAccount = createAsyncAction(
  'refreshProviderAccount',
  (refresh: { providerAccountStateId: string; isAutoRefresh?: boolean }) => ({
    // Two requests: the mutation has to succeed, the question about accounts may fail. The
    // portal's id for the second is taken from the reply to the first.
    makeRequest: async (_state, { apolloClient }) => {
      const { data } = await apolloClient.mutate({
        mutation: RefreshFinancialPortalMutationDocument,
        variables: { financialPortalId: refresh.providerAccountStateId, isAutoRefresh: refresh.isAutoRefresh },
      });
      const portal = data?.refreshFinancialPortal;
      // A reply without a portal counts as a failure, even when the request itself went through.
      if (!portal) throw new Error('The institution was not refreshed');
      // It is being refreshed, whatever becomes of this question.
      const reply = await queryServer(apolloClient, {
        query: GetFinancialAccountsByPortalDocument,
        variables: { financialPortalId: portal.id },
      }).catch(() => undefined);
      // Falls back to an empty list when the question failed or found nothing, so the conversion
      // below still has a list to work on. No accounts here doesn't prove that the institution has
      // none.
      const accounts = reply?.data.financialAccountsByPortal?.accounts ?? [];
      // The conversion yields a larger record, of which just the state of the provider account is
      // returned.
      return convertPortalToProviderAccount(portal, accounts).provider_account_state;
    },
    meta: refresh,
  }),
);

/** Shows or hides an account everywhere, not only in net worth. */
export const updateFinancialAccountVisibility = createAsyncAction(
  'updateFinancialAccountVisibility',
  (visibility: { id: string; qhEnabled: boolean }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      const { id, qhEnabled } = visibility;
      // The app speaks of enabled, the service of hidden: `qhEnabled: true` is sent as `isHidden:
      // false`.
      const isHidden = !qhEnabled;
      // Apollo writes the optimistic response to the cache at once and takes it back if the
      // mutation fails. The type name and id have to be those of the cached account, or the change
      // would not reach the screens that show it.
      const { data } = await apolloClient.mutate({
        mutation: UpdateFinancialAccountVisibilityDocument,
        variables: { financialAccountId: id, isHidden },
        optimisticResponse: {
          __typename: 'Mutation',
          updateFinancialAccountVisibility: { __typename: 'FinancialAccount', id, isHidden },
        },
      });
      const account = data?.updateFinancialAccountVisibility;
      // This also covers a reply that came without an error but holds no account, so success means
      // that there is an account to convert.
      if (!account) throw new Error('The account was not changed');
      // Returned in the older shape, converted from the service's reply and not from the
      // optimistic one.
      return { account: convertFinancialAccountToYodleeAccount(account) };
    },
    meta: visibility,
  }),
);
