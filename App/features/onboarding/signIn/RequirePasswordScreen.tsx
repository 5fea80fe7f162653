/*
 * Repeats a third-party sign-in, this time with the password of the existing account. submit
 * starts signIn, which authenticates and dismisses the screen; a failure goes to explain, which
 * decides whether the member stays, sees another screen or leaves with a toast. Errors of
 * navigation itself end up in the log.
 */
import { useContext, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { isProviderIdConfictError, isRequiresPasswordError } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { ImpressionContext } from '@/components/contexts';
import { ValidatedTextInput } from '@/components/inputs/ValidatedTextInput';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { ContactSupport } from '@/components/text/ContactSupport';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { showErrorToast } from '@/components/toasts';
import type { OnboardingAuthTypes } from '@/constants/session';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles } from '@/theme';
import { type ThirdParty, useThirdPartySignIn } from './useThirdPartySignIn';

const logger = createNamedLogger('RequirePasswordScreen');

interface Props {
  authProvider: ThirdParty;
  authType: OnboardingAuthTypes;
}

/** The e-mail address at Apple or Google has an account here: the member proves with its password that it is theirs. */
export function RequirePasswordScreen({ authProvider, authType }: Props) {
  const authenticate = useThirdPartySignIn(authProvider);
  const { containerId } = useScreen();
  const { push, goBack } = useNavigate();
  const pageImpressionId = useContext(ImpressionContext)?.impressionId;
  const [password, setPassword] = useState('');
  const [isLoading, setLoading] = useState(false);

  // The order counts: a wrong password is looked for first, then Apple's conflict, and the last
  // branch takes all the rest, Google's conflict included.
  const explain = async (failure: unknown) => {
    if (isRequiresPasswordError(failure)) {
      // The screen stays, so the member can try another password.
      showErrorToast(t('invalidPassword'));
    } else if (isProviderIdConfictError(failure) && authProvider === 'APPLE') {
      // Takes the place of this screen instead of lying on top of it, because a password can't
      // settle this conflict.
      await Navigation.replace(containerId, ScreenConfigs.Onboarding.AppleIDConflict);
    } else {
      // Awaited, so that the toast comes up after the screen has gone. A conflict at Google gives
      // 'googleEmailConflict'; any other failure with APPLE gives 'signInFail' with the provider
      // 'Apple'.
      await Navigation.dismiss(containerId);
      showErrorToast(
        isProviderIdConfictError(failure)
          ? t('googleEmailConflict')
          : t('signInFail', { provider: authProvider === 'APPLE' ? 'Apple' : 'Google' }),
      );
    }
  };

  const signIn = async () => {
    // The return key calls this even with an empty field, which the button would not.
    if (!password || isLoading) return;
    Keyboard.dismiss();
    setLoading(true);
    try {
      await authenticate({ authType, password, pageImpressionId });
    } catch (failure) {
      // Comes before explain because one of its branches leaves the member on this form.
      setLoading(false);
      return explain(failure);
    }
    // Outside the try, so that a failed dismissal isn't explained to the member as a failed
    // sign-in.
    await Navigation.dismiss(containerId);
  };
  // The press handlers get no promise to wait for. What can still reject here is leaving the
  // screen, after a success or within explain; failures of authenticate are already dealt with.
  const submit = () => {
    signIn().catch((error) => logger.error('The screen could not be left', error));
  };

  const resetPassword = () => {
    const { ForgotPassword } = ScreenConfigs.Onboarding;
    // Pushed on top of this screen, so goBack returns to the password field once the alert is
    // confirmed. The top bar keeps its other settings and only has its back button shown.
    push({
      ...withProps(ForgotPassword, { onSubmit: goBack }),
      topBar: { ...ForgotPassword.topBar, hideBackButton: false },
    });
  };

  return (
    <KeyboardAwareScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={ApplicationStyles.flexGrow1}
    >
      <TitleSubtitleView title={t('RequirePasswordScreenTitle')} subtitle={t('RequirePasswordScreenSubtitle')} />
      <ValidatedTextInput
        accessibilityLabel="passwordTextInput"
        placeholder={t('passwordPlaceholder')}
        secureTextEntry
        textContentType="password"
        autoComplete="current-password"
        returnKeyType="go"
        value={password}
        onChangeText={setPassword}
        isValid
        onSubmitEditing={submit}
      />
      <View style={styles.forgotPassword}>
        <Link onPress={resetPassword}>{t('forgotPasswordLink')}</Link>
      </View>
      <Button accessibilityLabel="submitLoginButton" enabled={password !== ''} isLoading={isLoading} onPress={submit}>
        {t('continue')}
      </Button>
      <ContactSupport />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ forgotPassword: { alignItems: 'center' } });
