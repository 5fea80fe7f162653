/*
 * Each action in MEMBER_REPLIES sets this to true, while a preload sets it either way, by whether
 * a current identity came.
 */
import { preloadIdentity } from '../actions/session';
import { forgetAtSignout } from '../auth';
import { createReducer } from '../core';
import { MEMBER_REPLIES } from './memberReplies';

export const isSignedIn = forgetAtSignout(
  createReducer<boolean>(false, (on) => {
    for (const type of MEMBER_REPLIES) on(type, () => true);
    on(preloadIdentity, (_, payload) => !!payload.IdentityStore?.currentIdentity);
  }),
);
