/*
 * Renders the email and password form for a new account and hands both values to `submit`. The
 * fields live in local state, and each render derives from them the verdict on the email, the
 * password rules and whether the form may be sent. The form's `onSubmit` and the button both run
 * `signUp`, which checks those conditions again, reports the attempt and then waits for the
 * caller. A failed attempt unlocks the form with the typed values still in it.
 */
import { useContext, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useBackButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { AnalyticsContext, ImpressionContext } from '@/components/contexts';
import { validateEmail, validatePassword } from '@/components/forms/validators';
import { ImpressionWrapper } from '@/components/impressions';
import { PasswordRequirementsView } from '@/components/inputs/PasswordRequirementsView';
import { AUTHENTICATION_PROVIDERS, LEGACY_AUTH_TYPES } from '@/constants/session';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { LineBreak } from '../LineBreak';
import { AccountDisclaimerText } from './AccountDisclaimerText';
import { CredentialsForm } from './CredentialsForm';
import { SSOButtonsView } from './SSOButtonsView';
import { trackEmailUpdate } from './trackEmailUpdate';
import { useIsEntering } from './useIsEntering';

const logger = createNamedLogger('SignUpScreen');

const FORM = { form_name: 'email_password_reg_form' };

interface Props {
  /** Rejects when there is no new account, or when the member could not be signed in to it. */
  submit: (email: string, password: string, pageImpressionId?: string) => Promise<unknown>;
}

/** Makes an account for a new member. */
export function SignUpScreen({ submit }: Props) {
  const analytics = useContext(AnalyticsContext);
  // Stays undefined outside an impression context; `submit` takes it as optional.
  const pageImpressionId = useContext(ImpressionContext)?.impressionId;
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const isEntering = useIsEntering();
  const [isLoading, setLoading] = useState(false);

  const emailValidation = validateEmail(email);
  const passwordRules = validatePassword(password);
  // One broken rule is enough to fail: `{ a: true, b: false }` gives false. The same record is
  // spread into the requirements view, so what the member reads and what blocks the button cannot
  // differ.
  const isPasswordValid = Object.values(passwordRules).every(Boolean);
  const canSubmit = emailValidation.isValid && isPasswordValid;

  useBackButtonPressed(() => analytics?.track('form_cancelled', FORM));

  const signUp = async () => {
    // The form's `onSubmit` does not pass through the button's `enabled`, so the check is repeated
    // here. Without `isLoading` a second press would ask for a second account, and `isEntering`
    // keeps this way in closed while another one is under way.
    if (!canSubmit || isLoading || isEntering) return;
    Keyboard.dismiss();
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.BUTTON_PRESSED, {
      authType: LEGACY_AUTH_TYPES.EMAIL,
      authProvider: AUTHENTICATION_PROVIDERS.QUILLHAVEN,
    });
    analytics?.track('form_submitted', FORM);
    analytics?.track('membership_enrollment_changed', {
      feature_name: 'membership',
      enrollment_change_type: 'enroll',
      additional_attributes: { authentication_provider: AUTHENTICATION_PROVIDERS.QUILLHAVEN },
    });
    // Set before the wait, so that the fields and the links are locked for as long as the request
    // runs.
    setLoading(true);
    try {
      await submit(email, password, pageImpressionId);
    } catch (error) {
      // A toast tells the member why.
      logger.error('failed to create account', error);
      // Reset only on failure. After a success the form stays locked, so nobody can send it again
      // before the flow has moved on.
      setLoading(false);
    }
  };

  // The button's `enabled` lets `isLoading` outweigh `isEntering`: a form waiting for its own
  // request keeps an enabled button with its loading state, while an attempt begun elsewhere
  // (`isLoading` false, `isEntering` true) disables it.
  return (
    <ImpressionWrapper eventType="form_impression" entityName={FORM.form_name} payload={FORM}>
      <CredentialsForm
        testID="createAccountScreen"
        title={t('createAccountTitle')}
        subtitle={t('createAccountSubtitle')}
        email={email}
        emailValidation={emailValidation}
        onChangeEmail={setEmail}
        onBlurEmail={() => trackEmailUpdate(FORM, email)}
        password={password}
        isNewPassword
        onChangePassword={setPassword}
        onBlurPassword={() => analytics?.track('password_updated', { ...FORM, is_valid: isPasswordValid })}
        onSubmit={signUp}
        disabled={isLoading || isEntering}
      >
        <PasswordRequirementsView {...passwordRules} style={styles.passwordRules} />
        <LineBreak>{t('option')}</LineBreak>
        <SSOButtonsView isSignUp pageImpressionId={pageImpressionId} />
        <View style={ApplicationStyles.flexGrow1} />
        <Button
          accessibilityLabel="submitLoginButton"
          enabled={canSubmit && (isLoading || !isEntering)}
          isLoading={isLoading}
          onPress={signUp}
        >
          {t('createAccountCTA')}
        </Button>
        <AccountDisclaimerText
          disclaimerPreface={t('createAccountDisclaimer')}
          privacyPolicyText={t('privacyPolicy')}
          disabledLinks={isLoading}
        />
      </CredentialsForm>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({ passwordRules: { marginBottom: Metrics.SPACING_MEDIUM } });
