/*
 * Defines the categories by which offers are grouped and supplies them per product type. Loans and
 * banking have lists written out here, while credit cards take theirs from the cache. Titles that
 * name the month are rebuilt when the effective date moves into another month. The hooks memoize
 * their results, so screens can use the arrays as dependencies.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import {
  BankingRoundupIdentifiers as Banking,
  PersonalLoansRoundupIdentifiers as Loans,
} from '@/constants/marketplace';
import { snakeCase } from '@/formatters/letterCase';
import { useGetBestCreditCardCategoryDataQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { getEffectiveDate } from '@/store/selectors/devMenu';

/** A list of offers on one theme. */
export interface ProductCategory {
  /**
   * Looks up the offers of the category and also serves as its key in lists.
   */
  categoryIdentifier: string;
  title: string;
  analyticsCategory: string;
  analyticsAdditionalAttributes: unknown;
}

/**
 * The attribute is fixed first, so each product type gets its own builder. Without an explicit
 * analytics name the title in snake case is used, so rewording such a title also changes what
 * analytics receives.
 */
const categoryWith =
  (attribute: string) =>
  (categoryIdentifier: string, title: string, analyticsCategory = snakeCase(title)): ProductCategory => ({
    categoryIdentifier,
    title,
    analyticsCategory,
    analyticsAdditionalAttributes: { [attribute]: analyticsCategory },
  });

const loans = categoryWith('personal_loan_category');
const accounts = categoryWith('banking_category');

/**
 * The first title contains the month, so its analytics name is given outright. Derived from the
 * title, it would change every month.
 */
const listPersonalLoanCategories = (month: string) => [
  loans(Loans.BestPersonalLoans, t('personalLoansCategoryCarouselBestPersonalLoans', { month }), 'best_of_month'),
  loans(Loans.SmallPersonalLoans, t('personalLoansCategoryCarouselSmallPersonalLoans')),
  loans(Loans.EmergencyLoans, t('personalLoansCategoryCarouselEmergencyLoans')),
  loans(Loans.DebtConsolidationLoans, t('personalLoansCategoryCarouselDebtConsolidationLoans')),
  loans(Loans.FastPersonalLoans, t('personalLoansCategoryCarouselFastPersonalLoans')),
  loans(Loans.HomeImprovementLoans, t('personalLoansCategoryCarouselHomeImprovementLoans')),
  loans(Loans.InstallmentLoans, t('personalLoansCategoryCarouselHomeInstallmentLoans')),
];

/**
 * Built once when the module loads, so the builders above have to be defined before it.
 */
export const BANKING_CATEGORY_DATA = [
  accounts(Banking.HighYieldOnlineSavingsAccounts, t('bankingCategoryCarouselHighYieldOnlineSavingsAccounts')),
  accounts(Banking.CdRates, t('bankingCategoryCarouselCdRates')),
  accounts(Banking.CheckingAccounts, t('bankingCategoryCarouselCheckingAccounts')),
  accounts(Banking.MoneyMarketAccounts, t('bankingCategoryCarouselMoneyMarketAccounts')),
  accounts(Banking.CashManagementAccounts, t('bankingCategoryCarouselCashManagementAccounts')),
];

/** The app may stay open from one month into the next. */
const useMonth = () => dayjs(useSelector(getEffectiveDate)).format(SHORT_MONTH_DATE_FORMAT);

/**
 * The list is rebuilt only when the formatted month changes, not on every render.
 */
export const usePersonalLoanCategories = () => {
  const month = useMonth();
  return useMemo(() => listPersonalLoanCategories(month), [month]);
};

/**
 * One shared array, because a fresh [] on each render would defeat the memo below.
 */
const NONE_YET: readonly ProductCategory[] = [];

/** Those of credit cards are the sections of the page of the best cards, once that is in the cache. */
export const useCreditCardCategories = (): readonly ProductCategory[] => {
  const month = useMonth();
  const { data } = useGetBestCreditCardCategoryDataQuery({ fetchPolicy: 'cache-only' });
  const categories = data?._bestCreditCardCategoryData ?? NONE_YET;
  // Only the category named 'best_of_month' is copied with a new title. The others pass through as
  // the same objects, and an empty list stays empty.
  return useMemo(() => {
    // The cache keeps the title of the month in which they came.
    const title = t('creditCardsCategoryCarouselBestCreditCards', { month });
    return categories.map((one) => (one.analyticsCategory === 'best_of_month' ? { ...one, title } : one));
  }, [categories, month]);
};
