export { getApolloClient } from './getApolloClient';
