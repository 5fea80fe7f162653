/*
 * Turns an account as the server sends it into the flat shape that the store keeps, with its
 * balance in dollars. The sub-type and its details are first joined into one key that yields a
 * specialized type; that type, together with the account's main type, then decides the class and
 * the sub-type field. The time of the last transactions sync depends on how far the connection has
 * got.
 */
import { camelCase } from '@/formatters/letterCase';
import type { FinancialAccountFragmentFragment } from '@/graphql/generated/operations';
import type { QHFinancialAccountTypes } from '../linkedAccounts/constants';
import { convertCentsAmountToDollarsAmount } from '../money';
import type { YodleeAccount } from '../types';
import { ACCOUNT_CLASSES_BY_TYPE, SPECIALIZED_ACCOUNT_TYPES, type SpecializedAccountType } from './accountTypes';

/** Replies to a change hold only part of an account. */
export type FinancialAccount = Partial<FinancialAccountFragmentFragment> &
  Pick<FinancialAccountFragmentFragment, 'id' | 'isHidden'>;

export const FINANCIAL_PORTAL_PRODUCT_STATUSES = {
  PARTIAL_DATA_RETRIEVED: 'PARTIAL_DATA_RETRIEVED',
  DATA_RETRIEVED: 'DATA_RETRIEVED',
  RETRIEVAL_FAILED: 'RETRIEVAL_FAILED',
  RETRIEVAL_IN_PROGRESS: 'RETRIEVAL_IN_PROGRESS',
} as const;

const getSpecializedAccountType = ({ subtype, subtypeDetails }: FinancialAccount) =>
  (SPECIALIZED_ACCOUNT_TYPES as Partial<Record<string, SpecializedAccountType>>)[`${subtype}:${subtypeDetails}`];

/**
 * Searches the table backwards: among the classes listed for the account's type, the first whose
 * list holds the specialized type wins. A type that the table lacks gives undefined.
 */
const getAccountClass = (type?: string, specializedType?: SpecializedAccountType) => {
  const classes = Object.entries(ACCOUNT_CLASSES_BY_TYPE[type ?? ''] ?? {});
  const found = classes.find(([, types]) => types.some((one) => one === specializedType));
  return found?.[0] as QHFinancialAccountTypes | undefined;
};

/**
 * The result is read as a truth value too. Null means that transactions are still being fetched,
 * even if an earlier time is known; `true` marks a connection at rest that has no time, so that it
 * still counts as synced.
 */
const getTransactionsSyncTime = ({ financialPortal, transactionsSyncedAt }: FinancialAccount) => {
  const state = financialPortal?.transactionsState;
  const isRetrieving = state === 'RETRIEVAL_IN_PROGRESS' || state === 'PARTIAL_DATA_RETRIEVED';
  return financialPortal?.isActiveSync || isRetrieving ? null : transactionsSyncedAt || true;
};

export const convertFinancialAccountToYodleeAccount = (account: FinancialAccount): YodleeAccount => {
  const { type, financialPortal, currency } = account;
  // Needed twice below: for the class, and for the one sub-type field that matches the main type.
  // The other sub-type fields become null, which for INSURANCE means all five.
  const specializedType = getSpecializedAccountType(account);
  return {
    id: account.id,
    account_name: account.name,
    account_number_last_4: account.mask,
    account_status: account.status,
    balance: convertCentsAmountToDollarsAmount(account.balance),
    created_at: account.createdAt,
    currency,
    details_last_synced_at: account.updatedAt,
    extra_data: account.extra,
    is_active_sync: financialPortal?.accountsState === 'RETRIEVAL_IN_PROGRESS',
    is_non_usd: currency !== 'USD',
    last_refreshed: account.lastSyncedAt,
    last_synced_at: account.lastSyncedAt,
    provider_account_state_id: financialPortal?.id,
    provider_name: financialPortal?.marketplaceInstitution?.name,
    qh_enabled: !account.isHidden,
    qh_type: getAccountClass(type, specializedType),
    transactions_last_synced_at: getTransactionsSyncTime(account),
    yodlee_account_type: camelCase(type ?? ''),
    bank_account_type: type === 'BANK' ? specializedType : null,
    bill_account_type: type === 'BILL' ? specializedType : null,
    credit_account_type: type === 'CREDIT_CARD' ? specializedType : null,
    investment_account_type: type === 'INVESTMENT' ? specializedType : null,
    loan_account_type: type === 'LOAN' ? specializedType : null,
  };
};
