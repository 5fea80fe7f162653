import { shouldUpdateTransactionCategoryForMerchantName } from '../../linkedAccounts';
import type { TransactionsState, YodleeTransaction } from '../../types';
import { addTransactionsToBucket, changeBuckets, modifyTransactions, removeTransactions } from './buckets';

/** Gives transactions other categories. They leave the lists of their old ones for those of the new, as far as loaded. */
export function moveTransactions(
  state: TransactionsState,
  isMeant: (transaction: YodleeTransaction) => boolean,
  modify: (transaction: YodleeTransaction) => YodleeTransaction,
) {
  const moved = Object.values(state.buckets.category)
    .flatMap(({ transactions }) => transactions.filter(isMeant))
    .map(modify);
  const without = changeBuckets(state, (bucket, key) =>
    key === 'category' ? removeTransactions(bucket, isMeant) : bucket,
  );
  return changeBuckets(modifyTransactions(without, isMeant, modify), (bucket, key, category) => {
    const arriving = key === 'category' ? moved.filter((one) => one.category === category) : [];
    return arriving.length > 0 ? addTransactionsToBucket(bucket, arriving) : bucket;
  });
}

interface Rule {
  transactionId: string;
  canonicalMerchantName: string;
  category: string;
}

/** Puts all of a merchant into one category, except what the member has sorted by hand. */
export const applyMerchantCategoryRule = (state: TransactionsState, rule: Rule) =>
  moveTransactions(
    state,
    (one) => shouldUpdateTransactionCategoryForMerchantName(one, rule.transactionId, rule.canonicalMerchantName),
    (one) => ({
      ...one,
      category: rule.category,
      category_override: null,
      previousCategory: one.category,
      previousCategoryOverride: one.category_override,
    }),
  );

/** Other rules for the same category, and pages that came in meanwhile, stay as they are. */
export const undoMerchantCategoryRule = (state: TransactionsState, rule: Rule) =>
  moveTransactions(
    state,
    (one) =>
      shouldUpdateTransactionCategoryForMerchantName(one, rule.transactionId, rule.canonicalMerchantName) &&
      one.category === rule.category &&
      one.previousCategory !== undefined,
    ({ previousCategory, previousCategoryOverride, ...one }) => ({
      ...one,
      category: previousCategory,
      category_override: previousCategoryOverride,
    }),
  );
