import type { ApolloQueryResult, OperationVariables, QueryOptions } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import type { RequestOptions } from './requestOptions';

/** What is being asked at this very moment. */
const askedNow = new Map<string, Promise<unknown>>();

/**
 * Asks the server anew. Not even an answer that is on its way already will do: the member may have changed something
 * since the question. Only those who ask the same in one go, as after such a change, share an answer.
 */
export const queryServer = <Data, Variables extends OperationVariables>(
  client: RequestOptions['apolloClient'],
  question: Pick<QueryOptions<Variables, Data>, 'query' | 'variables' | 'context'>,
): Promise<ApolloQueryResult<Data>> => {
  const key = JSON.stringify([getOperationName(question.query), question.variables, question.context]);
  const known = askedNow.get(key) as Promise<ApolloQueryResult<Data>> | undefined;
  if (known) return known;

  const context = { ...question.context, queryDeduplication: false };
  const answer = client.query({ ...question, fetchPolicy: 'network-only', context });
  askedNow.set(key, answer);
  queueMicrotask(() => askedNow.delete(key));
  return answer;
};
