import { getStore } from '@/boot/getStore';
import { isRecord } from '@/boot/readPath';
import { overrideStateSubscriptionPaths } from '../../stateSubscriptions';
import { STATE_SUBSCRIPTION_KEY } from '../redux';
import { WEBSOCKET_MESSAGE_TYPE } from './constants';
import { webSocket } from './webSocket';

const isPathList = (value: unknown) =>
  value === undefined || (Array.isArray(value) && value.every((path) => typeof path === 'string'));

/** The tool says which places of the store it wants to watch. */
export const attachStorePathsListener = () => {
  webSocket.messageEmitter.addListener(WEBSOCKET_MESSAGE_TYPE.SET_STATE_SUBSCRIPTION_PATHS, (data) => {
    // The store keeps it over restarts.
    if (!isRecord(data) || !isPathList(data.paths)) return;
    getStore().dispatch(overrideStateSubscriptionPaths({ key: STATE_SUBSCRIPTION_KEY, paths: data }));
  });
};
