import isEqual from 'fast-deep-equal';
import { SectionList, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import {
  createGenericDeepLinkVariantsForScreen,
  createStateBasedTestableVariantsForScreen,
} from '@/deeplinks/testableVariants';
import { t } from '@/i18n';
import type { RootState } from '@/store/state';
import { ApplicationStyles, Metrics } from '@/theme';
import { DeepLinkRow } from './DeepLinkRow';

/** The example links to one screen, by each name that it has in links. */
export const TestDeepLinkScreen = ({ screenKey }: { screenKey?: string }) =>
  // A bare link opens the screen for no other.
  screenKey ? <Variants screenKey={screenKey} /> : null;

function Variants({ screenKey }: { screenKey: string }) {
  // Some links name what the member has, and appear once that is in the store.
  const ownVariants = useSelector(
    (state: RootState) => createStateBasedTestableVariantsForScreen(state, screenKey),
    isEqual,
  );
  const sections = Object.entries(createGenericDeepLinkVariantsForScreen(screenKey)).map(([key, links]) => ({
    title: `${key === screenKey ? 'Default screen key' : 'Alias'}: ${key}`,
    data: Object.entries({ ...links, ...ownVariants?.[key] }),
  }));

  return (
    <SectionList
      style={ApplicationStyles.screen.mainContainer}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={
        <Body size="SM" style={styles.explanation}>
          {t('developerMenuTestDeepLinksScreenHeader')}
        </Body>
      }
      sections={sections}
      keyExtractor={([name]) => name}
      renderSectionHeader={({ section: { title } }) => (
        // No small capitals: some aliases differ in nothing but their case.
        <Title size="SM" style={styles.heading}>
          {title}
        </Title>
      )}
      renderItem={({ item: [name, deepLink] }) => <DeepLinkRow title={name} deepLink={deepLink} />}
    />
  );
}

const styles = StyleSheet.create({
  explanation: { margin: Metrics.SPACING_MEDIUM },
  heading: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_MEDIUM },
});
