/*
 * Lists further articles about the member's cards, without those that the screen before has shown.
 * Placeholders and the failure message appear just when there is nothing to show, so a refresh
 * that is running or has failed leaves earlier articles in place.
 */
import { ScrollView } from 'react-native';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { SkeletonArticleListRow } from '@/features/articles/public/SkeletonArticleListRow';
import { ApplicationStyles } from '@/theme';
import { RewardsArticleRow } from './RewardsArticleRow';
import type { UserCard } from './UserCard';
import { useGetRewardsContent } from './useGetRewardsContent';

interface Props {
  userReportedCards?: readonly UserCard[];
  /** The member has seen these before. */
  duplicateArticleIds?: readonly number[];
}

/**
 * The first placeholder uses the hero layout, as does the first article later.
 */
const PLACES = [0, 1, 2, 3, 4];

/** More articles about the member's cards. */
export function RewardsRelatedContentScreen({ userReportedCards, duplicateArticleIds = [] }: Props) {
  // Asked for before the known ones are filtered out: of 28 articles with 3 duplicates, 25 remain.
  const { searchResults, loading, error, refetch } = useGetRewardsContent({ cards: userReportedCards, numResults: 28 });

  if (loading && searchResults.length === 0) {
    return (
      <ScrollView style={ApplicationStyles.screen.mainContainer} scrollEnabled={false}>
        {PLACES.map((place) => (
          <SkeletonArticleListRow key={place} useHeroLayout={place === 0} />
        ))}
      </ScrollView>
    );
  }
  // Tested on the unfiltered results, so articles that were merely filtered away don't count as a
  // failure.
  if (error && searchResults.length === 0) return <LoadFailureMessage onRetry={refetch} />;
  return (
    <VisibilityFlatList
      style={ApplicationStyles.screen.mainContainer}
      showsVerticalScrollIndicator={false}
      data={searchResults.filter(({ id }) => !duplicateArticleIds.includes(id))}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <RewardsArticleRow articleSearchResult={item} index={index} useHeroLayout={index === 0} />
      )}
    />
  );
}
