/*
 * Puts a line of text over a progress bar and gives the bar the same text as its accessibility
 * label, so both say the same. `progress` goes to the bar unchanged; the caller must keep number
 * and text in step.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/states/ProgressBar';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** "1 of 4 cards identified", above its bar. */
export const ChecklistProgress = ({ progress, text }: { progress: number; text: string }) => (
  <View>
    <AppText automationNodeName="ProgressText" style={styles.text}>
      {text}
    </AppText>
    <ProgressBar
      progress={progress}
      barHeight={6}
      filledColor={colors.green}
      unfilledColor={colors.white}
      accessibilityLabel={text}
    />
  </View>
);

const styles = StyleSheet.create({
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'], marginBottom: Metrics.SPACING_XS },
});
