import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { webSocket } from './webSocket';

const NAME = '/deeplinks/dump';

const logger = createNamedLogger('tooling-deeplinks');

/** For each screen: by its names, then by what they show, links that open it. */
const collectDeepLinks = async () => {
  const [{ GENERIC_DEEP_LINKABLE_SCREEN_KEYS }, variants] = await Promise.all([
    import('@/deeplinks'),
    import('@/deeplinks/testableVariants'),
  ]);
  return GENERIC_DEEP_LINKABLE_SCREEN_KEYS.map((key) => {
    const links = variants.createGenericDeepLinkVariantsForScreen(key);
    const ownLinks = variants.createStateBasedTestableVariantsForScreen(getStore().getState(), key) ?? {};
    const names = Object.keys({ ...links, ...ownLinks });
    return Object.fromEntries(names.map((name) => [name, { ...links[name], ...ownLinks[name] }]));
  });
};

/** Tells the tool which links it can open. */
export const attachDeepLinksListener = () => {
  webSocket.messageEmitter.addListener(NAME, async () => {
    logger.log('received deeplinks dump websocket message');
    try {
      const deepLinks = await collectDeepLinks();
      logger.debug(deepLinks);
      webSocket.sendMessage(NAME, { deepLinks });
    } catch (error) {
      logger.warn('the links were not collected', error);
    }
  });
};
