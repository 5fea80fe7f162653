import type { FieldFunctionOptions, FieldReadFunction, Reference, TypePolicies } from '@apollo/client/core';
import { createNamedLogger } from '@/boot/logging';
import type { FinancialAccountSubtype } from '@/graphql/generated/schema';
import { pickFrom, ROOT_QUERY, readPath } from '@/graphql/policies/fields';

const logger = createNamedLogger('netWorthAccounts');

type ReadField = FieldFunctionOptions['readField'];

const readList = (readField: ReadField, list: string) => readField<Reference[]>(list, ROOT_QUERY) ?? [];

const getAccountsForSubtype = (subtype: FinancialAccountSubtype) =>
  pickFrom('_financialAccounts').where((read) => read('subtype') === subtype);

const join =
  (...lists: string[]): FieldReadFunction =>
  (_, { readField }) =>
    lists.flatMap((list) => readList(readField, list));

const removeHiddenAccounts = (readField: ReadField, list: string) =>
  readList(readField, list).filter((account) => !readField('isHidden', account));

const readChecklist = (readField: ReadField) => {
  const hasAny = (list: string) => removeHiddenAccounts(readField, list).length > 0;
  return {
    hasBasics: ['_netWorthCheckingAccounts', '_netWorthSavingsAccounts', '_netWorthDebtGroupAccounts'].every(hasAny),
    hasInvestments: hasAny('_netWorthInvestmentGroupAccounts'),
  };
};

/** The member's accounts as net worth groups them. Hidden ones stay in the lists. */
export const NetWorthAccountsTypePolicies: TypePolicies = {
  FinancialAccount: {
    fields: {
      _isHiddenFromNetWorth: (_, { readField }) => {
        const id = readField('id');
        const accounts = readPath<Reference[]>(readField, ROOT_QUERY, 'netWorthAccounts', 'accounts');
        const own = accounts?.find((account) => readField('financialAccountId', account) === id);
        return Boolean(own && readField('isHiddenFromNetWorth', own));
      },
      _isSelfReported: (_, { readField }) => {
        const source = readField('primarySource');
        if (!source) {
          logger.warn(
            "_isSelfReported can't be determined because financial account's primarySource isn't in the cache",
          );
        }
        return source === 'USER';
      },
    },
  },
  Query: {
    fields: {
      _netWorthCheckingAccounts: getAccountsForSubtype('CHECKING'),
      _netWorthSavingsAccounts: getAccountsForSubtype('SAVINGS'),
      _netWorthInvestmentAccounts: getAccountsForSubtype('INVESTMENT'),
      _netWorthRetirementAccounts: getAccountsForSubtype('RETIREMENT'),
      _netWorthLoanAccounts: getAccountsForSubtype('LOAN'),
      _netWorthCreditCardAccounts: getAccountsForSubtype('CREDIT_CARD'),
      _netWorthCashGroupAccounts: join('_netWorthCheckingAccounts', '_netWorthSavingsAccounts'),
      _netWorthDebtGroupAccounts: join('_netWorthCreditCardAccounts', '_netWorthLoanAccounts'),
      _netWorthInvestmentGroupAccounts: join('_netWorthInvestmentAccounts', '_netWorthRetirementAccounts'),
      _isNetWorthActivationChecklistFullyLinked: (_, { readField }) => {
        const { hasBasics, hasInvestments } = readChecklist(readField);
        return hasBasics && hasInvestments;
      },
      _isNetWorthActivationChecklistLinkedWithoutInvestments: (_, { readField }) => {
        const { hasBasics, hasInvestments } = readChecklist(readField);
        return hasBasics && !hasInvestments;
      },
    },
  },
};
