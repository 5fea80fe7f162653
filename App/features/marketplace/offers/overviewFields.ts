/** The keys under which the rows about an offer are collected. */
export const CREDIT_CARDS_OVERVIEW_FIELDS = {
  PURCHASE_INTRO_TIME: 'purchase_intro_time',
  REGULAR_APR: 'regular_apr',
  GOOD_TO_KNOW: 'good_to_know',
  ANNUAL_FEE: 'annual_fee',
  REWARD_DETAILS: 'reward_details',
  PERCENT_INTRO_BALANCE: 'percent_intro_balance',
  BALANCE_TRANSFER_FEE: 'balance_transfer_fee',
  FOREIGN_TRANSACTION_FEE: 'foreign_transaction_fee',
  LATE_FEE: 'late_fee',
} as const;

/**
 * The same kind of keys for bank products. Two values can't be derived from their names:
 * GOOD_TO_KNOW is 'banking_good_to_know', which keeps it apart from the 'good_to_know' of the
 * cards, and MINIMUM_BONUS_BALANCE is 'balance_to_get_bonus'. Look a key up here instead of
 * lowercasing its name.
 */
export const BANKING_OVERVIEW_FIELDS = {
  APY: 'apy',
  BONUS_OFFER: 'bonus_offer',
  CD_DEPOSIT_TERM: 'cd_deposit_term',
  FEE_ATM: 'fee_atm',
  FEE_BALANCE_TO_AVOID: 'fee_balance_to_avoid',
  FEE_EARLY_CLOSURE: 'fee_early_closure',
  FEE_MONTHLY: 'fee_monthly',
  FEE_OVERDRAFT_DETAIL: 'fee_overdraft_detail',
  FEE_OVERDRAFT: 'fee_overdraft',
  GOOD_TO_KNOW: 'banking_good_to_know',
  MINIMUM_BALANCE: 'minimum_balance',
  MINIMUM_BONUS_BALANCE: 'balance_to_get_bonus',
} as const;
