import { onNativeEvent, sendNativeEvent } from './nativeEvents';
import { findNativeModule } from './nativeModule';

export interface NetworkState {
  type: 'none' | 'unknown' | 'wifi' | 'cellular' | 'other';
  details?: { cellularGeneration?: '2g' | '3g' | '4g' | '5g' | null } | null;
}

const phonesOwn = findNativeModule<{ getState(): Promise<NetworkState> }>('QHNetwork');

let latest: NetworkState | undefined;
/** How often the phone was asked, and which of these questions `latest` answers or has overtaken. */
let asked = 0;
let settled = 0;

export const onNetworkChange = (handler: (state: NetworkState) => void) => onNativeEvent('networkChanged', handler);

onNetworkChange((state) => {
  latest = state;
  settled = asked;
});

export const getNetworkState = async (): Promise<NetworkState> => {
  asked += 1;
  const question = asked;
  const answer = (await phonesOwn?.getState()) ?? networkHere();
  // What was reported meanwhile, or answers a later question, is newer.
  if (question > settled) {
    latest = answer;
    settled = question;
  }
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
