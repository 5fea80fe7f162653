/*
 * Keeps a typed link in local state and passes it to followLink, from the keyboard or the button
 * alike. The text is not checked before that.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { readTypedText } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { followLink } from './followLink';

export function DeepLinkTextInput() {
  // Starts with the app's own prefix and a slash, so only the path needs typing. The prefix is
  // ordinary text and can be replaced.
  const [text, setText] = useState(`${QH_APP_URL_PREFIX}/`);
  const follow = () => followLink(text);
  return (
    <View style={styles.row}>
      <TextInput
        accessibilityLabel={t('developerMenuDeepLinksScreenAnyHeader')}
        multiline
        blurOnSubmit
        autoCorrect={false}
        autoCapitalize="none"
        value={text}
        onChangeText={(typed) => setText(readTypedText(typed))}
        onSubmitEditing={follow}
        style={styles.input}
      />
      <Link onPress={follow}>Follow</Link>
    </View>
  );
}

/**
 * Without the zero minWidth, a long link could keep the field from shrinking in a browser and push
 * the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM },
  input: {
    ...ApplicationStyles.screen.border,
    ...Fonts.style.bodySmall,
    flex: 1,
    minWidth: 0,
    minHeight: 64,
    padding: Metrics.SPACING_XS,
    borderRadius: Metrics.standardBorderRadius,
    color: DesignTokens.colors['neutral-darkest'],
    textAlignVertical: 'top',
  },
});
