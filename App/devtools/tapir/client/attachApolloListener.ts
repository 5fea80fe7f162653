import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from '@/graphql/client';
import { purgeApolloCache } from '../../clearApolloCache';
import { webSocket } from './webSocket';

const logger = createNamedLogger('tooling-apollo');

const sendCache = () => webSocket.sendMessage('/apollo/cacheDump', { cache: getApolloClient().cache.extract() });

const clearCache = async () => {
  await purgeApolloCache();
  sendCache();
};

/** Shows the tool what the GraphQL client remembers, and makes it forget. */
export const attachApolloListener = () => {
  webSocket.messageEmitter.addListener('/apollo/getCacheDump', () => {
    logger.log('received cache dump websocket message');
    sendCache();
  });
  webSocket.messageEmitter.addListener('/apollo/clearCache', () => {
    logger.log('received clear cache websocket message');
    clearCache().catch((error) => logger.warn('the cache was not cleared', error));
  });
};
