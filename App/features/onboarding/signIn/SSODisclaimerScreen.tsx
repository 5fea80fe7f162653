/*
 * Shows a scrollable explanation with the support address as a link in the middle of its text.
 * Pressing the link runs writeToSupport, which opens the phone's mail app with the subject filled
 * in. The screen takes no props and keeps no state.
 */
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { Link } from '@/components/buttons/Link';
import { ContactSupport } from '@/components/text/ContactSupport';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { addParamsToUrl } from '@/sdk/url';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const logger = createNamedLogger('SSODisclaimerScreen');

const writeToSupport = () => {
  const url = addParamsToUrl(`mailto:${t('supportEmail')}`, { subject: t('supportEmailSubject') });
  // openURL rejects when no app can handle a mailto address. The press handler doesn't wait for
  // the promise, so the rejection is caught here and logged; the member sees no message from this
  // code.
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

const styles = StyleSheet.create({
  paragraph: { marginHorizontal: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darker'] },
});
