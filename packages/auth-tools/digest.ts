import { QHCrypto } from '@/boot/native';

/** For secrets that only have to be compared later: they aren't kept themselves. */
export const digest = (...secrets: string[]) => QHCrypto.sha256(JSON.stringify(secrets));
