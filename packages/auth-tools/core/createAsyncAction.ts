import type { RootState } from '@/store/state';
import type { Action } from './createAction';
import type { RequestOptions } from './requestOptions';

/** Facts about one request that its start, success and failure actions carry besides the caller's own meta. */
export interface RequestMeta {
  actionName: string;
  asyncType: 'start' | 'success' | 'fail';
  /** Ties the three actions of one request together; null on a success that was built by hand. */
  asyncId: string | null;
  requestStartTime: number;
  /** Who asks for something shows what is missing. All else is told when it fails. */
  isQuestion?: true;
  requestDuration?: number;
  /** The raw response, or the raw failure. */
  resp?: unknown;
  /** Only on requests that may be built again from these actions, see `allowRebuilding`. */
  actionCreatorArgs?: unknown[];
}

export interface RequestDescription<Result, Payload, Failure, Meta, Options> {
  makeRequest(state: RootState, options: Options): Promise<Result>;
  parseSuccess?(result: Result): Payload;
  parseFail?(failure: unknown): Failure;
  meta?: Meta;
  /** Somebody comes in with the reply, or stays, which is "again". Nobody else does meanwhile. */
  beginsSession?: true | 'again';
  /** The reply also counts when the member has gone meanwhile. Whoever signs in waits for it. */
  endsSession?: true;
}

/** What a caller dispatches: the request itself, not yet made. */
export interface RequestAction<Payload = unknown> {
  /** The namespace of the middleware that makes the request. */
  type: string;
  actionName: string;
  NAME: string;
  actionCreatorArgs: unknown[];
  meta: object;
  beginsSession?: true | 'again';
  endsSession?: true;
  makeRequest(state: RootState, options: never): Promise<unknown>;
  parseSuccess?(result: never): Payload;
  parseFail?(failure: unknown): unknown;
  startActionCreator(): Action;
  successActionCreator(): Action;
  failActionCreator(): Action;
}

interface OutcomeCreator<Payload, Meta> {
  (outcome?: { payload?: Payload; meta?: object }): Action<Payload, Meta & RequestMeta>;
  getType(): string;
}

/** The names of a request's actions, whatever the request. */
export interface AsyncActionNames {
  actionName: string;
  NAME: string;
  START_TYPE: string;
  SUCCESS_TYPE: string;
  FAIL_TYPE: string;
}

export interface AsyncActionCreator<
  Args extends unknown[] = never[],
  Payload = unknown,
  Failure = unknown,
  Meta = unknown,
> extends AsyncActionNames {
  (...args: Args): RequestAction<Payload>;
  start: OutcomeCreator<undefined, Meta>;
  success: OutcomeCreator<Payload, Meta>;
  fail: OutcomeCreator<Failure, Meta>;
}

const outcomeCreator = (type: string) =>
  Object.assign((outcome: { payload?: unknown; meta?: object } = {}) => ({ type, ...outcome }), {
    getType: () => type,
  });

/** Makes `createAsyncAction` for one namespace: each request middleware runs the actions of its own. */
export const createAsyncActionFactory =
  <Options>(namespace: string, kind: Pick<RequestMeta, 'isQuestion'> = {}) =>
  <Args extends unknown[], Result, Payload = Result, Failure = unknown, Meta = object>(
    name: string,
    describe: (...args: Args) => RequestDescription<Result, Payload, Failure, Meta, Options>,
  ): AsyncActionCreator<Args, Payload, Failure, Meta> => {
    const start = outcomeCreator(`START_${name}`);
    const success = outcomeCreator(`SUCCESS_${name}`);
    const fail = outcomeCreator(`FAIL_${name}`);

    const creator = (...args: Args) => {
      const description = describe(...args);
      return {
        ...description,
        meta: { ...kind, ...description.meta },
        type: namespace,
        actionName: name,
        NAME: name,
        actionCreatorArgs: args,
        startActionCreator: start,
        successActionCreator: success,
        failActionCreator: fail,
      };
    };

    return Object.assign(creator, {
      actionName: name,
      NAME: name,
      START_TYPE: start.getType(),
      SUCCESS_TYPE: success.getType(),
      FAIL_TYPE: fail.getType(),
      start,
      success,
      fail,
    }) as unknown as AsyncActionCreator<Args, Payload, Failure, Meta>;
  };

export const JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE = 'JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE';

/** A request that the store makes with the app's service clients. Dispatching it gives a promise of its outcome. */
export const createAsyncAction = createAsyncActionFactory<RequestOptions>(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE);

/** One that only asks. Nobody is told when it fails, unless it has words of its own for that. */
export const createQuestion = createAsyncActionFactory<RequestOptions>(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, {
  isQuestion: true,
});

const hasOutcomes = (value: unknown): value is AsyncActionNames =>
  typeof value === 'function' && 'start' in value && 'success' in value && 'fail' in value;

/** The asynchronous creators among the exports of a module. */
export const asyncCreatorsOf = (exports: Record<string, unknown>): AsyncActionNames[] =>
  Object.values(exports).filter(hasOutcomes);
