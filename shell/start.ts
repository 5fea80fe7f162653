import { getRandomValues } from 'expo-crypto';

/** A phone starts by itself (the browser's part is in `start.web.ts`); what it lacks is a source of random ids. */
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues } });
