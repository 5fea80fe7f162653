/*
 * Renders a legend for each of the two months, giving the amount spent and the date it was
 * reached. Both texts come from a single compareToDate result, and the colours are the constants
 * MonthLines uses for its lines, so a legend matches its line.
 */
import { addMonths, type Day } from 'auth-tools/days';
import { useSelector } from 'react-redux';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { getFormattedDateString } from '@/features/spending/public/getFormattedDateString';
import { getFormattedSpending } from '@/features/spending/public/getFormattedSpending';
import { t } from '@/i18n';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { Responsive } from '@/theme';
import { StackedViews } from '../StackedViews';
import { type ComparedMonths, compareToDate } from './ComparedMonths';
import { LegendPill } from './LegendPill';

const { PRIMARY_SPENDING_COLOR, SECONDARY_SPENDING_COLOR } = SPENDING_BY_MONTHS_GRAPH;

interface Props extends ComparedMonths {
  onPressCurrentMonthLabel?: () => void;
  onPressPreviousMonthLabel?: () => void;
  isTappable?: boolean;
}

/**
 * The day and the month come separately: the day belongs to the series, while the month only says
 * which month to show it in.
 */
const describe = (amount: number | undefined, day: number | undefined, month: Day) =>
  t('amountSpentByDate', { amount: getFormattedSpending(amount), date: getFormattedDateString(day, month) });

/** What each of the two months had cost by today's day. */
export function SpendingByMonthsLabels({
  onPressCurrentMonthLabel,
  onPressPreviousMonthLabel,
  isTappable = true,
  ...months
}: Props) {
  // The same date picks the sums and labels them. For the second legend it is moved back a month:
  // with today in May, the previous sum is dated in April.
  const today = useSelector(getEffectiveDate);
  const sums = compareToDate(months, today);
  // Shared by both legends so that they can't differ in form or width.
  const look = { isTappable, shouldStretch: Responsive.smallScreen };

  return (
    <StackedViews>
      <LegendPill
        {...look}
        automationNodeName="CurrentMonthLegend"
        legendColor={PRIMARY_SPENDING_COLOR}
        text={describe(sums.primarySpendingToDate, sums.dayInPrimarySpending, today)}
        onPress={onPressCurrentMonthLabel}
      />
      <LegendPill
        {...look}
        automationNodeName="PreviousMonthLegend"
        legendColor={SECONDARY_SPENDING_COLOR}
        text={describe(sums.secondarySpendingToDate, sums.dayInSecondarySpending, addMonths(today, -1))}
        onPress={onPressPreviousMonthLabel}
      />
    </StackedViews>
  );
}
