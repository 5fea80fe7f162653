/*
 * Renders one category as an optional icon followed by text. The visuals found for the category
 * decide both: without them there is no icon and the amount stands alone, and on a small screen
 * the name moves from the text to the icon's accessibility label, so it isn't lost to screen
 * readers.
 */
import { type CategoryAmount, EverythingElseCategoryKey } from 'auth-tools/linkedAccounts';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { findCategoryVisuals } from '@/features/transactions/public/findCategoryVisuals';
import { formatCurrency } from '@/formatters';
import { DesignTokens, Fonts, Metrics, Responsive } from '@/theme';

/** A slice of the ring in words: "Groceries $350". A small screen has room for the amount only. */
export function SpendingByTopCategoriesLabel({ category, value }: CategoryAmount) {
  // May find nothing, so the uses below are guarded. The category behind EverythingElseCategoryKey
  // gets its image without a tint.
  const visuals = findCategoryVisuals(category);
  const amount = formatCurrency(value);
  return (
    <View style={styles.row}>
      {visuals && (
        <QHImage
          source={visuals.image}
          tintColor={category === EverythingElseCategoryKey ? undefined : visuals.color}
          accessibilityLabel={Responsive.smallScreen ? visuals.name : undefined}
          style={styles.icon}
        />
      )}
      <AppText style={styles.text}>{Responsive.smallScreen || !visuals ? amount : `${visuals.name} ${amount}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, maxWidth: '100%' },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller },
  text: { ...Fonts.style.bodySmall, flexShrink: 1, color: DesignTokens.colors['neutral-darker'] },
});
