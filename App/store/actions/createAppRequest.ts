import { createAsyncActionFactory, createRequestMiddleware } from 'auth-tools/core';

const NAMESPACE = 'APP_ASYNC_MIDDLEWARE_TYPE';

/** A question made of others: it gets no service clients. */
export const createAppRequest = createAsyncActionFactory<object>(NAMESPACE, { isQuestion: true });

/** Makes the requests of `createAppRequest`. */
export const appRequestMiddleware = createRequestMiddleware(NAMESPACE, {});
