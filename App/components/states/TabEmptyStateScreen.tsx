/*
 * Shows a picture, a title and a description that scroll together, over a button that stays in
 * place. The button stands outside the ScrollView, so it can be reached without scrolling even
 * when the texts are long or the screen is small. Everything shown comes from the props, and
 * nothing is kept between renders.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics, Responsive } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Button, type ButtonProps } from '../buttons/Button';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  image: QHImageProps['source'];
  titleText: string;
  descriptionText: string;
  ctaText: string;
  /**
   * Has the button's own type and is passed on as it is, so it gets whatever the button gives its
   * handlers.
   */
  onPressCta: ButtonProps['onPress'];
  /**
   * Picks the style of the outer view; without it the screen is laid out as a standard one.
   */
  isTabScreen?: boolean;
}

/** Invites the member to begin, on a screen that has nothing to show yet. */
export const TabEmptyStateScreen = configureAutomationTaxonomyNode()(function TabEmptyStateScreen({
  image,
  titleText,
  descriptionText,
  ctaText,
  onPressCta,
  isTabScreen = false,
}: Props) {
  return (
    <View style={isTabScreen ? ApplicationStyles.tabScreen : ApplicationStyles.standardScreen}>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <QHImage source={image} resizeMode="contain" style={styles.image} />
        <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
          {titleText}
        </AppText>
        <AppText automationNodeName="Description" style={styles.description}>
          {descriptionText}
        </AppText>
      </ScrollView>
      <Button onPress={onPressCta}>{ctaText}</Button>
    </View>
  );
});

/**
 * Worked out once, when the module loads: 150 points on a small screen, otherwise 215. It is used
 * for both width and height, and "contain" fits a picture of another shape into that square
 * without cropping it.
 */
const imageSize = Responsive.smallScreen ? 150 : 215;

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  image: {
    width: imageSize,
    height: imageSize,
    marginTop: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XXXXL,
  },
  title: {
    ...Fonts.style.title,
    marginBottom: Metrics.SPACING_SMALL,
    color: colors['neutral-darkest'],
    textAlign: 'center',
  },
  description: { ...Fonts.style.bodyXs, color: colors['neutral-darker'], textAlign: 'center' },
});
