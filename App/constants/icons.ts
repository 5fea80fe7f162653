/*
 * Gathers the pictures of two image modules into two lookup objects, so that code can choose an
 * icon by key.
 */
import * as icons from '@/Images/globalIcons';
import * as tabs from '@/Images/tabIcons';

/**
 * Some keys name the use, not the picture: `faq` is the question mark, `settings` the sliders and
 * `event` the calendar.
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
 * Here each key equals its picture's name in the tab module.
 */
export const TAB_BAR_ICONS = {
  home: tabs.home,
  creditScore: tabs.creditScore,
  netWorth: tabs.netWorth,
  spending: tabs.spending,
  maximize: tabs.maximize,
  market: tabs.market,
} as const;
