import { TransactionCategories, TransactionCategoriesV2 } from 'auth-tools/linkedAccounts';

const legacyCategories = Object.values(TransactionCategories);
const categories = Object.values(TransactionCategoriesV2);

/** Old links name categories of either generation, in either case. */
export const ALL_POSSIBLE_TRANSACTION_CATEGORIES = [
  ...new Set<string>([
    ...legacyCategories,
    ...legacyCategories.map((category) => category.toUpperCase()),
    ...categories,
    ...categories.map((category) => category.toLowerCase()),
  ]),
];

/** The lists of credit cards in the marketplace. */
export const CREDIT_CARDS_MARKET_CATEGORIES = {
  TOP_PICKS: 'MonthlyBest',
  REWARDS: 'rewards',
  TRAVEL: 'noForeignTrans',
  BALANCE_TRANSFER: 'balanceTransfer',
  CASH_BACK: 'cashBack',
  LOW_INTEREST: 'lowInterest',
  STUDENT: 'college',
  BUILDING_CREDIT: 'noCredit',
  SMALL_BUSINESS: 'smallBusiness',
  AVG_CREDIT: 'faircredit',
} as const;
