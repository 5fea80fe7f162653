import { preloadIdentity } from '../actions/session';
import { createReducer } from '../core';
import { endWithSession } from './endWithSession';
import { MEMBER_REPLIES } from './memberReplies';

export const isSignedIn = endWithSession(
  false,
  createReducer<boolean>(false, (on) => {
    for (const type of MEMBER_REPLIES) on(type, () => true);
    on(preloadIdentity, (_, payload) => !!payload.IdentityStore?.currentIdentity);
  }),
);
