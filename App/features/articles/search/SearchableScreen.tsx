/*
 * Keeps a search field above its children and hides them while a search is being typed. The typed
 * text lives apart from the submitted query, so it can be dropped without touching the results.
 * Submitting, pressing a suggestion, cancelling and clearing all end in `finish`, which closes the
 * field and tells the owner only of a query that has changed.
 */
import { type ReactNode, useRef, useState } from 'react';
import { analytics } from '@/analytics';
import { ImpressionWrapper } from '@/components/impressions';
import { KeyboardAwareView } from '@/components/scrolling/KeyboardAwareView';
import { SectionLabel } from '@/components/text/SectionLabel';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { AutoCompleteSearchBar, type AutoCompleteSearchBarHandle } from './AutoCompleteSearchBar';

interface Props {
  /** Shown while the member isn't searching. */
  children: ReactNode;
  /** Called with each new query, empty when the member clears the search. */
  onChangeSearchQuery: (searchQuery: string) => void;
  searchPlaceholderText: string;
  fetchSuggestions: (text: string) => void;
  isFetchingSuggestionsForQuery: (text: string) => boolean;
  suggestionsByQuery: Readonly<Record<string, readonly { title: string }[]>>;
  /** Offered before the member types. */
  pastSearchQueries: readonly string[];
  formNameAnalytics: string;
}

/** Before the member types, they find what they searched for last. */
const getSearchSuggestions = (
  text: string,
  suggestionsByQuery: Props['suggestionsByQuery'],
  pastSearchQueries: Props['pastSearchQueries'],
) => {
  if (!text) return pastSearchQueries;
  // The own-property check keeps a text such as "constructor" from finding what each object
  // inherits, on which `map` would fail. Until suggestions arrive the list is empty.
  return Object.hasOwn(suggestionsByQuery, text) ? suggestionsByQuery[text].map(({ title }) => title) : [];
};

/** A screen with a search field on top. */
export function SearchableScreen({
  children,
  onChangeSearchQuery,
  searchPlaceholderText,
  fetchSuggestions,
  isFetchingSuggestionsForQuery,
  suggestionsByQuery,
  pastSearchQueries,
  formNameAnalytics,
}: Props) {
  const bar = useRef<AutoCompleteSearchBarHandle>(null);
  const [searchQuery, setSearchQuery] = useState('');
  // What the bar shows while a search is open. With "card" submitted and "cards" typed, cancelling
  // shows "card" again.
  const [tempSearchQuery, setTempSearchQuery] = useState('');
  /** From the first touch until the member submits, cancels or clears the search. */
  const [searchBarFocused, setSearchBarFocused] = useState(false);

  const form = { form_name: formNameAnalytics };
  const lastEvent = useRef<string>(undefined);
  /** To cancel and then to clear is one cancellation. */
  const trackFormAnalytics = (eventType: 'form_submitted' | 'form_cancelled') => {
    // Cancelling and then clearing sends one event, because the type is the same. Typing in
    // between changes the last type, so the next cancellation counts again.
    if (lastEvent.current !== eventType) analytics.track(eventType, form);
    lastEvent.current = eventType;
  };

  const handleChangeSearchQuery = (text: string) => {
    setTempSearchQuery(text);
    // Emptying the field isn't tracked as an update and leaves the last event as it was.
    if (!text) return;
    lastEvent.current = 'search_bar_updated';
    analytics.track('search_bar_updated', { ...form, value_s: text });
  };
  const finish = (newQuery: string) => {
    setTempSearchQuery('');
    setSearchBarFocused(false);
    bar.current?.blur();
    // Cancelling and blurring pass the current query and stop here, so they close the field
    // without a new search. Submitting the same words again doesn't reach the owner either.
    if (newQuery === searchQuery) return;
    setSearchQuery(newQuery);
    onChangeSearchQuery(newQuery);
  };
  const handleSubmitSearchQuery = (query: string) => {
    trackFormAnalytics('form_submitted');
    finish(query);
  };

  const suggestions = getSearchSuggestions(tempSearchQuery, suggestionsByQuery, pastSearchQueries);

  // A blur closes the search only when the text is empty. With words in the field the children
  // stay hidden until the member submits, cancels or clears. The children are unmounted meanwhile,
  // so state of their own doesn't outlast a search.
  return (
    <KeyboardAwareView style={ApplicationStyles.screen.mainContainer}>
      <ImpressionWrapper eventType="form_impression" payload={form}>
        <AutoCompleteSearchBar
          ref={bar}
          value={searchBarFocused ? tempSearchQuery : searchQuery}
          placeholder={searchPlaceholderText}
          searchResults={suggestions.map((title) => ({ key: title, title }))}
          searchIsLoading={isFetchingSuggestionsForQuery(tempSearchQuery)}
          ListHeaderComponent={
            !tempSearchQuery && pastSearchQueries.length > 0 ? (
              <SectionLabel label={t('contentSearchRecentSearches')} />
            ) : undefined
          }
          onFocus={() => {
            // Starts from the submitted query, so the member can edit it instead of typing it
            // again.
            setTempSearchQuery(searchQuery);
            setSearchBarFocused(true);
          }}
          onBlur={() => tempSearchQuery || finish(searchQuery)}
          onChangeText={handleChangeSearchQuery}
          onSearch={() => tempSearchQuery && fetchSuggestions(tempSearchQuery)}
          onItemPress={({ title }) => handleSubmitSearchQuery(title)}
          onSubmit={() => handleSubmitSearchQuery(tempSearchQuery)}
          onCancel={() => {
            trackFormAnalytics('form_cancelled');
            finish(searchQuery);
          }}
          onClear={() => {
            trackFormAnalytics('form_cancelled');
            finish('');
          }}
        />
      </ImpressionWrapper>
      {!searchBarFocused && children}
    </KeyboardAwareView>
  );
}
