import { ADD_BILLS_FLOW_ORIGIN_TYPES } from '@/constants/bills';
import { EDIT_INCOME_CTA_LOCATIONS } from '@/constants/cashFlow';
import { PAGE_STATES } from '@/constants/screens';
import { event, optional, required } from '../defineEvent';

/** The cash flow screen itself, and the way to it. */
export const CASH_FLOW = {
  VIEWED_PAGE: event('Opened the cash flow', { pageState: required(PAGE_STATES) }),
  CASH_FLOW_HISTORY: {
    SELECT_MONTH: event('Chose a month of the history; "remaining" was left over in it', {
      selectedMonth: required('string'),
      monthsAgo: required('number'),
      remaining: required('number'),
    }),
  },
  FTUE: {
    LOADING_PAGE: { SKIP: event('Did not wait for the first transactions') },
    STOP_LINKING_CANCEL_PRESSED: event('Was asked whether to stop linking, and went on'),
    STOP_LINKING_CONFIRM_PRESSED: event('Was asked whether to stop linking, and stopped'),
  },
  EDIT_INCOME: {
    VIEWED_PAGE: event('Opened the form for the income', {
      isProjectionAvailable: required('boolean'),
      location: optional(EDIT_INCOME_CTA_LOCATIONS),
    }),
  },
  BILLS: {
    ADD_BILLS: { VIEWED_PAGE: event('Opened the form for new bills', { from: optional(ADD_BILLS_FLOW_ORIGIN_TYPES) }) },
  },
};
