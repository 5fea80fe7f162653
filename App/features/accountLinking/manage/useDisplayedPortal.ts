import { useState } from 'react';
import { useGetFinancialPortalByIdForManageProviderAccountQuery } from '@/graphql/generated/hooks';

const useCachedPortal = (financialPortalId = '') =>
  useGetFinancialPortalByIdForManageProviderAccountQuery({
    variables: { financialPortalId },
    skip: !financialPortalId,
    returnPartialData: true,
  }).data?._financialPortalById;

/** The portal, or the one that has replaced it in a move to Plaid. By then the old one has left the cache. */
export const useDisplayedPortal = (financialPortalId?: string) => {
  const portal = useCachedPortal(financialPortalId);
  const [successorId, setSuccessorId] = useState<string>();
  const migratedToId = portal?.migrationDetails?.migratedToFinancialPortalId;
  if (migratedToId && migratedToId !== successorId) setSuccessorId(migratedToId);
  return useCachedPortal(successorId) ?? portal;
};
