/*
 * Shows a pending portal as a row of the accounts list and wraps it in an impression that reports
 * its state. Both the row and the impression follow from the same two predicates, and syncing goes
 * before error.
 */
import { getSubAccountOverviewLogo } from '@/features/accountLinking/public/institutionLogos';
import { getIsPortalInError, getIsPortalLinkingOrRefreshing } from '@/features/accountLinking/public/portalPredicates';
import { snakeCase } from '@/formatters/letterCase';
import type { LinkRequest, PendingPortal } from '../public/accountGroups';
import { AccountsListFinancialDataRow } from './AccountsListFinancialDataRow';
import { Status } from './AccountsListRow';
import { ListImpression, type ListPlace } from './ListImpression';

interface Props extends ListPlace {
  financialPortal: PendingPortal;
  /**
   * Left out, it reaches the row as undefined and not as a function that does nothing.
   */
  onPress?: (request: LinkRequest) => void;
}

/** An institution whose accounts are on their way, or that needs the member before they can come. */
export function AccountsListFinancialPortalRow({ financialPortal, onPress, ...place }: Props) {
  const { marketplaceInstitution } = financialPortal;
  const isSyncing = getIsPortalLinkingOrRefreshing(financialPortal);
  // Counts only when the portal isn't syncing. What is neither syncing nor in error is reported as
  // "mfa", yet the row shows it with the error status too.
  const trouble = getIsPortalInError(financialPortal) ? 'error' : 'mfa';
  return (
    <ListImpression
      {...place}
      groupTitle="pending_portals"
      attributes={{
        institution_name: snakeCase(marketplaceInstitution?.name ?? ''),
        state: isSyncing ? 'syncing' : trouble,
      }}
    >
      <AccountsListFinancialDataRow
        institutionLogoSource={getSubAccountOverviewLogo(marketplaceInstitution)}
        title={marketplaceInstitution?.name}
        status={isSyncing ? Status.SYNCING : Status.ERROR}
        onPress={onPress && (() => onPress({ marketplaceInstitution, financialPortal }))}
      />
    </ListImpression>
  );
}
