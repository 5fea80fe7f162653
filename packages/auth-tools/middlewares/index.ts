/*
 * Gathers the middleware of the package for a host: it exports the neighbouring modules, builds
 * the request chain from options, and offers three that pass each action on unchanged.
 */
import type { AppMiddleware } from '@/store/state';
import { createAsyncMiddleware, type RequestOptions } from '../core';
import { createMessagesMiddleware } from '../messages';
import { createMetricsMiddleware, type MetricsOptions } from '../metrics';

export * from './flows';
export { isIncomeChange } from './isIncomeChange';
export * from './polling';
export * from './providerAccounts';
export * from './transactionList';
export * from './transactionRollups';

/**
 * Taken from the signature of the factory, so that the options can't drift away from what it
 * accepts as its first argument.
 */
type MessageAction = Parameters<typeof createMessagesMiddleware>[0];

interface MiddlewareOptions {
  asyncOptions: RequestOptions;
  /**
   * Without this, or without `messagesOptions`, that middleware is left out of the array. With
   * neither, the request middleware stands there alone.
   */
  metricsOptions?: MetricsOptions;
  messagesOptions?: { successAction: MessageAction; errorAction: MessageAction };
}

/** The request middleware, and those that report what requests come to, if the host wants them. */
export const createAuthToolsMiddlewares = ({
  asyncOptions,
  metricsOptions,
  messagesOptions,
}: MiddlewareOptions): AppMiddleware[] => [
  createAsyncMiddleware(asyncOptions),
  ...(metricsOptions ? [createMetricsMiddleware(metricsOptions)] : []),
  ...(messagesOptions ? [createMessagesMiddleware(messagesOptions.successAction, messagesOptions.errorAction)] : []),
];

/** Places in the chain that the package keeps for its hosts. */
export const financialDataMiddleware: AppMiddleware = () => (next) => next;
export const createProviderSearchMiddleware = (): AppMiddleware => () => (next) => next;
export const googleTagManagerMiddleware: AppMiddleware = () => (next) => next;
