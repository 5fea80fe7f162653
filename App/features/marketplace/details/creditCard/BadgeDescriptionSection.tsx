/*
 * Shows a ribbon beside a label and the text that readGreatFor takes from the offer's description.
 * The section brings the separator below it, so the two appear or vanish together.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { blueRibbon } from '@/Images/marketplace';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { readGreatFor } from '../../offers/createCardGetters';
import { OverviewSection, SectionSeparator } from '../sections/OverviewSection';

/** What the editors find the card great for, if their first remark says that. */
export function BadgeDescriptionSection({ description }: { description?: string }) {
  // The description itself is never printed, only what the getter returns for it.
  const greatFor = readGreatFor(description);
  // Leaving before the fragment keeps a card without such a text from showing a lone ribbon and a
  // stray line.
  if (!greatFor) return null;
  return (
    <>
      <OverviewSection automationNodeName="BadgeDescriptionSection" style={styles.row}>
        <QHImage automationNodeName="BadgeIcon" source={blueRibbon} />
        <View style={styles.words}>
          <AppText automationNodeName="TitleText" style={[styles.text, Fonts.style.titleXs]}>
            {t('marketCreditCardsGreatForLabel')}
          </AppText>
          <AppText automationNodeName="DescriptionText" style={[styles.text, Fonts.style.body]}>
            {greatFor}
          </AppText>
        </View>
      </OverviewSection>
      <SectionSeparator />
    </>
  );
}

/**
 * The words take the width that the icon leaves, so a long text wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM },
  words: { flex: 1, gap: Metrics.SPACING_XS },
  text: { color: DesignTokens.colors['neutral-darkest'] },
});
