/*
 * Lists the style guide's examples with a search field above them. The entries are named and
 * sorted once at load, and each change of the query filters them anew. The cells and the field sit
 * inside the mock store's provider, so nothing here reaches the app's real store.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { SearchBar } from '@/components/inputs/SearchBar';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { ExampleCell } from './ExampleCell';
import { EXAMPLES } from './exampleList';
import { getExampleName } from './getExampleName';
import { mockStore } from './mockStore';

/**
 * The comparison goes by character codes, so capitals come before small letters. It never returns
 * 0, which is fine only while names are unique.
 */
const ENTRIES = EXAMPLES.map((example) => ({ name: getExampleName(example), example })).sort((one, other) =>
  one.name < other.name ? -1 : 1,
);

/** Every example by its name. */
export function StyleGuideScreen() {
  const [query, setQuery] = useState('');
  // Case is ignored on both sides: "CELL" finds "Link Cell". Filtering keeps the sorted order.
  const found = ENTRIES.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase()));

  return (
    <Provider store={mockStore}>
      <SearchBar value={query} placeholder={t('search')} onChangeText={setQuery} style={styles.search} />
      <FlatList
        data={found}
        // All at once: a browser can search them.
        initialNumToRender={ENTRIES.length}
        keyExtractor={({ name }) => name}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <ExampleCell example={item.example}>{item.name}</ExampleCell>}
      />
    </Provider>
  );
}

const styles = StyleSheet.create({ search: { marginVertical: Metrics.SPACING_XS } });
