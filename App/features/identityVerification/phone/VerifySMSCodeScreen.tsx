/*
 * Collects the texted code and hands it to the submit callback, with a link below the field to ask
 * for another. useForm supplies the form components and the current formData, which verify reads
 * when the button is pressed. A single isDisabled flag locks the field, the resend link and the
 * button together; it is set before the request and cleared only if the request fails.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { ButtonFormSubmit, useForm, ValidatedTextInputFormField } from '@/components/forms';
import { numericFieldValidator } from '@/components/forms/validators';
import { t } from '@/i18n';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles } from '@/theme';
import { StepHeading } from '../public/StepHeading';
import { withActivationProgress } from '../public/withActivationProgress';
import { TextLink } from './TextLink';

const logger = createNamedLogger('VerifySMSCodeScreen');

/**
 * Kept outside the component so that the form gets the same object on every render. Its key is the
 * field name from Answer.
 */
const FIELD_ANALYTICS = { verificationCode: { eventType: 'sms_verification_updated' } };

interface Answer {
  verificationCode: string;
}

interface Props {
  /** Fails when the code is refused. */
  submit: (code: string) => Promise<unknown>;
  /**
   * Returns nothing to wait for, so the link isn't locked while a new code is being requested.
   */
  resendSmsVerification: () => void;
  trackResendInteraction: () => void;
  title?: string;
  subtitle?: string;
  placeholder?: string;
  cta?: string;
  formName?: string;
  linkDescriptor?: string;
  linkText?: string;
  isUsedInOnboarding?: boolean;
}

/** Takes the code that was texted to the member. */
export const VerifySMSCodeScreen = withActivationProgress(function VerifySMSCodeScreen({
  submit,
  resendSmsVerification,
  trackResendInteraction,
  title = t('smsCodeTitle'),
  subtitle,
  placeholder = t('smsCodePlaceholder'),
  cta = t('smsVerificationCodeCTA'),
  formName = 'sms_code_verification',
  linkDescriptor = t('sendAgainText'),
  linkText = t('smsCodeSendAgain'),
  isUsedInOnboarding,
}: Props) {
  const [{ Form, FormScrollView }, { formData }] = useForm<Answer>();
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  // It stays so after the right code, while the flow moves on.
  const [isDisabled, setDisabled] = useState(false);

  // Locks first and awaits second, so the field and the resend link are already closed while the
  // code is checked. A rejected submit lands in the catch and is not thrown further.
  const verify = async () => {
    Keyboard.dismiss();
    setDisabled(true);
    try {
      // The callback takes a string, while the form's value may still be missing.
      await submit(formData.verificationCode ?? '');
    } catch (error) {
      // The request itself tells the member.
      logger.warn('The code was refused', error);
      // Without this a mistyped code would leave the member with a locked form and no second try.
      setDisabled(false);
    }
  };

  // Tracks before requesting, so the interaction counts whatever becomes of the request.
  const resend = () => {
    Keyboard.dismiss();
    trackResendInteraction();
    resendSmsVerification();
  };

  return (
    <Form formName={formName} fieldAnalytics={FIELD_ANALYTICS}>
      <FormScrollView>
        <StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
        <View style={ApplicationStyles.flexGrow1}>
          <ValidatedTextInputFormField<Answer>
            field="verificationCode"
            validator={numericFieldValidator}
            placeholder={placeholder}
            keyboardType="phone-pad"
            autoFocus
            textContentType="oneTimeCode"
            autoComplete="one-time-code"
            disabled={isDisabled}
          />
          <TextLink text={linkDescriptor} linkText={linkText} disabled={isDisabled} onPress={resend} />
        </View>
        <ButtonFormSubmit isLoading={isDisabled} stretch={isKeyboardVisible} onPress={verify}>
          {cta}
        </ButtonFormSubmit>
      </FormScrollView>
    </Form>
  );
});
