/*
 * Switches between a text that a refresh is running and the last update time with an explaining
 * tooltip, followed by a refresh button if refreshing is possible.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { formatLastUpdatedDateRealTime } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { RefreshButton } from './RefreshButton';

interface Props {
  lastUpdateTime?: string | null;
  /**
   * Looked at only when no refresh is running, so the button can't be pressed again in the
   * meantime.
   */
  isRefreshable?: boolean;
  isRefreshing?: boolean;
  onRefresh?: () => void;
}

export const FDPManageProviderAccountLastUpdate = memo(function FDPManageProviderAccountLastUpdate({
  lastUpdateTime,
  isRefreshable,
  isRefreshing,
  onRefresh,
}: Props) {
  // A formatter result of null is turned into undefined before it reaches the tooltip text.
  return (
    <View style={styles.row}>
      {isRefreshing ? (
        <AppText style={styles.text}>{t('refreshingLong')}</AppText>
      ) : (
        <>
          <TextWithInlineTooltip
            text={formatLastUpdatedDateRealTime(lastUpdateTime) ?? undefined}
            textStyle={styles.text}
            tooltipTitle={t('FDPManageProviderAccountLastUpdateTooltipTitle')}
            tooltipText={t('FDPManageProviderAccountLastUpdateTooltipText')}
          />
          {isRefreshable && <RefreshButton onPress={onRefresh} />}
        </>
      )}
    </View>
  );
});

/**
 * The minimum height equals the height of RefreshButton, so the row doesn't shrink when the button
 * gives way to the refreshing text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Metrics.SPACING_XXXL, marginTop: Metrics.SPACING_XXS },
  text: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
});
