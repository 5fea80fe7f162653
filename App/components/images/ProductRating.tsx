/*
 * Shows a rating as a number, as stars and with a label, in one centred row that wraps when it is
 * too narrow. A product without a usable rating keeps the row, with a text in place of the number
 * and zero stars.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { AppText } from '../text/AppText';
import { StarRating } from './StarRating';

const { colors } = DesignTokens;

interface Props {
  rating?: number | null;
}

/** What our editors think of a product. */
export const ProductRating = configureAutomationTaxonomyNode()(function ProductRating({ rating }: Props) {
  // Rules out null, undefined, NaN and the infinities. Zero is a rating and shows as "0.0", just
  // as 4 shows as "4.0".
  const isRated = typeof rating === 'number' && Number.isFinite(rating);
  return (
    <View style={styles.row}>
      <AppText automationNodeName="ValueText" style={[styles.text, styles.value, isRated && styles.rated]}>
        {isRated ? rating.toFixed(1) : t('notAvailable')}
      </AppText>
      <StarRating rating={isRated ? rating : 0} starStyle={styles.star} />
      <AppText automationNodeName="LabelText" style={styles.text}>
        {t('qhReview')}
      </AppText>
    </View>
  );
});

/**
 * `rated` has to come after `text` in the style list, since both set the colour and the later one
 * wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Metrics.SPACING_XXS,
  },
  star: { marginEnd: 2.7 },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  value: { marginEnd: Metrics.SPACING_XXXS },
  rated: { color: colors['neutral-darkest'] },
});
