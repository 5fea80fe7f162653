import { parse } from '@/sdk/url';
import { DEEP_LINK_CONFIGS, type DeepLinkConfig, type DeepLinkProps, SCREEN_KEYS_BY_ALIAS } from './deepLinkConfigs';
import { ownValue } from './ownValue';

export interface DeepLink {
  uri: string;
  /** The path; none when the link only opens the app. */
  routeName: string | null;
  /** The path without its first slash: a route, another name for one, or a custom link. */
  screenKey: string;
  pathSegments: string[];
  config: DeepLinkConfig;
  props: DeepLinkProps;
}

/** Reads a link into the app or to our site, whose paths mean the same. Nothing when it is none. */
export const parseDeepLink = (uri: string): DeepLink | undefined => {
  const { protocol, pathname, paths, query } = parse(uri);
  if (!protocol) return undefined;

  const screenKey = pathname ? pathname.slice(1) : 'empty-screen-key';
  const config = ownValue(DEEP_LINK_CONFIGS, getDeepLinkRoute({ screenKey })) ?? {};
  const { deepLinkPropTypes = {}, coerceDeepLinkProps } = config;
  const pick = (names: string[]) => Object.fromEntries(Object.entries(query).filter(([name]) => names.includes(name)));
  const props = pick(Object.keys(deepLinkPropTypes));
  return {
    uri,
    routeName: pathname || null,
    screenKey,
    pathSegments: paths,
    config,
    props: {
      ...(coerceDeepLinkProps?.(props, deepLinkPropTypes, paths) ?? props),
      ...pick(['navigation_source_impression_id']),
    },
  };
};

/** The route of the screen that a link names. */
export const getDeepLinkRoute = ({ screenKey }: Pick<DeepLink, 'screenKey'>) =>
  ownValue(SCREEN_KEYS_BY_ALIAS, screenKey) ?? screenKey.toLowerCase();
