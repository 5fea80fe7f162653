/*
 * Wraps a search bar and hangs a list of suggestions under it. Each typed text goes to the owner
 * at once through `onChangeText`, and after a pause `onSearch` asks for suggestions, which come
 * back as `searchResults`. Focus and a pressed item decide whether the list is open.
 */
import { type ComponentProps, type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { useDebouncedCallback } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { keepFocus } from '@/components/inputs/keepFocus';
import { SearchBar, type SearchBarHandle } from '@/components/inputs/SearchBar';
import { SEARCH_DEBOUNCE_DURATION } from '@/constants/durations';
import { ApplicationStyles } from '@/theme';

interface SearchSuggestion {
  key: string;
  title: string;
}

export interface AutoCompleteSearchBarHandle extends Pick<SearchBarHandle, 'focus' | 'blur'> {
  /**
   * As of the last render, since the handle is rebuilt with each one.
   */
  isFocused: boolean;
}

interface Props extends Omit<ComponentProps<typeof SearchBar>, 'ref' | 'isLoading'> {
  /** They hang under the bar while it has the focus. */
  searchResults?: readonly SearchSuggestion[];
  searchIsLoading?: boolean;
  ListHeaderComponent?: ReactElement;
  /** A shorter text is not passed to `onSearch`. */
  minQueryLength?: number;
  /** The member has paused in typing. */
  onSearch: (text?: string) => void;
  onItemPress?: (item: SearchSuggestion) => void;
  /** What a pressed item puts into the bar. */
  parseOnItemPress?: (item: SearchSuggestion) => string;
  ref?: Ref<AutoCompleteSearchBarHandle>;
}

/** A search field that offers ways to go on typing. */
export function AutoCompleteSearchBar({
  searchResults = [],
  searchIsLoading,
  ListHeaderComponent,
  minQueryLength = 2,
  onSearch,
  onItemPress,
  parseOnItemPress = ({ title }) => title,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  ...searchBar
}: Props) {
  const bar = useRef<SearchBarHandle>(null);
  const [isFocused, setFocused] = useState(false);
  // Closes the list after a press although the bar may still have the focus. Typing or a new focus
  // opens it again.
  const [hideResults, setHideResults] = useState(false);
  // A text below the minimum still calls `onSearch`, but without an argument: with a minimum of 2,
  // "m" gives `onSearch()` and "mi" gives `onSearch('mi')`.
  const searchSoon = useDebouncedCallback(
    (text: string) => (text.length >= minQueryLength ? onSearch(text) : onSearch()),
    SEARCH_DEBOUNCE_DURATION,
  );
  const hasList = isFocused && !hideResults;

  useImperativeHandle(ref, () => ({
    focus: () => bar.current?.focus(),
    blur: () => bar.current?.blur(),
    isFocused,
  }));

  const pressItem = (item: SearchSuggestion) => {
    setHideResults(true);
    // This is the owner's callback, not the bar's handler below, so putting the item into the bar
    // neither starts another search nor reopens the list. The owner has the new text before it
    // hears of the press.
    onChangeText?.(parseOnItemPress(item));
    onItemPress?.(item);
  };

  // Only an open list makes the view fill the height. Taps in the list must not take the focus
  // from the bar, because a blur removes the list and could do so before the press is handled.
  return (
    <View style={hasList && ApplicationStyles.flex1}>
      <SearchBar
        {...searchBar}
        ref={bar}
        isLoading={searchIsLoading}
        onChangeText={(text) => {
          searchSoon(text);
          onChangeText?.(text);
          setHideResults(false);
        }}
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
          setHideResults(false);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
        }}
      />
      {hasList && (
        <View {...keepFocus} style={ApplicationStyles.flex1}>
          <FlatList
            data={searchResults}
            keyExtractor={({ key }) => key}
            ListHeaderComponent={ListHeaderComponent}
            keyboardShouldPersistTaps="always"
            showsVerticalScrollIndicator={false}
            alwaysBounceVertical={false}
            renderItem={({ item, index }) => (
              <ImpressionWrapper
                eventType="element_impression"
                entityName="auto_complete_search_result"
                payload={{ element_position: index }}
              >
                <Cell index={index} title={item.title} hasBorderTop={index > 0} onPress={() => pressItem(item)} />
              </ImpressionWrapper>
            )}
          />
        </View>
      )}
    </View>
  );
}
