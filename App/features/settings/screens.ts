export { BasicInfoSettingsScreen } from './basicInfo/BasicInfoSettingsScreen';
export { NotificationSettingsScreen } from './notifications/NotificationSettingsScreen';
export { SettingsScreen } from './SettingsScreen';
export { BiometricScreen as BiometricSettingsScreen } from './security/BiometricScreen';
export { PasswordScreen } from './security/PasswordScreen';
export { PinScreen } from './security/PinScreen';
