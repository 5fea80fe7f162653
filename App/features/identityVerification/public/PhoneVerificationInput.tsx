import { formatPhoneNumberV2 } from '@/formatters';
import { ApplicationStyles } from '@/theme';
import { VerificationInput, type VerificationInputProps } from './VerificationInput';

export const VERIFY_CONTACT_INFO_PHONE_NUMBER_PLACEHOLDER = '(      )    -';

interface Props extends VerificationInputProps {
  /** Ten digits, without the country code. */
  value: string;
}

/** The same for a phone number. Only a whole one can be verified. */
export const PhoneVerificationInput = ({ value, ...props }: Props) => (
  <VerificationInput
    placeholder={VERIFY_CONTACT_INFO_PHONE_NUMBER_PLACEHOLDER}
    keyboardType={ApplicationStyles.numericKeyboardType}
    maxLength={14}
    textContentType="telephoneNumber"
    showVerification={value.length === 10}
    {...props}
    value={formatPhoneNumberV2(value)}
  />
);
