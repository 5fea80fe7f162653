/*
 * Lays out an insight's description, picture and tip, each of which may be missing. With a
 * description the picture shares its row, without one it stands alone, and the tip follows below
 * in either case.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { withScheme } from '@/formatters/withScheme';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { UserInsight } from '../public/UserInsight';
import { InsightTip } from './InsightTip';

/** Description, picture and tip of an insight that has no chart. */
export function InsightBody({ userInsight: { description, bodyImage, tip } }: { userInsight: UserInsight }) {
  // A missing or empty imageUri yields null, which both branches below can render. The label is
  // replaced when it is empty as well as when it is null.
  const image = bodyImage?.imageUri ? (
    <QHImage
      source={{ uri: withScheme(bodyImage.imageUri) }}
      accessibilityLabel={bodyImage.label || 'body image'}
      resizeMode="contain"
      style={styles.image}
    />
  ) : null;

  return (
    <>
      {description ? (
        <View style={styles.row}>
          <AppText automationNodeName="Description" style={styles.description}>
            {description}
          </AppText>
          {image && <View style={styles.imageColumn}>{image}</View>}
        </View>
      ) : (
        image
      )}
      {tip && <InsightTip tip={tip} />}
    </>
  );
}

/**
 * The flex values 2 and 1 split the row, less its gap, into thirds. maxWidth keeps the 100-wide
 * picture inside a narrower column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.SPACING_XS },
  description: { ...Fonts.style.bodySmall, flex: 2, color: DesignTokens.colors['neutral-darker'] },
  imageColumn: { flex: 1, alignItems: 'flex-end' },
  image: { width: 100, maxWidth: '100%', height: Metrics.images.large },
});
