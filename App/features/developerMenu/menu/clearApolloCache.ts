import { cache, persistor } from '@/graphql/cache';

/** In memory only. */
export const clearApolloCache = () => cache.reset();

/** Also what the device keeps of it. */
export const purgeApolloCache = async () => {
  await persistor.instance?.purge();
  await clearApolloCache();
};
