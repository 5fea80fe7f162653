import { GraphQLError } from 'graphql';

interface Facts {
  status?: number;
  code?: string;
  userMessage?: string;
  data?: Record<string, unknown>;
}

/** An error as the back end reports it: the service's own answer travels in the extensions. */
export const failure = (message: string, { status = 400, code = 'BAD_REQUEST', userMessage, data }: Facts = {}) =>
  new GraphQLError(message, {
    extensions: {
      code,
      response: {
        status,
        statusText: code,
        body: { error: { data: { internal_message: message, user_message: userMessage, ...data } } },
      },
    },
  });
