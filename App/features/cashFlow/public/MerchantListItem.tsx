import { memo } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { MERCHANT_RANK_COLORS } from '@/constants/cashFlowCharts';
import type { VIEW_MERCHANT_DETAILS_LOCATIONS as LOCATIONS } from '@/constants/interactions';
import { formatCurrency } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { RankBadge } from './RankBadge';

interface Props {
  merchantName: string;
  /** Dollars. */
  amount: number;
  rank: number;
  location: (typeof LOCATIONS)[keyof typeof LOCATIONS];
  index?: number;
  sectionPosition?: number;
}

/** A place where the member spends much. It opens the merchant's details. */
export const MerchantListItem = memo(function MerchantListItem({
  merchantName,
  amount,
  rank,
  location,
  index,
  sectionPosition,
}: Props) {
  const { push } = useNavigate();
  const open = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.TOP_MERCHANTS.VIEW_MERCHANT_DETAILS, {
      from: location,
      merchantName,
      sumAmount: amount,
      listRank: rank,
    });
    push(withProps(ScreenConfigs.Spending.MerchantDetails, { merchantName }));
  };

  return (
    <ImpressionWrapper
      eventType="top_spending_merchant_impression"
      entityName="cash_flow_top_merchant"
      shouldFlexContainer={false}
      payload={{
        section_name: 'top_merchants',
        section_position: sectionPosition,
        element_position: index,
        additional_attributes: { merchant_name: merchantName, date_selection: '1m' },
      }}
    >
      <Cell
        index={index}
        leftComponent={<RankBadge rank={rank} color={MERCHANT_RANK_COLORS.DEFAULT} />}
        title={merchantName}
        detail={formatCurrency(amount || 0)}
        onPress={open}
      />
    </ImpressionWrapper>
  );
});
