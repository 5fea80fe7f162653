/*
 * Fills the icon of an `AccountsListRow` with a logo and passes the other props through. A hidden
 * row shows the hidden picture without a status, whatever its status is. Any status other than
 * active or error gets the loading icon.
 */
import { AccountLogo, STATUS_ICONS } from '@/components/images/AccountLogo';
import type { QHImageProps } from '@/components/images/QHImage';
import { visibilityOff } from '@/Images/globalIcons';
import { AccountsListRow, type AccountsListRowProps, Status } from './AccountsListRow';

interface Props extends Omit<AccountsListRowProps, 'IconComponent'> {
  institutionLogoSource: QHImageProps['source'];
}

/** A row with a logo, on whose corner the status shows. */
export const AccountsListFinancialDataRow = ({ institutionLogoSource, status = Status.ACTIVE, ...row }: Props) => (
  <AccountsListRow
    {...row}
    status={status}
    IconComponent={
      <AccountLogo
        source={row.isHidden ? visibilityOff : institutionLogoSource}
        showStatus={status !== Status.ACTIVE && !row.isHidden}
        statusIcon={status === Status.ERROR ? STATUS_ICONS.error : STATUS_ICONS.loading}
      />
    }
  />
);
