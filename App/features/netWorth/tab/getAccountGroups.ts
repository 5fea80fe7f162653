/*
 * Maps the query result to the account groups of the list, each with its sorted accounts, texts
 * and balance. Assets take their sums from assetSums and debts from debtSums, and the two kinds of
 * debt also get linking suggestions, less the dismissed ones. It keeps no state and accepts
 * missing data: the groups are then still built, so the list can offer to link something.
 */
import { sortNetWorthAccounts, sortRealAssets } from 'net-worth-cache';
import type {
  GetAccountLinkingOpportunitiesDataQuery,
  GetNetWorthAccountsAndBreakdownDataQuery,
} from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { addAmounts } from '../addAmounts';
import type { AccountGroup } from '../public/accountGroups';
import { getVisibleLinkingOpportunities } from '../public/linkingOpportunities';

/** The five groups of the tab; those without accounts stand last. */
export const getAccountGroups = (
  data: GetNetWorthAccountsAndBreakdownDataQuery | undefined,
  { accountLinkingOpportunities: suggested, membershipAppActivity }: GetAccountLinkingOpportunitiesDataQuery = {},
  dismissals: object[] = [],
) => {
  // Without data both sums are undefined, so the lookups below use optional chaining.
  const { assetSums, debtSums } = data?.netWorthBalancesByFinancialDataCategorization ?? {};
  // Later objects win key by key, so a queued dismissal overrides what the query brought. The
  // empty target matters: assigning into the query's own object would change cached data. A
  // missing object is skipped.
  const dismissed = Object.assign({}, membershipAppActivity?.netWorthGhostCtasDismissed, ...dismissals);
  // Cards and loans are sorted up front because each list is used twice, as the group's accounts
  // and to work out which suggestions to show.
  const cards = sortNetWorthAccounts(data?._netWorthCreditCardAccounts);
  const loans = sortNetWorthAccounts(data?._netWorthLoanAccounts);

  const groups: AccountGroup[] = [
    {
      groupTitle: t('netWorthAccountTypeNameCash'),
      type: 'CASH',
      providerType: 'BANKING',
      accounts: sortNetWorthAccounts(data?._netWorthCashGroupAccounts),
      linkAnotherAccountText: t('accountsListLinkAnotherAccountCash'),
      balanceSum: addAmounts(assetSums?.checkingSum, assetSums?.savingsSum),
    },
    {
      groupTitle: t('netWorthAccountTypeNameInvestment'),
      type: 'INVESTMENTS',
      providerType: 'INVESTMENT_ACCOUNTS',
      accounts: sortNetWorthAccounts(data?._netWorthInvestmentGroupAccounts),
      linkAnotherAccountText: t('accountsListLinkAnotherAccountInvestment'),
      balanceSum: addAmounts(assetSums?.investmentSum, assetSums?.retirementSum),
    },
    {
      groupTitle: t('netWorthAccountTypeNameProperty'),
      type: 'PROPERTY',
      accounts: sortRealAssets(data?._netWorthRealAssets),
      linkText: t('linkProperty'),
      linkAnotherAccountText: t('accountsListLinkAnotherAccountProperty'),
      balanceSum: addAmounts(assetSums?.homeValueSum, assetSums?.autoValueSum, assetSums?.personalPropertyValueSum),
    },
    {
      groupTitle: t('netWorthAccountTypeNameCreditCards'),
      type: 'CREDIT_CARDS',
      providerType: 'CREDIT_CARDS',
      accounts: cards,
      linkAnotherAccountText: t('accountsListLinkAnotherAccountCreditCards'),
      balanceSum: debtSums?.creditCardSum,
      isNegativeBalanceSum: true,
      linkingOpportunities: getVisibleLinkingOpportunities(
        suggested?.creditCardLinkingOpportunities,
        cards,
        dismissed,
        'CREDIT_CARDS',
      ),
    },
    {
      groupTitle: t('netWorthAccountTypeNameLoans'),
      type: 'LOANS',
      providerType: 'STUDENT_LOANS',
      accounts: loans,
      linkAnotherAccountText: t('accountsListLinkAnotherAccountLoans'),
      balanceSum: debtSums?.loanSum,
      isNegativeBalanceSum: true,
      linkingOpportunities: getVisibleLinkingOpportunities(
        suggested?.loanLinkingOpportunities,
        loans,
        dismissed,
        'LOANS',
      ),
    },
  ];
  // Both filters keep the order above. If just cash and loans have accounts, the result is CASH,
  // LOANS, INVESTMENTS, PROPERTY, CREDIT_CARDS. A group with suggestions but no accounts counts as
  // empty.
  return [
    ...groups.filter(({ accounts }) => accounts.length > 0),
    ...groups.filter(({ accounts }) => accounts.length === 0),
  ];
};
