import { addressOption } from './address';
import type { PlatformName } from './platform';

/** A browser plays an iPhone, or an Android phone with `?os=android` in the address. */
export const platformName: PlatformName = addressOption('os') === 'android' ? 'android' : 'ios';
export const isAndroid = platformName === 'android';
export const osVersion = isAndroid ? '34' : '17.5';
