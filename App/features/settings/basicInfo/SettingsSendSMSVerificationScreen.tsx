/*
 * Asks for a phone number within settings, by giving the shared PhoneNumberForm its texts and
 * passing `submit` straight through.
 */
import { PhoneNumberForm } from '@/features/identityVerification/public/PhoneNumberForm';
import { VERIFY_CONTACT_INFO_PHONE_NUMBER_PLACEHOLDER } from '@/features/identityVerification/public/PhoneVerificationInput';
import { StepHeading } from '@/features/identityVerification/public/StepHeading';
import { t } from '@/i18n';

interface Props {
  /**
   * Returns a promise so that the form can wait for it; what it resolves to is left open.
   */
  submit: (phoneNumber: string) => Promise<unknown>;
}

export const SettingsSendSMSVerificationScreen = ({ submit }: Props) => (
  <PhoneNumberForm
    heading={<StepHeading title={t('settingsSendSmsTitle')} />}
    label={t('verifyContactInfoPhoneNumberInputLabel')}
    placeholder={VERIFY_CONTACT_INFO_PHONE_NUMBER_PLACEHOLDER}
    autoFocus
    cta={t('settingsSendSmsCta')}
    submit={submit}
  />
);
