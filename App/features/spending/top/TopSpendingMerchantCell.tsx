import { memo } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ImpressionWrapper } from '@/components/impressions';
import { MERCHANT_RANK_COLORS } from '@/constants/cashFlowCharts';
import type { TimeIntervalKey } from '@/constants/dates';
import type { VIEW_MERCHANT_DETAILS_LOCATIONS } from '@/constants/interactions';
import { RankBadge } from '@/features/cashFlow/public/RankBadge';
import { pascalCase } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getAnalyticsDateSelected } from '../public/getAnalyticsDateSelected';
import { TopSpendingCell } from './TopSpendingCell';

interface Props {
  merchantName: string;
  amount: number;
  maxAmount: number;
  /** From 1. */
  rank: number;
  index: number;
  intervalKey: TimeIntervalKey;
  location: (typeof VIEW_MERCHANT_DETAILS_LOCATIONS)[keyof typeof VIEW_MERCHANT_DETAILS_LOCATIONS];
}

/** A place's total. It leads to the place's own screen. */
export const TopSpendingMerchantCell = memo(function TopSpendingMerchantCell({
  merchantName,
  rank,
  intervalKey,
  location,
  ...cell
}: Props) {
  const { push } = useNavigate();

  const showMerchant = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.TOP_MERCHANTS.VIEW_MERCHANT_DETAILS, {
      from: location,
      merchantName,
      sumAmount: cell.amount,
      listRank: rank,
    });
    push(withProps(ScreenConfigs.Spending.MerchantDetails, { merchantName }));
  };

  return (
    <ImpressionWrapper
      eventType="top_spending_merchant_impression"
      entityName="cash_flow_top_merchant"
      payload={{
        element_position: cell.index,
        additional_attributes: { merchant_name: merchantName, date_selection: getAnalyticsDateSelected(intervalKey) },
      }}
      shouldFlexContainer={false}
    >
      <TopSpendingCell
        {...cell}
        automationNodeName={`TopSpendingMerchantCell${pascalCase(intervalKey)}`}
        title={merchantName}
        barColor={MERCHANT_RANK_COLORS.DEFAULT}
        leftComponent={<RankBadge rank={rank} color={MERCHANT_RANK_COLORS.DEFAULT} />}
        onPress={showMerchant}
      />
    </ImpressionWrapper>
  );
});
