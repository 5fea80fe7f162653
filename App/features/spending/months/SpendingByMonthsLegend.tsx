/*
 * Sets two spending amounts side by side, each with a label saying which day it runs to and a bar
 * in its line's colour, above a sentence that compares them. The days and amounts come in as props
 * and may each be undefined, so labels and amounts fall back to the no-data text. Comparing with
 * an average instead of last month changes only the second label and the flag handed to the
 * sentence.
 */
import { addMonths, type Day } from 'auth-tools/days';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { SPENDING_BY_MONTHS_GRAPH as GRAPH } from '@/constants/charts';
import { burst } from '@/Images/bills';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { LegendBar } from '../LegendBar';
import { getFormattedDateString } from '../public/getFormattedDateString';
import { getFormattedSpending } from '../public/getFormattedSpending';
import { getSpendingMonthOverMonthLabel } from '../public/getSpendingMonthOverMonthLabel';
import { formatOrdinalDay } from './formatOrdinalDay';

const { colors } = DesignTokens;

interface Props {
  /**
   * Days count from 1. Both undefined and 0 are falsy, so either one reads as no data in the
   * labels.
   */
  dayInCurrentMonth?: number;
  primarySpendingToDate?: number;
  dayInPreviousMonth?: number;
  secondarySpendingToDate?: number;
  isDisplayingAverageSpending: boolean;
  today: Day;
}

/** What was spent by one day in both periods, and how that compares. */
export const SpendingByMonthsLegend = memo(function SpendingByMonthsLegend({
  dayInCurrentMonth,
  primarySpendingToDate: primary,
  dayInPreviousMonth,
  secondarySpendingToDate: secondary,
  isDisplayingAverageSpending,
  today,
}: Props) {
  // An average belongs to no single month, so its label has only an ordinal, such as "15th". Last
  // month's label is a date: with today in March, day 15 becomes "Feb 15". The ordinal branch
  // tests the day itself, because formatOrdinalDay takes only a number.
  const secondaryLabel = isDisplayingAverageSpending
    ? t('spentByDay', { day: dayInPreviousMonth ? formatOrdinalDay(dayInPreviousMonth) : t('noDataIndicator') })
    : t('spentByDate', { date: getFormattedDateString(dayInPreviousMonth, addMonths(today, -1)) });
  // Both amounts must be known, but 0 counts as known: 0 against 50 shows the image, while 50
  // against 50 does not.
  const hasSpentLess = primary !== undefined && secondary !== undefined && primary < secondary;

  return (
    <View style={styles.legend}>
      <View style={styles.items}>
        <Item
          amount={primary}
          label={t('spentByDate', { date: getFormattedDateString(dayInCurrentMonth, today) })}
          color={GRAPH.PRIMARY_SPENDING_COLOR}
        />
        <Item amount={secondary} label={secondaryLabel} color={GRAPH.SECONDARY_SPENDING_COLOR} />
      </View>
      <View style={styles.verdict}>
        {hasSpentLess && <QHImage source={burst} style={styles.burst} />}
        <AppText style={styles.sentence}>
          {getSpendingMonthOverMonthLabel(primary, secondary, isDisplayingAverageSpending)}
        </AppText>
      </View>
    </View>
  );
});

/**
 * A missing amount still takes up its place with label and bar, so the two columns stay put.
 */
const Item = ({ amount, label, color }: { amount?: number; label: string; color: string }) => (
  <View style={styles.item}>
    <AppText style={styles.amount}>{getFormattedSpending(amount)}</AppText>
    <AppText style={styles.label}>{label}</AppText>
    <LegendBar color={color} />
  </View>
);

/**
 * The legend, its items and their texts share this alignment; changing one of the two constants
 * alone would set the texts off from the bars.
 */
const alignItems = isAndroid ? 'flex-start' : 'center';
const textAlign = isAndroid ? 'left' : 'center';

const styles = StyleSheet.create({
  legend: {
    alignItems,
    gap: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_MEDIUM,
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
  items: { flexDirection: 'row', maxWidth: '100%' },
  // Wide enough for every day, so that nothing moves under a scrubbing finger.
  item: { alignItems, gap: Metrics.SPACING_XXS, minWidth: 137, flexShrink: 1 },
  amount: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  label: { ...Fonts.style.bodyXs, textAlign, color: colors['neutral-darker'] },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  burst: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors['green-light'] },
  sentence: { ...Fonts.style.bodySmall, flexShrink: 1, textAlign, color: colors['neutral-darkest'] },
});
