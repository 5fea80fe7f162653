import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

export const platformName: PlatformName = Platform.OS === 'android' ? 'android' : 'ios';
export const isAndroid = platformName === 'android';
/** As the system reports it: "17.5" on iOS, the API level ("34") on Android. */
export const osVersion = String(Platform.Version);
