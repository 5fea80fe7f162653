import { v4 as uuid } from 'uuid';
import type { AppMiddleware } from '@/store/state';
import { JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, type RequestAction, type RequestMeta } from './createAsyncAction';
import type { RequestOptions } from './requestOptions';

/** The reply came after the member who asked for it had signed out. */
export class LateReplyError extends Error {}

const rebuildable = new Set<string>();

/**
 * Lets requests of this name be made again from their outcome actions (retries, polling), which then carry
 * the arguments. All others keep their arguments to themselves: many hold passwords or account numbers.
 */
export const allowRebuilding = (actionName: string) => {
  rebuildable.add(actionName);
};

const isRequest = (action: unknown, namespace: string): action is RequestAction =>
  (action as RequestAction).type === namespace && typeof (action as RequestAction).makeRequest === 'function';

/** Runs the requests of one namespace: start action, request, success or failure action, then the caller's promise. */
export const createRequestMiddleware =
  (namespace: string, options: object): AppMiddleware =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (!isRequest(action, namespace)) return next(action);

    const { actionName, actionCreatorArgs } = action;
    const askedBy = action.beginsSession ? undefined : getState().identity.current.id;
    const startedAt = Date.now();
    const metaOf = (asyncType: RequestMeta['asyncType'], extra?: Partial<RequestMeta>) => ({
      ...action.meta,
      actionName,
      asyncType,
      asyncId,
      askedBy,
      requestStartTime: startedAt,
      ...(rebuildable.has(actionName) && { actionCreatorArgs }),
      ...extra,
    });
    const asyncId = uuid();

    /** Neither an answer nor a refusal that outlives its member's session is any business of the next one's. */
    const makeRequest = async () => {
      const [reply] = await Promise.allSettled([action.makeRequest(getState(), options as never)]);
      if (askedBy && getState().identity.current.id !== askedBy) {
        throw new LateReplyError(`The member who asked for "${actionName}" has signed out`);
      }
      if (reply.status === 'rejected') throw reply.reason;
      return reply.value;
    };

    const run = async () => {
      try {
        const result = await makeRequest();
        const payload = action.parseSuccess ? action.parseSuccess(result as never) : result;
        return { payload, resp: result };
      } catch (failure) {
        return { failure: action.parseFail ? action.parseFail(failure) : failure, resp: failure };
      }
    };

    dispatch({ ...action.startActionCreator(), meta: metaOf('start') });
    const outcome = run().then((settled) => {
      const extra = { requestDuration: Date.now() - startedAt, resp: settled.resp };
      if ('failure' in settled) {
        dispatch({ ...action.failActionCreator(), payload: settled.failure, meta: metaOf('fail', extra) });
        throw settled.failure;
      }
      dispatch({ ...action.successActionCreator(), payload: settled.payload, meta: metaOf('success', extra) });
      return settled.payload;
    });
    // Most callers only dispatch; those who await the outcome still see the failure.
    outcome.catch(() => {});
    return outcome;
  };

/** The request middleware of the actions made with `createAsyncAction`. */
export const createAsyncMiddleware = (options: Partial<RequestOptions> = {}): AppMiddleware => {
  if (!options.IdentitySDK) throw new Error('IdentitySDK is required');
  if (!options.identityApp) throw new Error('identityApp is required');
  return createRequestMiddleware(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, options);
};
