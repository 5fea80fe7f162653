import { deleteProviderAccount } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from '@/graphql/client';
import { IsDeletingFragmentDoc, SetFinancialPortalIsDeletingDocument } from '@/graphql/generated/operations';
import { refreshLinkedAccounts } from './refreshLinkedAccounts';

const logger = createNamedLogger('accountLinking/unlinkPortal');

const isCached = (id: string) => {
  const { cache } = getApolloClient();
  return !!cache.readFragment({
    id: cache.identify({ __typename: 'FinancialPortal', id }),
    fragment: IsDeletingFragmentDoc,
  });
};

const setIsDeleting = (financialPortalId: string, isDeleting: boolean) => {
  getApolloClient()
    .mutate({ mutation: SetFinancialPortalIsDeletingDocument, variables: { financialPortalId, isDeleting } })
    .catch((error) => logger.warn('the portal was not marked', error));
};

/** Removes a linked institution; every list shows that meanwhile. Fails only when the portal is still there. */
export const unlinkPortal = async (portalId: string) => {
  const wasCached = isCached(portalId);
  setIsDeleting(portalId, true);
  try {
    await getStore().dispatch(deleteProviderAccount({ providerAccountStateId: portalId, getYodleeProfile: true }));
  } catch (error) {
    // The request also fails when only its read of what is left did.
    if (wasCached && !isCached(portalId)) return refreshLinkedAccounts();
    setIsDeleting(portalId, false);
    throw error;
  }
};
