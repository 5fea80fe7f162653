import { Animated, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { BARS_HEIGHT } from './barsHeight';
import { HeaderIllustrationImage } from './HeaderIllustrationImage';

const FADE = { inputRange: [0, 50], outputRange: [1, 0], extrapolate: 'clamp' as const };

/** The greeting fades as the list scrolls. Its room is kept while there is no name. */
export const WelcomeHeader = ({ firstName, scrollY }: { firstName?: string | null; scrollY: Animated.Value }) => (
  <View style={styles.header}>
    <HeaderIllustrationImage />
    <Animated.View style={[styles.welcome, { opacity: scrollY.interpolate(FADE) }]}>
      {firstName ? (
        <AppText
          accessibilityRole="header"
          automationNodeName="WelcomeMessage"
          // Any larger, "Welcome," has no room beside the house.
          maxFontSizeMultiplier={1.5}
          style={styles.message}
        >
          {t('welcomeMessage', { firstName })}
        </AppText>
      ) : null}
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: BARS_HEIGHT },
  // A long name breaks before it reaches the house in the picture.
  welcome: {
    minHeight: Fonts.style.titleLarge.lineHeight,
    margin: Metrics.SPACING_MEDIUM,
    marginTop: 44,
    marginRight: 88,
  },
  message: { ...Fonts.style.titleLarge, color: DesignTokens.colors['neutral-darkest'] },
});
