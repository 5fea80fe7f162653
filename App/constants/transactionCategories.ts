/*
 * Holds lookup tables for showing transactions and linked institutions: category pictures and
 * colours, provider logos, the aggregator's codes and the first contents of test login forms.
 * Everything is built once, when the module loads, so translated names and environment values are
 * fixed from then on. Small helpers build the logo pairs and the login forms, and the tables are
 * then read by category, account type or provider id. Provider ids tie several tables together, so
 * an id has to be written the same way in each.
 */
import * as categories from '@/Images/categories';
import { visibilityOff } from '@/Images/globalIcons';
import * as institutions from '@/Images/institutions';
import type { Picture } from '@/Images/picture';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import type { TransactionCategoriesV2 } from './enums';
import { environment } from './environment';

/**
 * Needed before the visuals table, which reads these tokens while the module loads. A category
 * mixes tokens with its own hex colours, so a change of theme reaches only the token ones.
 */
const { colors } = DesignTokens;

/**
 * The visuals table is a Record over this union, so a category added to the union stops the build
 * until it has an entry there.
 */
export type TransactionCategory = TransactionCategoriesV2;

/**
 * One shape serves real categories and the two extra entries, which is why several fields are
 * optional.
 */
export interface CategoryVisuals {
  /**
   * Absent on EVERYTHING_ELSE and "hidden", which are not transaction categories. Elsewhere it
   * repeats the entry's key; the type accepts any category here, so the match has to be kept by
   * hand.
   */
  id?: TransactionCategory;
  /**
   * Already translated text, not a key. The "hidden" entry has none, and its type leaves the field
   * out.
   */
  name: string;
  image: Picture;
  color: string;
  /**
   * EVERYTHING_ELSE has none, so code that takes any entry must cope with undefined.
   */
  backgroundColor?: string;
  /**
   * Missing on TRANSFERS as well as on EVERYTHING_ELSE and "hidden", so even a real category may
   * lack it.
   */
  highlightedColor?: string;
}

/** How a category looks wherever it is shown; "hidden" is for a transaction that the member hid. */
export const TRANSACTION_CATEGORY_VISUALS: Readonly<
  Record<TransactionCategory | 'EVERYTHING_ELSE', CategoryVisuals> & { hidden: Omit<CategoryVisuals, 'name'> }
> = {
  ENTERTAINMENT: {
    id: 'ENTERTAINMENT',
    name: t('entertainment'),
    image: categories.entertainment,
    color: '#F18D54',
    backgroundColor: '#FCECE3',
    highlightedColor: '#D8743B',
  },
  FEES: {
    id: 'FEES',
    name: t('fees'),
    image: categories.fees,
    color: '#D66650',
    backgroundColor: '#FAE3DE',
    highlightedColor: '#BD4D37',
  },
  GROCERIES: {
    id: 'GROCERIES',
    name: t('groceries'),
    image: categories.groceries,
    color: '#417F80',
    backgroundColor: '#E1F0F0',
    highlightedColor: '#286667',
  },
  HEALTH: {
    id: 'HEALTH',
    name: t('health'),
    image: categories.health,
    color: '#FF8080',
    backgroundColor: colors['red-lightest'],
    highlightedColor: '#E66767',
  },
  HOUSING: {
    id: 'HOUSING',
    name: t('rentOrMortgage'),
    image: categories.housing,
    color: colors.blue,
    backgroundColor: colors['blue-lightest'],
    highlightedColor: colors['blue-dark'],
  },
  INCOME: {
    id: 'INCOME',
    name: t('income'),
    image: categories.income,
    color: colors['green-light'],
    backgroundColor: '#E3F9F1',
    highlightedColor: '#27946E',
  },
  OTHER: {
    id: 'OTHER',
    name: t('other'),
    image: categories.other,
    color: '#8F6BB3',
    backgroundColor: '#ECE4F5',
    highlightedColor: '#76529A',
  },
  RESTAURANTS: {
    id: 'RESTAURANTS',
    name: t('restaurants'),
    image: categories.restaurants,
    color: '#FDB72e',
    backgroundColor: colors['yellow-lightest'],
    highlightedColor: '#E49E15',
  },
  SHOPPING: {
    id: 'SHOPPING',
    name: t('shopping'),
    image: categories.shopping,
    color: '#5B4BAD',
    backgroundColor: '#EBE8FA',
    highlightedColor: '#423294',
  },
  TRANSPORT: {
    id: 'TRANSPORT',
    name: t('transportation'),
    image: categories.transportation,
    color: colors['blue-dark'],
    backgroundColor: colors['blue-lightest'],
    highlightedColor: '#3B4A34',
  },
  TRAVEL: {
    id: 'TRAVEL',
    name: t('travel'),
    image: categories.travel,
    color: '#B05884',
    backgroundColor: '#F7E6EF',
    highlightedColor: '#973F6B',
  },
  TRANSFERS: {
    id: 'TRANSFERS',
    name: t('transfers'),
    image: categories.transfers,
    color: '#54634D',
    backgroundColor: '#EBF0E9',
  },
  UTILITIES: {
    id: 'UTILITIES',
    name: t('utilities'),
    image: categories.utilities,
    color: '#B18C60',
    backgroundColor: '#F2E7DA',
    highlightedColor: '#987347',
  },
  EVERYTHING_ELSE: {
    name: t('everythingElse'),
    image: categories.everythingElse,
    color: colors['neutral-light'],
  },
  hidden: {
    image: visibilityOff,
    color: colors['neutral-darker'],
    backgroundColor: colors['neutral-lightest'],
  },
};

/**
 * The same picture as the overview's default below, but a separate constant: changing one leaves
 * the other as it is.
 */
export const DEFAULT_PROVIDER_LOGO = institutions.genericBank;
export const DEFAULT_OVERVIEW_PROVIDER_LOGO = institutions.genericBank;
/**
 * The grey counterpart of the generic bank picture.
 */
export const DEFAULT_OVERVIEW_PROVIDER_LOGO_GREY = institutions.genericBankGrey;

/**
 * Keyed by type of account, not by provider. Personal loans, mortgages and student loans share one
 * picture, and there is no entry for other types.
 */
export const DEFAULT_OVERVIEW_PROVIDER_LOGO_BY_TYPE = {
  BANKING: institutions.genericBank,
  CREDIT_CARDS: institutions.genericCreditCard,
  INVESTMENT_ACCOUNTS: institutions.genericInvestment,
  PERSONAL_LOANS: institutions.genericLoan,
  MORTGAGES: institutions.genericLoan,
  STUDENT_LOANS: institutions.genericLoan,
} as const;

/**
 * Both pictures are required, so code that has found a provider's entry can use either without a
 * check.
 */
interface ProviderLogo {
  normal: Picture;
  square: Picture;
}

/**
 * The square logo is made from the same name unless a second one is given. 'SoFi' serves for both
 * of its pictures, while TD Ameritrade passes 'TD Bank' and so gets its square logo from the name
 * that provider 4132 uses.
 */
const logosOf = (name: string, squareName = name): ProviderLogo => ({
  normal: institutions.nameLogo(name),
  square: institutions.initialsLogo(squareName),
});

/** For institutions that have no square logo. */
function wideLogoOf(name: string): ProviderLogo {
  // Made once and used for both fields, so `square` is the very same wide picture and a square
  // frame has to allow for its shape.
  const normal = institutions.nameLogo(name);
  return { normal, square: normal };
}

/** By the aggregator's provider id. */
export const PROVIDER_LOGOS: Partial<Record<string | number, ProviderLogo>> = {
  291: logosOf('TD Ameritrade', 'TD Bank'),
  17654: logosOf('loanDepot'),
  9640: wideLogoOf('Freedom Mortgage'),
  9877: wideLogoOf('AES'),
  3589: logosOf('Sallie Mae'),
  14229: logosOf('FedLoan'),
  17647: logosOf('Wealthfront'),
  21576: logosOf('SoFi'),
  744: logosOf('E*TRADE'),
  16107: logosOf('Betterment'),
  3357: logosOf('Navy Federal'),
  3646: logosOf('Capital One'),
  2162: logosOf('PNC'),
  643: logosOf('Chase'),
  5: logosOf('Wells Fargo'),
  1603: logosOf('Citibank'),
  2852: logosOf('Bank of America'),
  4132: logosOf('TD Bank'),
  524: logosOf('U.S. Bank'),
  3278: logosOf('USAA'),
  12: logosOf('American Express'),
  19632: logosOf('Navient'),
  7616: logosOf('Nelnet'),
  12984: logosOf('MOHELA'),
  16439: logosOf('EdFinancial'),
  4391: logosOf('Great Lakes'),
  12944: logosOf('LightStream'),
  13141: logosOf('Discover Financial'),
  20509: logosOf('Upstart'),
  9749: logosOf('Prosper'),
  15146: logosOf('OneMain'),
  12171: logosOf('LendingClub'),
  20099: logosOf('Avant'),
  3584: logosOf('CitiMortgage'),
  15730: logosOf('Quicken Loans'),
  492: logosOf('Fidelity'),
  98: logosOf('Vanguard'),
  21: logosOf('Charles Schwab'),
  11: logosOf('Discover'),
};

/** Keys of `PROVIDER_LOGOS` and of the aggregator's other lists. */
export const CHASE_PROVIDER_ID = 643;
/**
 * Finds the Capital One logos in the table above.
 */
export const CAPITAL_ONE_ID = 3646;
/**
 * Finds the entry named 'Discover'; 'Discover Financial' is a separate provider under 13141.
 */
export const DISCOVER_CARD_PROVIDER_ID = 11;
/**
 * PROVIDER_LOGOS has no entry under this id, so a lookup there gives undefined and needs a default
 * such as DEFAULT_PROVIDER_LOGO.
 */
export const RADIUS_PROVIDER_ID = 14672;

/**
 * Lower-case strings, not to be compared with the numeric codes in YODLEE_RESPONSES.
 */
export const YODLEE_ACCOUNT_STATUSES = { LOADING: 'loading', ERROR: 'error' } as const;
export const YODLEE_PROVIDER_SECURITY_REQUIREMENTS = { PHONE_VERIFICATION: 'phone_verification' } as const;

/** Of the accounts that a member chooses from, when only some kinds will do. */
export const ACCOUNT_SELECTION_TYPES = {
  SAVINGS: 'SAVINGS',
  CHECKING: 'CHECKING',
  INELIGIBLE: 'INELIGIBLE',
} as const;

/** The aggregator's codes for the state of a linked institution. */
export const YODLEE_RESPONSES = {
  NO_CONNECTION: 401,
  STATUS_LOGIN_FAILED: 402,
  INTERNAL_ERROR: 403,
  LOST_REQUEST: 404,
  STATUS_USER_ABORTED_REQUEST: 405,
  STATUS_PASSWORD_EXPIRED: 406,
  STATUS_ACCOUNT_LOCKED: 407,
  DATA_EXPECTED: 408,
  STATUS_SITE_UNAVAILABLE: 409,
  STATUS_SITE_APPLICATION_ERROR: 412,
  STATUS_NO_ACCT_FOUND: 414,
  STATUS_SITE_TERMINATED_SESSION: 415,
  STATUS_UNSUPPORTED_LANGUAGE_ERROR: 421,
  STATUS_ACCOUNT_CANCELED: 422,
  STATUS_ACCT_INFO_UNAVAILABLE: 423,
  STATUS_SITE_DOWN_FOR_MAINTENANCE: 424,
  STATUS_SPLASH_PAGE_EXCEPTION: 427,
  STATUS_TERMS_AND_CONDITIONS_EXCEPTION: 428,
  STATUS_UPDATE_INFORMATION_EXCEPTION: 429,
  STATUS_SITE_NOT_SUPPORTED: 430,
  MULTIPLE_ERROR: 504,
  STATUS_SITE_CURRENTLY_NOT_SUPPORTED: 505,
  NEW_LOGIN_INFO_REQUIRED_FOR_SITE: 506,
  BETA_SITE_WORK_IN_PROGRESS: 507,
  INSTANT_REQUEST_TIMEDOUT: 508,
  GENERAL_EXCEPTION_WHILE_GATHERING_MFA_DATA: 517,
  NEW_MFA_INFO_REQUIRED_FOR_AGENTS: 518,
  MFA_INFO_NOT_PROVIDED_TO_YODLEE_BY_USER_FOR_AGENTS: 519,
  MFA_INFO_MISMATCH_FOR_AGENTS: 520,
  MFA_INFO_NOT_PROVIDED_IN_REAL_TIME_BY_USER_VIA_APP: 522,
  INVALID_MFA_INFO_IN_REAL_TIME_BY_USER_VIA_APP: 523,
  MFA_INFO_NOT_PROVIDED_IN_REAL_TIME_BY_GATHERER: 525,
  INVALID_MFA_INFO_OR_CREDENTIALS: 526,
  YODLEE_TIMED_OUT_DURING_LOGIN_OR_MFA: 550,
} as const;

/** Where an error shows: in the login form or on a screen of its own. */
export const YODLEE_ERROR_STYLE = {
  INLINE: 'inline-error',
  SCREEN: 'error-screen',
} as const;

/** What the error screen offers; the values are keys of texts. */
export const YODLEE_PRIMARY_CTA_ACTIONS = {
  TRY_AGAIN: 'yodleePrimaryTryAgain',
  GO_TO_BANK_WEBSITE: 'yodleePrimaryGoToBankWebsite',
} as const;

/**
 * These values are keys of texts too, so renaming one means renaming its translation.
 */
export const YODLEE_SECONDARY_CTA_ACTIONS = {
  MAYBE_LATER: 'yodleeSecondaryMaybeLater',
  CONTACT_US: 'yodleeSecondaryContactUs',
} as const;

/**
 * Turns two environment entries into form values keyed by field id. The provider id is given twice
 * in the table below, as key and as argument, and the two must agree or a bank gets another bank's
 * values.
 */
function testBankForm(providerId: number, nameField: number, passwordField: number): Record<string, string> {
  // The name is put together at run time, for example DAG_16441_LOGIN, so searching the code for
  // the full name does not lead here.
  const name = environment[`DAG_${providerId}_LOGIN`];
  const password = environment[`DAG_${providerId}_PASSWORD`];
  // Both values are needed: if either is missing or empty the form starts blank and is never half
  // filled. For 16441 the result has the keys '65499' for the name and '65500' for the password.
  return name && password ? { [nameField]: name, [passwordField]: password } : {};
}

/** What the login forms of the aggregator's test banks begin with in a developer's build: values by field id. */
export const DAG_PREFILLED_LOGIN_FORM_STATE: Partial<Record<string | number, Record<string, string>>> = {
  16441: testBankForm(16441, 65499, 65500),
  16442: testBankForm(16442, 65501, 65502),
  16445: testBankForm(16445, 65513, 65514),
  18769: testBankForm(18769, 77074, 77075),
};
