/*
 * Describes the phone that the shell plays: fixed maker, app and locale values, with the OS
 * version and the device id taken from the shell. `systemInfo` is built once, when the module
 * loads. Other modules read `uniqueId` from it for their own ids and for the push token, so a
 * change there reaches all of them.
 */
import { deviceId } from '../deviceId';
import { nativeModule } from '../nativeModule';
import { isAndroid, osVersion } from '../platform';

interface SystemInfo {
  brand: string;
  /** The maker's model code. */
  model: string;
  systemName: string;
  systemVersion: string;
  systemManufacturer: string;
  version: string;
  appVersion: string;
  buildNumber: string;
  uniqueId: string;
  carrier: string;
  deviceCountry: string;
  deviceLocale: string;
  isTablet: boolean;
  /** False on a simulator. */
  isDevice: boolean;
  hasTopNotch: boolean;
}

/** Megabytes. */
export interface MemoryUsage {
  totalSystemMemoryMb: number;
  usedNativeMemoryMb: number;
  /** Android only. */
  usedManagedMemoryMb?: number;
}

interface QHDeviceModule {
  systemInfo: SystemInfo;
  getCurrentMemoryUsage(): Promise<MemoryUsage>;
}

/**
 * The four fields that go with the platform; they are spread into `systemInfo` and have to
 * describe one and the same phone.
 */
const maker = isAndroid
  ? { brand: 'google', model: 'Pixel 8', systemName: 'Android', systemManufacturer: 'Google' }
  : { brand: 'Apple', model: 'iPhone14,6', systemName: 'iOS', systemManufacturer: 'Apple' };

export const QHDevice = nativeModule<QHDeviceModule>('QHDevice', {
  systemInfo: {
    ...maker,
    systemVersion: osVersion,
    version: '9.15.0',
    appVersion: '9.15.0',
    buildNumber: 'dev',
    uniqueId: deviceId,
    carrier: 'unknown',
    deviceCountry: 'US',
    deviceLocale: 'en',
    isTablet: false,
    isDevice: false,
    hasTopNotch: false,
  },
  async getCurrentMemoryUsage() {
    // On iOS this spreads `false`, which adds no key: `usedManagedMemoryMb` is missing there, and
    // 60 on Android.
    return { totalSystemMemoryMb: 4096, usedNativeMemoryMb: 180, ...(isAndroid && { usedManagedMemoryMb: 60 }) };
  },
});
