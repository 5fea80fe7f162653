import type { AppMiddleware } from '@/store/state';
import { createAsyncMiddleware, type RequestOptions } from '../core';
import { createMessagesMiddleware } from '../messages';
import { createMetricsMiddleware, type MetricsOptions } from '../metrics';

export { createAsyncMiddleware } from '../core';
export * from '../messages';
export { createMetricsMiddleware } from '../metrics';
export * from './flows';
export * from './polling';
export * from './providerAccounts';
export * from './transactionList';
export * from './transactionRollups';

interface MiddlewareOptions {
  asyncOptions: RequestOptions;
  metricsOptions?: MetricsOptions;
  messagesOptions?: Parameters<typeof createMessagesMiddleware>[0];
}

/** The request middleware, and those that report what requests come to, if the host wants them. */
export const createAuthToolsMiddlewares = ({
  asyncOptions,
  metricsOptions,
  messagesOptions,
}: MiddlewareOptions): AppMiddleware[] => [
  createAsyncMiddleware(asyncOptions),
  ...(metricsOptions ? [createMetricsMiddleware(metricsOptions)] : []),
  ...(messagesOptions ? [createMessagesMiddleware(messagesOptions)] : []),
];

/** Places in the chain that the package keeps for its hosts. */
export const financialDataMiddleware: AppMiddleware = () => (next) => next;
export const createProviderSearchMiddleware = (): AppMiddleware => () => (next) => next;
export const googleTagManagerMiddleware: AppMiddleware = () => (next) => next;
