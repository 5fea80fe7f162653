import { readPath, readText } from '@/boot/readPath';
import type { ValueOf } from '@/constants/ValueOf';
import {
  addTempData,
  authenticateWithApple,
  authenticateWithGoogle,
  createTUCustomer,
  getSecurityQuestions,
  removeTempData,
} from '../actions';
import { type AuthProviders, ThirdPartyAuthFailReasons } from '../constants';
import { createReducer } from '../core';
import { isBureauRefusal } from '../transUnion/isBureauRefusal';

type FailReason = ValueOf<typeof ThirdPartyAuthFailReasons>;

/** What one step of a sign-in or set-up leaves for the next. Screens add keys of their own. */
export interface TempState {
  /** The questions from which the member may choose one. */
  securityQuestions?: string[];
  /** The other address under which the member's Social Security number is enrolled already. */
  duplicateEmail?: string | false;
  lastThirdPartyAuthFailProvider?: typeof AuthProviders.GOOGLE | typeof AuthProviders.APPLE;
  lastThirdPartyAuthFailReason?: FailReason;
  /** What Apple told only once, for the next attempt. */
  code?: string;
  email?: string;
  basicInfo?: object;
  /** The bill that the member hands over to be negotiated. */
  bills?: {
    biller?: unknown;
    billerName?: string;
    billAmount?: number;
    isExpectedSavingsStepComplete?: boolean;
    isHowItWorksStepComplete?: boolean;
  };
  [key: string]: unknown;
}

const INITIAL_STATE: TempState = {};

const SERVICE_REASONS = [
  ThirdPartyAuthFailReasons.REQUIRES_PASSWORD,
  ThirdPartyAuthFailReasons.USER_MUST_SET_PASSWORD,
  ThirdPartyAuthFailReasons.PROVIDER_ID_CONFLICT,
];

/** Why a sign-in with Google or Apple failed. @public */
export const getLastThirdPartyAuthFailReason = (failure: unknown): FailReason => {
  const reason = SERVICE_REASONS.find((one) => readPath(failure, `data.error.data.${one}`));
  if (reason) return reason;
  const { POPUP_CLOSED_BY_USER, OTHER } = ThirdPartyAuthFailReasons;
  const isClosed = readPath(failure, 'error') === POPUP_CLOSED_BY_USER || failure === 'POPUP_CLOSED_BY_USER';
  return isClosed ? POPUP_CLOSED_BY_USER : OTHER;
};

const without = (state: TempState, keys: readonly string[]): TempState =>
  Object.fromEntries(Object.entries(state).filter(([key]) => !keys.includes(key)));

const clearThirdPartyAuthFailState = (state: TempState) =>
  without(state, ['lastThirdPartyAuthFailProvider', 'lastThirdPartyAuthFailReason', 'code', 'email']);

export const temp = createReducer(INITIAL_STATE, (on) => {
  on(addTempData, (state, data) => ({ ...state, ...data }));
  on(removeTempData, (state, keys) => without(state, [keys].flat()));
  on(getSecurityQuestions.success, (state, securityQuestions) => ({ ...state, securityQuestions }));
  on(createTUCustomer.fail, (state, failure) => {
    if (!isBureauRefusal(failure)) return state;
    const isEnrolled = readText(failure, 'internal_message') === 'Active TU Enrollment already exists for SSN';
    return { ...state, duplicateEmail: (isEnrolled && readText(failure, 'blocking_emails.0')) || false };
  });
  on(authenticateWithGoogle.success, clearThirdPartyAuthFailState);
  on(authenticateWithApple.success, clearThirdPartyAuthFailState);
  on(authenticateWithGoogle.fail, (state, failure) => ({
    ...state,
    lastThirdPartyAuthFailProvider: 'GOOGLE',
    lastThirdPartyAuthFailReason: getLastThirdPartyAuthFailReason(failure),
  }));
  on(authenticateWithApple.fail, (state, failure) => ({
    ...state,
    lastThirdPartyAuthFailProvider: 'APPLE',
    lastThirdPartyAuthFailReason: getLastThirdPartyAuthFailReason(failure),
    code: readText(failure, 'temp.code'),
    email: readText(failure, 'temp.email'),
  }));
});
