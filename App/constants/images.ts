/*
 * Groups imported pictures under names that tell where or for what they are used, so that a screen
 * takes a picture from one of these tables and not from the image modules. The tables hold
 * references only, which is why one picture can stand under several names and a change to it shows
 * in each of those places. The last constant is the exception: it lists pixel ratios, not
 * pictures.
 */
import * as icons from '@/Images/globalIcons';
import * as illustrations from '@/Images/illustrations';
import * as spots from '@/Images/spots';
import * as tabs from '@/Images/tabIcons';

/**
 * Some names differ from the picture behind them: faq is the question mark, settings the sliders
 * and event the calendar.
 */
export const GLOBAL_ICONS = {
  backArrow: icons.backArrow,
  bell: icons.bell,
  bellBadged: icons.bellBadged,
  browseMore: icons.browseMore,
  close: icons.close,
  creditCard: icons.creditCard,
  edit: icons.edit,
  faq: icons.questionMark,
  menu: icons.menu,
  plus: icons.plus,
  profileInactive: icons.profile,
  search: icons.search,
  settings: icons.sliders,
  /** The status badges of an account's logo. */
  check: icons.check,
  error: icons.errorMark,
  loading: icons.loading,
  lock: icons.lock,
  upArrowGreen: icons.upArrowGreen,
  downArrowRed: icons.downArrowRed,
  upArrowGrey: icons.upArrowGrey,
  downwardArrow: icons.downwardArrow,
  downwardArrowGrey: icons.downwardArrowGrey,
  event: icons.calendar,
} as const;

/**
 * Search, settings and support point to the same pictures as search, settings and faq in
 * GLOBAL_ICONS.
 */
export const MORE_ICONS = {
  manageAccounts: icons.bank,
  search: icons.search,
  settings: icons.sliders,
  support: icons.questionMark,
} as const;

export const TAB_BAR_ICONS = {
  home: tabs.home,
  creditScore: tabs.creditScore,
  netWorth: tabs.netWorth,
  spending: tabs.spending,
  maximize: tabs.maximize,
  market: tabs.market,
} as const;

export const BILLSHARK_IMAGES = {
  logo: illustrations.billsharkLogo,
  details: spots.billDetails,
  fee: spots.billFee,
  negotiate: spots.billNegotiation,
} as const;

export const MARKET_TILE_IMAGES = {
  autoInsurance: spots.autoInsurance,
  autoLoans: spots.autoLoans,
  bankAccounts: spots.bankAccounts,
  creditCards: spots.creditCards,
  investmentAccounts: spots.investmentAccounts,
  lifeInsurance: spots.lifeInsurance,
  loans: spots.loans,
  mortgages: spots.mortgages,
  studentLoans: spots.studentLoans,
} as const;

/**
 * The error picture here is the warning sign, not the errorMark that GLOBAL_ICONS uses.
 */
export const MEMBER_HOME_IMAGES = {
  topNumberLock: icons.lock,
  topNumberError: icons.warning,
} as const;

export const CREDIT_SCORE_ICONS = { handHoldingCalculator: illustrations.handHoldingCalculator } as const;

export const CARD_DETAILS_IMAGES = {
  tooltip: icons.info,
  creditScoreRangeIcon: illustrations.creditBureauMark,
} as const;

/** The scales in which pictures from the web exist, from low to high. */
export const IMAGE_PIXEL_RATIOS_ORDERED = [1, 1.5, 2, 3, 4] as const;
