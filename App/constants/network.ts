/*
 * Names the network's states and connection types, and translates the phone's cellular generation
 * into one of those types. The lookup is Partial because it covers some strings only: '4g' gives
 * MOBILE_4G, but '5g' gives undefined, so callers need a fallback.
 */
import type { ValueOf } from './ValueOf';

export const NETWORK_STATUS = {
  OFFLINE: 'OFFLINE',
  ONLINE: 'ONLINE',
  UNKNOWN: 'UNKNOWN',
} as const;

export const NETWORK_CONNECTION_TYPE = {
  WIFI: 'WIFI',
  MOBILE_GSM: 'MOBILE_GSM',
  MOBILE_2G: 'MOBILE_2G',
  MOBILE_3G: 'MOBILE_3G',
  MOBILE_4G: 'MOBILE_4G',
  MOBILE_5G: 'MOBILE_5G',
  IWLAN: 'IWLAN',
  UNKNOWN: 'UNKNOWN',
} as const;

/** By the cellular generation that the phone reports. */
export const EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE: Partial<
  Record<string, ValueOf<typeof NETWORK_CONNECTION_TYPE>>
> = {
  '2g': NETWORK_CONNECTION_TYPE.MOBILE_2G,
  '3g': NETWORK_CONNECTION_TYPE.MOBILE_3G,
  '4g': NETWORK_CONNECTION_TYPE.MOBILE_4G,
  unknown: NETWORK_CONNECTION_TYPE.UNKNOWN,
};

export const SYSTEM_ERROR_CODES = { ETIMEDOUT: 'ETIMEDOUT' } as const;
