/*
 * Warms the image cache with institution logos; nothing waits for the downloads, and a failed one
 * doesn't stop the others.
 */
import { Image } from 'react-native';
import { logError } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { getImagePixelRatio } from '@/Images/pixelRatio';

const logger = createNamedLogger('accountLinking/logos');

interface TopProvider {
  id: string;
  name: string;
  image_url_by_pixel_ratio: Partial<Record<string, string>>;
}

/** Starts the downloads, each picture once, in the scale of this phone's screen. */
export const prefetchTopProviderLogos = (providersByType: Record<string, readonly TopProvider[]>) => {
  const ratio = getImagePixelRatio();
  const providers = Object.values(providersByType).flat();
  // A provider without a picture for this ratio adds nothing, and the set merges a provider listed
  // under several types.
  for (const url of new Set(providers.flatMap((provider) => provider.image_url_by_pixel_ratio[ratio] || []))) {
    try {
      // A rejected download ends in this log line; the outer catch only sees what `prefetch`
      // throws at once.
      Image.prefetch?.(url)?.catch(() => logger.log('a logo will be fetched when it is shown', url));
    } catch (error) {
      logError(`Failed to fetch image with error: ${error} for URL: ${url}`);
    }
  }
};
