/*
 * Prints an insight's call to action in at most two lines, or nothing when the insight isn't
 * actionable.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getActionData, isUserInsightActionable } from '../public/insightActions';
import type { UserInsight } from '../public/UserInsight';

/**
 * Has no press handler of its own: the card around it takes the press, after the same
 * isUserInsightActionable test.
 */
export const InsightCta = ({ userInsight }: { userInsight: UserInsight }) =>
  isUserInsightActionable(userInsight) ? (
    <AppText numberOfLines={2} style={styles.cta}>
      {getActionData(userInsight)?.text}
    </AppText>
  ) : null;

const styles = StyleSheet.create({
  cta: {
    ...Fonts.style.bodyXs,
    marginTop: Metrics.SPACING_XXS,
    fontWeight: Fonts.weight.bold,
    textTransform: 'uppercase',
    letterSpacing: 0.3,
    color: DesignTokens.colors.blue,
  },
});
