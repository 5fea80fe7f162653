/*
 * Filters and sorts the cached feature flags and gives each a row with its own switch. Only the
 * search text is local state; the list is worked out again from it and the cached flags on each
 * render. One button clears the overrides for all flags, whatever the filter shows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SearchBar } from '@/components/inputs/SearchBar';
import { Accordion } from '@/components/layout/Accordion';
import { Body } from '@/components/text/Body';
import { clearFeatureFlagOverrides } from '@/devtools/featureFlagOverrides';
import { useFeatureFlagsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { FeatureFlagRow } from './FeatureFlagRow';

/**
 * Built once when the module loads, so its texts keep the language of that moment.
 */
const EXPLANATION = {
  title: t('developerMenuFeatureFlagsAccordionTitle'),
  name: t('developerMenuFeatureFlagsAccordionTitle'),
  content: <Body size="SM">{t('developerMenuFeatureFlagsDescription')}</Body>,
};

/** Every flag that the server sent, to be forced on or off on this device. */
export function FeatureFlagsScreen() {
  const [filter, setFilter] = useState('');
  // Reads the cache without asking the server, and falls back to an empty list when the flags
  // aren't there.
  const flags = useFeatureFlagsQuery({ fetchPolicy: 'cache-only' }).data?.featureFlags ?? [];
  // Drops null entries and ignores case, so 'HOME' finds 'new_home_tab'. The sort works in place,
  // which is fine on the new array from flatMap but must not be done to the cached one.
  const shownFlags = flags
    .flatMap((flag) => (flag?.name.toLowerCase().includes(filter.toLowerCase()) ? [flag] : []))
    .sort((a, b) => (a.name < b.name ? -1 : 1));

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} keyboardShouldPersistTaps="handled">
      <SearchBar value={filter} placeholder={t('search')} onChangeText={setFilter} />
      <Accordion sections={[EXPLANATION]} shouldUseSmallCapsForTitle={false} contentStyle={styles.explanation} />
      <Button onPress={clearFeatureFlagOverrides}>{t('developerMenuFeatureFlagsClearOverrides')}</Button>
      {shownFlags.map((flag) => (
        <FeatureFlagRow key={flag.name} flag={flag} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ explanation: { paddingBottom: Metrics.SPACING_MEDIUM } });
