/*
 * Shows up to three articles about the cards that earn most in the selected category, and a link
 * to more. The hook fetches and converts the articles; this component picks the cards, fills the
 * wait with placeholders and passes on to the next screen what it has already shown.
 */
import type { RewardCategory } from 'play-your-cards-right/categories';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { SkeletonArticleListRow } from '@/features/articles/public/SkeletonArticleListRow';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getBestCardsForCategory } from './getBestCardsForCategory';
import { RewardsArticleRow } from './RewardsArticleRow';
import type { UserCard } from './UserCard';
import { useGetRewardsContent } from './useGetRewardsContent';

/**
 * Serves both as the keys of the placeholders and, by its length, as the number of articles asked
 * for, so the section keeps its size when they arrive.
 */
const PLACES = [0, 1, 2];

interface Props {
  cards: readonly UserCard[];
  selectedCategory: RewardCategory;
}

/** A few articles about the member's best cards for the category. */
export function LandingContent({ cards, selectedCategory }: Props) {
  const { push } = useNavigate();
  // Cards that tie for the highest rate are all passed on. With no cards the result can be
  // undefined, which the hook accepts.
  const { searchResults: articles, loading } = useGetRewardsContent({
    cards: getBestCardsForCategory(cards, selectedCategory),
    numResults: PLACES.length,
    selectedCategory,
  });

  const showMore = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.REWARDS_CONTENT_VIEW_MORE);
    // The next screen gets the member's whole list of cards, not just the best ones, and the ids
    // from here so that it can leave these articles out. Pressed before any have arrived, the link
    // passes an empty list and nothing is left out.
    push(
      withProps(ScreenConfigs.Rewards.RewardsRelatedContent, {
        userReportedCards: cards,
        duplicateArticleIds: articles.map(({ id }) => id),
      }),
    );
  };
  // Placeholders need both conditions: `loading` is also true while cached articles are being
  // refreshed, and those should stay visible. Title and link remain even if no article is found.
  return (
    <View style={styles.section}>
      <AppText accessibilityRole="header" style={styles.title}>
        {t('rewardsLandingContentTitle')}
      </AppText>
      {loading && articles.length === 0 && PLACES.map((place) => <SkeletonArticleListRow key={place} />)}
      {articles.map((article, index) => (
        <RewardsArticleRow key={article.id} articleSearchResult={article} index={index} />
      ))}
      <Link onPress={showMore} style={styles.link}>
        {t('rewardsViewMoreArticles')}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: Metrics.SPACING_XL },
  title: {
    ...Fonts.style.title,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darkest'],
  },
  link: { ...Fonts.style.bodySmall, marginVertical: Metrics.SPACING_MEDIUM },
});
