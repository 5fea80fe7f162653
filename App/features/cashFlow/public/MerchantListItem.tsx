/*
 * Shows a merchant as a cell with its rank, name and amount, and reports an impression for it.
 * Pressing the cell runs the function from `useOpenTopMerchant`, which gets the merchant's fields
 * as they came in.
 */
import { memo } from 'react';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { MERCHANT_RANK_COLORS } from '@/constants/cashFlow';
import { formatCurrency } from '@/formatters';
import { RankBadge } from './RankBadge';
import { type TopMerchant, useOpenTopMerchant } from './useOpenTopMerchant';

interface Props extends TopMerchant {
  /**
   * The position in the list, sent with the impression and given to the cell. The number that the
   * member sees is `rank`, which is separate.
   */
  index?: number;
  sectionPosition?: number;
}

/** A place where the member spends much. It opens the merchant's details. */
export const MerchantListItem = memo(function MerchantListItem({ index, sectionPosition, ...merchant }: Props) {
  // The fields arrive as flat props, so `memo` compares them one by one, and a parent that
  // rebuilds its list with equal values causes no new render. A missing amount is shown as 0.
  const { merchantName, amount, rank } = merchant;
  const open = useOpenTopMerchant(merchant);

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
