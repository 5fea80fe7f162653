/*
 * Records how the member arrived, which way of signing in last succeeded and how the TransUnion
 * check went. Each handler copies the state and sets its own fields, so the facts gather over a
 * session without depending on each other. Some facts come from the payload, others from the meta
 * of the request.
 */
import {
  authenticateWithApple,
  authenticateWithGoogle,
  createTUCustomer,
  register,
  saveRegisterImpression,
  setTUAuthentication,
  signin,
  updateProfile,
  updateTrackingParams,
} from '../actions';
import { createReducer } from '../core';
import { isCreditReport } from './isCreditReport';

/** Where the member came from, and how they got on with signing in and with TransUnion. */
export interface TrackingState {
  trk: Record<string, string | undefined>;
  /** Goes with events of the product's own analytics only. */
  amplitudeOnlyTrk?: Record<string, unknown>;
  appName?: string;
  registerImpressionId?: string;
  authTypeUsed?: 'quillhaven' | 'google' | 'apple';
  tuCustomerCreated?: boolean;
  tuVerificationType?: 'FULL_VERIFICATION' | 'BASIC_VERIFICATION';
  /** "loop": there are more questions to answer. */
  lastTUAuthenticateResult?: 'loop' | 'true' | 'false';
  /** What the member wants the credit score for. */
  creditPurpose?: string;
}

const INITIAL_STATE: TrackingState = { trk: {} };

export const tracking = createReducer(INITIAL_STATE, (on) => {
  // The three fields are replaced together, so one that is missing from the payload loses its
  // earlier value.
  on(updateTrackingParams, (state, { trk, amplitudeOnlyTrk, appName }) => ({
    ...state,
    trk,
    amplitudeOnlyTrk,
    appName,
  }));
  on(saveRegisterImpression, (state, { impressionId }) => ({ ...state, registerImpressionId: impressionId }));

  on(authenticateWithGoogle.success, (state) => ({ ...state, authTypeUsed: 'google' }));
  on(authenticateWithApple.success, (state) => ({ ...state, authTypeUsed: 'apple' }));
  on(signin.success, (state) => ({ ...state, authTypeUsed: 'quillhaven' }));
  on(register.success, (state) => ({ ...state, authTypeUsed: 'quillhaven' }));

  // The reply doesn't matter here: the kind of verification follows from isFullSSN in the
  // request's meta.
  on(createTUCustomer.success, (state, _, { isFullSSN }) => ({
    ...state,
    tuCustomerCreated: true,
    tuVerificationType: isFullSSN ? 'FULL_VERIFICATION' : 'BASIC_VERIFICATION',
  }));
  on(setTUAuthentication.success, (state, result) => {
    if (isCreditReport(result)) return { ...state, lastTUAuthenticateResult: 'true' };
    // Two open questions give 'loop'; an empty list, no questions or no result at all give
    // 'false'.
    return { ...state, lastTUAuthenticateResult: result?.questions?.length ? 'loop' : 'false' };
  });
  on(setTUAuthentication.fail, (state) => ({ ...state, lastTUAuthenticateResult: 'false' }));

  // Updates made for another reason leave the state untouched, by reference too.
  on(updateProfile.success, (state, _, { updating, purpose }) =>
    updating === 'creditPurpose' ? { ...state, creditPurpose: purpose } : state,
  );
});
