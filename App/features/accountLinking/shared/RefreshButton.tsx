/*
 * A round, bordered icon button that asks for a refresh; it keeps no busy state, so the parent has
 * to hide it while one runs.
 */
import { StyleSheet } from 'react-native';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { QHImage } from '@/components/images/QHImage';
import { autorenew } from '@/Images/accountLinking';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

export function RefreshButton({ onPress }: { onPress?: () => void }) {
  // The icon has no text, so the translated label is what a screen reader announces. The hit slop
  // widens the touch area beyond the visible circle.
  return (
    <HighlightTouchable
      automationNodeName="RefreshAccount"
      accessibilityLabel={t('refresh')}
      hitSlop={Metrics.defaultHitSlop}
      onPress={onPress}
      style={styles.button}
    >
      <QHImage automationNodeName="RefreshIcon" source={autorenew} style={styles.icon} />
    </HighlightTouchable>
  );
}

/**
 * Width and height share this value and the radius is half of it, which makes the circle; change
 * them together.
 */
const SIZE = Metrics.SPACING_XXXL;

const styles = StyleSheet.create({
  button: {
    ...ApplicationStyles.screen.border,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: Metrics.SPACING_MEDIUM,
    borderRadius: SIZE / 2,
  },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller, tintColor: DesignTokens.colors.blue },
});
