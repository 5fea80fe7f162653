/*
 * Asks the member to check their inbox, shows their address and offers to send another e-mail. The
 * address comes from the member's data through useMember, and the default title can be replaced by
 * a prop. Nothing here watches for the verification itself, so moving on from this screen is up to
 * the code that shows it.
 */
import { getEmailAddress } from 'auth-tools/selectors';
import { ScrollView, StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Link } from '@/components/buttons/Link';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { sentEmail } from '@/Images/contactInfo';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

interface Props {
  titleText?: string;
  /** A line under the picture. */
  iconFooter?: string;
  /** Tells the member itself how it went. */
  resendVerificationEmail?: () => void;
}

/** Stands until the member has followed the link in our e-mail. */
export function WaitForEmailVerificationScreen({ titleText, iconFooter, resendVerificationEmail }: Props) {
  const emailAddress = useMember(getEmailAddress);
  // Only null or undefined brings the two-line default; an empty titleText is kept as given.
  const title =
    titleText ??
    `${t('waitForEmailVerificationCheckYourInboxTitle1')}\n${t('waitForEmailVerificationCheckYourInboxTitle2')}`;

  // The interaction is tracked first, even when no callback was passed, and whatever comes of the
  // request.
  const resend = () => {
    trackInteraction({ entity_name: 'send_another_email_verification_sent' });
    resendVerificationEmail?.();
  };

  // An empty iconFooter is turned into null rather than rendered as a string, since React Native
  // doesn't accept bare strings outside a text component.
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.page}>
      <View style={styles.message}>
        <QHImage automationNodeName="SentEmailIcon" source={sentEmail} />
        {iconFooter ? (
          <AppText automationNodeName="IconFooter" style={styles.iconFooter}>
            {iconFooter}
          </AppText>
        ) : null}
        <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        <AppText automationNodeName="EmailAddress" style={styles.text}>
          {emailAddress}
        </AppText>
      </View>
      <TextWithInlineLink
        textStyle={styles.text}
        customStyles={styles.resend}
        stringAndLinkArray={[
          t('waitForEmailVerificationResendPrompt'),
          <Link key="resend" onPress={resend}>
            {t('waitForEmailVerificationResendLink')}
          </Link>,
        ]}
      />
    </ScrollView>
  );
}

const { colors } = DesignTokens;

/**
 * Both page and message grow, which pushes the resend prompt to the bottom of a tall screen; on a
 * short one the content runs past the edge and scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: Metrics.SPACING_XL },
  message: { flexGrow: 1, alignItems: 'center', gap: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XXXXXL },
  iconFooter: { ...Fonts.style.titleSmall, color: colors.green },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  text: { ...Fonts.style.body, textAlign: 'center', color: colors['neutral-darker'] },
  resend: { justifyContent: 'center', marginTop: Metrics.SPACING_XL },
});
