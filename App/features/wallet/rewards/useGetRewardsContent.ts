/*
 * Fetches articles for a set of cards, converts them to the shape of the article rows and reports
 * each finished search. Cards become two lists of search terms, names and programs, which serve as
 * query variables and again in the analytics event. Callers get the converted articles beside the
 * query's own state and functions, such as `refetch`.
 */
import { useEffect } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { stripHtmlEntities } from '@/formatters';
import { useGetRewardsContentQuery } from '@/graphql/generated/hooks';
import type { GetRewardsContentQuery } from '@/graphql/generated/operations';
import { ContentSortDirection } from '@/graphql/generated/schema';
import type { ArticleSearchResult } from '@/store/articles/parseArticleSearch';
import type { UserCard } from './UserCard';

interface Options {
  /** Articles about these cards. */
  cards?: readonly UserCard[] | null;
  /**
   * The upper limit sent to the server, not a promise of that many.
   */
  numResults: number;
  /** What the member is looking at; analytics asks. */
  selectedCategory?: string;
}

type Found = NonNullable<NonNullable<GetRewardsContentQuery['rewardsContent']>['searchResults']>[number];

/**
 * `authors` and `featuredMedia` aren't in each variant of the result, so `in` narrows the type
 * first. A missing or empty value ends as undefined through `||`.
 */
const toArticle = (post: Found): ArticleSearchResult => ({
  id: Number(post.id),
  slug: post.slug ?? '',
  title: post.title ?? '',
  url: post.link ?? '',
  authorName: ('authors' in post && post.authors?.map(({ name }) => name).join(', ')) || undefined,
  bannerUrl: ('featuredMedia' in post && post.featuredMedia?.sourceUrl) || undefined,
  publishedDate: post.date ?? '',
});

/** Articles on how to earn with these cards. */
export const useGetRewardsContent = ({ cards, numResults, selectedCategory }: Options) => {
  // The set drops repeated names, as of two cards of the same product; without cards it is empty.
  const cardNames = [...new Set(cards?.map(({ offer }) => stripHtmlEntities(offer.name)))];
  // Cards of different names can share a program, and some have none: `Boolean` removes the
  // blanks.
  const cardPrograms = [...new Set(cards?.map(({ offer }) => stripHtmlEntities(offer.details?.programName)))].filter(
    Boolean,
  );
  // Cached articles come at once while the request still runs, so `loading` and results can occur
  // together.
  const { data, loading, error, ...query } = useGetRewardsContentQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_AND_NETWORK,
    notifyOnNetworkStatusChange: true,
    variables: { cardNames, cardPrograms, numResults, sortDir: ContentSortDirection.MostRecent },
  });
  const searchResults = (data?.rewardsContent?.searchResults ?? []).map(toArticle);

  // With every drawing, as the reports expect it.
  useEffect(() => {
    // Cached results are not reported while the request is under way, and a failed search is not
    // reported as one with 0 results.
    if (loading || error) return;
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.REWARDS_CONTENT_SEARCH_RESULTS, {
      numberOfResults: searchResults.length,
      articleIds: searchResults.map(({ id }) => id),
      contentSearchQuery: [...cardNames, ...cardPrograms].join(','),
      contentCategory: selectedCategory,
    });
  });

  return { ...query, loading, error, searchResults };
};
