import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import { clearCookiesForLogout, getCookies } from '@/sdk/cookies';
import type { AppMiddleware } from '@/store/state';
import type { Action } from './createAction';
import { JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, type RequestAction, type RequestMeta } from './createAsyncAction';
import { LateReplyError } from './outcomeOf';
import type { RequestOptions } from './requestOptions';

/** Ends a request whose reply came too late. It has neither succeeded nor failed, so nobody tells, tracks or repeats it. */
export const REQUEST_DROPPED = 'Request dropped: its member has signed out';

const logger = createNamedLogger('auth');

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

/** A sign-in that is told as failed may have begun a session all the same. Whoever opens the app next must not find it. */
const leaveNoSession = async () => {
  const { access_token: accessToken } = await getCookies();
  if (accessToken) await clearCookiesForLogout();
};

/** Runs the requests of one namespace: start action, request, success or failure action, then the caller's promise. */
export const createRequestMiddleware = (namespace: string, options: object): AppMiddleware => {
  /** Sign-ins and log-outs under way. Their answers change the session's cookies, so whoever comes next waits for them. */
  let atTheDoor: Promise<unknown> = Promise.resolve();

  return ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      if (!isRequest(action, namespace)) return next(action);

      const { actionName, actionCreatorArgs } = action;
      const askedBy = getState().identity.current.id;
      const isSomebodyElseHere = () => getState().identity.current.id !== askedBy;
      const asyncId = uuid();
      const startedAt = Date.now();
      const report = (outcome: Action, payload: unknown, meta: Partial<RequestMeta>) =>
        dispatch({
          ...outcome,
          payload,
          meta: {
            ...action.meta,
            actionName,
            asyncId,
            requestStartTime: startedAt,
            ...(rebuildable.has(actionName) && { actionCreatorArgs }),
            ...meta,
          },
        });

      const succeed = (result: unknown) => {
        const payload = action.parseSuccess ? action.parseSuccess(result as never) : result;
        const requestDuration = Date.now() - startedAt;
        report(action.successActionCreator(), payload, { asyncType: 'success', requestDuration, resp: result });
        return payload;
      };
      const fail = (failure: unknown): never => {
        const payload = action.parseFail ? action.parseFail(failure) : failure;
        const requestDuration = Date.now() - startedAt;
        report(action.failActionCreator(), payload, { asyncType: 'fail', requestDuration, resp: failure });
        throw payload;
      };
      const drop = (): never => {
        const error = new LateReplyError(`The member who asked for "${actionName}" has signed out`);
        dispatch({ type: REQUEST_DROPPED, payload: error, meta: { ...action.meta, actionName, asyncId } });
        throw error;
      };

      const makeRequest = async () => action.makeRequest(getState(), options as never);
      const run = async (before: Promise<unknown>) => {
        if (action.beginsSession) {
          await before;
          if (isSomebodyElseHere()) return drop();
        }
        const [reply] = await Promise.allSettled([makeRequest()]);
        // Neither an answer nor a refusal that outlives its member's session is any business of the next one's.
        if (askedBy && isSomebodyElseHere() && !action.endsSession) {
          // It has begun a session that nobody wants any more.
          if (action.beginsSession) await clearCookiesForLogout();
          return drop();
        }
        if (reply.status === 'rejected') {
          if (action.beginsSession === true && !askedBy)
            await leaveNoSession().catch((error) => logger.error('The session stays on the device', error));
          return fail(reply.reason);
        }
        try {
          return succeed(reply.value);
        } catch (error) {
          // A reply that the store can't take in is none.
          return fail(error);
        }
      };

      report(action.startActionCreator(), undefined, { asyncType: 'start' });
      const outcome = run(atTheDoor);
      // Most callers only dispatch; those who await the outcome still see the failure. Nobody else keeps the answer.
      const end = outcome.catch(() => {}).then(() => {});
      if (action.beginsSession || action.endsSession) atTheDoor = Promise.all([atTheDoor, end]);
      return outcome;
    };
};

/** The request middleware of the actions made with `createAsyncAction`. */
export const createAsyncMiddleware = (options: Partial<RequestOptions> = {}): AppMiddleware => {
  if (!options.IdentitySDK) throw new Error('IdentitySDK is required');
  if (!options.identityApp) throw new Error('identityApp is required');
  return createRequestMiddleware(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, options);
};
