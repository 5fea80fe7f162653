/*
 * Queries version 2 of the search service for articles and for suggestions. Both methods go
 * through one helper, which adds the query and client ID to their own parameters and applies their
 * reader.
 */
import { SearchResultKeys } from '@/constants/articles';
import type { SearchReply, SuggestionsReply } from '@/store/articles/parseArticleSearch';
import { createRestResource, type Reader, recordOf, type ServerRequest, type ServiceSDK, wholeReply } from '../http';

const CLIENT_ID = 'quillhaven_mobile';

/** Searches the articles, and suggests what to search for. */
export const SearchServiceSDK = (config: { ServiceSDK: ServiceSDK; searchServiceApiBaseUrl: string }) => {
  const api = createRestResource(config.ServiceSDK, (path) => `${config.searchServiceApiBaseUrl}/v2/${path}`, {
    dataParser: wholeReply,
  });
  // Being async, it reports an empty query as a rejected promise, not as an exception at the call,
  // and sends nothing.
  const search = async <Reply>(
    path: string,
    query: string,
    params: object,
    read: Reader<Reply>,
    from?: ServerRequest,
  ) => {
    if (!query) throw new Error('Missing query!');
    // The parameters come last, so one named query or client_id would replace the value before it.
    return api.get(path, { query, client_id: CLIENT_ID, ...params }, from, { read });
  };
  return {
    fetchArticleSearchResults: ({ query, pageSize }: { query: string; pageSize: number }, from?: ServerRequest) =>
      search(
        'content',
        query,
        { content_types: 'article', limit: pageSize, source_fields: SearchResultKeys },
        recordOf<SearchReply>(),
        from,
      ),
    fetchArticleSearchSuggestions: ({ query }: { query: string }, from?: ServerRequest) =>
      search('suggest', query, { suggester: 'term_by_popularity' }, recordOf<SuggestionsReply>(), from),
  };
};
