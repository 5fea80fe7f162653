/*
 * Declares the events around net worth: its summary, the home and its value, linked and manually
 * added accounts, and the history graph. Properties with a fixed vocabulary take their values from
 * imported constants, two of them through lists worked out here first; others, such as the graph's
 * state and period, are plain strings. Starting, confirming and cancelling are separate events, so
 * an abandoned change can be told from a finished one. Nothing here enforces their order; that is
 * up to the callers. Property names are part of the reported data, including the snake case ones
 * of LINKED_ACCOUNT_CHECKLIST.
 */
import {
  UserCashSubcategory,
  UserCreditCardSubcategory,
  UserFinancialAccountCategory,
  UserInvestmentSubcategory,
  UserLoanSubcategory,
  UserRetirementSubcategory,
} from '@/constants/accounts';
import {
  NET_WORTH_MANUAL_PROPERTY_TYPES,
  NetWorthAddressScreenPageState,
  NetWorthBreakdownItems,
  NetWorthConfirmHomeValueScreenCtaTypes,
} from '@/constants/netWorth';
import { PAGE_STATES } from '@/constants/screens';
import { NetWorthRealAssetTypeEnum } from '@/graphql/generated/schema';
import { event, optional, required } from '../defineEvent';
import { inLowerCase } from '../inLowerCase';

/**
 * Used by both the linked and the manual account events, so the two accept the same categories.
 * The rule is built from the result of inLowerCase, not from the enum itself, and callers have to
 * report values in that form. NetWorthRealAssetTypeEnum, by contrast, is handed to required()
 * unconverted.
 */
const ACCOUNT_CATEGORIES = inLowerCase(UserFinancialAccountCategory);
/**
 * Joins the subcategories of five enums into one list, because an event reports a subcategory
 * without saying which enum it belongs to. If inLowerCase returns an array for each enum, flatMap
 * yields one flat list where map would yield five nested ones. It does not remove duplicates, so a
 * value found in two enums stays in twice. flatMap also passes the index and the whole array as
 * further arguments: giving inLowerCase an optional second parameter would make it receive 0 to 4
 * here.
 */
const ACCOUNT_SUBCATEGORIES = [
  UserCashSubcategory,
  UserCreditCardSubcategory,
  UserInvestmentSubcategory,
  UserLoanSubcategory,
  UserRetirementSubcategory,
].flatMap(inLowerCase);

/** Net worth: accounts, home, other assets and their history. */
export const NET_WORTH = {
  VIEWED_PAGE: event('Opened the net worth', { pageState: required(PAGE_STATES) }),
  BROWSED_CAROUSEL: event('Swiped to another part of the summary', { carouselCard: required(NetWorthBreakdownItems) }),
  HOME_VALUE: {
    UNLINK_START: event('Set out to remove the home'),
    UNLINK_CONFIRM: event('Removed the home'),
    ADDRESS: {
      VIEWED_PAGE: event('Opened the address form, empty or filled in from the credit report', {
        pageState: required(NetWorthAddressScreenPageState),
      }),
      VIEW_HOME_VALUE_START: event('Asked for the value of an address'),
      VIEW_HOME_VALUE_FAILURE: event('No value was found for the address', { errorType: required('string') }),
    },
    ADDRESS_OPTIONS: { VIEWED_PAGE: event('Was asked which of several addresses it is') },
    ERROR: {
      VIEWED_PAGE: event('Saw why there is no value', { errorType: optional('string') }),
      PRIMARY_CTA_PRESS: event('Pressed the first button there', { errorType: optional('string') }),
      SECONDARY_CTA_PRESS: event('Pressed the second button there', { errorType: optional('string') }),
    },
    CONFIRM_VALUE: {
      FINISH_CTA: event('Added the home with its value', { cta: required(NetWorthConfirmHomeValueScreenCtaTypes) }),
    },
  },
  ACCOUNT_DETAILS: {
    EDIT_ACCOUNT: event('Set out to change a linked account'),
    CONFIRM_CHANGES: event('Saved the changes'),
    CANCEL_CHANGES: event('Dropped the changes'),
    EDIT_ACCOUNT_CATEGORY: event('Changed the category', { accountCategory: required(ACCOUNT_CATEGORIES) }),
    EDIT_ACCOUNT_SUBCATEGORY: event('Changed the subcategory', { accountSubcategory: required(ACCOUNT_SUBCATEGORIES) }),
  },
  MANUAL_ACCOUNT: {
    DELETE_START: event('Set out to delete an asset that the member added', {
      assetType: required(NetWorthRealAssetTypeEnum),
    }),
    DELETE_CONFIRM: event('Deleted the asset'),
    EDIT_DETAILS: event('Set out to change an asset', { assetType: required(NetWorthRealAssetTypeEnum) }),
    SAVE_ACCOUNT: event('Saved a new or changed asset'),
  },
  MANUAL_ACCOUNT_DETAILS: {
    EDIT_ACCOUNT: event('Set out to change an account that the member added'),
    EDIT_ACCOUNT_CATEGORY: event('Chose its category', { accountCategory: required(ACCOUNT_CATEGORIES) }),
    EDIT_ACCOUNT_SUBCATEGORY: event('Chose its subcategory', { accountSubcategory: required(ACCOUNT_SUBCATEGORIES) }),
    CANCEL_CHANGES: event('Dropped the changes'),
  },
  HIDE_ACCOUNT_PROMO_VIEWED: event('Saw the hint that accounts can be hidden'),
  HIDE_ACCOUNT_PROMO_DISMISSED: event('Closed the hint'),
  SAVING_RECS: { VIEWED_PAGE: event('Opened what we recommend for saving', { pageState: required(PAGE_STATES) }) },
  MANUAL_REPORT: {
    SELECT_TYPE: event('Chose what kind of asset to add', { type: required(NET_WORTH_MANUAL_PROPERTY_TYPES) }),
  },
  HISTORY_GRAPH: {
    VIEWED_PAGE: event('Saw the history', {
      graphState: required('string'),
      netWorthCategory: required('string'),
      timePeriodSelection: required('string'),
    }),
    CHANGE_DATE: event('Chose another range of the history', { dateSelected: required('string') }),
    CATEGORY_UPDATED: event('Chose what the history shows', { netWorthCategory: required('string') }),
  },
  LINKED_ACCOUNT_CHECKLIST: {
    VIEWED_PAGE: event('Saw which kinds of account are still to be linked', {
      core_account_types_linked: required('number'),
      module_state: required('string'),
    }),
  },
  GHOST_CTA: {
    DISMISS_CTA: {
      PRESSED: event('Set out to close the place held for an account not yet linked', {
        accountType: required('string'),
      }),
      GO_BACK: event('Kept that place', { accountType: required('string') }),
      CONFIRMED: event('Closed that place', { accountType: required('string') }),
    },
  },
};
