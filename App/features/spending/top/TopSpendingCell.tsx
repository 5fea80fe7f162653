/*
 * Lays out a row of the top lists: a picture or badge, a title above its bar, and the amount. The
 * bar is as wide as the amount's share of `maxAmount`, so a list must give the same `maxAmount` to
 * all its rows. On narrow screens or with large text, the amount moves below the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { AppText } from '@/components/text/AppText';
import { formatCurrency } from '@/formatters';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

/** The least width, for texts of the usual size, that leaves a name room beside its amount. */
const ROOMY_WIDTH = 260;

interface Props {
  title: string;
  amount: number;
  /** Fills the whole width. */
  maxAmount: number;
  barColor: string;
  leftComponent: ReactNode;
  onPress: () => void;
  index?: number;
}

/** An amount, with a bar to compare it with the others. */
export const TopSpendingCell = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function TopSpendingCell({
  title,
  amount,
  maxAmount,
  barColor,
  leftComponent,
  onPress,
}: Props) {
  // Larger text counts as a narrower screen: a width of 390 at twice the text size is 195, which
  // is less than 260.
  const { width, fontScale } = useWindowDimensions();
  // The same for all rows, or their bars couldn't be compared.
  const isNarrow = width / fontScale < ROOMY_WIDTH;
  // Dividing by the larger of the two keeps the share at 1 or less, even if an amount exceeds
  // `maxAmount`; 50 of 200 gives 25%. Zero and negative amounts get 0, which also avoids dividing
  // by zero.
  const share = amount > 0 ? amount / Math.max(amount, maxAmount) : 0;
  // `onPress` is wrapped so that the caller's function isn't handed the touch event.
  return (
    <HighlightTouchable enableAndroidEffect onPress={() => onPress()} style={styles.row}>
      {leftComponent}
      <View style={[styles.body, !isNarrow && styles.sideBySide]}>
        <View style={[styles.nameAndBar, !isNarrow && ApplicationStyles.flex1]}>
          <AppText automationNodeName="name" numberOfLines={2} style={styles.text}>
            {title}
          </AppText>
          <View style={[styles.bar, { width: `${100 * share}%`, backgroundColor: barColor }]} />
        </View>
        <AppText automationNodeName="amount" style={[styles.text, styles.amount]}>
          {formatCurrency(amount)}
        </AppText>
      </View>
    </HighlightTouchable>
  );
});

/**
 * The least width of `amount` gives short amounts equal room, so the bars beside them have the
 * same full width. That of `bar` leaves a thin mark where the share is 0.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  body: { flex: 1 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM },
  nameAndBar: { gap: Metrics.SPACING_XXS },
  text: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'] },
  bar: { minWidth: 1, height: 16, borderRadius: Metrics.standardBorderRadius },
  amount: { minWidth: 72, textAlign: 'right' },
});
