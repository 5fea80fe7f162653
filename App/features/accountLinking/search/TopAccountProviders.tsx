/*
 * Shows the popular banks as a scrolling grid of two tiles per row and passes presses up to the
 * caller. While it is mounted, it also changes how Android's window reacts to the keyboard, a
 * setting that outlives the component unless it is put back.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { ApplicationStyles } from '@/theme';
import { AccountProviderTile } from './AccountProviderTile';
import type { SelectInstitution, TopInstitution } from './institutionSearch';
import { SearchImpression } from './SearchImpression';
import { setWindowSoftInput, WindowSoftInput } from './setWindowSoftInput';

interface Props {
  topProviders: readonly TopInstitution[];
  onSelectProvider: SelectInstitution;
}

/** The popular institutions in pairs; one that would stand alone is left out. */
export function TopAccountProviders({ topProviders, onSelectProvider }: Props) {
  // The keyboard would squeeze the grid.
  useLayoutEffect(() => {
    setWindowSoftInput(WindowSoftInput.ADJUST_PAN);
    // Puts back resizing once the grid goes away, for instance when typing replaces it with the
    // search results; otherwise the panning mode would stay on.
    return () => setWindowSoftInput(WindowSoftInput.ADJUST_RESIZE);
  }, []);
  // Rounding down drops the odd one: 5 institutions give 2 rows, made of items 0–1 and 2–3, and
  // item 4 isn't shown. A single institution gives no rows at all.
  const rows = Array.from({ length: Math.floor(topProviders.length / 2) }, (_, row) =>
    topProviders.slice(2 * row, 2 * row + 2),
  );

  // Every pair is full, so pair[0] exists and can serve as the key. Both tiles of a pair report
  // the same position, that of their row.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      <View {...getLegacyAutomationLabelProps('topAccountProviders')} style={ApplicationStyles.screen.borderBottom}>
        {rows.map((pair, position) => (
          <View key={pair[0].id} style={styles.row}>
            {pair.map((institution) => (
              <SearchImpression key={institution.id} institution={institution} displayType="tile" position={position}>
                <AccountProviderTile institution={institution} onSelectProvider={onSelectProvider} />
              </SearchImpression>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', maxHeight: 200 } });
