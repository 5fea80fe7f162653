/*
 * Shows an insight's tip as a shaded box with a quote icon and a heading above the text. The tip
 * must not be null, so InsightBody checks for one before rendering this.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { quote } from '@/Images/insights';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { UserInsight } from '../public/UserInsight';

const { colors } = DesignTokens;

/**
 * A null or undefined label gets the translated default heading, while an empty one would be shown
 * as it is.
 */
export const InsightTip = ({ tip }: { tip: NonNullable<UserInsight['tip']> }) => (
  <View style={styles.tip}>
    <View style={styles.header}>
      <QHImage source={quote} />
      <AppText automationNodeName="TipTitle" style={styles.title}>
        {tip.label ?? t('reduvaTip')}
      </AppText>
    </View>
    <AppText automationNodeName="TipBody" style={styles.body}>
      {tip.description}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  tip: {
    gap: Metrics.SPACING_XXS,
    padding: Metrics.SPACING_SMALL,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['neutral-lightest'],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  title: { ...Fonts.style.bodyXs, fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
  body: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
