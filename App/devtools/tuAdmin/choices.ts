import { type Mutator, recipes, TradelineFields } from './recipes';

export const MutationGroups = {
  CreditScore: 'Credit Score',
  AccountStatusTypesUtilization: 'Account Status, Types, and Utilization',
  Inquiries: 'Inquiries',
} as const;

/** The settings of the override QA_CRUD, in the order in which they are applied. */
export const TU_ADMIN_PROPERTY_NAME = {
  MIX_OF_ACCOUNTS: 'MIX_OF_ACCOUNTS',
  CREDIT_SCORE: MutationGroups.CreditScore,
  ACCOUNT_STATUS_TYPE_UTILIZTION: MutationGroups.AccountStatusTypesUtilization,
  INQUIRIES: MutationGroups.Inquiries,
} as const;

/** The ends of the range, and both sides of each border between two categories. */
const SCORES = [300, 301, 629, 630, 631, 689, 690, 691, 719, 720, 721, 850];

const { INSTALLMENT, REVOLVING } = TradelineFields.ACCOUNT_TYPE;

/** What a tester can choose in each group. The values are stored on devices, so their spelling stays. */
export const TU_ADMIN_OVERRIDE_PROPERTY_MAPPING: Record<
  (typeof MutationGroups)[keyof typeof MutationGroups],
  { value: string; mutator: Mutator }[]
> = {
  [MutationGroups.CreditScore]: SCORES.map((score) => ({ value: String(score), mutator: recipes.creditScoreX(score) })),
  [MutationGroups.AccountStatusTypesUtilization]: [
    { value: 'delinquent-account', mutator: recipes.delinquentAccount },
    { value: 'low-utilization', mutator: recipes.creditUtilizationLimitToX(0.01) },
    { value: 'utilitization-over-30pct', mutator: recipes.creditUtilizationOverX(0.31) },
    { value: 'only-installment-accounts', mutator: recipes.mixOfAccountsOnlyX(INSTALLMENT) },
    { value: 'only-revolving-accounts', mutator: recipes.mixOfAccountsOnlyX(REVOLVING) },
  ],
  [MutationGroups.Inquiries]: [
    { value: 'no-hard-inqueries', mutator: recipes.hardInquiriesX(0) },
    { value: 'exactly-1-hard-inquiry', mutator: recipes.hardInquiriesX(1) },
    { value: 'at-least-1-hard-inquery', mutator: recipes.hardInquiriesX(1, false) },
    { value: 'at-least-3-hard-inqueries', mutator: recipes.hardInquiriesX(3, false) },
  ],
};

export const TU_ADMIN_MUTATIONS_LAST_STEP = recipes.augmentForUpdate;
