/*
 * Asks for an earlier address with the same form as the other address steps, but with no prefilled
 * data and with its own label for the autocomplete field. The four strings become one `Address`
 * for the caller, which `VerifyAddressScreen` later needs as `previousAddress`.
 */
import { withActivationProgress } from '@/features/identityVerification/public/withActivationProgress';
import { t } from '@/i18n';
import { AddressScreen } from '../public/AddressScreen';
import type { Address } from '../public/addressForm';

interface Props {
  submit: (previousAddress: Address) => void;
  isUsedInOnboarding?: boolean;
}

export const VerifyPreviousAddressScreen = withActivationProgress(function VerifyPreviousAddressScreen({
  submit,
  isUsedInOnboarding,
}: Props) {
  return (
    <AddressScreen
      title={t('verifyPreviousAddressScreenTitle')}
      subtitle={t('verifyPreviousAddressScreenSubtitle')}
      formSubtitle={t('verifyPreviousAddressScreenSubtitle')}
      addressAutocompleteLabel={t('verifyPreviousAddressScreenAutocompleteLabel')}
      isUsedInOnboarding={isUsedInOnboarding}
      onSubmit={(street, city, addressState, zip) => submit({ street, city, addressState, zip })}
    />
  );
});
