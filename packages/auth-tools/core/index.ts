export * from './createAction';
export * from './createAsyncAction';
export * from './createAsyncMiddleware';
export * from './createAsyncReducer';
export * from './createOptimisticAction';
export * from './createReducer';
export * from './isActionOf';
export * from './queryServer';
export type { RequestOptions } from './requestOptions';
