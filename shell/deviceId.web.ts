import { v4 as uuid } from 'uuid';

const KEY = 'shell/deviceId';

const known = localStorage.getItem(KEY);

/** The same for every visit with this browser. */
export const deviceId = known ?? uuid();

if (!known) localStorage.setItem(KEY, deviceId);
