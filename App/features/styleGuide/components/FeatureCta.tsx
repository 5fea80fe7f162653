/*
 * Draws two white blocks, a picture with title and subtitle and then the link that calls the
 * handler. It keeps no state, so the caller decides where a press leads. Both blocks stand in a
 * fragment and so become direct children of the caller's container, whose layout arranges them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  subtitle: string;
  /** The text of the link. */
  cta: string;
  image: QHImageProps['source'];
  /**
   * Called without the press event, so a handler with optional arguments doesn't get one by
   * accident. Pass the same function from render to render, or memo sees a change and renders
   * again.
   */
  onPress: () => void;
}

/** Invites to a feature: a picture, what it is about, and a link. */
export const FeatureCta = memo(
  configureAutomationTaxonomyNode()(function FeatureCta({ title, subtitle, cta, image, onPress }: Props) {
    return (
      <>
        <View style={styles.feature}>
          <QHImage automationNodeName="FeaturedImage" source={image} resizeMode="contain" style={styles.image} />
          <AppText automationNodeName="Title" style={styles.title}>
            {title}
          </AppText>
          <AppText automationNodeName="Subtitle" style={styles.subtitle}>
            {subtitle}
          </AppText>
        </View>
        <View style={styles.action}>
          <Link automationNodeName="CtaButton" style={styles.link} onPress={() => onPress()}>
            {cta}
          </Link>
        </View>
      </>
    );
  }),
);

/**
 * Width and height alike; with contain the whole picture fits into this square, whatever its
 * shape.
 */
const IMAGE_SIZE = Metrics.images.xxl;
const { SPACING_SMALL, SPACING_MEDIUM, SPACING_LARGE, SPACING_XXL } = Metrics;

/**
 * The link's side margin equals the feature's padding, so both texts start at the same left edge.
 */
const styles = StyleSheet.create({
  feature: { paddingHorizontal: SPACING_MEDIUM, paddingTop: SPACING_XXL, backgroundColor: colors.white },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, marginBottom: SPACING_LARGE },
  title: { ...Fonts.style.feedStatement, color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.bodySmall, marginTop: SPACING_SMALL, color: colors['neutral-darker'] },
  action: { alignItems: 'flex-start', paddingVertical: SPACING_SMALL, backgroundColor: colors.white },
  link: { ...Fonts.style.bodySmall, marginHorizontal: SPACING_MEDIUM, marginBottom: SPACING_MEDIUM, textAlign: 'left' },
});
