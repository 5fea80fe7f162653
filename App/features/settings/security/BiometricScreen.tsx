/*
 * Shows a single switch for the biometric lock and a text that fits the phone's sensor. The switch
 * follows the store, not the flick: turning it on first prompts the member, turning it off changes
 * the store and then the phone's lock. Both ways end by reporting the enrollment.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { QHAppLock as phone } from '@/boot/native';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { Section } from '@/components/layout/Section';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { t } from '@/i18n';
import { disableBiometricAppLock, recordAppActivity } from '@/store/actions';
import {
  getBiometricTypeDisplayString,
  promptUserToEnableBiometricAppLock,
  QHAppLock,
  reportAppLockEnrollment,
} from '@/store/appLock';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';
import { SettingsDescription } from '../SettingsDescription';
import { areBiometricsOn } from './areBiometricsOn';

const logger = createNamedLogger('BiometricScreen');

/** Lets the member unlock the app with their face or finger. */
export function BiometricScreen() {
  const dispatch = useAppDispatch();
  const isOn = useSelector(areBiometricsOn);
  const biometricTypeLabel = getBiometricTypeDisplayString();

  const turnOn = async () => {
    // If the prompt does not end in a yes, nothing has changed and nothing is reported.
    if (await promptUserToEnableBiometricAppLock()) await reportAppLockEnrollment();
  };
  const turnOff = async () => {
    // The store changes before the phone's lock is updated. Should that update fail, the report is
    // skipped, as it would tell of a change that did not go through.
    dispatch(disableBiometricAppLock());
    // So nobody offers it to the member again.
    dispatch(recordAppActivity(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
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
            // One catch serves both directions, so a failure is logged and does not become an
            // unhandled rejection.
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
