/*
 * Asks the member for an address in the shared form and hands it to `submit` as one `Address`.
 * `AddressScreen` reports four separate strings, so their order in the callback must stay street,
 * city, state, zip. Nothing is stored or sent here.
 */
import { withActivationProgress } from '@/features/identityVerification/public/withActivationProgress';
import { t } from '@/i18n';
import { AddressScreen } from '../public/AddressScreen';
import type { Address } from '../public/addressForm';

interface Props {
  submit: (address: Address) => void;
  initialFormData?: Address;
  isUsedInOnboarding?: boolean;
}

export const EnterAddressScreen = withActivationProgress(function EnterAddressScreen({
  submit,
  initialFormData,
  isUsedInOnboarding,
}: Props) {
  return (
    <AddressScreen
      formData={initialFormData}
      title={t('enterAddressScreenTitle')}
      subtitle={t('enterAddressScreenSubtitle')}
      formSubtitle={t('enterAddressScreenSubtitle')}
      isUsedInOnboarding={isUsedInOnboarding}
      onSubmit={(street, city, addressState, zip) => submit({ street, city, addressState, zip })}
    />
  );
});
