/*
 * Turns calls such as getTransactionsSummary into GET requests under
 * financial_accounts/transactions, driven by a table that gives each report its path, its filters,
 * a default category version and a reader for the reply. A call goes through fieldsOf, which picks
 * and renames the values the report lists, and then asQuery, which turns lists into JSON text.
 * getTransactions takes the same route but posts its fields unless useGet is set. The category
 * rules and getTopTakeaways stand outside the table and build their fields by hand.
 */
import {
  mapOf,
  numeric,
  path,
  type Reader,
  type RestResource,
  recordOf,
  type ServerRequest,
  wholeReply,
} from '../http';

/** What a report may be narrowed to. Each report knows some of these and ignores the others. */
export interface TransactionFilters {
  accountId?: string | number | null;
  baseType?: string;
  canonicalMerchantName?: string;
  category?: string;
  categoryVersion?: number;
  dayInTargetMonth?: string;
  dayInStartMonth?: string;
  dayInEndMonth?: string;
  startDate?: string;
  endDate?: string;
  today?: string;
  excludeAccountTypes?: readonly string[];
  excludeCategories?: readonly string[];
  excludeSubtypes?: readonly string[];
  excludeTags?: readonly string[];
  excludeTypes?: readonly string[];
  includeAccountTypes?: readonly string[];
  includeCategories?: readonly string[];
  includeSubtypes?: readonly string[];
  includeTags?: readonly string[];
  includeTypes?: readonly string[];
  includeSlices?: readonly string[];
  groupBy?: string;
  limit?: number;
  offset?: number;
  merchantName?: string | null;
  /** Counts accounts, too, that the member has hidden. */
  includeDisabledAccounts?: boolean;
  resultsSetToken?: string;
  status?: string;
}

/**
 * The tables below are checked against these keys, so a new filter has to be added to
 * TransactionFilters before a report can list it.
 */
type Filter = keyof TransactionFilters;

interface Report {
  path: string;
  /**
   * Only what is listed here is sent, under the name fieldOf gives it. Listing categoryVersion
   * also decides whether the call's version may affect the names of the category fields.
   */
  filters: readonly Filter[];
  /** For callers that name none. */
  categoryVersion?: number;
  /** The version in whose names the category lists are sent; else that of the call. */
  categoryListsVersion?: number;
  read?: Reader<unknown>;
}

const readSums = recordOf<{ spending?: number; earning?: number }>({ spending: numeric, earning: numeric });

const LISTS: readonly Filter[] = [
  'excludeAccountTypes',
  'excludeSubtypes',
  'excludeTags',
  'excludeTypes',
  'includeAccountTypes',
  'includeSubtypes',
  'includeTags',
  'includeTypes',
];
/**
 * Kept apart from LISTS because fieldOf looks here to decide which lists take the _v2 ending. A
 * list moved into this array is renamed for version 2.
 */
const CATEGORY_LISTS: readonly Filter[] = ['excludeCategories', 'includeCategories'];
const MERCHANT_AND_STATUS: readonly Filter[] = ['merchantName', 'status'];
/**
 * Holds categoryVersion, so a report that spreads this sends category_version. It leaves out the
 * category lists; the reports that take them add CATEGORY_LISTS themselves.
 */
const CASH_FLOW: readonly Filter[] = [
  'accountId',
  'canonicalMerchantName',
  'categoryVersion',
  ...LISTS,
  ...MERCHANT_AND_STATUS,
];

/**
 * The keys become the method names of the finished object. "as const satisfies" checks each entry
 * against Report and still keeps the exact type of its reader, from which ReportCalls takes the
 * reply type; annotating the table as a Record of Report would turn those replies into unknown.
 */
const REPORTS = {
  getTransactionsSummary: {
    path: 'summary',
    filters: ['accountId', 'baseType', 'startDate', 'endDate', ...LISTS, ...CATEGORY_LISTS, ...MERCHANT_AND_STATUS],
    read: recordOf<{ sum?: number }>({ sum: numeric }),
  },
  getTransactionsSummaryDebits: {
    path: 'summary/debits',
    filters: ['accountId', 'today', ...LISTS, ...CATEGORY_LISTS, ...MERCHANT_AND_STATUS],
  },
  getTransactionsSummaryByCategory: {
    path: 'summary/by_categories',
    filters: ['accountId', 'baseType', 'dayInTargetMonth', ...LISTS, ...MERCHANT_AND_STATUS],
  },
  getDailyTransactionsSummary: {
    path: 'summary/daily',
    filters: ['dayInTargetMonth', 'baseType', 'excludeAccountTypes', 'excludeCategories', 'excludeTags', 'status'],
    read: recordOf<{ sums_for_target_month?: object; sums_for_previous_month?: object }>(),
  },
  getTransactionsSummaryTopGroupedBy: {
    path: 'summary/top',
    filters: [
      ...(['accountId', 'baseType', 'dayInTargetMonth', 'startDate', 'endDate'] as const),
      ...(['groupBy', 'includeSlices', 'limit'] as const),
      ...LISTS,
      ...CATEGORY_LISTS,
      ...MERCHANT_AND_STATUS,
    ],
  },
  getTransactionsInsAndOuts: {
    path: 'ins_and_outs',
    filters: ['dayInTargetMonth'],
    read: recordOf<{ estimated_income?: number }>({ estimated_income: numeric }),
  },
  getTransactionsCashFlow: {
    path: 'cash_flow',
    filters: [...CASH_FLOW, 'startDate', 'endDate', 'includeDisabledAccounts'],
    categoryVersion: 1,
  },
  getTransactionsCashFlowMonthly: {
    path: 'cash_flow/monthly',
    filters: [...CASH_FLOW, 'dayInStartMonth', 'dayInEndMonth'],
    read: mapOf(readSums),
  },
  getTransactionsCashFlowByCategories: {
    path: 'cash_flow/by_categories',
    filters: [...CASH_FLOW, 'dayInTargetMonth'],
    categoryVersion: 1,
  },
  getTransactionsSpendingMonthly: {
    path: 'spending/monthly',
    filters: [...CASH_FLOW, ...CATEGORY_LISTS, 'dayInStartMonth', 'dayInEndMonth'],
    categoryVersion: 2,
    categoryListsVersion: 2,
  },
  getDailyTransactionsCashFlow: {
    path: 'cash_flow/daily',
    filters: [...CASH_FLOW, 'dayInTargetMonth'],
    categoryVersion: 1,
  },
  getDailyAverageTransactionsCashFlow: {
    path: 'cash_flow/daily/average',
    filters: [...CASH_FLOW, 'dayInStartMonth', 'dayInEndMonth'],
  },
  getCashFlowProjection: {
    path: 'cash_flow/projection',
    filters: ['categoryVersion', 'dayInTargetMonth'],
    categoryVersion: 1,
  },
  getCashFlowTopSummary: {
    path: 'cash_flow/top',
    filters: [
      ...(['accountId', 'canonicalMerchantName', 'category', 'categoryVersion'] as const),
      ...(['dayInTargetMonth', 'startDate', 'endDate', 'groupBy', 'includeSlices', 'limit', 'status'] as const),
      ...LISTS,
      ...CATEGORY_LISTS,
    ],
    categoryVersion: 1,
  },
} as const satisfies Record<string, Report>;

/**
 * Stands outside REPORTS because its path is already complete and getTransactions chooses between
 * GET and POST, while the reports share one prefix and use GET.
 */
const TRANSACTIONS: Report = {
  path: 'financial_accounts/transactions',
  filters: [
    ...CASH_FLOW,
    ...CATEGORY_LISTS,
    ...(['startDate', 'endDate', 'includeDisabledAccounts', 'limit', 'offset', 'resultsSetToken'] as const),
  ],
  categoryVersion: 1,
};

/** Category names come in two versions, each with fields of its own. */
const fieldOf = (filter: Filter, categoryVersion?: number) => {
  // The one name that doesn't follow from the key; the rule below would give
  // include_disabled_accounts.
  if (filter === 'includeDisabledAccounts') return 'show_qh_disabled';
  // Puts an underscore before each capital and lowers it: canonicalMerchantName becomes
  // canonical_merchant_name.
  const field = filter.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
  const isVersioned = filter === 'category' || CATEGORY_LISTS.includes(filter);
  // Only version 2 changes a name: excludeCategories becomes exclude_categories_v2 for 2, and
  // stays exclude_categories for 1 or for no version.
  return isVersioned && categoryVersion === 2 ? `${field}_v2` : field;
};

/**
 * Gives the fields of one request, with the version that is sent kept apart from the version that
 * names the lists. For getTransactionsSpendingMonthly with categoryVersion 1 and excludeCategories
 * ['food'], category_version is 1, yet the list goes out as exclude_categories_v2, because the
 * report fixes categoryListsVersion at 2.
 */
const fieldsOf = (report: Report, call: TransactionFilters) => {
  // The caller's version wins; the report's default fills in only when the call has none.
  const categoryVersion = call.categoryVersion ?? report.categoryVersion;
  // A report that doesn't list categoryVersion ignores the caller's version in its names too.
  // getTransactionsSummary called with version 2 still sends exclude_categories.
  const namesVersion = report.filters.includes('categoryVersion') ? categoryVersion : undefined;
  // A copy, so the delete below leaves the caller's object alone. It carries the resolved version,
  // so a report's default is sent as well as used for naming.
  const values: TransactionFilters = { ...call, categoryVersion };
  // A single category has no name outside the two versions.
  if (namesVersion !== 1 && namesVersion !== 2) delete values.category;
  // Each listed filter gets a key, holding undefined where the call gave nothing or null. Since ??
  // tests only for those two, an offset of 0, a false and an empty string keep their value.
  return Object.fromEntries(
    report.filters.map((filter) => [
      fieldOf(filter, report.categoryListsVersion ?? namesVersion),
      values[filter] ?? undefined,
    ]),
  );
};

/** A query holds lists as JSON texts. */
const asQuery = (fields: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, Array.isArray(value) ? JSON.stringify(value) : value]),
  );

type ReportCall<Reply = unknown> = (call?: TransactionFilters & { serverRequest?: ServerRequest }) => Promise<Reply>;

/**
 * Takes each method's reply type from the reader in its table entry. Entries without a reader
 * reply with unknown, so their callers must narrow the result themselves.
 */
type ReportCalls = {
  [Name in keyof typeof REPORTS]: (typeof REPORTS)[Name] extends { read: Reader<infer Reply> }
    ? ReportCall<Reply>
    : ReportCall;
};

interface CategoryRule {
  category: string;
  categoryVersion?: number;
  transactionId?: string | number;
  serverRequest?: ServerRequest;
}

/** Sums, cash flow and lists of the member's transactions, and the rules by which they are categorised. */
export const transactionReportCalls = (api: RestResource) => {
  // Object.fromEntries forgets which name belongs to which reader, so the cast puts the types
  // back. The compiler doesn't check the cast; it holds because both the methods and ReportCalls
  // come from REPORTS.
  const reports = Object.fromEntries(
    Object.entries<Report>(REPORTS).map(([name, report]): [string, ReportCall] => [
      name,
      ({ serverRequest, ...filters } = {}) =>
        api.get(`financial_accounts/transactions/${report.path}`, asQuery(fieldsOf(report, filters)), serverRequest, {
          read: report.read ?? wholeReply,
        }),
    ]),
  ) as ReportCalls;

  return {
    ...reports,
    // Both ways send the same field names, but the POST body keeps lists as arrays, while the GET
    // query holds them as JSON text. Without useGet the call posts.
    getTransactions: ({
      useGet,
      serverRequest,
      ...filters
    }: TransactionFilters & { useGet?: boolean; serverRequest?: ServerRequest } = {}) => {
      const fields = fieldsOf(TRANSACTIONS, filters);
      return useGet
        ? api.get(TRANSACTIONS.path, asQuery(fields), serverRequest)
        : api.post(TRANSACTIONS.path, fields, serverRequest);
    },

    createMerchantCategoryRule: (rule: CategoryRule & { canonicalMerchantName: string }) =>
      api.post(
        'financial_accounts/category_rules/merchant',
        { canonical_merchant_name: rule.canonicalMerchantName, ...ruleFields(rule) },
        rule.serverRequest,
      ),
    // Posts the rule's fields alone; the merchant rule above sends the same fields plus
    // canonical_merchant_name.
    createTransactionCategoryRule: (rule: CategoryRule) =>
      api.post('financial_accounts/category_rules/transaction', ruleFields(rule), rule.serverRequest),
    getCategoryRules: ({ serverRequest }: { serverRequest?: ServerRequest } = {}) =>
      api.get('financial_accounts/category_rules', {}, serverRequest),
    deleteCategoryRule: (call: { categoryRuleId: string | number; serverRequest?: ServerRequest }) =>
      api.delete(path`financial_accounts/category_rules/${call.categoryRuleId}`, {}, call.serverRequest),
    // Doesn't pass through fieldsOf, so the default version 1 is set here and has to be changed
    // here, apart from the table.
    getTopTakeaways: ({
      today,
      categoryVersion = 1,
      serverRequest,
    }: Pick<TransactionFilters, 'today' | 'categoryVersion'> & { serverRequest?: ServerRequest } = {}) =>
      api.get('financial_accounts/top_takeaways', { today, category_version: categoryVersion }, serverRequest, {
        read: recordOf<{ top_takeaways?: unknown }>(),
      }),
  };
};

/**
 * Shared by both kinds of category rule, so they name the category and its version alike; a rule
 * that gives no version is sent as version 1. Being a const, it may stand below its users only
 * because they read it when called, after the module has loaded.
 */
const ruleFields = ({ transactionId, category, categoryVersion = 1 }: CategoryRule) => ({
  transaction_id: transactionId,
  category,
  category_version: categoryVersion,
});
