/*
 * Gathers what the earlier steps collected and adds the digits typed here to make one customer
 * record. Name, birth date and address come in as props; `ShortSSNScreen` takes the digits and
 * hands them to `enroll`, which builds the record, passes it to the caller's `submit` and then
 * reports the enrollment. The remaining props go through to `ShortSSNScreen` as they are.
 */
import type { TuCustomer } from 'auth-tools/actions/transUnion';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { withActivationProgress } from '@/features/identityVerification/public/withActivationProgress';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { NeedHelpLink } from '../NeedHelpLink';
import type { Address } from '../public/addressForm';
import { formatTUAddress } from '../public/formatTUAddress';
import { trackEnrollment } from '../trackEnrollment';
import { ShortSSNScreen, type ShortSSNScreenProps } from './ShortSSNScreen';

interface Props extends Pick<ShortSSNScreenProps, 'title' | 'subtitle' | 'cta' | 'formName' | 'isUsedInOnboarding'> {
  firstName: string;
  lastName: string;
  birthdate: string;
  address: Address;
  submit: (customer: TuCustomer) => Promise<unknown>;
}

/** The last step of the basic verification: with the four digits, all that the member has entered is sent. */
export const TuShortSsnScreen = withActivationProgress(function TuShortSsnScreen({
  firstName,
  lastName,
  birthdate,
  address,
  submit,
  ...screenProps
}: Props) {
  // Waits for `submit` before tracking, so a rejected submission skips the event and the rejection
  // goes on to `ShortSSNScreen`. What `submit` resolves to is dropped.
  const enroll = async (digits: string) => {
    await submit({
      partial_ssn: digits,
      date_of_birth: birthdate,
      mailing_address: formatTUAddress(address),
      first_name: firstName,
      last_name: lastName,
    });
    trackEnrollment('BASIC_VERIFICATION');
  };

  return (
    <ShortSSNScreen
      {...screenProps}
      submit={enroll}
      renderDisclaimer={() => <AppText style={styles.disclaimer}>{t('creditScoreDisclaimer')}</AppText>}
      renderSecurityFooter
      renderFooter={(isSubmitting) => <NeedHelpLink disabled={isSubmitting} style={styles.help} />}
    />
  );
});

const styles = StyleSheet.create({
  disclaimer: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'] },
  help: { marginTop: Metrics.SPACING_XXS, marginBottom: Metrics.SPACING_MEDIUM },
});
