import type { OperationVariables, QueryOptions } from '@apollo/client';
import type { RequestOptions } from './requestOptions';

/**
 * Asks the server anew. Not even an answer that is on its way already will do: the member may have changed something
 * since the question.
 */
export const queryServer = <Data, Variables extends OperationVariables>(
  client: RequestOptions['apolloClient'],
  question: Pick<QueryOptions<Variables, Data>, 'query' | 'variables'>,
) => client.query({ ...question, fetchPolicy: 'network-only', context: { queryDeduplication: false } });
