/*
 * Draws the row of one place with its rank, and reports that it was seen. What is needed to open
 * the place stays together in `merchant` and goes to `useOpenTopMerchant`, which returns the
 * function for a press, while the other props serve the bar and the impression.
 */
import { memo } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import { MERCHANT_RANK_COLORS } from '@/constants/cashFlow';
import type { TimeIntervalKey } from '@/constants/dates';
import { RankBadge } from '@/features/cashFlow/public/RankBadge';
import { type TopMerchant, useOpenTopMerchant } from '@/features/cashFlow/public/useOpenTopMerchant';
import { pascalCase } from '@/formatters';
import { getAnalyticsDateSelected } from './getAnalyticsDateSelected';
import { TopSpendingCell } from './TopSpendingCell';

/**
 * This `TopMerchant` comes from the cash flow feature and has a `merchantName`. It isn't the type
 * of the same name whose `canonical_merchant_name` the list reads.
 */
interface Props extends TopMerchant {
  maxAmount: number;
  index: number;
  intervalKey: TimeIntervalKey;
}

/** A place's total. It leads to the place's own screen. */
export const TopSpendingMerchantCell = memo(function TopSpendingMerchantCell({
  maxAmount,
  index,
  intervalKey,
  ...merchant
}: Props) {
  // `rank` counts from one and is shown on the badge, while `index` counts from zero and goes into
  // the impression.
  const { merchantName, amount, rank } = merchant;
  const showMerchant = useOpenTopMerchant(merchant);

  return (
    <ImpressionWrapper
      eventType="top_spending_merchant_impression"
      entityName="cash_flow_top_merchant"
      payload={{
        element_position: index,
        additional_attributes: { merchant_name: merchantName, date_selection: getAnalyticsDateSelected(intervalKey) },
      }}
      shouldFlexContainer={false}
    >
      <TopSpendingCell
        index={index}
        automationNodeName={`TopSpendingMerchantCell${pascalCase(intervalKey)}`}
        title={merchantName}
        amount={amount}
        maxAmount={maxAmount}
        barColor={MERCHANT_RANK_COLORS.DEFAULT}
        leftComponent={<RankBadge rank={rank} color={MERCHANT_RANK_COLORS.DEFAULT} />}
        onPress={showMerchant}
      />
    </ImpressionWrapper>
  );
});
