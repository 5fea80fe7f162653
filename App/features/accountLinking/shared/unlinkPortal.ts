/*
 * Deletes a linked institution through the store, with a deleting mark around it: the mark is set
 * first and taken back if the deletion fails, and that failure then goes on to the caller.
 */
import { deleteProviderAccount } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from '@/graphql/client';
import { SetFinancialPortalIsDeletingDocument } from '@/graphql/generated/operations';

const logger = createNamedLogger('accountLinking/unlinkPortal');

/**
 * Not awaited by unlinkPortal: a mark that fails is logged and neither delays nor stops the
 * deletion.
 */
const setIsDeleting = (financialPortalId: string, isDeleting: boolean) => {
  getApolloClient()
    .mutate({ mutation: SetFinancialPortalIsDeletingDocument, variables: { financialPortalId, isDeleting } })
    .catch((error) => logger.warn('the portal was not marked', error));
};

/** Removes a linked institution; every list shows that meanwhile. The store reads by itself what is left. */
export const unlinkPortal = async (portalId: string) => {
  setIsDeleting(portalId, true);
  try {
    await getStore().dispatch(deleteProviderAccount({ providerAccountStateId: portalId }));
  } catch (error) {
    setIsDeleting(portalId, false);
    throw error;
  }
};
