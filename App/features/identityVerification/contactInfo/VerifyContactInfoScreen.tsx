/*
 * Shows the member's e-mail address and phone number with a link to verify each, and opens the way
 * forward once all the requested ones are verified. The screen verifies nothing itself: a link
 * calls the caller's callback, and the result comes back as a changed member in the store. That
 * change swaps the picture and enables the button. Both links go through one shared routine, so
 * only one request runs at a time.
 */
import { getEmailAddress, getHasVerifiedPhone, getPhoneNumber, isEmailVerified } from 'auth-tools/selectors';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { phoneNumberLengthNoCountry } from '@/components/forms/validators';
import { QHImage } from '@/components/images/QHImage';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { KeyboardAwareView } from '@/components/scrolling/KeyboardAwareView';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { formatE164PhoneNumber, parsePhoneNumber } from '@/formatters';
import { contactInfoUnverified, contactInfoVerified } from '@/Images/contactInfo';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { PhoneVerificationInput } from '../public/PhoneVerificationInput';
import { StepHeading } from '../public/StepHeading';
import { VerificationInput } from '../public/VerificationInput';

interface Props {
  /** Shows the e-mail address, and lets nobody go on before it is verified. */
  verifyEmail?: boolean;
  /** The same for the phone. */
  verifyPhoneNumber?: boolean;
  /**
   * Has an effect only together with `verifyEmail`.
   */
  showEmailLearnMore?: boolean;
  title?: string;
  subtitle?: string;
  showSubtitle?: boolean;
  showImage?: boolean;
  buttonText?: string;
  onSubmit?: () => void;
  /**
   * The promise should last as long as the sending does, because both links ignore presses until
   * it settles.
   */
  onPressVerifyEmail?: () => Promise<unknown>;
  /**
   * Gets the number with its country code and no punctuation, such as "15035550142".
   */
  onPressVerifyPhoneNumber?: (phoneNumber: string) => Promise<unknown>;
}

/** The ways to reach the member, each with a link that starts its verification. */
export function VerifyContactInfoScreen({
  verifyEmail = true,
  verifyPhoneNumber = true,
  showEmailLearnMore = false,
  title = t('verifyContactInfoTitle'),
  subtitle = t('verifyContactInfoSubtitle'),
  showSubtitle = true,
  showImage = true,
  buttonText = t('done'),
  onSubmit,
  onPressVerifyEmail,
  onPressVerifyPhoneNumber,
}: Props) {
  const emailAddress = useMember(getEmailAddress);
  const hasVerifiedEmail = useMember(isEmailVerified);
  const hasVerifiedPhone = useMember(getHasVerifiedPhone);
  // Cutting from the end drops a stored country code: with a length of ten, "15035550142" becomes
  // "5035550142". The state takes only its first value from the store, so a later change there
  // doesn't overwrite what the member has typed. The selector has to return a string, since
  // `slice` is called on it directly.
  const [phoneNumber, setPhoneNumber] = useState(useMember(getPhoneNumber).slice(-phoneNumberLengthNoCountry));
  const [isLoading, setLoading] = useState(false);
  // An item that isn't asked for counts as done. With `verifyEmail` false, a verified phone is
  // enough; with both switched off, the member can go on at once.
  const canContinue = (!verifyEmail || hasVerifiedEmail) && (!verifyPhoneNumber || hasVerifiedPhone);

  // The callback comes wrapped in a function, so it starts only after the loading check has passed
  // and the press has been tracked.
  const verify = async (entity_name: string, start: () => Promise<unknown> | undefined) => {
    // Covers both links: while an e-mail is being sent, a press on the phone link is dropped too.
    if (isLoading) return;
    Keyboard.dismiss();
    trackInteraction({ entity_name });
    setLoading(true);
    try {
      // Without a callback this awaits undefined, which resolves, and the loading flag falls
      // again. If the callback rejects, `finally` still clears the flag so that the member can
      // retry, and the rejection passes on to whoever called.
      await start();
    } finally {
      setLoading(false);
    }
  };
  // With no `onPressVerifyEmail` given, the press is still tracked but sends nothing.
  const sendEmail = () => verify('resend_email_verify_contact', () => onPressVerifyEmail?.());
  // The state holds the bare number, so the full format is made only here, at the moment of
  // sending.
  const sendCode = () =>
    verify('verify_via_sms_verify_contact', () => onPressVerifyPhoneNumber?.(formatE164PhoneNumber(phoneNumber)));

  return (
    <KeyboardAwareView style={ApplicationStyles.screen.mainContainer}>
      <KeyboardAwareScrollView>
        <StepHeading title={title} subtitle={showSubtitle ? subtitle : undefined} />
        {showImage && (
          <QHImage
            automationNodeName="VerifyContactInfoImage"
            source={canContinue ? contactInfoVerified : contactInfoUnverified}
            style={styles.picture}
          />
        )}
        <View style={styles.items}>
          {verifyEmail && (
            <VerificationInput
              label={t('verifyContactInfoEmailInputLabel')}
              value={emailAddress}
              readOnly
              isVerified={hasVerifiedEmail}
              verifyLinkText={t('verifyContactInfoEmailUnverifiedLinkText')}
              onVerify={sendEmail}
            />
          )}
          {verifyEmail && showEmailLearnMore && <WrongEmailHelp />}
          {verifyPhoneNumber && (
            <PhoneVerificationInput
              label={t('verifyContactInfoPhoneNumberInputLabel')}
              value={phoneNumber}
              returnKeyType="done"
              readOnly={hasVerifiedPhone || isLoading}
              isVerified={hasVerifiedPhone}
              verifyLinkText={t('verifyContactInfoPhoneNumberUnverifiedLinkText')}
              onChangeText={(text) => setPhoneNumber(parsePhoneNumber(text) ?? '')}
              onVerify={sendCode}
            />
          )}
        </View>
      </KeyboardAwareScrollView>
      <Button enabled={canContinue} onPress={onSubmit}>
        {buttonText}
      </Button>
    </KeyboardAwareView>
  );
}

/**
 * The link is an element inside an array, which is why it needs a key.
 */
function WrongEmailHelp() {
  const { openPage } = useNavigate();
  return (
    <TextWithInlineLink
      textStyle={styles.help}
      stringAndLinkArray={[
        t('notTheRightEmailLearnMoreText'),
        <Link key="help" style={Fonts.style.bodyXs} onPress={() => openPage(QH_SUPPORT_URLS.CHANGE_EMAIL)}>
          {t('notTheRightEmailLearnMoreLinkText')}
        </Link>,
      ]}
    />
  );
}

/**
 * `help` uses the same small font as the link inside it, so that the two read as one sentence.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  items: { gap: Metrics.SPACING_MEDIUM, margin: Metrics.SPACING_MEDIUM },
  help: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'] },
});
