/*
 * Shows one switch for the biometric app lock, with a description that depends on what the phone
 * supports. The switch takes its position from the store, and a tap starts `turnOn` or `turnOff`,
 * which change the lock and then report the enrolment. Two modules export a `QHAppLock`: the
 * native one is called `phone` here, and the other comes from the store.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { QHAppLock as phone } from '@/boot/native';
import { Section } from '@/components/Section';
import { SwitchCell } from '@/components/SwitchCell';
import { ApplicationStyles } from '@/components/theme';
import { APP_ACTIVITY_TYPES } from '@/constants/wallet';
import { t } from '@/i18n';
import { disableBiometricAppLock, recordAppActivity } from '@/store/actions';
import {
  getBiometricTypeDisplayString,
  promptUserToEnableBiometricAppLock,
  QHAppLock,
  reportAppLockEnrollment,
} from '@/store/appLock';
import { useAppDispatch } from '@/store/useAppDispatch';
import { areBiometricsOn } from './areBiometricsOn';
import { SettingsDescription } from './SettingsDescription';

const logger = createNamedLogger('BiometricScreen');

/** Lets the member unlock the app with their face or finger. */
export function BiometricScreen() {
  const dispatch = useAppDispatch();
  const isOn = useSelector(areBiometricsOn);
  const biometricTypeLabel = getBiometricTypeDisplayString();

  // Reports only when the prompt resolves to true. Otherwise nothing is reported, and that isn't
  // treated as an error.
  const turnOn = async () => {
    if (await promptUserToEnableBiometricAppLock()) await reportAppLockEnrollment();
  };
  const turnOff = async () => {
    dispatch(disableBiometricAppLock());
    // So nobody offers it to the member again.
    dispatch(recordAppActivity(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
    // The report waits for this update, and is skipped if it fails. The two dispatches above have
    // been made by then and aren't taken back.
    await QHAppLock.updateAppLockState();
    await reportAppLockEnrollment();
  };

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} showsVerticalScrollIndicator={false}>
      <Section>
        <SwitchCell
          label={t('biometricSettingsEnableLabel', { biometricTypeLabel })}
          value={isOn}
          onChange={(shouldBeOn) => {
            // `onChange` doesn't wait for the work, so this one catch serves both directions: a
            // failure is logged, and the member sees no message from here.
            (shouldBeOn ? turnOn() : turnOff()).catch((error) => logger.error('The app lock was not changed', error));
          }}
        />
      </Section>
      <SettingsDescription>
        {t(
          phone.deviceSupportsFacialRecognition ? 'biometricSettingsDescriptionFaceID' : 'biometricSettingsDescription',
          { biometricTypeLabel },
        )}
      </SettingsDescription>
    </ScrollView>
  );
}
