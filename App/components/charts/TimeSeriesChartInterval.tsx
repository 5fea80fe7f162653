/*
 * Shows one period as a pill with a short label that depends on today's date in the store. A press
 * passes through a debounced handler and reports the period with the impression ID of the event,
 * unless the period is already chosen. The parent owns the choice and hands it back as isSelected.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { DesignTokens, Fonts } from '@/theme';
import { Pill } from '../buttons/Pill';
import type { PressEvent } from '../buttons/Touchable';
import { useDebouncedPress } from '../buttons/useDebouncedPress';
import { SmallCapsText } from '../text/SmallCapsText';

const { colors } = DesignTokens;

interface Interval {
  key: string;
  /**
   * Takes today's date because a label can depend on it, such as the name of the current month.
   */
  getShortLabel: (today: string) => string;
}

/**
 * Generic so that the handler gets back the caller's own period type, with any further fields it
 * has.
 */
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
  const press = useDebouncedPress(({ navigationSourceImpressionId }: PressEvent) => {
    // The chosen pill stays a button, but pressing it again reports nothing.
    if (!isSelected) onPressInterval(interval, navigationSourceImpressionId);
  });
  // A pill also where it looks like a link: with another component, the keyboard's focus would be lost on choosing.
  return (
    <Pill
      isSelected={isSelected}
      hideBorder={!isSelected}
      backgroundColor={isSelected ? colors.blue : undefined}
      onPress={press}
    >
      <SmallCapsText
        automationNodeName={`intervalLabel${isSelected ? 'Pill' : 'Link'}${interval.key}`}
        style={[styles.label, isSelected && styles.selectedLabel]}
      >
        {label}
      </SmallCapsText>
    </Pill>
  );
}
/**
 * memo drops the type parameter, and the cast restores it for callers.
 */
export const TimeSeriesChartInterval = memo(TimeSeriesChartIntervalItem) as typeof TimeSeriesChartIntervalItem;

const styles = StyleSheet.create({
  label: { ...Fonts.style.titleXs, fontWeight: Fonts.weight.medium, color: colors.blue },
  selectedLabel: { color: colors.white },
});
