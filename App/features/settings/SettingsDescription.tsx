import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/** Says what a switch above it is good for. */
export const SettingsDescription = ({ children }: { children: string }) => (
  <AppText style={styles.text}>{children}</AppText>
);

const styles = StyleSheet.create({
  text: { ...Fonts.style.bodySmall, margin: Metrics.SPACING_MEDIUM, color: DesignTokens.colors['neutral-darker'] },
});
