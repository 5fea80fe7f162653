/*
 * Defines the request that evaluates facts and the middleware that carries it out. The action only
 * describes the call; the middleware supplies the SDK when makeRequest runs.
 */
import { createAsyncActionFactory, createRequestMiddleware, type RequestOptions } from 'auth-tools/core';
import type { AppMiddleware } from '../state';

type FactoryOptions = Pick<RequestOptions, 'FactorySDK'>;

/**
 * Shared by the action and its middleware, which have to agree on it for the request to be picked
 * up.
 */
const NAMESPACE = 'FACTORY_ASYNC_MIDDLEWARE_TYPE';

/** Asks the service for facts about the member, each named by one of `FACT_KEYS`. */
export const evaluateFacts = createAsyncActionFactory<FactoryOptions>(NAMESPACE, { isQuestion: true })(
  'EVALUATE_FACTS',
  (
    facts: readonly string[],
    parameters?: Record<string, unknown>,
    includeInputValues?: boolean,
    evaluateTimeoutMs?: number,
  ) => ({
    makeRequest: (_state, { FactorySDK }) =>
      FactorySDK.evaluateFactsV1({ facts, parameters, includeInputValues, evaluateTimeoutMs }),
    meta: { facts },
  }),
);

/** Carries out `evaluateFacts`. */
export const createFactoryMiddleware = (options: Partial<FactoryOptions> = {}): AppMiddleware => {
  // Options are optional in the type, so a forgotten SDK shows up here, at setup, and not at the
  // first request.
  if (!options.FactorySDK) throw new Error('FactorySDK is required');
  return createRequestMiddleware(NAMESPACE, options);
};
