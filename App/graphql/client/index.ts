export { forOneAttempt } from './forOneAttempt';
export { getApolloClient } from './getApolloClient';
