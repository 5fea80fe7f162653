/*
 * Shows what remains of the month's cash flow in a tile of the home tab. The amount comes from the
 * cache that the home query fills, and the member's profile tells whether cash flow is activated.
 * Until a usable breakdown is there, an activated tile says that it is syncing. The same message
 * is shown and reported.
 */
import { getAreFirstTransactionsSyncing } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { useRef } from 'react';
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

/**
 * Zero counts as positive: only an amount below 0 gets the negative wording.
 */
const describe = (remaining: number, today: string) =>
  t(remaining < 0 ? 'memberHomeCashFlowSubtitleActiveNegative' : 'memberHomeCashFlowSubtitleActivePositive', {
    month: dayjs(today).format(LONG_MONTH_DATE_FORMAT),
  });

export function CashFlowTopNumberTile(place: TilePlace) {
  // The home query takes its currentDate from the same selector, so both ask for the same day's
  // breakdown.
  const today = useSelector(getEffectiveDate);
  const isActivated = useSelector(getCashFlowProfileCompletionData).status === 'Activated';
  const { data } = useGetCashFlowRemainingQuery({
    ...FROM_CACHE,
    // Otherwise the tile would go on with an answer that has been dropped.
    returnPartialData: true,
    variables: { currentDate: today },
  });
  const areTransactionsSyncing = useMember(getAreFirstTransactionsSyncing);
  const breakdown = data?.cashFlowBreakdown;
  // An answer without transactions says nothing, also in the moment before it is dropped.
  const empty = useRef<typeof breakdown>(undefined);
  // Breakdowns are compared by reference. If A arrives during syncing, it is remembered, and still
  // gives null once syncing has ended. When A is dropped, undefined takes its place, and a new B
  // with 250 remaining differs from it and is shown.
  if (areTransactionsSyncing || !breakdown) empty.current = breakdown;
  const remaining = breakdown === empty.current ? null : breakdown?.remaining;
  // The type check lets a remaining 0 through as a real amount, while null and undefined both read
  // as syncing.
  const summary = typeof remaining === 'number' ? describe(remaining, today) : t('syncing');
  const message = isActivated ? summary : null;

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
