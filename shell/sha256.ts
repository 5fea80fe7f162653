import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** In hexadecimal. */
export const sha256 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
