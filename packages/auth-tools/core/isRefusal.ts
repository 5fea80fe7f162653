import { readPath } from '@/boot/readPath';

/** The GraphQL server has said no. A lost connection, a time-out and an answer that outlived its member's session haven't. */
export const isRefusal = (failure: unknown) => readPath(failure, 'graphQLErrors.0') !== undefined;
