import type { TypePolicies } from '@apollo/client';

export const AssetsTypePolicies: TypePolicies = {};

export const NetWorthAccountsTypePolicies: TypePolicies = {};

export const NetWorthBalancesTypePolicies: TypePolicies = {
  NetWorthBalances: { merge: true },
};

export const NetWorthHistoryGraphTypePolicies: TypePolicies = {
  NetWorthHistoryResponse: { keyFields: ['netWorthFilter'] },
};

export const AssetsInvalidationPolicies = {};
