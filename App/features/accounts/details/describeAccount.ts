/*
 * Derives the type text and the analytics attributes that linked and hand-entered accounts share.
 * The text comes from the category mapping, the attributes from the account's own fields and the
 * category helper. Days since the last update are whole and rounded down, so 36 hours count as 1,
 * and without an update time they are undefined.
 */
import dayjs from 'dayjs';
import { getFinancialAccountSubcategoryFdpMapping, UserFinancialAccountCategoryLabel } from 'net-worth-cache';
import { getCategoryAttributes } from '@/features/netWorth/public/getCategoryAttributes';
import { snakeCase } from '@/formatters/letterCase';
import type { GetFinancialAccountByIdQuery } from '@/graphql/generated/operations';
import { t } from '@/i18n';

export type LinkedAccount = NonNullable<GetFinancialAccountByIdQuery['financialAccountById']>;
/**
 * Names just the fields needed here, so the results of two different queries fit.
 */
type Account = Pick<LinkedAccount, 'id' | 'name' | 'type' | 'subtype' | 'subtypeDetails' | 'updatedAt'>;

/** "Cash account (Checking)", but "Credit card" only once. */
export const getAccountTypeText = (account: Account) => {
  const kind = getFinancialAccountSubcategoryFdpMapping(account);
  if (!kind) return t('unknown');
  const category = UserFinancialAccountCategoryLabel[kind.category];
  // The short label wins where the mapping has one.
  const subcategory = kind.shortLabel ?? kind.label;
  return category === subcategory ? category : `${category} (${subcategory})`;
};

/** What the impression of any account's details says about it. */
export const getAccountAttributes = (account: Account) => ({
  account_id: account.id,
  // Some banks give none.
  account_name: snakeCase(account.name ?? ''),
  display_type: 'full_screen',
  days_since_last_update: account.updatedAt ? dayjs().diff(account.updatedAt, 'day') : undefined,
  ...getCategoryAttributes(account),
});
