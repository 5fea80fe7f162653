/*
 * Takes the present address and sends it, together with what the earlier steps collected, as one
 * customer record. The flow passes in the previous address, birth date and full number, while the
 * names come from the member in the store. Both addresses go through `formatTUAddress`, so they
 * reach `submit` in the same format.
 */
import type { TuCustomer } from 'auth-tools/actions/transUnion';
import { getFirstName, getLastName } from 'auth-tools/selectors';
import { withActivationProgress } from '@/features/identityVerification/public/withActivationProgress';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { AddressScreen } from '../public/AddressScreen';
import type { Address } from '../public/addressForm';
import { formatTUAddress } from '../public/formatTUAddress';
import { trackEnrollment } from '../trackEnrollment';

interface Props {
  /** Missing for a member who came back to an earlier attempt. */
  address?: Address;
  previousAddress: Address;
  birthdate: string;
  fullSSN: string;
  submit: (customer: TuCustomer) => Promise<unknown>;
  isUsedInOnboarding?: boolean;
}

/** The last step of the full verification: with the present address, all that the member has entered is sent. */
export const VerifyAddressScreen = withActivationProgress(function VerifyAddressScreen({
  address,
  previousAddress,
  birthdate,
  fullSSN,
  submit,
  isUsedInOnboarding,
}: Props) {
  const firstName = useMember(getFirstName);
  const lastName = useMember(getLastName);

  // The success event waits for `submit`. If that rejects, nothing is tracked and the rejection
  // goes on to `AddressScreen`, with the form still there for another try.
  const enroll = async (street: string, city: string, addressState: string, zip: string) => {
    await submit({
      full_ssn: fullSSN,
      date_of_birth: birthdate,
      mailing_address: formatTUAddress({ street, city, addressState, zip }),
      previous_address: formatTUAddress(previousAddress),
      first_name: firstName,
      last_name: lastName,
    });
    trackEnrollment('FULL_VERIFICATION');
  };

  return (
    <AddressScreen
      formData={address}
      title={t('verifyAddressScreenTitle')}
      subtitle={t('verifyAddressScreenSubtitle')}
      formSubtitle={t('verifyAddressScreenSubtitle')}
      isUsedInOnboarding={isUsedInOnboarding}
      onSubmit={enroll}
    />
  );
});
