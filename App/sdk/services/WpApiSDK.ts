/*
 * Fetches articles, either a page of them for a category or a single one by slug or id. Both calls
 * go through `fetchPosts`, which sends the request by itself rather than through the service
 * client, makes a list of whatever comes back and lets it out only if each element passes
 * `isPost`. A failed request and an unusable reply are thrown in the same shape, so callers need
 * one handler.
 */
import { type HttpError, sendHttp } from 'shell/http';
import { QHDevice } from '@/boot/native';
import { isRecord } from '@/boot/readPath';
import { LATEST_ARTICLES_CATEGORY_SLUG } from '@/constants/articles';
import { REQUEST_TIMEOUT_MS } from '@/constants/requests';
import type { parseArticle } from '@/store/articles/parseArticle';
import { path, type ServiceResponseError } from '../http';
import { addParamsToUrl } from '../url/query';

/** An article as it is sent; `parseArticle` makes it the app's. */
type ArticlePost = Parameters<typeof parseArticle>[0] & { content: { structured?: unknown } };

/**
 * These are spread before the caller's parameters, so a parameter of the same name would win.
 */
const ALWAYS = { _embed: 'true', structured_content_add_containers: 'true' };

/**
 * Looks only at `content`, which has to be a record; no other field is examined.
 */
const isPost = (value: unknown): value is ArticlePost => isRecord(value) && isRecord(value.content);

/** The articles themselves. Anybody may read them, so nothing is sent that says who asks. */
export const WpApiSDK = ({ wpApiBaseUrl }: { wpApiBaseUrl: string }) => {
  const fetchPosts = async (address: string, params?: object): Promise<ArticlePost[]> => {
    const { response, body } = await sendHttp({
      method: 'GET',
      url: addParamsToUrl(`${wpApiBaseUrl}/qh/v1/${address}`, { ...ALWAYS, ...params }),
      headers: { 'User-Agent': QHDevice.defaultUserAgent() },
      json: true,
      timeout: REQUEST_TIMEOUT_MS,
    }).catch((err: HttpError) => {
      // What is thrown is a plain object and no Error: the cause is in `err`. There is no `data`
      // here, as there is when a reply was read but refused.
      throw { err, resp: err.response } satisfies ServiceResponseError;
    });
    // A single article comes bare and is put in a list. An absent body becomes `[undefined]` and
    // fails the check below, while an empty list passes it.
    const posts: unknown[] = Array.isArray(body) ? body : [body];
    if (response.statusCode !== 200 || !posts.every(isPost)) {
      const err = new Error('The reply holds no articles');
      throw { err, resp: response, data: body } satisfies ServiceResponseError;
    }
    return posts;
  };

  return {
    fetchArticlesForCategory: ({ category, pageSize }: { category: string; pageSize: number }) => {
      // The latest articles are asked for by leaving the filter out. Any other category, say
      // `taxes` with a page size of 10, gives `per_page=10&categories%5B%5D=taxes`.
      const filter = category === LATEST_ARTICLES_CATEGORY_SLUG ? {} : { 'categories[]': category };
      return fetchPosts('articles', { per_page: pageSize, ...filter });
    },
    fetchArticle: async ({ slugOrId }: { slugOrId: string | number }) => {
      // An empty list passes the check in `fetchPosts`, so the result can be undefined.
      const [post] = await fetchPosts(path`articles/${slugOrId}`);
      return post;
    },
  };
};
