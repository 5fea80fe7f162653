import { createAsyncActionFactory, createRequestMiddleware } from 'auth-tools/core';

const NAMESPACE = 'APP_ASYNC_MIDDLEWARE_TYPE';

/** A request made of other requests: it gets no service clients. */
export const createAppRequest = createAsyncActionFactory<object>(NAMESPACE);

/** Makes the requests of `createAppRequest`. */
export const appRequestMiddleware = createRequestMiddleware(NAMESPACE, {});
