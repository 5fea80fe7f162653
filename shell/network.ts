import { findNativeModule } from './modules/nativeModule';
import { onNativeEvent, sendNativeEvent } from './nativeEvents';

export interface NetworkState {
  type: 'none' | 'unknown' | 'wifi' | 'cellular' | 'other';
  details?: { cellularGeneration?: '2g' | '3g' | '4g' | '5g' | null } | null;
}

const phonesOwn = findNativeModule<{ getState(): Promise<NetworkState> }>('QHNetwork');

let isSwitchedOff = false;

/** False while the browser, or the switch below, says that there is no network. */
export const isOnline = () => !isSwitchedOff && globalThis.navigator?.onLine !== false;

export const getNetworkState = async (): Promise<NetworkState> => phonesOwn?.getState() ?? networkHere();

export const onNetworkChange = (handler: (state: NetworkState) => void) => onNativeEvent('networkChanged', handler);

/** Airplane mode for development and tests: requests fail until it is switched off again. */
export const setAirplaneMode = (isOn: boolean) => {
  isSwitchedOff = isOn;
  announce();
};

const networkHere = (): NetworkState => ({ type: isOnline() ? 'wifi' : 'none' });

const announce = () => sendNativeEvent('networkChanged', networkHere());

globalThis.addEventListener?.('online', announce);
globalThis.addEventListener?.('offline', announce);
