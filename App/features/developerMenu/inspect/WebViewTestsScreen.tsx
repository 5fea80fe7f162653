/*
 * Keeps a list of addresses and opens the one that is pressed through the app's own openPage. The
 * list lives in knownUrls outside the component, so typed addresses outlast the screen; urlList is
 * the copy in state that makes React draw the change. Submitting the field runs add, which updates
 * the first and then hands it to the second.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { Touchable } from '@/components/buttons/Touchable';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { AppText } from '@/components/text/AppText';
import { readTypedText } from '@/formatters';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const logger = createNamedLogger('WebViewTestsScreen');

/** A test page on this device, and on the machine that an Android emulator runs on. Grows until the app restarts. */
let knownUrls: readonly string[] = ['http://127.0.0.1:3333', 'http://10.0.2.2:3333'];

/** Opens any page as the app would. */
export function WebViewTestsScreen() {
  const { openPage } = useNavigate();
  const [pendingUrl, setPendingUrl] = useState('');
  const [urlList, setUrlList] = useState(knownUrls);

  // Puts a new address at the end. One that is already listed is not added again, which also
  // matters for the rows, as the address is their React key: submitting a built-in one leaves the
  // two rows as they were. The field is cleared in either case.
  const add = () => {
    logger.log(`onSubmitEditing: pending URL = ${pendingUrl}`);
    // A new array instead of a push, because setUrlList takes the same reference for no change.
    if (pendingUrl && !knownUrls.includes(pendingUrl)) knownUrls = [...knownUrls, pendingUrl];
    setPendingUrl('');
    setUrlList(knownUrls);
  };
  const open = (url: string) => {
    logger.log(`onPress: onPress: item = ${JSON.stringify(url)}`);
    openPage(url, { title: url });
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <TextInput
        style={styles.input}
        placeholder={t('developerMenuWebViewTestEnterUrl')}
        aria-label={t('developerMenuWebViewTestEnterUrl')}
        placeholderTextColor={colors['neutral-darker']}
        textContentType="URL"
        autoCapitalize="none"
        autoCorrect={false}
        value={pendingUrl}
        onChangeText={(typed) => setPendingUrl(readTypedText(typed))}
        onSubmitEditing={add}
      />
      <KeyboardAwareScrollView>
        {urlList.map((url, index) => (
          <View key={url}>
            {index > 0 && <ListItemSeparator />}
            <Touchable style={styles.row} onPress={() => open(url)}>
              <AppText style={styles.url}>{url}</AppText>
            </Touchable>
          </View>
        ))}
      </KeyboardAwareScrollView>
    </View>
  );
}

/**
 * The component reads this only when it renders, but StyleSheet.create reads it at once, so it has
 * to stay above styles.
 */
const { colors } = DesignTokens;

const styles = StyleSheet.create({
  input: { ...ApplicationStyles.textInput, ...ApplicationStyles.screen.borderBottom, padding: Metrics.SPACING_MEDIUM },
  row: { padding: Metrics.SPACING_MEDIUM },
  url: { ...Fonts.style.body, color: colors['neutral-darkest'] },
});
