import type { Reference, TypePolicies } from '@apollo/client/core';
import { pickFrom, ROOT_QUERY, readPath } from '@/graphql/policies/fields';

const { where, first } = pickFrom('_netWorthRealAssets');
const findById = first((read, { id }) => read('id') === id);

/** Homes, cars and other property. */
export const AssetsTypePolicies: TypePolicies = {
  Query: {
    fields: {
      _netWorthRealAssets: (_, { readField, canRead }) =>
        (readPath<Reference[]>(readField, ROOT_QUERY, 'netWorthRealAssets', 'assets') ?? []).filter(canRead),
      // Not null: a query for an unknown asset has no data at all.
      _netWorthRealAssetById: (_, options) => findById(undefined, options) ?? undefined,
      _netWorthHomeAssets: where((read) => read('type') === 'HOME'),
    },
  },
};
