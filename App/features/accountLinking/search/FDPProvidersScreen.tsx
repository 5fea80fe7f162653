/*
 * Keeps the keyword and feeds two queries, one for matches and one for popular banks, into the
 * shared picker layout. Both run from the start; the keyword decides which one's data and refetch
 * count for the retry line.
 */
import { useState } from 'react';
import { useTopBarButtonPressed } from 'shell/navigation';
import {
  useGetTopInstitutionsForLinkingForProvidersScreenQuery,
  useInstitutionAutocompleteQuery,
} from '@/graphql/generated/hooks';
import { Buttons } from '@/navigation/buttons';
import { BaseProvidersScreen, type ProvidersScreenProps } from './BaseProvidersScreen';
import { passesIavFilters, SEARCH_LIMIT, YODLEE_INSTITUTIONS_QUERY } from './institutionSearch';

/** Where the member picks the institution to link through Yodlee. */
export function FDPProvidersScreen(props: ProvidersScreenProps) {
  const [keyword, setKeyword] = useState<string | null>('');
  // Without notifyOnNetworkStatusChange, loading wouldn't turn true again during a refetch, and
  // the retry line would stay in place of the spinner.
  const search = useInstitutionAutocompleteQuery({
    variables: { keyword: keyword ?? '', limit: SEARCH_LIMIT, namedQuery: YODLEE_INSTITUTIONS_QUERY },
    notifyOnNetworkStatusChange: true,
  });
  const top = useGetTopInstitutionsForLinkingForProvidersScreenQuery({ notifyOnNetworkStatusChange: true });
  const searchResults = search.data?.institutionsForAccountLinkingByKeyword?.institutions;
  const topProviders = top.data?.topInstitutionsForAccountLinking?.institutions;
  // Only the visible list can ask for a retry: if the popular banks failed but 'maple' has
  // results, nothing is reported until the field is emptied. An empty array is truthy, so a search
  // without hits isn't taken for a failure.
  const [shown, refetch] = keyword ? [searchResults, search.refetch] : [topProviders, top.refetch];

  // Closing from the top bar counts as skipping, whether or not the screen is used in onboarding.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.closeButton.id) props.onSkipAccountLinking?.();
  });

  return (
    <BaseProvidersScreen
      {...props}
      query={keyword}
      onQueryChange={setKeyword}
      isSearching={search.loading || top.loading}
      onRetry={shown ? undefined : refetch}
      searchResults={searchResults ?? []}
      topProviders={(topProviders ?? []).filter((one) =>
        passesIavFilters(props, one.iavEnabled, one.iavAdminDeactivated),
      )}
    />
  );
}
