/*
 * Chooses between two layouts for a title and a subtitle. The usual one hands both to the centred
 * `TitleSubtitleView`; the one for onboarding is built here from a large `Title` and an `AppText`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { readerStart } from 'shell/navigation';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { AppText } from './AppText';
import { Title } from './Title';
import { TitleSubtitleView } from './TitleSubtitleView';

interface Props {
  title?: string;
  subtitle?: string;
  /** A larger heading at the left edge. Only this one takes styles, each in the place of its own. */
  isUsedInOnboarding?: boolean;
  /**
   * This and `titleStyle` replace their defaults outright, margin included, while `subtitleStyle`
   * is laid over the subtitle's own style.
   */
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

/** The heading of a screen with inputs. */
export const TitleAndSubtitle = configureAutomationTaxonomyNode()(function TitleAndSubtitle({
  title,
  subtitle,
  isUsedInOnboarding = false,
  containerStyle = styles.container,
  titleStyle = styles.title,
  subtitleStyle,
}: Props) {
  if (!isUsedInOnboarding) {
    // Without a subtitle the bottom margin goes. With one, `styles` is false, which React Native
    // skips in a style array, and the view keeps its usual margin.
    return <TitleSubtitleView title={title} subtitle={subtitle} styles={!subtitle && styles.noSpacing} />;
  }
  return (
    <View style={containerStyle}>
      <Title ref={readerStart} accessible size="LG" style={titleStyle}>
        {title}
      </Title>
      {subtitle ? (
        <AppText automationNodeName="OnboardingSubtitle" style={[styles.subtitle, subtitleStyle]}>
          {subtitle}
        </AppText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { marginBottom: Metrics.SPACING_LARGE },
  title: { marginBottom: Metrics.SPACING_XS },
  noSpacing: { marginBottom: 0 },
  subtitle: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darker'] },
});
