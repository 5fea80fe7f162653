/*
 * Binds one switch to a setting in the store: the selector gives its position and a change
 * dispatches the new one. No copy is held here, so the switch follows the store.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { t } from '@/i18n';
import { setBiometricUnlockDeviceBlocklistEnabled } from '@/store/actions/plain';
import { isBiometricUnlockDeviceBlocklistEnabled } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';

/** Whether phones whose biometrics can't be trusted are refused them. */
export function AppLockScreen() {
  const dispatch = useAppDispatch();
  // The selector hook inside the JSX runs at every render; it must not end up behind a condition.
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <SwitchCell
        label={t('developerMenuAppLockEnableBiometricBlocklist')}
        value={useSelector(isBiometricUnlockDeviceBlocklistEnabled)}
        onChange={(enabled) => dispatch(setBiometricUnlockDeviceBlocklistEnabled(enabled))}
      />
    </ScrollView>
  );
}
