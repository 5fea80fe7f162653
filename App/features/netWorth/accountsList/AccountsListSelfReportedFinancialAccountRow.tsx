/*
 * Draws an account that the member added by hand as a row of the accounts list. ListImpression
 * gets the account's facts for analytics, AccountsListFinancialDataRow the formatted ones to show,
 * and a press opens the details by the account's id.
 */
import dayjs from 'dayjs';
import { getFormattedAccountBalance, getIsDebtAccountType } from '@/features/accountLinking/public/accountDisplay';
import { formatLastUpdatedDateRealTime } from '@/formatters';
import { snakeCase } from '@/formatters/letterCase';
import { selfReportedAccount, selfReportedCard } from '@/Images/netWorth';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { ListedAccount } from '../public/accountGroups';
import { getCategoryAttributes } from '../public/getCategoryAttributes';
import { AccountsListFinancialDataRow } from './AccountsListFinancialDataRow';
import { ListImpression, type ListPlace } from './ListImpression';

const Details = ScreenConfigs.FinancialData.SelfReportedFinancialAccountDetails;

export function AccountsListSelfReportedFinancialAccountRow({
  account,
  ...place
}: ListPlace & { account: ListedAccount }) {
  const { push } = useNavigate();
  // isSelfReported is fixed here, so the impression uses selfReportedEntityName. A null updatedAt
  // becomes undefined, which dayjs reads as now: an account without a date reports 0 days, where
  // null would make the difference NaN. The picture depends on the type: debts get the card, the
  // rest the account.
  return (
    <ListImpression
      {...place}
      isSelfReported
      attributes={{
        account_id: account.id,
        account_name: snakeCase(account.name ?? ''),
        days_since_last_update: dayjs().diff(account.updatedAt ?? undefined, 'day'),
        display_type: 'tile',
        ...getCategoryAttributes(account),
        visibility: 'visible',
      }}
    >
      <AccountsListFinancialDataRow
        institutionLogoSource={getIsDebtAccountType(account.type) ? selfReportedCard : selfReportedAccount}
        titleLabel={t('manuallyAdded')}
        title={account.name}
        lastSyncedTime={formatLastUpdatedDateRealTime(account.updatedAt)}
        balance={getFormattedAccountBalance(account)}
        onPress={() => push(withProps(Details, { financialAccountId: account.id }))}
      />
    </ListImpression>
  );
}
