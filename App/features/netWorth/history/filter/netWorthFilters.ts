/*
 * Lists the categories of the history with their labels and accents: blue for the two kinds of
 * debt, green for the rest.
 */
import type { ValueOf } from '@/constants/ValueOf';
import { t } from '@/i18n';

/**
 * One name serves as both value and type. The strings are also the stems of theme colours: 'green'
 * leads to 'green-lightest' and 'green-dark'.
 */
export const NetWorthFilterColorsEnum = {
  GREEN: 'green',
  BLUE: 'blue',
} as const;
export type NetWorthFilterColorsEnum = ValueOf<typeof NetWorthFilterColorsEnum>;

const { GREEN, BLUE } = NetWorthFilterColorsEnum;

/** What the net worth history can show, in the order of the filter. */
export const NET_WORTH_FILTERS_CONFIG = [
  { value: 'TOTAL', label: t('netWorthFilterTotal'), accentColor: GREEN },
  { value: 'CASH', label: t('netWorthFilterCash'), accentColor: GREEN },
  { value: 'INVESTMENTS', label: t('netWorthFilterInvestment'), accentColor: GREEN },
  { value: 'PROPERTY', label: t('netWorthFilterProperty'), accentColor: GREEN },
  { value: 'CREDIT_CARDS', label: t('netWorthFilterCreditCard'), accentColor: BLUE },
  { value: 'LOANS', label: t('netWorthFilterLoan'), accentColor: BLUE },
] as const;
