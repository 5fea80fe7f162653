/*
 * Shows a rating as a number with stars, above a label that is either plain text or a link. A
 * missing rating still fills the block, with a "not available" text and no stars, so the height of
 * the row doesn't hang on the data.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { StarRating } from '@/components/images/StarRating';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  rating?: number | null;
  /** Makes the label a link. */
  onPress?: () => void;
}

/** Our editors' rating, for a narrow column. */
export function QHRating({ rating, onPress }: Props) {
  // Rejects null, undefined, NaN and the infinities, yet accepts 0, which a plain truth test would
  // treat as unrated.
  const isRated = typeof rating === 'number' && Number.isFinite(rating);
  // Rounded to one decimal with the zero kept: 4.25 becomes 43 tenths and shows as 4.3, while 4
  // shows as 4.0. The stars get the unrounded number.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <AppText automationNodeName="ValueText" style={[styles.label, isRated && styles.value]}>
          {isRated ? (Math.round(rating * 10) / 10).toFixed(1) : t('notAvailable')}
        </AppText>
        <StarRating rating={isRated ? rating : 0} starStyle={styles.star} />
      </View>
      {onPress ? (
        <Link automationNodeName="LabelText" style={Fonts.style.bodyXs} onPress={onPress}>
          {t('qhRating')}
        </Link>
      ) : (
        <AppText automationNodeName="LabelText" style={styles.label}>
          {t('qhRating')}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { marginStart: Metrics.SPACING_XXS },
  label: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  value: { fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
});
