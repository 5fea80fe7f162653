/*
 * Fixes which categories and subcategories a member can choose from, and in which order they are
 * listed.
 */
import type { UserFinancialAccountSubcategory } from 'net-worth-cache';
import type { UserFinancialAccountCategory } from '@/constants/accounts';

/** In the order in which the member chooses among them: the most common first. */
export const CATEGORIES: UserFinancialAccountCategory[] = ['CASH', 'RETIREMENT', 'INVESTMENT', 'CREDIT_CARD', 'LOAN'];

/**
 * The type demands a list for each category, so a new category fails to compile until it has one
 * here. It doesn't notice a subcategory that is missing from its list or stands under the wrong
 * category. CATEGORIES isn't checked for gaps either: a category left out there is simply not
 * offered.
 */
export const SUBCATEGORIES: Record<UserFinancialAccountCategory, UserFinancialAccountSubcategory[]> = {
  CASH: ['CHECKING_ACCOUNT', 'SAVINGS_ACCOUNT', 'CD', 'MONEY_MARKET', 'COMMUTER', 'PAYMENT_APP', 'FSA', 'PREPAID_CARD'],
  RETIREMENT: [
    '401K',
    '401K_ROTH',
    'IRA',
    'IRA_ROTH',
    'IRA_SIMPLE',
    'IRA_SEP',
    '403B',
    '403B_ROTH',
    '457_PLAN',
    '401A',
    'PENSION_PLAN',
    'EMPLOYEE_SAVINGS_PLAN',
    'PROFIT_SHARING_PLAN',
    'THRIFT_SAVINGS_PLAN',
    'OTHER_RETIREMENT',
  ],
  INVESTMENT: [
    'BROKERAGE',
    'CASH_MANAGEMENT_ACCOUNT',
    '529_PLAN',
    'EDUCATION_SAVINGS_ACCOUNT',
    'ANNUITY',
    'TRUST',
    'EMPLOYEE_STOCK_PLAN',
    'EMPLOYEE_STOCK_OPTION_PLAN',
    'HSA',
    'HRA',
    'UTMA_UGMA_MINORS_ACCOUNT',
    'OTHER_INVESTMENT',
  ],
  CREDIT_CARD: ['CREDIT_CARD', 'STORE_CARD', 'CHARGE_CARD', 'OTHER_CARD'],
  LOAN: ['MORTGAGE', 'AUTO_LOAN', 'PERSONAL_LOAN', 'STUDENT_LOAN', 'HOME_LOAN', 'LINE_OF_CREDIT', 'OTHER_LOAN'],
};
