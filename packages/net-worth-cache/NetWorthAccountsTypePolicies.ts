/*
 * Computes client-side fields from accounts that are already in the cache; nothing here sends a
 * request. `_financialAccounts` is split into six lists by subtype, these are joined into three
 * groups, and the two checklist fields read the lists and groups by name. Each layer goes through
 * `readField`, so a renamed field has to be renamed in the strings of the layers above it as well.
 */
import type { FieldFunctionOptions, FieldReadFunction, Reference, TypePolicies } from '@apollo/client/core';
import { createNamedLogger } from '@/boot/logging';
import { FinancialAccountSubtype } from '@/graphql/generated/schema';
import { pickFrom, ROOT_QUERY, readPath } from '@/graphql/policies/fields';

const logger = createNamedLogger('netWorthAccounts');

type ReadField = FieldFunctionOptions['readField'];

/**
 * A list that isn't in the cache reads as empty, so the joins and counts below need no null
 * checks.
 */
const readList = (readField: ReadField, list: string) => readField<Reference[]>(list, ROOT_QUERY) ?? [];

/** An account may have none. */
const KNOWN_SUBTYPES: readonly unknown[] = [undefined, null, ...Object.values(FinancialAccountSubtype)];

/** Where an account of a type stands whose subtype this version of the app doesn't know. The server's sums have it, too. */
const SUBTYPES_BY_TYPE = new Map<unknown, FinancialAccountSubtype>([
  ['BANK', 'CHECKING'],
  ['CREDIT_CARD', 'CREDIT_CARD'],
  ['INVESTMENT', 'INVESTMENT'],
  ['LOAN', 'LOAN'],
]);

/**
 * An unknown subtype falls back to the account's type: BANK with `NEW` lands in checking. A null
 * or missing subtype counts as known, matches no list and gets no fallback.
 */
const getAccountsForSubtype = (subtype: FinancialAccountSubtype) =>
  pickFrom('_financialAccounts').where((read) => {
    const own = read('subtype');
    return subtype === (KNOWN_SUBTYPES.includes(own) ? own : SUBTYPES_BY_TYPE.get(read('type')));
  });

const join =
  (...lists: string[]): FieldReadFunction =>
  (_, { readField }) =>
    lists.flatMap((list) => readList(readField, list));

/**
 * Looks at the account's own `isHidden`, not at `_isHiddenFromNetWorth`. An account without a
 * cached `isHidden` counts as shown.
 */
const removeHiddenAccounts = (readField: ReadField, list: string) =>
  readList(readField, list).filter((account) => !readField('isHidden', account));

/**
 * The debt entry is a joined group, so one card or one loan is enough for it, while checking and
 * savings must each have an account.
 */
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
        // The flag lives on the net worth record, which points back through `financialAccountId`.
        // With no such record in the cache the answer is false.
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
      // Never true together with the field above; both are false as long as a basic account is
      // missing.
      _isNetWorthActivationChecklistLinkedWithoutInvestments: (_, { readField }) => {
        const { hasBasics, hasInvestments } = readChecklist(readField);
        return hasBasics && !hasInvestments;
      },
    },
  },
};
