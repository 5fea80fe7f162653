/*
 * Shows three SearchBars with fixed props and a live one that imitates a search. In the live one,
 * typing updates the query and starts a debounce, whose end turns loading on, and a timer turns it
 * off again.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDebouncedCallback } from '@/components/hooks';
import { SearchBar } from '@/components/inputs/SearchBar';
import { SpacerView } from '@/components/layout/SpacerView';
import { DesignTokens } from '@/theme';

const PLACEHOLDER = 'Search placeholder';
const TYPING_PAUSE = 300;
const SEARCH_DURATION = 2000;

export const SearchBarExample = () => (
  <View>
    <SearchBar placeholder={PLACEHOLDER} />
    <SpacerView spacingSize="SPACING_SMALL" />
    <SearchBar
      value="Current Location"
      valueColor={DesignTokens.colors.blue}
      searchIcon={{ name: 'location-on' }}
      placeholder="Search"
    />
    <SpacerView spacingSize="SPACING_SMALL" />
    <SearchBar value="Pizza" placeholder={PLACEHOLDER} isLoading />
    <SpacerView spacingSize="SPACING_SMALL" />
    <LiveSearchBar />
  </View>
);
SearchBarExample.displayName = 'SearchBar';

/** Pretends to search once the member pauses. */
function LiveSearchBar() {
  const [query, setQuery] = useState('');
  const [isLoading, setLoading] = useState(false);
  // An empty query starts no search, but it leaves one that is already running alone.
  const searchSoon = useDebouncedCallback(() => setLoading((wasLoading) => wasLoading || !!query), TYPING_PAUSE);

  useEffect(() => {
    // A search lasts 2000 ms from the moment loading begins. Typing on does not extend it, since
    // setting true again leaves isLoading unchanged and the effect does not rerun.
    if (!isLoading) return;
    const answer = setTimeout(() => setLoading(false), SEARCH_DURATION);
    return () => clearTimeout(answer);
  }, [isLoading]);

  const change = (text: string) => {
    setQuery(text);
    searchSoon();
  };

  return (
    <SearchBar
      value={query}
      placeholder={PLACEHOLDER}
      isLoading={isLoading}
      onChangeText={change}
      onSubmit={searchSoon}
      onCancel={() => setQuery('')}
    />
  );
}
