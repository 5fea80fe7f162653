/*
 * Shows the net worth, which opens the breakdown when pressed, and beside it the change over the
 * selected interval. Both come from one series: the value shown is the scrubbed one or else the
 * last, and the change is its distance from the first known value. `direction` turns the sign for
 * debts, but only in the displayed amount and the colour; analytics works from the unturned
 * values. Both amounts are drawn by `Amount`, either as a ticker or as plain text.
 */
import { addDollars } from 'auth-tools/money';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Ionicons } from '@/components/images/Ionicons';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { FittedLine } from '@/components/text/FittedLine';
import { formatCurrencyString } from '@/formatters';
import { breakdownPie } from '@/Images/netWorth';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../public/formatValue';
import { formatPointDate } from './formatPointDate';
import { HistoryImpression } from './HistoryImpression';
import {
  type HistoryPoint,
  type HistoryProps,
  nameInterval,
  useGetNetWorthSelectedTimeIntervalHistory,
} from './historyIntervals';
import { NumberTicker } from './ticker/NumberTicker';
import { useSelectedFilter } from './useSelectedFilter';
import { useShouldAnimate } from './useShouldAnimate';

/** Dollars from which the net worth is abbreviated: $100M. @public */
export const MINIMUM_ABBREVIATED_NET_WORTH = 100_000_000;

const { colors } = DesignTokens;

/**
 * Below the minimum the amount is written out, so 12,256,465 becomes $12,256,465.
 */
const formatNetWorthCurrency = (amount?: number | null) =>
  formatCurrencyString(amount, { minimum: MINIMUM_ABBREVIATED_NET_WORTH });

// Analytics hears how large an amount is, never the amount.
const countDigits = (amount?: number | null) => (amount == null ? 0 : String(Math.trunc(amount)).length);
/**
 * Zero counts as positive, in line with the arrow and the colour below: an unchanged value gets
 * the upward arrow in green.
 */
const nameSign = (amount: number) => (amount < 0 ? 'negative' : 'positive');

interface Props extends HistoryProps {
  /**
   * Null or absent when no point is being scrubbed; the tile then shows the end of the series.
   */
  scrubbedSnapshot?: HistoryPoint | null;
}

/** The latest value, or the one under the finger, and how far it is from the start of the interval. */
export function NetWorthChangeTile({ history, selectedInterval, scrubbedSnapshot }: Props) {
  const { push } = useNavigate();
  const filter = useSelectedFilter().value;
  const series = useGetNetWorthSelectedTimeIntervalHistory(history, selectedInterval);
  // Points without a value are skipped, while 0 is a valid start. With null, 100 and 130 the
  // change is 30, and the "since" date is that of the 100.
  const first = series.find(({ value }) => value != null);
  // `??` keeps a value of 0 and passes over only a missing one. The last point is taken as it is,
  // so `shown` may still be null or undefined.
  const shown = scrubbedSnapshot?.value ?? series.at(-1)?.value;
  // A missing value counts as 0 here, so `change` is a number even for an empty series.
  const change = addDollars(shown ?? 0, -(first?.value ?? 0));
  // Debts turn round: a loan that goes from 5,000 to 4,000 is displayed as -4,000. Its change is
  // -1,000, so the arrow points down, but -1,000 * -1 is above 0 and the colour is green, since
  // owing less is good.
  const direction = filter === 'CREDIT_CARDS' || filter === 'LOANS' ? -1 : 1;
  // `shown &&` lets a missing value through as missing. Multiplied, null would become 0 and
  // undefined NaN, and the tile would show an amount that nobody knows.
  const amount = shown && shown * direction;

  // The right half is left out when there is neither a scrubbed point nor a series. Its amount is
  // printed without a sign, so the arrow, with its accessibility label, is what tells a rise from
  // a fall.
  return (
    <View style={styles.tile}>
      <View style={styles.total}>
        <HistoryImpression
          eventType="net_worth_breakdown_tile_impression"
          entityName="net_worth_breakdown_tile"
          row={1}
          attributes={{
            net_worth_category: filter,
            net_worth_digits: countDigits(shown),
            net_worth_digits_sign: shown == null ? undefined : nameSign(shown),
          }}
        >
          <Touchable automationNodeName="Breakdown" onPress={() => push(ScreenConfigs.NetWorth.NetWorthBreakdown)}>
            <FittedLine>
              <Amount
                name="NetWorthAmount"
                value={amount}
                format={formatNetWorthCurrency}
                style={Fonts.style.titleXl}
              />
            </FittedLine>
            <View style={styles.line}>
              <QHImage automationNodeName="BreakdownPieIcon" source={breakdownPie} />
              <AppText automationNodeName="BreakdownText" style={styles.link}>
                {t('netWorthSummaryBreakdown')}
              </AppText>
              <Ionicons
                automationNodeName="BreakdownRightArrow"
                name="chevron-forward"
                size={Metrics.icons.tiny}
                color={colors['neutral-light']}
              />
            </View>
          </Touchable>
        </HistoryImpression>
      </View>
      {(scrubbedSnapshot || series.length > 0) && (
        <View style={styles.change}>
          <HistoryImpression
            eventType="net_worth_delta_tile_impression"
            entityName="net_worth_history_delta_tile"
            row={1}
            position={1}
            attributes={{
              net_worth_category: filter,
              time_period_selection: nameInterval(selectedInterval),
              net_worth_delta_digits: countDigits(change),
              net_worth_delta_sign: nameSign(change),
            }}
          >
            <FittedLine>
              <View style={styles.line}>
                <MaterialIcons
                  role="img"
                  accessibilityLabel={t(change < 0 ? 'netWorthChangeDown' : 'netWorthChangeUp')}
                  name={change < 0 ? 'arrow-downward' : 'arrow-upward'}
                  size={Metrics.icons.smaller}
                  color={colors[change * direction < 0 ? 'red-light' : 'green-light']}
                />
                <Amount name="DeltaAmount" value={Math.abs(change)} format={formatValue} style={Fonts.style.body} />
              </View>
            </FittedLine>
            {first && (
              <AppText automationNodeName="DeltaDuration" style={styles.duration}>
                {t('sinceDate', { date: formatPointDate(first.date, 'MMM d, yyyy') })}
              </AppText>
            )}
          </HistoryImpression>
        </View>
      )}
    </View>
  );
}

interface AmountProps {
  /**
   * Names the plain text for automation; the ticker does not receive it.
   */
  name: string;
  value?: number | null;
  /**
   * Also called with null or undefined, so it has to return a text for a missing value.
   */
  format: (value?: number | null) => string;
  style: TextStyle;
}

/**
 * A component of its own, so that both amounts make the same choice between ticker and text. Each
 * gets the same formatter and style either way, which keeps the two looks alike.
 */
const Amount = ({ name, value, format, style }: AmountProps) =>
  useShouldAnimate() ? (
    <NumberTicker value={value} formatValue={format} textStyle={style} />
  ) : (
    <AppText automationNodeName={name} style={style}>
      {format(value)}
    </AppText>
  );

/**
 * `total` and `change` share the row at about 6 to 4. If the change is not rendered, the total
 * takes the whole width.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', marginHorizontal: Metrics.SPACING_MEDIUM, marginVertical: Metrics.SPACING_XS },
  total: { flex: 6, paddingEnd: Metrics.SPACING_XS },
  change: {
    ...ApplicationStyles.screen.borderLeft,
    flex: 4,
    justifyContent: 'center',
    paddingStart: Metrics.SPACING_MEDIUM,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  link: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  duration: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
