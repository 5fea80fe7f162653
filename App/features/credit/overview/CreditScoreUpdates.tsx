/*
 * Draws one row with the time of the last update at its start and the TransUnion logo pushed to
 * its end by an auto margin. In the empty state the given date is ignored, and the label gets a
 * moment five days before the render.
 */
import dayjs from 'dayjs';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { transUnionLogo } from '@/Images/credit';
import { t } from '@/i18n';
import { Metrics } from '@/theme';

interface Props {
  /**
   * May be left out, as HistorySegment does when it has no graph.
   */
  lastUpdateDate?: string | null;
  transUnionLogoColor?: ColorValue;
  isEmptyState?: boolean;
}

/** How fresh the score is, and whose it is. */
export const CreditScoreUpdates = ({ lastUpdateDate, transUnionLogoColor, isEmptyState }: Props) => (
  <View accessible style={styles.row}>
    <LastUpdatedLabel lastUpdatedTime={isEmptyState ? dayjs().subtract(5, 'day') : lastUpdateDate} />
    <QHImage
      source={transUnionLogo}
      accessibilityLabel={t('transunion')}
      tintColor={transUnionLogoColor}
      style={styles.logo}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.SPACING_MEDIUM },
  logo: { marginStart: 'auto' },
});
