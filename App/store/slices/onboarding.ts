import { signout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import { addLocalOnboardingData, clearMemberData, resetOnboardingData } from '../actions/plain';

export interface OnboardingState {
  local: Record<string, unknown>;
}

/** @public */
export const defaultState: OnboardingState = { local: {} };

/** Answers given while joining that are needed later on the way. */
export const onboarding = createReducer(defaultState, (on) => {
  on(addLocalOnboardingData, (state, data) => ({ ...state, local: { ...state.local, ...data } }));
  on([resetOnboardingData, signout.success, clearMemberData], () => defaultState);
});
