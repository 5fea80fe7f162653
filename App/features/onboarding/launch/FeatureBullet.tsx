/*
 * Draws a row with an optional small picture and up to two lines of text. The picture goes to
 * LoadableImage as its default source, without an imageUrl, so it has no other picture to fall
 * back to.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { LoadableImage } from './LoadableImage';

interface Props {
  text: string;
  imageUrl?: string;
  /**
   * The body doesn't read it: indexPropName names it to the automation wrapper, so callers must
   * still pass it.
   */
  index: number;
}

/** One thing that a new feature does. */
export const FeatureBullet = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function FeatureBullet({
  text,
  imageUrl,
}: Props) {
  return (
    <View style={styles.row}>
      {imageUrl && (
        <LoadableImage
          automationNodeName="FeatureBulletImage"
          width={Metrics.icons.xl}
          height={Metrics.icons.xl}
          defaultImageSource={{ uri: imageUrl }}
        />
      )}
      <AppText automationNodeName="FeatureBulletText" numberOfLines={2} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XXL },
  text: { ...Fonts.style.body, flex: 1, color: DesignTokens.colors['neutral-darker'] },
});
