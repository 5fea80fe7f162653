/*
 * Draws the row of one category and reports that it was seen. The memoized outer component adds
 * only the navigation, so the inner one can be drawn anywhere with another `onPress`. The inner
 * one turns the category into a name, an image and a colour, and leaves the layout to
 * `TopSpendingCell`.
 */
import { memo } from 'react';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import type { TimeIntervalKey } from '@/constants/dates';
import { findCategoryVisuals } from '@/features/transactions/public/findCategoryVisuals';
import { pascalCase } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getAnalyticsDateSelected } from './getAnalyticsDateSelected';
import { TopSpendingCell } from './TopSpendingCell';

/**
 * These are plain values, which lets the shallow comparison of `memo` spare a row that hasn't
 * changed. An object or function made anew by the list would undo that.
 */
interface Props {
  category: string;
  amount: number;
  maxAmount: number;
  intervalKey: TimeIntervalKey;
  index?: number;
}

/** A category's total. It leads to the transactions behind it. */
export const TopSpendingCategoryCell = memo(function TopSpendingCategoryCell(props: Props) {
  const { push } = useNavigate();
  const showTransactions = () =>
    push(withProps(ScreenConfigs.FinancialData.Transactions, { category: props.category }));
  return <TopSpendingCategoryCellPresentational {...props} onPress={showTransactions} />;
});

export function TopSpendingCategoryCellPresentational({
  category,
  intervalKey,
  ...cell
}: Props & { onPress: () => void }) {
  const visuals = findCategoryVisuals(category);
  // Without visuals there is no name or colour to show, so the row is left out, and its impression
  // with it.
  if (!visuals) return null;
  const { name, image, color } = visuals;
  return (
    <ImpressionWrapper
      eventType="top_spending_category_impression"
      entityName="cash_flow_top_category"
      payload={{
        element_position: cell.index,
        additional_attributes: { spending_category: category, date_selection: getAnalyticsDateSelected(intervalKey) },
      }}
      shouldFlexContainer={false}
    >
      <TopSpendingCell
        {...cell}
        automationNodeName={`TopSpendingCategoryCell${pascalCase(intervalKey)}`}
        title={name}
        barColor={color}
        leftComponent={<QHImage automationNodeName="categoryIcon" source={image} tintColor={color} />}
      />
    </ImpressionWrapper>
  );
}
