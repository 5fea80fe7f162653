/*
 * Shows a value in the explorer's tree under the name json and holds the one setting that the
 * whole tree shares, whether empty rows are hidden. The switch changes only a prop, so branches
 * that are open stay open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QHSwitch } from '@/components/inputs/QHSwitch';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { DrillableObjectView } from './DrillableObjectView';

const LABEL = 'Hide empty rows:';

/** A value to explore, with a switch for its empty rows. */
export function DrillableObjectViewWrapper({ json }: { json: unknown }) {
  // On at first, so null, undefined, empty strings and empty objects are left out until the switch
  // is turned. A branch whose entries are all empty still shows its own row.
  const [hideEmptyRows, setHideEmptyRows] = useState(true);
  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.switchRow}>
        <AppText style={styles.label}>{LABEL}</AppText>
        <QHSwitch accessibilityLabel={LABEL} value={hideEmptyRows} onValueChange={setHideEmptyRows} />
      </View>
      <DrillableObjectView
        value={json}
        keyName="json"
        autoExpandDepth={1}
        marginLeft={8}
        hideEmptyRows={hideEmptyRows}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.SPACING_XS, paddingBottom: Metrics.SPACING_XL },
  switchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Metrics.SPACING_XS,
  },
  label: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darker'] },
});
