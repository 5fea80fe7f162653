/**
 * Metro gives this to whoever asks for `graphql`: reading and writing documents is all that the app does with it. The rest
 * runs schemas, a hundred modules for servers.
 */
export { GraphQLError } from 'graphql/error/GraphQLError';
export * from 'graphql/language';
