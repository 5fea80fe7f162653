import { lruMemoize } from 'reselect';
import { readQuery, withoutPluses } from './query';

const partsOf = (url: string) => {
  try {
    return new URL(url.replace(/^([^?#]*)(\?[^#]*)/, (_, address, query) => address + withoutPluses(query)));
  } catch {
    return undefined;
  }
};

/**
 * An address and its parts, with the query as a record and the path in pieces; all empty when it is none. Whoever deals
 * with a link asks several times, and it may be long.
 */
export const parse = lruMemoize((url: string) => {
  const {
    href = '',
    protocol = '',
    host = '',
    hostname = '',
    pathname = '',
    searchParams = new URLSearchParams(),
    hash = '',
  } = partsOf(url) ?? {};
  return {
    href,
    protocol,
    host,
    hostname,
    pathname,
    hash,
    query: readQuery(searchParams),
    paths: pathname.split('/').filter(Boolean),
  };
});

/** "https://www.chase.com/login" gives "chase". */
export const parseWebsiteNameFromUrl = (url: string): string => {
  const labels = parse(url).hostname.split('.');
  return labels.at(-2) ?? labels[0];
};

/** The last piece of an article's address is its number or its name. */
export const parseArticleSlugOrIdFromUrl = (url?: string): { articleId?: number; articleSlug?: string } => {
  const { hostname, paths } = parse(url ?? '');
  const isArticle = hostname.includes('quillhaven') && paths.length > 1 && ['article', 'blog'].includes(paths[0]);
  if (!isArticle) return {};
  const last = paths[paths.length - 1];
  return Number(last) ? { articleId: Number(last) } : { articleSlug: last };
};
