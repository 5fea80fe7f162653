import { event } from '../defineEvent';

/** The negotiation of a bill. */
export const BILLSHARK = {
  BILL_INFO: { VIEWED_PAGE: event('Opened the form for the bill') },
  CONFIRMATION: { VIEWED_PAGE: event('Saw that the bill was handed in') },
  EXPECTED_SAVINGS: { VIEWED_PAGE: event('Saw what a negotiation may save') },
  HOW_IT_WORKS: { VIEWED_PAGE: event('Opened the explanation') },
};
