/**
 * Holds the length limit of a bill's name and the fixed strings that bill events report, such as
 * the shown tab or the place where a flow began. `as const` makes each value a literal type, but
 * nothing freezes the tables at run time.
 */
export const BILL_NAME_MAX_LENGTH = 50;

// Bills as their events name them.

export const BILLS_SCREEN_TABS = {
  ALL_BILLS: 'AllBills',
  UPCOMING_BILLS: 'UpcomingBills',
} as const;

export const ADD_BILLS_FLOW_ORIGIN_TYPES = {
  BILLS_EMPTY_STATE_CTA: 'BillsEmptyStateCTA',
  CASH_FLOW_FTUE: 'CashFlowFTUE',
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
  UPCOMING_BILLS_SCREEN: 'UpcomingBillsScreen',
  NO_UPCOMING_BILLS_CTA: 'NoUpcomingBillsCTA',
  PLUS_BUTTON: 'PlusButton',
  ALL_BILLS_LIST_ADD_CELL: 'AllBillsListAddCell',
} as const;

export const SUGGESTED_BILL_ORIGIN_TYPES = {
  SCRATCH: 'Scratch',
  EXISTING_TRANSACTION: 'ExistingTransaction',
  SCRATCH_DUMMY_BILL: 'ScratchDummyBill',
} as const;

/**
 * 'UpcomingBillsTile' stands in three of these tables as separate entries, so renaming it in one
 * leaves the events of the others unchanged.
 */
export const VIEW_BILL_CTA_LOCATIONS = {
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
  UPCOMING_BILLS_DETAILS: 'UpcomingBillsDetails',
  ALL_BILLS: 'AllBills',
} as const;

export const VIEW_UPCOMING_BILLS_CTA_LOCATIONS = {
  LEFT_TO_SAVE_OR_SPEND: 'LeftToSaveOrSpend',
  LEFT_TO_SAVE_OR_SPEND_DETAILS: 'LeftToSaveOrSpendDetails',
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
} as const;

export const BILLS_FEEDBACK_LOCATIONS = {
  HOW_IT_WORKS_PART_1: 'HowItWorksPart1',
  HOW_IT_WORKS_PART_2: 'HowItWorksPart2',
  HOW_IT_WORKS_PART_3: 'HowItWorksPart3',
} as const;
