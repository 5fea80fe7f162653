import { memo, useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Link } from '../buttons/Link';
import { Pill } from '../buttons/Pill';
import type { PressEvent } from '../buttons/Touchable';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Interval {
  key: string;
  getShortLabel: (today: string) => string;
}

interface Props<Choice extends Interval> {
  interval: Choice;
  onPressInterval: (interval: Choice, navigationSourceImpressionId?: string) => void;
  isSelected: boolean;
}

/** One of the periods to choose from under a chart. */
function TimeSeriesChartIntervalItem<Choice extends Interval>({
  interval,
  onPressInterval,
  isSelected,
}: Props<Choice>) {
  const label = interval.getShortLabel(useSelector(getEffectiveDate));
  const press = useCallback(
    ({ navigationSourceImpressionId }: PressEvent) => onPressInterval(interval, navigationSourceImpressionId),
    [onPressInterval, interval],
  );
  if (!isSelected) {
    return (
      <Link automationNodeName={`intervalLabelLink${interval.key}`} onPress={press} style={styles.link}>
        {label}
      </Link>
    );
  }
  return (
    <Pill backgroundColor={colors.blue}>
      <AppText automationNodeName={`intervalLabelPill${interval.key}`} style={styles.pillText}>
        {label}
      </AppText>
    </Pill>
  );
}
export const TimeSeriesChartInterval = memo(TimeSeriesChartIntervalItem) as typeof TimeSeriesChartIntervalItem;

const label = { ...Fonts.style.titleXs, fontWeight: Fonts.weight.medium };
const styles = {
  link: { ...label, paddingHorizontal: Metrics.SPACING_SMALL },
  pillText: { ...label, color: colors.white },
};
