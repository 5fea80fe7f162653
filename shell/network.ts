import { onNativeEvent, sendNativeEvent } from './nativeEvents';
import { findNativeModule } from './nativeModule';

export interface NetworkState {
  type: 'none' | 'unknown' | 'wifi' | 'cellular' | 'other';
  details?: { cellularGeneration?: '2g' | '3g' | '4g' | '5g' | null } | null;
}

const phonesOwn = findNativeModule<{ getState(): Promise<NetworkState> }>('QHNetwork');

let latest: NetworkState | undefined;

export const onNetworkChange = (handler: (state: NetworkState) => void) => onNativeEvent('networkChanged', handler);

onNetworkChange((state) => {
  latest = state;
});

export const getNetworkState = async (): Promise<NetworkState> => {
  const before = latest;
  const answer = (await phonesOwn?.getState()) ?? networkHere();
  // A change that was reported meanwhile is newer than the answer.
  if (latest === before) latest = answer;
  return latest ?? answer;
};

/** While the phone hasn't said, it counts as online. */
export const isOnline = () => latest?.type !== 'none';

let isSwitchedOff = false;

/** Airplane mode for development and tests: requests fail until it is switched off again. */
export const setAirplaneMode = (isOn: boolean) => {
  isSwitchedOff = isOn;
  announce();
};

const networkHere = (): NetworkState => ({
  type: isSwitchedOff || globalThis.navigator?.onLine === false ? 'none' : 'wifi',
});

const announce = () => sendNativeEvent('networkChanged', networkHere());

globalThis.addEventListener?.('online', announce);
globalThis.addEventListener?.('offline', announce);
