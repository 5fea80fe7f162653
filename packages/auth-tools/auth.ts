import { readPath, readText } from '@/boot/readPath';
import { environment } from '@/constants/environment';
import {
  authenticateWithApple,
  authenticateWithCorpIdp,
  authenticateWithGoogle,
  register,
  signin,
  signinWithOneTimeToken,
  signinWithRefreshToken,
  signout,
  softSignout,
} from './actions/session';
import type { Action, Reducer } from './core';

export const AUTHENTICATING_TYPES = [
  signin,
  signinWithOneTimeToken,
  register,
  authenticateWithGoogle,
  authenticateWithApple,
  authenticateWithCorpIdp,
  signinWithRefreshToken,
].map((creator) => creator.SUCCESS_TYPE);

/** A session has begun. Reading the identity again begins none. */
export const isAuthenticateAction = ({ type }: Action) => AUTHENTICATING_TYPES.includes(type);

/** The identity service answered some request by saying that the member is signed out. @public */
export const identityRequestMissingAuth = ({ meta }: Action) => {
  const response = readPath(meta, 'resp.resp');
  return (
    Boolean(readText(response, 'url')?.startsWith(`${environment.IDENTITY_BASE_URL}/`)) &&
    readPath(response, 'statusCode') === 401 &&
    Boolean(readPath(response, 'body.error.data.user_is_logged_out'))
  );
};

const isSignout = ({ type }: Action) => type === signout.SUCCESS_TYPE || type === softSignout.getType();

/**
 * The session has ended, or may have. The app has it renewed if it can be, so its own state waits for the outcome.
 * @public
 */
export const isUnauthenticateAction = (action: Action) => isSignout(action) || identityRequestMissingAuth(action);

/** For a slice that holds what is the member's alone: it begins anew when they have left. */
export const forgetAtSignout =
  <State>(reduce: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reduce(isSignout(action) ? undefined : state, action);
