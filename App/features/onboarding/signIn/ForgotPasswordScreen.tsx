/*
 * Asks for an e-mail address and has a reset link sent to it. The address lives in local state and
 * its validity is worked out anew at each render; sendEmail checks it, dispatches the request and,
 * if that succeeds, opens an alert whose button ends the loading state and tells the caller. A
 * failed request unlocks the form for another try. Impression, edit, submit and cancel are tracked
 * under one form name.
 */
import { sendPasswordResetEmail } from 'auth-tools/actions';
import { useContext, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useScreen, useTopBarButtonPressed } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { AnalyticsContext } from '@/components/contexts';
import { validateEmail } from '@/components/forms/validators';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { ValidatedTextInput } from '@/components/inputs/ValidatedTextInput';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { AppText } from '@/components/text/AppText';
import { ALERT_TYPE } from '@/constants/alerts';
import { GLOBAL_ICONS } from '@/constants/icons';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useNavigate } from '@/navigation/useNavigate';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { trackEmailUpdate } from './trackEmailUpdate';

const logger = createNamedLogger('ForgotPasswordScreen');

const FORM = { form_name: 'forgot_password_email_form' };

interface Props {
  /**
   * Read at the first render only; a later change of this prop doesn't reach the field.
   */
  initialEmail?: string;
  /** The member knows that the e-mail is on its way. */
  onSubmit?: (containerId: string) => void;
}

/** Sends a member an e-mail with a link to a new password. */
export function ForgotPasswordScreen({ initialEmail = '', onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  const { close } = useNavigate();
  const analytics = useContext(AnalyticsContext);
  const [email, setEmail] = useState(initialEmail);
  const [isLoading, setLoading] = useState(false);
  const { isValid, errorMessage } = validateEmail(email);

  // Presses of other top bar buttons are left alone. The cancellation is tracked before the screen
  // closes.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.closeButton.id) return;
    analytics?.track('form_cancelled', FORM);
    close();
  });

  // The keyboard's return key gets here without passing the button's enabled state, so validity
  // and loading are checked again. The submit event precedes the request and therefore counts
  // failed attempts too.
  const sendEmail = async () => {
    if (!isValid || isLoading) return;
    Keyboard.dismiss();
    analytics?.track('form_submitted', FORM);
    setLoading(true);
    try {
      await dispatch(sendPasswordResetEmail(email));
    } catch (error) {
      // A toast tells the member why.
      logger.error('The e-mail was not sent', error);
      // Without the return, the success alert below would also open after a failure.
      setLoading(false);
      return;
    }
    // Runs when the alert's button is pressed, not when the request ends, so no second e-mail can
    // be asked for in between. It doesn't close this screen: that is up to onSubmit, which gets
    // the containerId to do it with.
    const finish = () => {
      setLoading(false);
      onSubmit?.(containerId);
    };
    // The email in the message is the one this call of sendEmail was made with, so it names the
    // address that was used even if the field has been edited since.
    openAlert({
      type: ALERT_TYPE.FORGOT_PASSWORD_EMAIL_SUCCESS,
      title: t('passwordResetEmailAlertTitle'),
      message: t('passwordResetEmailSuccess', { email }),
      buttons: [{ text: t('ok'), onPress: finish }],
    });
  };

  return (
    <ImpressionWrapper eventType="form_impression" entityName={FORM.form_name} payload={FORM}>
      <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer}>
        <ValidatedTextInput
          placeholder={t('emailAddress')}
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
          returnKeyType="go"
          value={email}
          onChangeText={setEmail}
          isValid={isValid}
          errorMessage={errorMessage ?? undefined}
          validateOnBlur
          trimWhitespaceOnBlur
          onSubmitEditing={sendEmail}
          onBlur={() => trackEmailUpdate(FORM, email)}
        />
        <Button enabled={isValid} isLoading={isLoading} onPress={sendEmail}>
          {t('passwordResetEmailCTA')}
        </Button>
        <View style={styles.annotation}>
          <QHImage source={GLOBAL_ICONS.lock} style={styles.lock} />
          <AppText automationNodeName="SecurityAnnotation" style={styles.text}>
            {t('encryptionSecuredAnnotation')}
          </AppText>
        </View>
      </KeyboardAwareScrollView>
    </ImpressionWrapper>
  );
}

/**
 * Shared by the lock and the text beside it, so that the two match.
 */
const color = DesignTokens.colors['neutral-darker'];

const styles = StyleSheet.create({
  annotation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
  lock: { width: 14, height: 14, marginEnd: Metrics.SPACING_XXS, tintColor: color },
  text: { ...Fonts.style.bodyXs, flexShrink: 1, color },
});
