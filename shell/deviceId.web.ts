import { v4 as uuid } from 'uuid';

const KEY = 'shell/deviceId';

const fresh = uuid();

const recall = () => {
  try {
    const known = localStorage.getItem(KEY);
    if (!known) localStorage.setItem(KEY, fresh);
    return known;
  } catch {
    // The browser is full, or keeps nothing for us.
    return null;
  }
};

/** The same for every visit with this browser. */
export const deviceId = recall() ?? fresh;
