/*
 * Logs a member in with e-mail and password, and offers the SSO buttons beside that.
 * CredentialsForm shows the fields while their values stay here, since the submit button, the
 * forgotten-password link and the test accounts need them too. The log-in itself is the caller's
 * submit; this screen guards it, shows progress and unlocks the form when it rejects.
 */
import { useContext, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { Link } from '@/components/buttons/Link';
import { ImpressionContext } from '@/components/contexts';
import { validateEmail } from '@/components/forms/validators';
import { AUTHENTICATION_PROVIDERS, LEGACY_AUTH_TYPES } from '@/constants/session';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { RootState } from '@/store/state';
import { ApplicationStyles, Metrics } from '@/theme';
import { LineBreak } from '../LineBreak';
import { AccountDisclaimerText } from './AccountDisclaimerText';
import { CredentialsForm } from './CredentialsForm';
import { SSOButtonsView } from './SSOButtonsView';
import type { TestAccount } from './TestAccountsScreen';
import { useIsEntering } from './useIsEntering';

const logger = createNamedLogger('LogInScreen');

interface Props {
  /** Rejects when the member was not let in. When they were, the screen goes. */
  submit: (email: string, password: string, pageImpressionId?: string) => Promise<unknown>;
  /**
   * Gets the address as it stands in the field, valid or not.
   */
  forgotPassword: (props: { initialEmail: string }) => void;
}

/** Lets a member in who has an account. */
export function LogInScreen({ submit, forgotPassword }: Props) {
  const { present } = useNavigate();
  const pageImpressionId = useContext(ImpressionContext)?.impressionId;
  const lastSigninEmail = useSelector(({ local }: RootState) => local.lastSigninEmail);
  const hasTestAccounts = useIsFeatureFlagEnabled('DevMenu');
  // The last address used fills the field at the first render; after that the member's typing
  // counts.
  const [email, setEmail] = useState(lastSigninEmail ?? '');
  const [password, setPassword] = useState('');
  // isEntering comes from a hook that the SSO buttons read as well, whereas isBusy marks a log-in
  // begun by this form. Either one locks the fields, but only isBusy shows progress on the button.
  const isEntering = useIsEntering();
  const [isBusy, setBusy] = useState(false);

  const emailValidation = validateEmail(email);
  // A valid address with an empty password gives false. Nothing else is asked of the password
  // here; whether it is right turns out in submit.
  const canSubmit = emailValidation.isValid && password !== '';

  const logIn = async () => {
    // The return key in the password field calls this directly, so the button's enabled state
    // alone wouldn't keep out an incomplete form or a second log-in.
    if (!canSubmit || isBusy || isEntering) return;
    Keyboard.dismiss();
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.BUTTON_PRESSED, {
      authType: LEGACY_AUTH_TYPES.EMAIL,
      authProvider: AUTHENTICATION_PROVIDERS.QUILLHAVEN,
    });
    setBusy(true);
    try {
      await submit(email, password, pageImpressionId);
    } catch (error) {
      // A toast tells the member why.
      logger.error('failed to log in', error);
      // Reset only after a failure. After a success the form stays locked until the screen goes,
      // so it can't be sent twice.
      setBusy(false);
    }
  };

  // Choosing an account only fills in both fields; the member still has to submit them.
  const chooseTestAccount = () => {
    const onSelectAccount = (account: TestAccount) => {
      setEmail(account.email);
      setPassword(account.password);
    };
    present(withProps(ScreenConfigs.Onboarding.TestAccounts, { onSelectAccount }));
  };

  // The submit button takes (isBusy || !isEntering) so that its own log-in doesn't switch it off.
  // With a complete form and isEntering true, it stays enabled and loading if isBusy is true, and
  // is disabled if isBusy is false, as when the member is entering another way.
  return (
    <CredentialsForm
      title={t('logInTitle')}
      subtitle={t('logInSubtitle')}
      email={email}
      emailValidation={emailValidation}
      onChangeEmail={setEmail}
      password={password}
      onChangePassword={setPassword}
      onSubmit={logIn}
      disabled={isBusy || isEntering}
    >
      <View style={styles.forgotPassword}>
        <Link
          automationNodeName="ForgotPasswordLink"
          disabled={isBusy || isEntering}
          onPress={() => forgotPassword({ initialEmail: email })}
        >
          {t('forgotPasswordLink')}
        </Link>
      </View>
      <LineBreak>{t('option')}</LineBreak>
      {hasTestAccounts && (
        <Button type={ButtonTypes.LightGreen} onPress={chooseTestAccount} style={styles.testAccounts}>
          Test Accounts
        </Button>
      )}
      <SSOButtonsView pageImpressionId={pageImpressionId} />
      <View style={ApplicationStyles.flexGrow1} />
      <Button
        accessibilityLabel="submitLoginButton"
        enabled={canSubmit && (isBusy || !isEntering)}
        isLoading={isBusy}
        onPress={logIn}
      >
        {t('signIn')}
      </Button>
      <AccountDisclaimerText disclaimerPreface={t('signInDisclaimer')} privacyPolicyText={t('privacyPolicy')} />
    </CredentialsForm>
  );
}

const styles = StyleSheet.create({
  forgotPassword: { alignItems: 'flex-start', margin: Metrics.SPACING_MEDIUM, marginTop: 0 },
  testAccounts: { marginVertical: Metrics.SPACING_XS },
});
