import { readText } from '@/boot/readPath';
import { createTUCustomer, enrollTUCustomer, signin, unsubscribe } from '../actions';
import { createReducer, outcomeOf } from '../core';

/** How some steps ended. */
export interface FlagsState {
  unsubscribeSuccess?: boolean;
  /** Too many attempts. */
  isSigninBlocked?: boolean;
  signinAttemptsRemaining?: number;
  enrollFailed?: boolean;
  /** The member has failed too often to prove who they are. */
  createTURateLimited?: boolean;
  googleAuthRequiresPassword?: boolean;
}

const INITIAL_STATE: FlagsState = {};

export const flags = createReducer(INITIAL_STATE, (on) => {
  on(unsubscribe.success, (state) => ({ ...state, unsubscribeSuccess: true }));
  on(unsubscribe.fail, (state) => ({ ...state, unsubscribeSuccess: false }));
  on(signin.fail, (state, { isBlocked, signinAttemptsRemaining }) => ({
    ...state,
    isSigninBlocked: isBlocked,
    signinAttemptsRemaining,
  }));
  on(enrollTUCustomer.fail, (state, failure) =>
    outcomeOf(failure) === 'refused' ? { ...state, enrollFailed: true } : state,
  );
  on(createTUCustomer.fail, (state, failure) =>
    readText(failure, 'internal_message') === 'User has attempted authentication too many times'
      ? { ...state, createTURateLimited: true }
      : state,
  );
});
