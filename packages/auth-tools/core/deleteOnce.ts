import type { MutationOptions, OperationVariables } from '@apollo/client';
import { parseGraphQLErrorDetails } from '@/boot/errors';
import { readNumber, readPath } from '@/boot/readPath';
import { outcomeOf, RefusalError } from './outcomeOf';
import type { RequestOptions } from './requestOptions';
import { sendOnce } from './sendOnce';

/** For a request that ends something: when the server no longer knows that, only the answer to an earlier try got lost. */
export const throwUnlessGone = (failure: unknown) => {
  const { httpStatusCode = readNumber(failure, 'resp.statusCode') } = parseGraphQLErrorDetails(
    readPath(failure, 'graphQLErrors.0'),
  );
  if (httpStatusCode !== 404 || outcomeOf(failure) !== 'refused') throw failure;
};

/** Deletes something, however often the member has to try. `field` is the mutation's. */
export const deleteOnce = async <
  Field extends string,
  Data extends { [Name in Field]?: { success: boolean } | null },
  Variables extends OperationVariables,
>(
  client: RequestOptions['apolloClient'],
  field: Field,
  { mutation, variables }: Required<Pick<MutationOptions<Data, Variables>, 'mutation' | 'variables'>>,
) => {
  const send = async () => {
    try {
      const { data } = await client.mutate({ mutation, variables });
      if (!data?.[field]?.success) throw new RefusalError(`The server has not done it: ${field}`);
    } catch (failure) {
      throwUnlessGone(failure);
      // The cache forgets what was deleted when it sees the answer.
      const result = { [field]: { __typename: 'SuccessResponse', success: true } };
      client.cache.write({ dataId: 'ROOT_MUTATION', query: mutation, variables, result });
    }
    return true;
  };
  // Sent again, it finds out whether there is still something to delete.
  await sendOnce(client, { kind: field, values: variables, send, look: send });
};
