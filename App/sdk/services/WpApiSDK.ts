import { sendHttp } from 'shell/http';
import { QHDevice } from '@/boot/native';
import { LATEST_ARTICLES_CATEGORY_SLUG } from '@/constants/content';
import { REQUEST_TIMEOUT_MS } from '@/constants/requests';
import { isRecord, path, type ServiceResponseError } from '../http';
import { addParamsToUrl } from '../url/query';

/** An article as the content service sends it. */
export interface ArticlePost extends Record<string, unknown> {
  content: Record<string, unknown>;
}

const ALWAYS = { _embed: 'true', structured_content_add_containers: 'true' };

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
    });
    const posts = Array.isArray(body) ? body : [body];
    if (response.statusCode === 200 && posts.every(isPost)) return posts;
    throw { err: new Error('The reply holds no articles'), resp: response, data: body } satisfies ServiceResponseError;
  };

  return {
    fetchArticlesForCategory: ({ category, pageSize }: { category: string; pageSize: number }) => {
      const filter = category === LATEST_ARTICLES_CATEGORY_SLUG ? {} : { 'categories[]': category };
      return fetchPosts('articles', { per_page: pageSize, ...filter });
    },
    fetchArticle: async ({ slugOrId }: { slugOrId: string | number }) => (await fetchPosts(path`articles/${slugOrId}`))[0],
  };
};
