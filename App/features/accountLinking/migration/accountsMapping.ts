import { isRecord } from '@/boot/readPath';
import type { LinkingPortal } from '../linkingRecords';

const mappingOf = (portal?: LinkingPortal | null) => {
  const mapping = portal?.migrationDetails?.accountsMapping;
  return isRecord(mapping) ? mapping : {};
};

/** How many accounts of a Yodlee portal Plaid hasn't found again. */
export const countLostAccounts = (portal?: LinkingPortal | null) =>
  Object.values(mappingOf(portal)).filter((newId) => !newId).length;

export const isCarriedOver = (portal: LinkingPortal | null | undefined, accountId: string) =>
  !!mappingOf(portal)[accountId];
