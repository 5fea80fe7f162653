export { BasicInfoSettingsScreen } from './BasicInfoSettingsScreen';
export { BiometricScreen as BiometricSettingsScreen } from './BiometricScreen';
export { NotificationSettingsScreen } from './NotificationSettingsScreen';
export { PasswordScreen } from './PasswordScreen';
export { PinScreen } from './PinScreen';
export { SettingsScreen } from './SettingsScreen';
