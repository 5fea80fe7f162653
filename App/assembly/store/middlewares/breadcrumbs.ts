/*
 * Gives the crash reporter the current member's id and a trail of sign-in results and screens. An
 * action goes through the store first; then the id is compared with the one before it, and results
 * of the calls in `SIGN_INS` are handled in a microtask. Successes leave a breadcrumb, while
 * failures with a status worth knowing become a logged warning.
 */
import * as session from 'auth-tools/actions/session';
import { type Action, isActionOf } from 'auth-tools/core';
import { createNamedLogger } from '@/boot/logging';
import { QHCrashReporter } from '@/boot/native';
import { readNumber, readPath } from '@/boot/readPath';
import { screenTransitioned } from '@/store/actions/plain';
import type { AppMiddleware } from '@/store/state';

const logger = createNamedLogger('middleware/bugsnag');

const SIGN_INS = [
  session.authenticateWithGoogle,
  session.authenticateWithApple,
  session.requestIdentity,
  session.register,
  session.signinWithRefreshToken,
  session.signin,
];
const SUCCESSES = SIGN_INS.map((creator) => creator.SUCCESS_TYPE);
const FAILURES = SIGN_INS.map((creator) => creator.FAIL_TYPE);

/** The others are part of daily life, such as a session that has run out. */
const REPORTED_STATUSES = [200, 400, 404, 412, 422, 429, 450];

const leaveSuccess = ({ meta }: Action) =>
  QHCrashReporter.leaveBreadcrumb('Successful API Call', {
    type: 'request',
    actionName: readPath(meta, 'actionName'),
    asyncType: readPath(meta, 'asyncType'),
    requestStartTime: readPath(meta, 'requestStartTime'),
    browserSessionId: readPath(meta, 'resp.meta.browserSessionId'),
    requestId: readPath(meta, 'resp.meta.requestId'),
    endpoint: readPath(meta, 'resp.meta.endpoint'),
  });

const reportFailure = ({ type, payload, meta }: Action) => {
  const response = readPath(meta, 'resp.resp');
  // The response's status wins over the error's own code. With neither, 0 is not in the list and
  // is below 500, so the failure is dropped, as 401 is; 503 is reported.
  const statusCode = readNumber(response, 'statusCode') ?? readNumber(payload, 'code') ?? 0;
  if (!REPORTED_STATUSES.includes(statusCode) && statusCode < 500) return;
  // No account has this address: a typing mistake.
  if (type === session.signin.FAIL_TYPE && statusCode === 404) return;

  const actionName = readPath(meta, 'actionName');
  logger.warnWithAnalytics(`Failed API Call ${actionName}`, {
    request: {
      actionName,
      asyncType: readPath(meta, 'asyncType'),
      url: readPath(response, 'url'),
      method: readPath(response, 'method'),
      statusCode,
      contentType: readPath(response, 'headers.content-type'),
      requestStartTime: readPath(meta, 'requestStartTime'),
      error: (payload instanceof Error ? payload.message : readPath(meta, 'resp.err.message')) ?? '',
      // A good answer that could not be read is the member's alone.
      data: (statusCode !== 200 && readPath(meta, 'resp.data')) || '',
    },
  });
};

/** Tells the crash reporter who is signed in and what happened before a crash. */
export const breadcrumbsMiddleware: AppMiddleware = ({ getState }) => {
  const getId = () => getState().identity.current.id ?? '';
  // Just the id is filled in; with no current member it is empty as well.
  const setUser = () => QHCrashReporter.setUser(getId(), '', '');
  // The id may already be in the state when the store is made, and then no action would change it.
  setUser();

  return (next) => (action) => {
    // Read before `next`, since afterwards the old id is gone: a sign-in turns '' into an id and
    // sets the user again.
    const idBefore = getId();
    const result = next(action);
    if (getId() !== idBefore) setUser();

    // After everything that the action itself sets off.
    if (SUCCESSES.includes(action.type)) queueMicrotask(() => leaveSuccess(action));
    if (FAILURES.includes(action.type)) queueMicrotask(() => reportFailure(action));
    if (isActionOf(screenTransitioned, action)) {
      QHCrashReporter.leaveBreadcrumb('page view', { type: 'navigation', key: action.payload.route });
    }
    // The result of `next` is handed back unchanged, as whoever dispatched may use it.
    return result;
  };
};
