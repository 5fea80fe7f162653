/*
 * Shows the e-mail address and phone number as read-only rows and starts the flows that change or
 * verify them. Values and verified flags come from the store, so a row follows when a flow updates
 * the member there. A press is tracked first and then hands over to a screen or a flow; the flows
 * get this screen's container id.
 */
import { sendSmsVerification } from 'auth-tools/actions';
import {
  getEmailAddress,
  getHasAppleAuth,
  getHasVerifiedPhone,
  getPhoneNumber,
  isEmailVerified,
} from 'auth-tools/selectors';
import { StyleSheet, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { PhoneVerificationInput } from '@/features/identityVerification/public/PhoneVerificationInput';
import { VerificationInput } from '@/features/identityVerification/public/VerificationInput';
import { parsePhoneNumberWithoutCountryCode } from '@/formatters';
import { modal } from '@/fsm/base';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { SettingsEmailVerificationFSM } from '../flows/SettingsEmailVerificationFSM';
import { SettingsSmsFSM } from '../flows/SettingsSmsFSM';

/** How to reach the member. Each value is changed and verified on screens of its own. */
export function BasicInfoContacts({ disabled }: { disabled: boolean }) {
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  const { present } = useNavigate();
  const emailAddress = useMember(getEmailAddress);
  const phoneNumber = useMember(getPhoneNumber);
  const hasVerifiedEmail = useMember(isEmailVerified);
  const hasVerifiedPhone = useMember(getHasVerifiedPhone);
  const hasAppleAuth = useMember(getHasAppleAuth);

  const trackPress = (entity_name: string) => trackInteraction({ entity_name, action: 'open' });
  // Not offered to members with Apple sign-in: onEdit is then undefined, while the verify handler
  // is still passed.
  const editEmail = () => {
    trackPress('edit_email_basic_info');
    present(ScreenConfigs.Settings.UpdateEmail);
  };
  // Reaches the row just while the phone is unverified. Once hasVerifiedPhone is true, onEdit is
  // undefined and the number can't be changed from here.
  const editPhone = () => {
    trackPress('edit_phone_number_basic_info');
    SettingsSmsFSM.create({ containerId }).$requestPhoneNumber();
  };
  // Passes on what $sendEmail returns, so the caller of onVerify can wait for it; the edit
  // handlers return nothing.
  const verifyEmail = () => {
    trackPress('verify_email_basic_info');
    return modal(SettingsEmailVerificationFSM).create({ containerId }).$sendEmail();
  };
  // The number is already on file, so the code is sent first and the flow starts with $fastForward
  // instead of $requestPhoneNumber. If sending rejects, no flow is created and the rejection goes
  // to the caller of onVerify.
  const verifyPhone = async () => {
    trackPress('verify_phone_number_basic_info');
    await dispatch(sendSmsVerification(phoneNumber));
    await SettingsSmsFSM.create({ containerId }).$fastForward();
  };

  return (
    <View style={styles.contacts}>
      <VerificationInput
        label={t('emailAddress')}
        disabled={disabled}
        textContentType="emailAddress"
        readOnly
        value={emailAddress}
        isVerified={hasVerifiedEmail}
        verifyLinkText={t('verifyContactInfoEmailUnverifiedLinkText')}
        onVerify={verifyEmail}
        onEdit={hasAppleAuth ? undefined : editEmail}
      />
      <PhoneVerificationInput
        label={t('verifyContactInfoPhoneNumberInputLabel')}
        disabled={disabled}
        readOnly
        value={parsePhoneNumberWithoutCountryCode(phoneNumber) ?? ''}
        isVerified={hasVerifiedPhone}
        verifyLinkText={t('verifyContactInfoPhoneNumberUnverifiedLinkText')}
        onVerify={verifyPhone}
        onEdit={hasVerifiedPhone ? undefined : editPhone}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  contacts: { gap: Metrics.SPACING_MEDIUM, marginHorizontal: Metrics.SPACING_MEDIUM },
});
