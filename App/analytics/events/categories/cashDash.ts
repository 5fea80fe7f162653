/*
 * Describes what can be reported about spending, bills and income, as a tree built at load from
 * shared value lists. Adding bills runs from LAUNCH_ADD_FLOW or VIEW_SUGGESTED_BILL over
 * STAGE_BILL to CREATE_BILLS, which holds totals only, so the details of a single bill are in
 * STAGE_BILL. EDIT_BILL requires its flags but not its values: a changed amount alone gives
 * hasEditedAmount true, the other flags false, and amount as the new value. A new due date has no
 * flag of its own. VIEW_CATEGORY accepts one value more than the transaction categories,
 * EverythingElseCategoryKey, which the month choice in TRANSACTIONS does not list.
 */
import {
  BILL_CATEGORIES,
  BILL_FREQUENCIES,
  BILL_SUBCATEGORIES,
  EverythingElseCategoryKey,
  TransactionCategoriesV2,
} from 'auth-tools/constants';
import {
  ACCOUNT_LINKING_ACCOUNT_SUBTYPES,
  ACCOUNT_LINKING_ACCOUNT_TYPES,
  ACCOUNT_LINKING_CTA_LOCATIONS,
  ACCOUNT_LINKING_DATA_SOURCES,
  ACCOUNT_LINKING_NET_WORTH_TYPES,
} from '@/constants/accountLinking';
import {
  ADD_BILLS_FLOW_ORIGIN_TYPES,
  BILLS_FEEDBACK_LOCATIONS,
  BILLS_SCREEN_TABS,
  SUGGESTED_BILL_ORIGIN_TYPES,
  VIEW_BILL_CTA_LOCATIONS,
  VIEW_UPCOMING_BILLS_CTA_LOCATIONS,
} from '@/constants/bills';
import {
  CASH_FLOW_LOCATIONS,
  DIRECTIONS,
  EDIT_INCOME_CTA_LOCATIONS,
  TOP_SPENDING_SCREEN_SEGMENT_KEYS,
  VIEW_MERCHANT_DETAILS_LOCATIONS,
  VIEW_SPENT_LOCATIONS,
  VIEW_TOP_SPENDING_LOCATIONS,
} from '@/constants/cashFlow';
import { PAGE_STATES } from '@/constants/screens';
import { each, event, optional, required } from '../defineEvent';

/**
 * What VIEWED_CARD and TOOK_ACTION both say about a card; the events for the stack as a whole
 * leave it out. The fields are optional, so a card that lacks a theme or a case can still be
 * reported. cardName is kept out because the two events differ on it: optional when a card is
 * seen, required when its link is followed. Both spread this object last, and in a spread the
 * later key wins, so an optional cardName added here would replace the required one in TOOK_ACTION
 * and loosen it without an error at that place.
 */
const takeaway = {
  cardTheme: optional('string'),
  cardSubTheme: optional('string'),
  cardTakeawayName: optional('string'),
  cardCase: optional('string'),
};

/** Spending, bills and income, on the cash flow screen and those behind it. The name is that of the screen before it. */
export const CASH_DASH = {
  MV_M: {
    DATE_CHANGE: event('Began to scrub along the monthly spending chart'),
    TOGGLE_DATE: event('Chose another range of the chart, such as "3M"', { dateToggle: required('string') }),
  },
  BILLS: {
    VIEWED_PAGE: event('Opened the bills', { pageState: required(PAGE_STATES) }),
    VIEW_UPCOMING_BILLS: event('Went to the upcoming bills', { from: required(VIEW_UPCOMING_BILLS_CTA_LOCATIONS) }),
    CHANGE_TAB: event('Switched between upcoming and all bills', { tab: required(BILLS_SCREEN_TABS) }),
    VIEW_BILL: event('Opened a bill', {
      from: required(VIEW_BILL_CTA_LOCATIONS),
      billId: required('string'),
      name: required('string'),
      amount: required('number'),
      frequency: required(BILL_FREQUENCIES),
      baseDueDate: required('string'),
      nextDueDate: optional('string'),
      category: optional(BILL_CATEGORIES),
      subcategory: optional(BILL_SUBCATEGORIES),
      biller: optional('string'),
    }),
    TOGGLE_PAID_BILLS: event('Showed or hid the paid bills of a month', {
      willShowPaidBills: required('boolean'),
      monthsFromNow: required('number'),
    }),
    LAUNCH_ADD_FLOW: event('Set out to add bills', { from: required(ADD_BILLS_FLOW_ORIGIN_TYPES) }),
    VIEW_SUGGESTED_BILL: event('Opened a bill that we suggest', {
      from: required(SUGGESTED_BILL_ORIGIN_TYPES),
      location: required(CASH_FLOW_LOCATIONS),
    }),
    STAGE_BILL: event('Put a suggested bill on the list of those to add', {
      billId: optional('string'),
      name: required('string'),
      amount: required('number'),
      frequency: required(BILL_FREQUENCIES),
      baseDueDate: required('string'),
      category: optional(BILL_CATEGORIES),
      subcategory: optional(BILL_SUBCATEGORIES),
      biller: optional('string'),
    }),
    CREATE_BILLS: event('Added the bills on the list', {
      numStagedBillsAdded: required('number'),
      avgMonthlyTotalBills: optional('number'),
      location: required(CASH_FLOW_LOCATIONS),
    }),
    SEND_FEEDBACK: event('Followed the link for questions in the explanation of bills', {
      from: required(BILLS_FEEDBACK_LOCATIONS),
    }),
    EDIT_BILL: event('Saved changes to a bill; values only of what changed', {
      billId: required('string'),
      name: optional('string'),
      amount: optional('number'),
      frequency: optional(BILL_FREQUENCIES),
      baseDueDate: optional('string'),
      nextDueDate: optional('string'),
      category: optional(BILL_CATEGORIES),
      subcategory: optional(BILL_SUBCATEGORIES),
      ...each(
        required('boolean'),
        'hasEditedName',
        'hasEditedAmount',
        'hasEditedFrequency',
        'hasEditedBaseDueDate',
        'hasEditedCategory',
        'hasEditedSubcategory',
      ),
    }),
    DELETE_BILL: event('Deleted a bill', { billId: required('string') }),
    RECATEGORIZE_BILL: event('Moved a bill to another category', {
      name: required('string'),
      billId: required('string'),
      prevCategory: required(BILL_CATEGORIES),
      prevSubcategory: optional(BILL_SUBCATEGORIES),
      newCategory: required(BILL_CATEGORIES),
      newSubcategory: optional(BILL_SUBCATEGORIES),
    }),
    TOGGLE_PAID_STATUS: event('Marked a bill as paid or unpaid', {
      name: required('string'),
      billId: required('string'),
      willMarkAsPaid: optional('boolean'),
    }),
  },
  LEFT_TO_SAVE: {
    VIEW_SPENT: event('Opened what was spent, from what is left to save', { from: required(VIEW_SPENT_LOCATIONS) }),
  },
  LINK_ACCOUNTS: event('Set out to link an account; the last four describe a home that the member reports', {
    ctaLocation: required(ACCOUNT_LINKING_CTA_LOCATIONS),
    nthYodleeAccount: optional('number'),
    section: optional('string'),
    accountType: optional(ACCOUNT_LINKING_ACCOUNT_TYPES),
    accountSubtype: optional(ACCOUNT_LINKING_ACCOUNT_SUBTYPES),
    netWorthType: optional(ACCOUNT_LINKING_NET_WORTH_TYPES),
    accountLinkDataSource: optional(ACCOUNT_LINKING_DATA_SOURCES),
  }),
  DISMISS_ACCOUNT_LINKING_CTA: event('Closed an invitation to link an account', {
    ctaLocation: required(ACCOUNT_LINKING_CTA_LOCATIONS),
  }),
  CATEGORY_SPEND: {
    VIEW_CATEGORY: event('Opened a category of the spending breakdown', {
      category: optional({ ...TransactionCategoriesV2, EverythingElseCategoryKey }),
    }),
  },
  EDIT_INCOME: event('Set out to change the monthly income', {
    monthlyIncome: required('number'),
    ctaLocation: required(EDIT_INCOME_CTA_LOCATIONS),
  }),
  HISTORY: {
    NET_SAVINGS: {
      SELECT_MONTH: event('Chose a month of the net savings chart'),
      TOGGLE_DATE: event('Chose another range of the net savings chart', { dateToggle: required('string') }),
    },
    TOP_SPENDING: {
      VIEWED: event('Opened the top categories and merchants', {
        from: optional(VIEW_TOP_SPENDING_LOCATIONS),
        tab: required(TOP_SPENDING_SCREEN_SEGMENT_KEYS),
        dateToggle: required('string'),
      }),
      TOGGLE_DATE: event('Chose another range for them', {
        dateToggle: required('string'),
        tab: required(TOP_SPENDING_SCREEN_SEGMENT_KEYS),
      }),
    },
    TRANSACTIONS: {
      SELECT_MONTH: event('Chose a month of the transactions chart: "Mar", and how long ago it is', {
        selectedMonth: required('string'),
        monthsAgo: required('number'),
        category: optional(TransactionCategoriesV2),
      }),
    },
    MERCHANT_DETAILS: {
      SELECT_MONTH: event("Chose a month of a merchant's chart", {
        selectedMonth: required('string'),
        monthsAgo: required('number'),
        merchantName: required('string'),
      }),
    },
  },
  INS_AND_OUTS: {
    VIEW_INCOME: event('Opened what came in this month'),
    VIEW_ALL_SPENDING: event('Opened what went out this month'),
  },
  TOP_MERCHANTS: {
    VIEW_MERCHANT_DETAILS: event('Opened one of the top merchants', {
      from: required(VIEW_MERCHANT_DETAILS_LOCATIONS),
      merchantName: required('string'),
      listRank: required('number'),
      sumAmount: required('number'),
    }),
  },
  TOP_TAKEAWAYS: {
    TOGGLED_SECTION: event('Opened or closed the stack of cards', { toggledToOpen: required('boolean') }),
    VIEWED_STACK: event('Saw the open stack', { totalCards: required('number') }),
    VIEWED_CARD: event('Saw a card of the stack', {
      stackRank: required('number'),
      cardName: optional('string'),
      ...takeaway,
    }),
    BROWSED_CARDS: event('Swiped through the stack', {
      direction: optional(DIRECTIONS),
      browsedToLastCard: required('boolean'),
    }),
    TOOK_ACTION: event('Followed the link on a card', {
      actionCopy: required('string'),
      actionTarget: required('string'),
      cardName: required('string'),
      ...takeaway,
    }),
  },
  RECENT_TRANSACTIONS: {
    SEE_ALL_TRANSACTIONS: event('Went on to all transactions'),
    VIEW_TRANSACTION: event('Opened a recent transaction', {
      merchant: required('string'),
      date: required('string'),
      amount: required('number'),
    }),
  },
};
