import {
  createPassword,
  preloadIdentity,
  setSecurityQuestion,
  setTUAuthentication,
  updateEmail,
  verifySmsCode,
} from '../actions';
import { forgetAtSignout } from '../auth';
import { createReducer } from '../core';
import { isCreditReport } from './isCreditReport';
import { type CurrentIdentity, MEMBER_REPLIES, readMember } from './memberReplies';

const NOBODY: CurrentIdentity = {};

const withoutProfiles = ({ profiles: _, ...current }: CurrentIdentity & { profiles?: unknown } = {}): CurrentIdentity =>
  current;

const addRole = (state: CurrentIdentity, role: string): CurrentIdentity => ({
  ...state,
  roles: [...(state.roles ?? []), role],
});

/** Who is signed in. */
export const current = forgetAtSignout(
  createReducer(NOBODY, (on) => {
    for (const type of MEMBER_REPLIES) on(type, (_, payload, meta) => withoutProfiles(readMember(payload, meta)));
    on(preloadIdentity, (_, payload) => withoutProfiles(payload.IdentityStore?.currentIdentity));

    on(setSecurityQuestion.success, (state) => addRole(state, 'quillhaven/has_security_challenge'));
    on(verifySmsCode.success, (state) => addRole(state, 'quillhaven/has_verified_phone'));
    on(setTUAuthentication.success, (state, result) =>
      isCreditReport(result) ? addRole(state, 'quillhaven/has_activated_transunion') : state,
    );
    on(createPassword.success, (state) => ({
      ...state,
      auth_providers: [...(state.auth_providers ?? []), 'QUILLHAVEN'],
      has_password: true,
    }));
    on(updateEmail.success, (state, _, { newEmail }) => ({ ...state, email: newEmail, verified_at: null }));
  }),
);
