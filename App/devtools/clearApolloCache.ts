import { createNamedLogger } from '@/boot/logging';
import { getUpperLayers } from '@/boot/upperLayers';
import { cache, persistor } from '@/graphql/cache';

const logger = createNamedLogger('clearApolloCache');

/** In memory only. Flags and the member's profile are loaded anew from behind: no screen asks for them. */
export const clearApolloCache = async () => {
  await cache.reset();
  getUpperLayers()
    ?.refillCache()
    .catch((error) => logger.warn('The start-up data was not loaded anew', error));
};

/** Also what the device keeps of it. */
export const purgeApolloCache = async () => {
  await persistor.instance?.purge();
  await clearApolloCache();
};
