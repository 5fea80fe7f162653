/*
 * Shows on one wrapping, centred row when the score was last updated and when the next update is
 * due. Either date may be missing.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { formatNextUpdateDays } from '@/formatters';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { differenceInDays } from '../public/differenceInDays';

const { colors } = DesignTokens;

interface Props {
  lastUpdated?: Date | string | null;
  nextUpdate?: Date | string | null;
}

const describeNextUpdate = (date: Props['nextUpdate']) => {
  // The check for a missing date has to come first, as dayjs reads undefined as the current moment
  // and would call it valid.
  if (!date || !dayjs(date).isValid()) return null;
  // A date already past counts as 0 days, so an update due two days ago never gives a negative
  // number.
  return formatNextUpdateDays(dayjs().isAfter(date) ? 0 : differenceInDays(date));
};

/** "Updated 2d ago • Next update in 5 days" */
export function UpdateTimes({ lastUpdated, nextUpdate }: Props) {
  const next = describeNextUpdate(nextUpdate);
  return (
    <View style={styles.row}>
      <LastUpdatedLabel lastUpdatedTime={lastUpdated} textStyle={styles.text} />
      {next ? (
        <AppText automationNodeName="creditScoreReportSummaryNextUpdate" style={styles.text}>
          {lastUpdated ? ` • ${next}` : next}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: Metrics.SPACING_XS },
  text: { ...Fonts.style.legal, color: colors['neutral-darker'] },
});
