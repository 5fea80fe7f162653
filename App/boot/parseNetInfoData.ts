/*
 * Turns the phone's network type into an online status and a connection type; no network at all
 * yields a status alone.
 */
import type { NetworkState as PhoneNetwork } from 'shell/network';
import {
  EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE,
  NETWORK_CONNECTION_TYPE,
  NETWORK_STATUS,
} from '@/constants/network';
import type { NetworkState } from '@/store/slices/appStatus';

/** What the phone says of its network, in the app's terms. */
export const parseNetInfoData = ({ type, details }: PhoneNetwork): NetworkState => {
  switch (type) {
    case 'none':
      return { networkStatus: NETWORK_STATUS.OFFLINE };
    case 'unknown':
      return { networkStatus: NETWORK_STATUS.UNKNOWN, networkConnectionType: NETWORK_CONNECTION_TYPE.UNKNOWN };
    case 'wifi':
      return { networkStatus: NETWORK_STATUS.ONLINE, networkConnectionType: NETWORK_CONNECTION_TYPE.WIFI };
    default: {
      // Only a cellular network is asked for its generation: '4g' becomes MOBILE_4G. Another type,
      // or a missing generation, looks up 'unknown', and a generation the table lacks falls back
      // to UNKNOWN.
      const generation = (type === 'cellular' && details?.cellularGeneration) || 'unknown';
      return {
        networkStatus: NETWORK_STATUS.ONLINE,
        networkConnectionType:
          EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE[generation] ?? NETWORK_CONNECTION_TYPE.UNKNOWN,
      };
    }
  }
};
