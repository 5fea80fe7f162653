/*
 * Maps the connection type given by the shell to a status and, unless the phone is offline, a
 * connection type. A type without a case of its own counts as online.
 */
import type { NetworkState } from 'shell/network';
import {
  EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE,
  NETWORK_CONNECTION_TYPE,
  NETWORK_STATUS,
} from '@/constants/network';

interface NetworkInfo {
  networkStatus: keyof typeof NETWORK_STATUS;
  networkConnectionType?: keyof typeof NETWORK_CONNECTION_TYPE;
}

/** What the phone says of its network, in the app's terms. */
export const parseNetInfoData = ({ type, details }: NetworkState): NetworkInfo => {
  switch (type) {
    case 'none':
      return { networkStatus: NETWORK_STATUS.OFFLINE };
    case 'unknown':
      return { networkStatus: NETWORK_STATUS.UNKNOWN, networkConnectionType: NETWORK_CONNECTION_TYPE.UNKNOWN };
    case 'wifi':
      return { networkStatus: NETWORK_STATUS.ONLINE, networkConnectionType: NETWORK_CONNECTION_TYPE.WIFI };
    default: {
      // Widened to text keys, so that a generation missing from the table gives undefined and
      // falls back to UNKNOWN.
      const generations: Record<string, NetworkInfo['networkConnectionType']> =
        EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE;
      // Only a cellular connection has a generation. Another type, such as "ethernet", or a
      // cellular one with a null generation, is looked up as "unknown".
      const generation = (type === 'cellular' && details?.cellularGeneration) || 'unknown';
      return {
        networkStatus: NETWORK_STATUS.ONLINE,
        networkConnectionType: generations[generation] ?? NETWORK_CONNECTION_TYPE.UNKNOWN,
      };
    }
  }
};
