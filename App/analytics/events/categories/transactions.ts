import { TransactionCategoriesV2 } from 'auth-tools/constants';
import { PAGE_STATES } from '@/constants/screens';
import {
  TRANSACTION_RECATEGORIZATION_LOCATIONS,
  TRANSACTION_RECATEGORIZATION_TYPES,
  TRANSACTIONS_FILTERS,
} from '@/constants/transactions';
import { each, event, required } from '../defineEvent';

/** The transactions of linked accounts. */
export const TRANSACTIONS = {
  RECATEGORIZE: event('Moved one transaction, or all like it, to another category', {
    transactionId: required('string'),
    type: required(TRANSACTION_RECATEGORIZATION_TYPES),
    prevCategory: required(TransactionCategoriesV2),
    newCategory: required(TransactionCategoriesV2),
    merchantName: required('string'),
    from: required(TRANSACTION_RECATEGORIZATION_LOCATIONS),
  }),
  CHANGE_VIEW_FILTER: event('Chose which category is listed', {
    prevCategory: required(TRANSACTIONS_FILTERS),
    newCategory: required(TRANSACTIONS_FILTERS),
  }),
  VIEWED_PAGE: event('Opened the transactions', {
    pageState: required(PAGE_STATES),
    filter: required(TRANSACTIONS_FILTERS),
  }),
  TRANSACTION_DETAILS: { VIEWED_PAGE: event('Opened a transaction'), EDIT_TRANSACTION: event('Set out to change it') },
  EDIT_TRANSACTION: {
    VIEWED_PAGE: event('Saw the form with the transaction'),
    EDIT_SAVED: event('Saved the changes'),
    DELETE_TRANSACTION: event('Set out to delete the transaction'),
    DELETE_CONFIRMED: event('Deleted the transaction'),
    CANCEL_EDIT_CONFIRMED: event('Dropped the changes'),
  },
  ADD_TRANSACTION: {
    LINK_CLICKED: event('Set out to add a transaction'),
    ACTION_SHEET_LINK_CLICKED: event("Set out to add one from the cash flow's menu"),
    VIEWED_PAGE: event('Saw the empty form'),
    SAVED: event('Added the transaction'),
  },
  UPDATED_TRANSACTION_VISIBILITY: event('Hid a transaction, or showed it again', {
    isHidden: required('boolean'),
    category: required(TransactionCategoriesV2),
    ...each(
      required('string'),
      'accountId',
      'accountType',
      'transactionDate',
      'transactionId',
      'transactionBaseType',
      'transactionStatus',
    ),
  }),
};
