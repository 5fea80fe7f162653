import type {
  TuAuthenticationStatusFieldsFragment,
  TuCreditReportIdentityProfileFragmentFragment,
} from '@/graphql/generated/operations';
import type { Day } from './days';
import type { ProviderAccountState, QHFinancialAccountTypes } from './linkedAccounts/constants';
import type {
  Rekeyed,
  TU_AUTHENTICATION_STATUS_PROFILE_FIELD_MAP,
  TU_CREDIT_REPORT_PROFILE_FIELD_MAP,
} from './transUnion/fieldMaps';

/**
 * What the store knows about a member, in the keys of the identity service. Amounts are dollars, here and in
 * everything that reads them; only the server's own records (GraphQL) count in cents.
 */

type Text = string | null;
type Flag = boolean | null;
type Amount = number | null;

/** A number where the connection runs through Yodlee, the institution's id otherwise. */
export type ProviderId = number | string;

export interface Provider {
  id?: ProviderId | null;
  name?: Text;
  favicon?: Text;
  logo?: Text;
  login_url?: Text;
  login_form?: unknown;
  iav_enabled?: Flag;
  iav_admin_deactivated?: Flag;
  is_deprecated?: boolean;
  marketplaceInstitutionId?: Text;
  provider_details?: { baseUrl?: Text; authType?: Text } | null;
}

/** The connection itself. `id` is the id of the financial portal. */
export interface ProviderAccountStateRecord {
  id: string;
  provider_account_id?: number | null;
  provider_id?: ProviderId | null;
  provider_name?: Text;
  provider?: Provider | null;
  identity_id?: Text;
  primary_source?: Text;
  state?: ProviderAccountState | null;
  state_set_at?: Text;
  previous_state?: ProviderAccountState | null;
  /** The state to go back to when a refresh fails. */
  previousRefreshingState?: ProviderAccountState | null;
  /** The aggregator's number as text, such as "402" for a refused login. */
  status_code?: Text;
  status_message?: Text;
  error_message?: Text;
  error_priority?: Text;
  error_resolutions?: { primary_action?: Text; secondary_action?: Text } | null;
  mfa_form?: LoginForm | null;
  is_active_sync?: Flag;
  is_refreshing?: Flag;
  is_auto_refreshing?: Flag;
  is_balance_refreshing?: Flag;
  is_refreshable?: Flag;
  auto_refresh_required?: Flag;
  iav_verified?: Flag;
  authenticated_at?: Text;
  last_refresh_attempt?: Text;
}

export interface BalanceSums {
  sum_assets?: Amount;
  sum_bank_balances?: Amount;
  sum_credit_card_balances?: Amount;
  sum_debts?: Amount;
  sum_investment_balances?: Amount;
  sum_loan_balances?: Amount;
}

/** One linked institution. While a login is under way it has no accounts yet. */
export interface ProviderAccount extends BalanceSums {
  accounts?: YodleeAccount[];
  provider_account_state: ProviderAccountStateRecord;
}

export interface YodleeAccount {
  id: string;
  account_name?: Text;
  account_number_last_4?: Text;
  account_status?: Text;
  balance?: Amount;
  currency?: Text;
  is_non_usd?: boolean;
  /** One of `YodleeAccountTypes`, or the empty text. */
  yodlee_account_type?: Text;
  bank_account_type?: Text;
  bill_account_type?: Text;
  credit_account_type?: Text;
  investment_account_type?: Text;
  loan_account_type?: Text;
  /** Its class in net worth; credit cards, loans and bills have none. */
  qh_type?: QHFinancialAccountTypes | null;
  /** False when the member hid the account, which leaves it out everywhere. */
  qh_enabled?: boolean;
  provider_name?: Text;
  provider_account_state_id?: Text;
  is_active_sync?: boolean;
  created_at?: Text;
  last_refreshed?: Text;
  last_synced_at?: Text;
  details_last_synced_at?: Text;
  /** Null while transactions are being retrieved; true when they are there and the server gave no time. */
  transactions_last_synced_at?: string | true | null;
  extra_data?: unknown;
}

/** All linked institutions of the member. */
export interface YodleeProfile extends BalanceSums {
  /** Made from the server's financial data, not read from the identity service. */
  is_fdp_shim?: boolean;
  provider_accounts?: ProviderAccount[];
}

export interface YodleeTransaction {
  id: string;
  /** Always positive; `base_type` says which way the money went. */
  amount: number;
  /** "CREDIT" for money in. */
  base_type?: Text;
  date: Day;
  status?: Text;
  account_id?: Text;
  description?: Text;
  canonical_merchant_name?: Text;
  merchant_name?: Text;
  merchant_id?: Text;
  category?: Text;
  category_override?: Text;
  merchant_category_override?: Text;
  /** Before a merchant category rule that the server hasn't confirmed yet. */
  previousCategory?: Text;
  previousCategoryOverride?: Text;
  /** The second generation of categories; merged into the first before a transaction is stored. */
  category_v2?: Text;
  transaction_category_v2_override?: Text;
  merchant_category_v2_override?: Text;
  category_type?: Text;
  tags?: string[];
  type?: Text;
  subtype?: Text;
  yodlee_category_id?: number | null;
}

/** Everything when empty. Of several entries one counts: see `getTransactionData`. */
export interface TransactionsFilter {
  category?: string;
  accountId?: string;
  merchantName?: string;
  tag?: string;
  include_qh_disabled?: boolean;
}

/** A month's sum for one filter, and the sums by base type in lower case ("debit", "credit"). */
export type MonthRollup = { sum?: number } & Record<string, number | undefined>;

/** The transactions of one filter, as far as they have been loaded. */
export interface TransactionBucket {
  /** Newest first. */
  transactions: YodleeTransaction[];
  /** By the first day of the month. */
  monthRollups: Record<Day, MonthRollup>;
  lastPageReached: boolean;
  /** In milliseconds since 1970. */
  lastRequestCompleted: number | null;
  /** The list no longer matches the server and must be loaded again from its start. */
  needsRefresh: boolean;
  /** Came with the last page and goes along with the request for the next: pins the order of the list. */
  resultsSetToken?: Text;
}

/**
 * A bucket for everything and one per value of a filter. Values are keys as they are, so a merchant may well be
 * called "constructor": look only at own keys.
 */
export interface TransactionBuckets {
  all?: TransactionBucket;
  category: Record<string, TransactionBucket>;
  tag: Record<string, TransactionBucket>;
  merchantName: Record<string, TransactionBucket>;
  accountId: Record<string, TransactionBucket>;
}

export interface TopMerchant {
  canonical_merchant_name?: Text;
  sum_amount: number;
}

/** "2024-05-01-2024-05-31", see `createWindowKey`. */
export type WindowKey = string;

export interface TransactionsState {
  allTransactionsById: Record<string, YodleeTransaction>;
  buckets: TransactionBuckets;
  /** Month, then category. */
  categoryRollups: Record<Day, Record<string, number>>;
  cashFlowRollups: { monthly?: Record<Day, { spending?: Amount; earning?: Amount }> };
  topMerchants: {
    window?: Record<WindowKey, TopMerchant[]>;
    monthly?: Record<string, unknown>;
    weekly?: Record<string, unknown>;
  };
  categoryWindowRollups: Record<WindowKey, Record<string, number>>;
  /** Spending by window, then by day of the month; the other keys are base types. */
  dailyRollups: { spending?: Record<WindowKey, Record<number, number>> } & Record<string, unknown>;
  monthlyEstimates: Record<Day, { income?: Amount; earning?: Amount; spending?: Amount }>;
  /** Goes up with every change by the member: a page that was asked for before may not know of it. */
  revision: number;
  transactionsOutdated: boolean;
  /** A change may have been made of which the app doesn't know: sums can't be worked out here any more. */
  isUncertain: boolean;
  bulkLoadingInProgress: boolean;
  /** What the list on screen shows, and the filter it shows it for. */
  viewList: YodleeTransaction[];
  viewFilter: TransactionsFilter;
}

/** A form that the aggregator asks the member to fill in. */
export interface LoginForm {
  id?: number | string;
  formType?: Text;
  providerName?: string;
  row?: LoginFormRow[];
}

export interface LoginFormRow {
  id: number | string;
  label: string;
  field: LoginFormField[];
  /** "0003"; rows of which the member fills in one share it and end in " Choice". */
  fieldRowChoice?: string;
  form?: string;
}

export interface LoginFormField {
  id: number | string;
  name?: string;
  type?: string;
  value?: string;
  isOptional?: boolean;
  valueEditable?: boolean | string;
  maxLength?: number;
  option?: { optionValue: string; displayText: string; isSelected?: boolean | string }[];
  /** The picture of a captcha: its bytes, or their Base64 text. */
  image?: number[] | string;
}

/** What the member typed, by the id of the field. */
export type LoginFormState = Record<string, unknown>;

/** @public */
export interface Address {
  address_line_1?: Text;
  address_line_2?: Text;
  city?: Text;
  state?: Text;
  zip_code?: Text;
}

interface GlobalProfile {
  first_name?: Text;
  legal_first_name?: Text;
  last_name?: Text;
  full_name?: Text;
  phone_number?: Text;
  mailing_address?: Address | null;
  previous_address?: Address | null;
  marital_status?: Text;
  date_of_birth?: Text;
}

/** Where the member stands with TransUnion. */
export type TuAuthenticationStatusProfile = Partial<
  Rekeyed<TuAuthenticationStatusFieldsFragment, typeof TU_AUTHENTICATION_STATUS_PROFILE_FIELD_MAP>
>;

/** The member's credit report. */
export type TuCreditReportProfile = Partial<
  Rekeyed<TuCreditReportIdentityProfileFragmentFragment, typeof TU_CREDIT_REPORT_PROFILE_FIELD_MAP>
>;
export type TuTradeline = Partial<NonNullable<TuCreditReportProfile['tradelines']>[number]>;

export interface FinancialProfile {
  user_preferred_income_source?: Text;
  annual_income?: Amount;
  monthly_net_income?: Amount;
  current_spouses_annual_income?: Amount;
  accounts?: { type?: Text }[] | null;
  saving_types?: string[] | null;
  current_spending_pattern?: Text;
  current_saving_pattern?: Text;
  amount_owed?: Amount;
  debt_types?: string[] | null;
  credit_score_range?: Text;
}

interface MyQuillhavenProfile {
  goals?: unknown;
  onboarding_flags?: Record<string, unknown> | null;
  credit_factor_changes_seen_at?: Text;
  hide_transaction_tip_seen_at?: Text;
  account_agg_cta_dismissed?: Record<string, unknown> | null;
  net_worth_hide_account_tip_dismissed_at?: Text;
  purpose_for_credit_score?: string[] | null;
}

interface InvestingProfile {
  annual_roth_ira_contribution?: Amount;
  annual_ira_contribution?: Amount;
  annual_401k_contribution_percentage?: Amount;
  company_401k_dollar_match?: Amount;
  company_401k_contribution_match?: Amount;
}

interface TosAcknowledgement {
  type: string;
  source?: string;
  version: string;
}

/** By name. The app reads these; others are kept as the service sends them. */
export interface Profiles {
  yodlee_profile?: YodleeProfile;
  global_profile?: GlobalProfile;
  tu_authentication_status_profile?: TuAuthenticationStatusProfile;
  tu_credit_report_profile?: TuCreditReportProfile;
  my_quillhaven_profile?: MyQuillhavenProfile;
  financial_profile?: FinancialProfile;
  investing_profile?: InvestingProfile;
  onboarding_profile?: { onboarding_type?: Text; onboarding_interest?: Text };
  home_consumer_profile?: { app_state?: Record<string, unknown> | null };
  terms_of_service_profile?: { tos_acknowledgements?: TosAcknowledgement[] };
  subscription_profile_v3?: Record<string, boolean>;
  [name: string]: unknown;
}

export interface CreditScorePoint {
  value: number;
  pulled_at: string;
}

/** A company whose bills can be negotiated. */
export interface Biller {
  id: string | number;
  name?: string;
  /** It knows its customers by a PIN. */
  pin_required?: boolean;
}

/** What a negotiation is expected to bring, in dollars. */
export interface SavingsEstimate {
  annual_savings?: number;
  one_time_fee?: number;
  annual_savings_after_fee?: number;
}

export interface Bill {
  id?: string;
  name?: string;
  /** For each time it is due. */
  amount?: number;
  frequency?: Text;
  category?: Text;
  subcategory?: Text;
  /** The merchant whose payments it was found from. */
  biller?: string;
  /** The day from which it repeats. */
  base_due_date?: Day;
  past_due_dates?: Day[];
  next_due_dates?: Day[];
  next_due_date?: Day | null;
  paid_date?: Day | null;
  /** Chosen to be added, in the list of suggestions. */
  isStaged?: boolean;
  /** Typed by the member, not suggested. */
  isUserGenerated?: boolean;
}
