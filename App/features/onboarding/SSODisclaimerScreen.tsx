/*
 * Shows a text with the support address as a link in the middle, followed by the general support
 * section. Pressing the link opens an e-mail draft with the subject filled in.
 */
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { ContactSupport } from '@/components/ContactSupport';
import { Link } from '@/components/Link';
import { TextWithInlineLink } from '@/components/TextWithInlineLink';
import { TitleSubtitleView } from '@/components/TitleSubtitleView';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/components/theme';
import { t } from '@/i18n';
import { addParamsToUrl } from '@/sdk/url';

const logger = createNamedLogger('SSODisclaimerScreen');

const writeToSupport = () => {
  // The address is the same translation that the link shows, so what is read and what is written
  // to cannot differ.
  const url = addParamsToUrl(`mailto:${t('supportEmail')}`, { subject: t('supportEmailSubject') });
  // `openURL` rejects when no app can handle `mailto:`. The failure is only logged, and the screen
  // stays as it is.
  Linking.openURL(url).catch((error) => logger.error('There is nothing to write an e-mail with', error));
};

/** How we tell by the e-mail address who comes from Apple or Google. */
export const SSODisclaimerScreen = () => (
  <ScrollView style={ApplicationStyles.screen.mainContainer}>
    <TitleSubtitleView title={t('SSODisclaimerTitle')} />
    <TextWithInlineLink
      textStyle={styles.text}
      customStyles={styles.paragraph}
      stringAndLinkArray={[
        t('SSODisclaimerPart1').trimEnd(),
        <Link key="support" style={Fonts.style.body} onPress={writeToSupport}>
          {t('supportEmail')}
        </Link>,
        t('SSODisclaimerPart2'),
      ]}
    />
    <ContactSupport />
  </ScrollView>
);

/**
 * Stands below the component that uses it, which works because the styles are read only when the
 * component renders, after the module has loaded.
 */
const styles = StyleSheet.create({
  paragraph: { marginHorizontal: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darker'] },
});
