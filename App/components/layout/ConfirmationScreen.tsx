/*
 * Shows a title and an optional subtitle in a scroll area, with one button below it. The button
 * lies outside the ScrollView, so it stays in place however long the text is.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Button } from '../buttons/Button';
import { ButtonTypes } from '../buttons/ButtonTypes';
import { useComponentBecameVisible } from '../hooks';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  title: string;
  /** Names the title in UI tests. */
  titleName?: string;
  subtitle?: string;
  cta: string;
  /**
   * Called without arguments, so the press event doesn't reach the handler.
   */
  onSubmit: () => void;
  /** Hears each time the screen comes into view. */
  trackScreen?: () => void;
}

/** The green screen at the end of a flow. */
export function ConfirmationScreen({
  title,
  titleName = 'ConfirmationTitle',
  subtitle,
  cta,
  onSubmit,
  trackScreen,
}: Props) {
  // Runs on visibility, not on mount, so coming back to a screen that stayed mounted can report
  // again.
  useComponentBecameVisible(trackScreen);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <AppText automationNodeName={titleName} accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {subtitle && (
          <AppText automationNodeName="ConfirmationSubtitle" style={styles.subtitle}>
            {subtitle}
          </AppText>
        )}
      </ScrollView>
      <Button type={ButtonTypes.Light} onPress={() => onSubmit()}>
        {cta}
      </Button>
    </View>
  );
}

/**
 * The paddingTop overrides the general padding at the top: a tenth of the screen height, so 80 on
 * a screen 800 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.green },
  content: { gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM, paddingTop: Metrics.screenHeight / 10 },
  title: { ...Fonts.style.titleLarge, color: colors.white },
  subtitle: { ...Fonts.style.titleSmall, color: colors.white },
});
