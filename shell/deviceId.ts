import { v4 as uuid } from 'uuid';

/** The same for every run in this browser; a new one for each process elsewhere. */
export const readDeviceId = (): string => {
  const fresh = uuid();
  const storage = globalThis.localStorage;
  if (!storage) return fresh;
  const known = storage.getItem('shell/deviceId');
  if (!known) storage.setItem('shell/deviceId', fresh);
  return known ?? fresh;
};
