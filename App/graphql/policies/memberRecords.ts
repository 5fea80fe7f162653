import type { FieldMergeFunction, Reference, StoreObject, StoreValue, TypePolicies } from '@apollo/client/core';
import { isReference } from '@apollo/client/core';
import { PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE } from '@/constants/accountLinking';
import { DEFAULT_STARTUP_DATA_CACHE_TTL_MS } from '@/constants/graphql';
import type { InvalidationPolicies } from '@/graphql/cache/invalidationPolicy';
import { ROOT_QUERY, readPath } from './fields';

const isPlainRecord = (value: unknown): value is Readonly<Record<string, StoreValue>> =>
  typeof value === 'object' && value !== null && !isReference(value);

/** Lists are merged item by item as long as they have the same length; else the new one holds. */
const mergeInDepth = (stored: StoreValue, incoming: StoreValue): StoreValue => {
  if (Array.isArray(stored) && Array.isArray(incoming)) {
    const isSameLength = stored.length === incoming.length;
    return isSameLength ? incoming.map((item, index) => mergeInDepth(stored[index], item)) : incoming;
  }
  if (!isPlainRecord(stored) || !isPlainRecord(incoming)) return incoming;
  const merged = Object.entries(incoming).map(([name, value]) => [name, mergeInDepth(stored[name], value)]);
  return { ...stored, ...Object.fromEntries(merged) };
};

/** A gateway answers null while the service behind it is down. What is known of the member holds all the same. */
const keepKnown: FieldMergeFunction<StoreObject | null> = (known, answer) =>
  answer && answer.data !== null ? answer : (known ?? answer);

/** Records about the member that have no id, of which each query selects another part. */
export const memberRecordPolicies: TypePolicies = {
  // One record for queries, mutations and their optimistic answers.
  MembershipAppActivityResponse: { keyFields: [] },
  MediaDetails: { merge: true },
  Query: {
    fields: {
      // A member's first change finds the server's answer still empty.
      membershipAppActivity: (stored, { canRead, toReference }) => {
        const activity = toReference({ __typename: 'MembershipAppActivityResponse' });
        return activity && canRead(activity) ? activity : stored;
      },
      // Each visit to a list gets a token of its own, which only pins the order.
      financialTransactions: { keyArgs: ['filter', 'pagination', ['limit', 'offset']] },
      rawIdentity: { merge: keepKnown },
      globalIdentityProfile: { merge: true },
      creditFactors: { merge: mergeInDepth },
      tuCreditReportIdentityProfile: { merge: true },
      netWorthBalancesByFinancialDataCategorization: { merge: true },
      _hasAcknowledgedPlaidTermsOfService: (_, { readField }) =>
        readPath<Reference[]>(readField, ROOT_QUERY, 'termsOfServiceIdentityProfile', 'acknowledgements')?.some(
          (document) => readField('type', document) === PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE,
        ) ?? false,
    },
  },
};

const startupData = { timeToLive: DEFAULT_STARTUP_DATA_CACHE_TTL_MS };

export const startupDataInvalidation: InvalidationPolicies = {
  RawIdentity: startupData,
  RawIdentityProfile: startupData,
  GetFinancialAccountsResponse: startupData,
  GetPortalsResponse: startupData,
  FinancialAccountTypeSumsResponse: startupData,
  Experiment: startupData,
  FeatureFlag: startupData,
};
