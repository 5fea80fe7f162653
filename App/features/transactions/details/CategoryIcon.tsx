/*
 * Draws a category's picture centred on a round, coloured background. The caller supplies the
 * picture and both colours, and `isInactive` swaps the two colours for neutral ones while the
 * picture stays the same.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import type { CategoryVisuals } from '@/constants/transactionCategoryVisuals';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  icon: Pick<CategoryVisuals, 'image' | 'color' | 'backgroundColor'>;
  isInactive?: boolean;
}

/** A category's picture on a disc of its colour. */
export const CategoryIcon = ({ icon: { image, color, backgroundColor }, isInactive = false }: Props) => (
  <View style={[styles.disc, { backgroundColor: isInactive ? colors['neutral-lighter'] : backgroundColor }]}>
    <QHImage
      automationNodeName="TransactionDetailsHeaderIcon"
      source={image}
      tintColor={isInactive ? colors['neutral-light'] : color}
      style={styles.picture}
    />
  </View>
);

/**
 * `large` sizes the disc and `medium` the picture on it.
 */
const { large, medium } = Metrics.icons;

/**
 * A radius of half the side turns the square into a circle, so width, height and radius must
 * change together.
 */
const styles = StyleSheet.create({
  disc: { width: large, height: large, borderRadius: large / 2, alignItems: 'center', justifyContent: 'center' },
  picture: { width: medium, height: medium },
});
