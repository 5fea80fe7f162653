import { getShouldShowSpendingTileLinkingState } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import { LONG_MONTH_DATE_FORMAT } from '@/constants/dates';
import { useGetCashFlowRemainingQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { getCashFlowProfileCompletionData } from '@/store/selectors/profileCompletion';
import { useMember } from '@/store/useMember';
import { FROM_CACHE, type TilePlace, TopNumberTile } from './TopNumberTile';
import { TopNumberTileMoneyValue, TopNumberTileSubText } from './tileParts';

const describe = (remaining: number, today: string) =>
  t(remaining < 0 ? 'memberHomeCashFlowSubtitleActiveNegative' : 'memberHomeCashFlowSubtitleActivePositive', {
    month: dayjs(today).format(LONG_MONTH_DATE_FORMAT),
  });

export function CashFlowTopNumberTile(place: TilePlace) {
  const today = useSelector(getEffectiveDate);
  const isActivated = useSelector(getCashFlowProfileCompletionData).status === 'Activated';
  const { data } = useGetCashFlowRemainingQuery({ ...FROM_CACHE, variables: { currentDate: today } });
  // Until the first bank has been read, the server's 0 says nothing.
  const isFirstBankSyncing = useMember(getShouldShowSpendingTileLinkingState);
  const remaining = isFirstBankSyncing ? null : data?.cashFlowBreakdown?.remaining;
  const summary = isActivated && typeof remaining === 'number' ? describe(remaining, today) : null;
  const message = isFirstBankSyncing ? t('syncing') : summary;

  return (
    <TopNumberTile
      {...place}
      title={t('cashFlow')}
      rootField="cashFlowBreakdown"
      destination={ScreenConfigs.CashFlow.CashFlow}
      isActivated={isActivated}
      report={{ featureName: 'cash_flow', isEnrolled: isActivated, message }}
    >
      <TopNumberTileMoneyValue value={remaining} />
      <TopNumberTileSubText text={message} />
    </TopNumberTile>
  );
}
