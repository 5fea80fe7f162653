/*
 * Stacks the sentences that `describeRecommendation` made into blocks, each under its heading, and
 * may end with a link to choose another category. It computes nothing itself, so wording and
 * amounts are changed there and not here. The headings for the summary and for the possible
 * earnings open an explanation; the other two are plain text.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { describeRecommendation } from './describeRecommendation';
import { ExplainedHeading } from './ExplainedHeading';

const { colors } = DesignTokens;

/**
 * The parent decides whether another category can be chosen: without `onChooseCategory` the link
 * isn't drawn.
 */
interface Props {
  /**
   * Taken from the function's return type, so a sentence renamed or removed there fails to compile
   * here. `currentEarnings` can be undefined, and its block then goes together with its title.
   */
  reasons: ReturnType<typeof describeRecommendation>;
  /** Only for the best card of one category. */
  onChooseCategory?: () => void;
}

/** Why this card: what the member spends and earns now, and what the card would bring. */
export const ReasonsPanel = ({ reasons, onChooseCategory }: Props) => (
  <View style={styles.panel}>
    <View style={styles.block}>
      <ExplainedHeading title={t('recommendedCardHeadline')} explanation={t('rewardsBestCardModalWhy')} />
      <AppText style={styles.text}>{reasons.summary}</AppText>
    </View>
    <View style={styles.block}>
      <AppText style={styles.title}>{t('recommendedCardYouSpend')}</AppText>
      <AppText style={styles.text}>{reasons.spending}</AppText>
    </View>
    {reasons.currentEarnings ? (
      <View style={styles.block}>
        <AppText style={styles.title}>{t('recommendedCardYouNowEarn')}</AppText>
        <AppText style={styles.text}>{reasons.currentEarnings}</AppText>
      </View>
    ) : null}
    <View style={styles.block}>
      <ExplainedHeading title={t('recommendedCardYouCouldEarn')} explanation={t('rewardsBestCardModalCouldEarn')} />
      <AppText style={styles.text}>{reasons.possibleEarnings}</AppText>
    </View>
    {onChooseCategory && (
      <Link onPress={onChooseCategory} style={styles.link}>
        {t('recommendedCardSelectAnotherCategory')}
      </Link>
    )}
  </View>
);

/**
 * The gap of the panel separates the blocks, and the smaller gap of a block holds a title to its
 * text.
 */
const styles = StyleSheet.create({
  panel: { gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM, backgroundColor: colors['blue-lightest'] },
  block: { gap: Metrics.SPACING_XXS },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
  link: { ...Fonts.style.bodySmall, textAlign: 'left' },
});
