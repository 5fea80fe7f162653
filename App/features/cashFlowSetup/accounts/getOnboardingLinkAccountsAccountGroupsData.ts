/*
 * Builds the list of account groups out of the identity state. Each row of a fixed table brings
 * its own selector; reselect runs them all and hands the results on in table order, where each is
 * matched to its row again by index. The accounts of a group are then sorted, the texts
 * translated, and empty groups dropped, apart from two that stay.
 */
import { ProviderType } from 'auth-tools/linkedAccounts';
import * as linked from 'auth-tools/selectors';
import { createSelector } from 'reselect';
import { sortAccountsByQhEnabled } from '@/features/accountLinking/public/yodleeAccounts';
import { t } from '@/i18n';
import { makeStateToIdentitySelector } from '@/store/selectors/makeStateToIdentitySelector';

/**
 * The order here is the order on the screen, and also what ties a selector's result to its row, so
 * both must come from this one table. Two rows share BANKING and two share INVESTMENT_ACCOUNTS:
 * tell groups apart by type, not by providerType. A member with one savings account and nothing
 * else gets three groups: CHECKING and CREDIT_CARD, both empty, then SAVINGS with one account.
 */
const GROUPS = [
  {
    type: 'CHECKING',
    providerType: ProviderType.BANKING,
    title: 'netWorthAccountTypeNameChecking',
    link: 'accountsListLinkAnotherAccountChecking',
    getAccounts: linked.getAllQHCheckingAccounts,
  },
  {
    type: 'CREDIT_CARD',
    providerType: ProviderType.CREDIT_CARDS,
    title: 'netWorthAccountTypeNameCreditCards',
    link: 'accountsListLinkAnotherAccountCreditCards',
    getAccounts: linked.getAllCreditCardAccounts,
  },
  {
    type: 'SAVINGS',
    providerType: ProviderType.BANKING,
    title: 'netWorthAccountTypeNameSavings',
    link: 'accountsListLinkAnotherAccountSavings',
    getAccounts: linked.getAllQHSavingsAccounts,
  },
  {
    type: 'INVESTMENT',
    providerType: ProviderType.INVESTMENT_ACCOUNTS,
    title: 'netWorthAccountTypeNameInvestment',
    link: 'accountsListLinkAnotherAccountInvestment',
    getAccounts: linked.getAllQHInvestmentAccounts,
  },
  {
    type: 'RETIREMENT',
    providerType: ProviderType.INVESTMENT_ACCOUNTS,
    title: 'netWorthAccountTypeNameRetirement',
    link: 'accountsListLinkAnotherAccountRetirement',
    getAccounts: linked.getAllQHRetirementAccounts,
  },
] as const;

/** The member's accounts as the set-up lists them. Checking and cards are always there: cash flow needs them. */
export const getOnboardingLinkAccountsAccountGroupsData = createSelector(
  GROUPS.map(({ getAccounts }) => makeStateToIdentitySelector(getAccounts)),
  (...accountsByGroup) =>
    GROUPS.map(({ type, providerType, title, link }, index) => ({
      type,
      providerType,
      groupTitle: t(title),
      linkAnotherAccountText: t(link),
      accounts: sortAccountsByQhEnabled(accountsByGroup[index]),
    })).filter(({ type, accounts }) => accounts.length > 0 || type === 'CHECKING' || type === 'CREDIT_CARD'),
);
