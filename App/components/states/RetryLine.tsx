/*
 * Shows an error text with a link that calls onRetry, and hands the same text to useSpokenError.
 * It holds no loading state, so the parent has to replace it while the part is loaded again.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Link } from '../buttons/Link';
import { AppText } from '../text/AppText';
import { LIVE_REGION } from '../text/liveRegion';
import { useSpokenError } from '../text/useSpokenError';

/** In place of a part of a screen that couldn't be loaded. */
export function RetryLine({ onRetry }: { onRetry: () => void }) {
  const error = t('errorMessageRecoverable');
  useSpokenError(error);
  return (
    <View {...LIVE_REGION} style={styles.row}>
      <AppText style={styles.text}>{`${error} `}</AppText>
      <Link onPress={() => onRetry()} style={Fonts.style.bodySmall}>
        {t('refresh')}
      </Link>
    </View>
  );
}

/**
 * The row wraps, so the link moves to the next line when the text leaves no room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', padding: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.bodySmall, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
});
