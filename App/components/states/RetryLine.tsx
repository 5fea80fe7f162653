import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Link } from '../buttons/Link';
import { AppText } from '../text/AppText';

/** In place of a part of a screen that couldn't be loaded. */
export const RetryLine = ({ onRetry }: { onRetry: () => void }) => (
  <View accessibilityLiveRegion="polite" style={styles.row}>
    <AppText style={styles.text}>{`${t('errorMessageRecoverable')} `}</AppText>
    <Link onPress={() => onRetry()} style={Fonts.style.bodySmall}>
      {t('refresh')}
    </Link>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', padding: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.bodySmall, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
});
