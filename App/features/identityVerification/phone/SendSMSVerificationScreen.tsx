/*
 * Collects the phone number for the text message step by filling PhoneNumberForm with a heading
 * and labels, and wraps the result in withActivationProgress for the progress bar.
 */
import { t } from '@/i18n';
import { PhoneNumberForm } from '../public/PhoneNumberForm';
import { StepHeading } from '../public/StepHeading';
import { withActivationProgress } from '../public/withActivationProgress';

interface Props {
  /**
   * Receives the digits with the country code already among them, because the form is told to show
   * one.
   */
  submit: (phoneNumber: string) => Promise<unknown>;
  title?: string;
  subtitle?: string;
  cta?: string;
  isUsedInOnboarding?: boolean;
}

export const SendSMSVerificationScreen = withActivationProgress(function SendSMSVerificationScreen({
  submit,
  title = t('smsValidationTitle'),
  subtitle = t('smsValidationSubtitle'),
  cta = t('smsCodeSend'),
  isUsedInOnboarding,
}: Props) {
  return (
    <PhoneNumberForm
      heading={<StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />}
      label={t('phoneNumber')}
      placeholder={t('phoneNumberCountryCodePlaceholder')}
      shouldShowCountryCode
      cta={cta}
      submit={submit}
    />
  );
});
