import type { Day } from 'auth-tools/days';
import { isTransactionPending, isTransactionPosted } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import dayjs from 'dayjs';
import { weakMapMemoize } from 'reselect';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import type { TransactionsSection } from '../public/TransactionsList';

/** Formatting is the slow part of grouping, and each new page would repeat it for all days before. */
const getDayTitle = weakMapMemoize((day: Day) => dayjs(day).format(ABBREV_FULL_DATE_FORMAT));

/** What is pending, then a section for each day, in the order of the list. */
export function groupTransactions(transactions: readonly YodleeTransaction[]): TransactionsSection[] {
  const pending = transactions.filter(isTransactionPending);
  const days = new Map<Day, YodleeTransaction[]>();
  for (const transaction of transactions.filter(isTransactionPosted)) {
    const ofDay = days.get(transaction.date);
    if (ofDay) ofDay.push(transaction);
    else days.set(transaction.date, [transaction]);
  }
  return [
    ...(pending.length > 0 ? [{ key: 'pending', title: t('pending'), data: pending }] : []),
    ...[...days].map(([day, data]) => ({ key: day, title: getDayTitle(day), sectionName: day, data })),
  ].map((section, sectionIndex) => ({ ...section, sectionIndex }));
}
