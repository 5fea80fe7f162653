/*
 * Shows a field for a typed link above a sorted list of screen keys. Pressing a key pushes the
 * test screen for it, with the key as both its prop and its title. The field and the list share no
 * state.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ListItem } from '@/components/cells/ListItem';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { GENERIC_DEEP_LINKABLE_SCREEN_KEYS } from '@/deeplinks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, Metrics } from '@/theme';
import { DeepLinkTextInput } from './DeepLinkTextInput';

/**
 * The spread makes a copy, since sort works in place and would reorder the imported list. The
 * default order puts capitals before small letters.
 */
const SCREEN_KEYS = [...GENERIC_DEEP_LINKABLE_SCREEN_KEYS].sort();

/** Any link into the app to try out, and every screen that has one. */
export const AllDeepLinksScreen = () => (
  <FlatList
    style={ApplicationStyles.screen.mainContainer}
    keyboardShouldPersistTaps="handled"
    ListHeaderComponent={
      <View style={styles.header}>
        <Title>{t('developerMenuDeepLinksScreenAnyHeader')}</Title>
        <DeepLinkTextInput />
        <Title>{t('developerMenuDeepLinksScreenGenericHeader')}</Title>
        <Body size="SM">{t('developerMenuDeepLinksScreenGenericBody')}</Body>
      </View>
    }
    data={SCREEN_KEYS}
    // All at once: a browser can search them.
    initialNumToRender={SCREEN_KEYS.length}
    keyExtractor={(screenKey) => screenKey}
    renderItem={({ item }) => <ScreenKeyRow screenKey={item} />}
  />
);

/**
 * A component of its own, because renderItem is a plain function in which useNavigate could not be
 * called.
 */
function ScreenKeyRow({ screenKey }: { screenKey: string }) {
  const { push } = useNavigate();
  const config = withProps(ScreenConfigs.DevMenu.TestDeepLinkScreen, { screenKey });
  // The topBar given here replaces a topBar in the config as a whole; the two are not merged.
  const open = () => push({ ...config, topBar: { title: screenKey } });
  return <ListItem title={screenKey} hasBorderTop onPress={open} />;
}

const styles = StyleSheet.create({ header: { gap: Metrics.SPACING_SMALL, padding: Metrics.SPACING_MEDIUM } });
