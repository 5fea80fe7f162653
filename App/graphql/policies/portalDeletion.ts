import type { ApolloCache, Resolvers } from '@apollo/client';
import { IsDeletingFragmentDoc, type MutationSetFinancialPortalIsDeletingArgs } from '@/graphql/generated/operations';

/** Marks a portal whose deletion is under way. Whoever sets the mark clears it when the deletion fails. */
const setFinancialPortalIsDeleting = (
  _parent: unknown,
  { financialPortalId, isDeleting = false }: MutationSetFinancialPortalIsDeletingArgs,
  { cache }: { cache: ApolloCache<unknown> },
) => {
  const id = cache.identify({ __typename: 'FinancialPortal', id: financialPortalId });
  const portal = { id, fragment: IsDeletingFragmentDoc };
  // A portal that is gone must not come back as a record that holds nothing but the mark.
  if (cache.readFragment(portal)) {
    cache.writeFragment({ ...portal, data: { __typename: 'FinancialPortal', isDeleting: Boolean(isDeleting) } });
  }
  return Boolean(isDeleting);
};

/** What the device does itself when a client-only mutation is sent. */
export const resolvers: Resolvers = { Mutation: { setFinancialPortalIsDeleting } };
