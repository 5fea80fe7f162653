/*
 * Draws the card that divides the month's income into what is spent, what is still due and what is
 * left. The figures are read from the store for one effective date and combined into a single
 * balance, which the header, the bar and the rows share, so they cannot disagree. Until that
 * balance is known, the amounts spent and left show a placeholder instead of a zero. The rows lead
 * on to the transactions, the bills and the history, and the label under the bar to the income.
 */
import { addDollars } from 'auth-tools/money';
import { getCurrentMonthSpending, getMonthlyEstimatedEarning, getRemainingBillsTotal } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useAutomationLabel } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { Cell } from '@/components/cells/Cell';
import { LegendSquare } from '@/components/charts/LegendSquare';
import { ImpressionWrapper } from '@/components/impressions';
import { VIEW_UPCOMING_BILLS_CTA_LOCATIONS } from '@/constants/bills';
import { EDIT_INCOME_CTA_LOCATIONS, VIEW_SPENT_LOCATIONS } from '@/constants/cashFlow';
import { LONG_MONTH_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CashFlowLeftChart } from '../public/CashFlowLeftChart';
import { CASH_FLOW_LEFT_CHART_COLORS } from '../public/cashFlowColors';
import { getHasBills, getIsBalanceKnown } from '../tab/monthSelectors';
import { formatAmount, formatOutgoing, formatUpcomingBills } from './formatOutgoing';
import { HeaderContainer, HeaderDetailsSection, HeaderMainSection } from './SummaryHeader';

const { colors } = DesignTokens;

/** @public */
export const PROFILE_HEADER_COLOR_CONFIG = {
  VALUE_COLOR: colors['neutral-darkest'],
  VALUE_COLOR_EMPTY_STATE: colors['neutral-dark'],
  LABEL_COLOR: colors['neutral-darkest'],
  LABEL_COLOR_EMPTY_STATE: colors['neutral-darker'],
} as const;

const { CASH_DASH } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
const { VALUE_COLOR, LABEL_COLOR } = PROFILE_HEADER_COLOR_CONFIG;
/**
 * The chart and the legend squares of the rows take their colors from the same place; a color
 * changed for one alone would break the legend.
 */
const { spentColor, upcomingBillsColor, remainingColor } = CASH_FLOW_LEFT_CHART_COLORS;

/** What is left of this month's income after what is spent and what is still due. */
export const CashFlowSummary = memo(function CashFlowSummary() {
  // The sums, the month's name and the days left all follow this date, which the developer menu
  // can override, so none of them may read the clock itself.
  const date = useSelector(getEffectiveDate);
  // Stays undefined when there is no estimate. The chart needs that difference to hide the number,
  // so the fallback to 0 is made only where a number is required.
  const income = useMember(getMonthlyEstimatedEarning, { date });
  // The fallback keeps the sum below a number. Whether this zero may be shown is decided by
  // `isKnown`, not here.
  const spent = useMember((identity) => getCurrentMonthSpending(identity, { date }) || 0);
  const bills = useMember((identity) => getRemainingBillsTotal(identity, { date }) || 0);
  const hasBills = useSelector(getHasBills);
  const { push, present } = useNavigate();

  // With an income of 5,000, 1,200 spent and 300 due, 3,500 is left. With an income of 1,300 the
  // same month gives -200, which is overspent.
  const left = addDollars(income || 0, -spent - bills);
  const isKnown = useSelector(getIsBalanceKnown);
  // Without the second condition, a member whose income has not been read yet would be told of
  // overspending as soon as any spending is there.
  const isOverspent = left < 0 && isKnown;
  // Null is printed as the placeholder, in the header and in the last row alike.
  const amountLeft = formatAmount(isKnown ? left : null);
  const today = dayjs(date);
  const month = today.format(LONG_MONTH_DATE_FORMAT);
  // Today is not counted: 1 March gives 30 and the last day of a month gives 0.
  const daysLeft = today.daysInMonth() - today.date();

  // The form is presented over the card, while the other targets are pushed. The event carries the
  // income as it was before the edit, which may be undefined.
  const editIncome = () => {
    const location = EDIT_INCOME_CTA_LOCATIONS.CASH_FLOW_SUMMARY;
    present(withProps(ScreenConfigs.Spending.EnterEstimatedIncome, { location }));
    trackLegacyAmplitudeEvent(CASH_DASH.EDIT_INCOME, { monthlyIncome: income, ctaLocation: location });
  };
  const showSpent = () => {
    push(ScreenConfigs.FinancialData.Transactions);
    trackLegacyAmplitudeEvent(CASH_DASH.LEFT_TO_SAVE.VIEW_SPENT, { from: VIEW_SPENT_LOCATIONS.LEFT_TO_SAVE_OR_SPEND });
  };
  const showBills = () => {
    push(ScreenConfigs.Spending.AllBills);
    trackLegacyAmplitudeEvent(CASH_DASH.BILLS.VIEW_UPCOMING_BILLS, {
      from: VIEW_UPCOMING_BILLS_CTA_LOCATIONS.LEFT_TO_SAVE_OR_SPEND,
    });
  };

  // The upcoming bills depend on `hasBills` and not on `isKnown`, so a member without bills sees a
  // placeholder there even when the balance is known. The square of the last row turns transparent
  // instead of disappearing when nothing is left, which keeps its title in line with the others.
  // The bar's remainder stays grey until the balance is known.
  return (
    <View {...useAutomationLabel('CashFlowSummary')} style={styles.card}>
      <HeaderContainer>
        <HeaderMainSection
          value={amountLeft}
          label={isKnown ? t(isOverspent ? 'overspentInMonth' : 'leftInMonth', { month }) : t('syncing')}
          valueColor={VALUE_COLOR}
          labelColor={LABEL_COLOR}
        />
        <HeaderDetailsSection
          value={daysLeft}
          descriptor={t('daysLeft', { count: daysLeft })}
          valueColor={VALUE_COLOR}
        />
      </HeaderContainer>
      <View style={styles.chart}>
        <CashFlowLeftChart
          estimatedIncome={income || 0}
          hideEstimatedIncomeValue={income === undefined}
          spent={spent}
          upcomingBills={bills}
          remainingColor={isKnown ? remainingColor : colors['neutral-lighter']}
          onPressEdit={editIncome}
        />
      </View>
      <SummaryElement entityName="cash_flow_spent" position={0}>
        <Cell
          useRightArrow
          automationNodeName="SpentCell"
          leftComponent={<LegendSquare color={spentColor} />}
          title={t('spent')}
          detail={formatOutgoing(isKnown ? spent : null)}
          onPress={showSpent}
        />
      </SummaryElement>
      <SummaryElement entityName="cash_flow_upcoming_bills" position={1}>
        <Cell
          useRightArrow
          automationNodeName="UpcomingBillsCell"
          leftComponent={<LegendSquare color={upcomingBillsColor} />}
          title={t('upcomingBills')}
          detail={formatUpcomingBills(bills, hasBills)}
          onPress={showBills}
        />
      </SummaryElement>
      <View style={styles.separator} />
      <Cell
        alignRightWithArrow
        automationNodeName="RemainingCell"
        leftComponent={<LegendSquare color={left > 0 && isKnown ? remainingColor : colors.transparent} />}
        title={t(isOverspent ? 'overspent' : 'whatsLeft')}
        detail={amountLeft}
      />
      <SummaryElement entityName="cash_flow_compare_to_previous_months" position={2}>
        <View style={styles.link}>
          <Link
            automationNodeName="CashFlowHistoryLink"
            style={Fonts.style.bodySmall}
            onPress={() => push(ScreenConfigs.CashFlow.CashFlowHistory)}
          >
            {t('comparePreviousMonths')}
          </Link>
        </View>
      </SummaryElement>
    </View>
  );
});

interface ElementProps {
  entityName: string;
  /**
   * Counts from 0 down the card over the wrapped elements only; the row with what is left reports
   * no impression and has no number. A new element in between shifts those after it.
   */
  position: number;
  children: ReactNode;
}

/**
 * The section's name and position are the same for each element, so the entity name and the
 * position have to tell them apart.
 */
const SummaryElement = ({ entityName, position, children }: ElementProps) => (
  <ImpressionWrapper
    eventType="element_impression"
    entityName={entityName}
    shouldFlexContainer={false}
    payload={{ section_name: 'cash_flow_summary', section_position: 0, element_position: position }}
  >
    {children}
  </ImpressionWrapper>
);

const styles = StyleSheet.create({
  card: { ...ApplicationStyles.dropShadow, borderRadius: Metrics.standardBorderRadius },
  chart: { marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XS },
  separator: {
    height: Metrics.SPACING_XXXS,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.tinyBorderRadius,
    backgroundColor: colors['neutral-lightest'],
  },
  link: { alignItems: 'flex-start', margin: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XXS },
});
