import { StyleSheet, useWindowDimensions } from 'react-native';
import { usePlot } from '@/components/charts';
import { AppText } from '@/components/text/AppText';
import { Fonts, Metrics } from '@/theme';
import { formatOrdinalDay } from './formatOrdinalDay';

const LABEL_WIDTH = 36;
/** The outer labels are shifted inwards, to stay within the chart. */
const TICKS = [
  { day: 1, shift: 7 },
  { day: 15, shift: 0 },
  { day: 31, shift: -10 },
];

/** The beginning, middle and end of a month, under a chart of its days. */
export function DayAxis({ color }: { color: string }) {
  const { x, bottom } = usePlot();
  const width = useWindowDimensions().fontScale * LABEL_WIDTH;
  return TICKS.map(({ day, shift }) => (
    <AppText
      key={day}
      aria-hidden
      style={[styles.label, { color, width, left: x(day) + shift - width / 2, top: bottom + Metrics.SPACING_SMALL }]}
    >
      {formatOrdinalDay(day)}
    </AppText>
  ));
}

const styles = StyleSheet.create({
  label: { ...Fonts.style.bodyXs, position: 'absolute', textAlign: 'center' },
});
