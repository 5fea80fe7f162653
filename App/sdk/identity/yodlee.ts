/*
 * Turns method calls into REST requests on the api it is given, moving camel-case arguments into
 * paths, queries and bodies with snake-case names. Linking a bank runs from searchProviders or
 * getProviderDetails to loginToProvider, with attemptProviderMFA and getProviderAccountStatus
 * working on the provider account; these last three share one reader. The other methods change or
 * fetch accounts, transactions and tag rules. No state is kept between calls, so callers must hold
 * on to the ids they need.
 */
import type { Provider, ProviderAccountStateRecord, YodleeAccount } from 'auth-tools/types';
import { listOf, path, type RestResource, recordOf, type ServerRequest } from '../http';

/**
 * Where an id is optional, the methods test it for truth, so a numeric 0 or an empty string counts
 * as no id.
 */
type Id = string | number;

interface Call {
  serverRequest?: ServerRequest;
}

/** One answer of a bank's login form. */
interface FormField {
  id: string;
  value: string;
}

type TagRule = Call & { tag: string };
type TransactionTagRule = TagRule & { transactionId: Id };
type MerchantTagRule = TagRule & { merchantId: Id };

const readProvider = recordOf<Provider>();
/**
 * Shared by login, MFA and status, so callers can treat the three replies as one type.
 */
const readConnection = recordOf<ProviderAccountStateRecord>();

/** Banks, the accounts linked with them, and what the member says about accounts and transactions. */
export const yodleeCalls = (api: RestResource) => {
  // Stands outside the returned object because it is handed out under two names,
  // createMerchantTagRule and createTagRule. Both are the same function, so a change here reaches
  // the callers of either.
  const createMerchantTagRule = ({ merchantId, tag, serverRequest }: MerchantTagRule) =>
    api.post('financial_accounts/tag_rules/merchant', { merchant_id: merchantId, tag }, serverRequest);

  return {
    // The reply holds its list under the singular name provider, and each entry goes through the
    // same reader as getProviderDetails uses.
    searchProviders: ({ query, serverRequest }: Call & { query: string }) =>
      api.get('providers/search', { query }, serverRequest, {
        read: recordOf<{ provider?: Provider[] }>({ provider: listOf(readProvider) }),
      }),
    getProviderDetails: ({ providerId, serverRequest }: Call & { providerId: Id }) =>
      api.get('providers/details', { provider_id: providerId }, serverRequest, { read: readProvider }),

    // add_iav is always part of the body, as false when the caller leaves it out.
    loginToProvider: (call: Call & { providerId: Id; fields: FormField[]; addIAV?: boolean }) =>
      api.post(
        'providers/login',
        { fields: call.fields, provider_id: call.providerId, add_iav: call.addIAV ?? false },
        call.serverRequest,
        { read: readConnection },
      ),
    // Takes the providerAccountStateId, while the MFA and status calls take the providerAccountId.
    // Both have the type Id, so the compiler won't notice if they are swapped.
    attemptProviderIAV: ({ providerAccountStateId, serverRequest }: Call & { providerAccountStateId: Id }) =>
      api.post(path`provider_accounts/iav/${providerAccountStateId}`, {}, serverRequest),
    attemptProviderMFA: (call: Call & { providerAccountId: Id; fields: FormField[]; addIAV?: boolean }) =>
      api.post(
        path`provider_accounts/${call.providerAccountId}/mfa`,
        { fields: call.fields, add_iav: call.addIAV ?? false },
        call.serverRequest,
        { read: readConnection },
      ),
    getProviderAccountStatus: ({ providerAccountId, serverRequest }: Call & { providerAccountId: Id }) =>
      api.get(path`provider_accounts/${providerAccountId}/status`, {}, serverRequest, { read: readConnection }),
    // The flag is sent only when true: isAutoRefresh false gives an empty body, not auto_refresh
    // false. The path says manual_refresh either way.
    refreshProviderAccount: (call: Call & { providerAccountStateId: Id; isAutoRefresh?: boolean }) =>
      api.post(
        path`provider_accounts/manual_refresh/${call.providerAccountStateId}`,
        call.isAutoRefresh ? { auto_refresh: true } : {},
        call.serverRequest,
      ),
    // The state id goes first, and the account id is used only when the state id is missing, 0 or
    // empty. Both are optional in the type, so it falls to the caller to give at least one.
    deleteProviderAccount: (
      call: Call & { providerAccountStateId?: Id; providerAccountId?: Id; getYodleeProfile?: boolean },
    ) =>
      api.delete(
        path`provider_accounts/${call.providerAccountStateId || call.providerAccountId}`,
        { get_yodlee_profile: call.getYodleeProfile },
        call.serverRequest,
      ),

    postFinancialAccountData: ({ data, serverRequest }: Call & { data?: object } = {}) =>
      api.post('financial_account_data', data, serverRequest),
    // The account type is a segment of the path, so it picks the resource along with the id and
    // isn't repeated in the body.
    putFinancialAccounts: (call: Call & { accountType: string; accountId: Id; data: object }) =>
      api.put(path`financial_account_data/${call.accountType}/${call.accountId}`, call.data, call.serverRequest),
    deleteFinancialAccounts: ({
      accountType,
      accountId,
      serverRequest,
    }: Call & { accountType: string; accountId: Id }) =>
      api.delete(path`financial_account_data/${accountType}/${accountId}`, {}, serverRequest),
    // This path has the shape of the account paths above, with 'transactions' in the place of the
    // account type, so that word can't serve as an account type there.
    putFinancialTransaction: ({ transactionId, data, serverRequest }: Call & { transactionId: Id; data: object }) =>
      api.put(path`financial_account_data/transactions/${transactionId}`, data, serverRequest),
    deleteFinancialTransaction: ({ transactionId, serverRequest }: Call & { transactionId: Id }) =>
      api.delete(path`financial_account_data/transactions/${transactionId}`, {}, serverRequest),

    // With an id the path names one account; without one it names the whole collection, so an id
    // that is unexpectedly undefined asks for the collection rather than failing.
    getFinancialAccounts: ({ accountId, serverRequest }: Call & { accountId?: Id } = {}) =>
      api.get(accountId ? path`financial_accounts/${accountId}` : 'financial_accounts', {}, serverRequest),
    // Leaving out extraData sends an empty extra_data object, not a body without the field.
    setSelfReportedData: ({ accountId, extraData = {}, serverRequest }: Call & { accountId: Id; extraData?: object }) =>
      api.put(path`financial_accounts/${accountId}`, { extra_data: extraData }, serverRequest, {
        read: recordOf<{ account?: YodleeAccount }>({ account: recordOf() }),
      }),
    // Puts to the same path as setSelfReportedData; only the field in the body, qh_enabled or
    // extra_data, tells the two apart.
    updateFinancialAccountVisibility: (call: Call & { accountId: Id; qhEnabled: boolean }) =>
      api.put(path`financial_accounts/${call.accountId}`, { qh_enabled: call.qhEnabled }, call.serverRequest),
    // Chooses between one account and the collection by the same test as getFinancialAccounts.
    getInvestmentHoldings: ({ accountId, serverRequest }: Call & { accountId?: Id } = {}) =>
      api.get(
        accountId
          ? path`financial_accounts/investment_holdings/${accountId}`
          : 'financial_accounts/investment_holdings',
        {},
        serverRequest,
      ),

    getTransactionById: ({ transactionId, serverRequest }: Call & { transactionId: Id }) =>
      api.get(path`financial_accounts/transactions/${transactionId}`, {}, serverRequest),
    getMerchants: ({ serverRequest }: Call = {}) =>
      api.get('financial_accounts/transactions/merchants', {}, serverRequest),

    getTagRules: ({ serverRequest }: Call = {}) => api.get('financial_accounts/tag_rules', {}, serverRequest),
    // Removes a rule by its own id in the path. The two deletes below have no rule id; they go to
    // the bare tag_rules path and describe the rule by its tag and its transaction or merchant.
    deleteTagRule: ({ tagRuleId, serverRequest }: Call & { tagRuleId: Id }) =>
      api.delete(path`financial_accounts/tag_rules/${tagRuleId}`, {}, serverRequest),
    createTransactionTagRule: ({ transactionId, tag, serverRequest }: TransactionTagRule) =>
      api.post('financial_accounts/tag_rules/transaction', { transaction_id: transactionId, tag }, serverRequest),
    deleteTransactionTagRule: ({ transactionId, tag, serverRequest }: TransactionTagRule) =>
      api.delete('financial_accounts/tag_rules', { transaction_id: transactionId, tag }, serverRequest),
    createMerchantTagRule,
    createTagRule: createMerchantTagRule,
    // Differs from deleteTransactionTagRule only in sending merchant_id instead of transaction_id.
    // Creating has separate paths for the two kinds, but deleting shares one.
    deleteMerchantTagRule: ({ merchantId, tag, serverRequest }: MerchantTagRule) =>
      api.delete('financial_accounts/tag_rules', { merchant_id: merchantId, tag }, serverRequest),

    /** Ends account aggregation for the member. */
    deactivate: ({ serverRequest }: Call = {}) => api.delete('deactivate', {}, serverRequest),
  };
};
