/*
 * Checks the step decision as a plain function, from a step and a set of facts to the next step,
 * without a running flow or a cache. The table covers the general rules, and the last test covers
 * where the credit tab departs from them.
 */
import { type ActivationFacts, getNextActivationStep, getNextActivationStepOfCreditTab } from './getNextActivationStep';

const START = 'FETCH_TU_ACTIVATION_FSM_QUERY';
/**
 * Pending as well as blocked, so these cases also prove that being blocked is looked at first.
 */
const BLOCKED: ActivationFacts = { isBlocked: true, isPending: true, thinFileReason: 'NO_DATA' };
/**
 * Adding `SMS_DUE` to this puts the phone check before the questions, unless the phone is
 * verified.
 */
const ASKED: ActivationFacts = { isPending: true, hasQuestions: true };
const SMS_DUE: ActivationFacts = { isSmsRequired: true };

// Facts left out of a row are undefined and count as false, so `{}` is a member without any
// standing.
it.each<[from: string, facts: ActivationFacts, to: string]>([
  // Who comes back
  [START, {}, 'CREDIT_CHECK_INFO'],
  [START, { isActivated: true }, 'COMPLETE'],
  [START, { isPending: true }, 'BIRTHDATE'],
  [START, ASKED, 'VERIFICATION_QUESTIONS'],
  [START, { ...ASKED, ...SMS_DUE }, 'SMS'],
  [START, { ...ASKED, ...SMS_DUE, hasVerifiedPhone: true }, 'VERIFICATION_QUESTIONS'],
  [START, BLOCKED, 'COMPLETE'],
  [START, { ...BLOCKED, isUsedInOnboarding: true }, 'BLOCKED'],
  [START, { ...BLOCKED, isUsedInOnboarding: true, thinFileReason: 'OTHER' }, 'COMPLETE'],
  // After the basic verification
  ['SHORT_SSN', ASKED, 'VERIFICATION_QUESTIONS'],
  ['SHORT_SSN', { isPending: true }, 'ADDITIONAL_QUESTIONS_INFO'],
  ['SHORT_SSN', BLOCKED, 'BLOCKED'],
  ['SHORT_SSN', { isEnrolledElsewhere: true }, 'BLOCKED'],
  ['SHORT_SSN', { isActivated: true }, 'COMPLETE'],
  // The full one
  ['ADDITIONAL_QUESTIONS_INFO', {}, 'FULL_SSN'],
  ['ADDITIONAL_QUESTIONS_INFO', SMS_DUE, 'SMS'],
  ['VERIFY_ADDRESS', ASKED, 'VERIFICATION_QUESTIONS'],
  ['VERIFY_ADDRESS', { isPending: true }, 'BLOCKED'],
  // The questions, and what comes of them
  ['VERIFICATION_QUESTIONS', ASKED, 'VERIFICATION_QUESTIONS'],
  ['VERIFICATION_QUESTIONS', { ...ASKED, creditCheckRequestFailed: true }, 'NO_CREDIT_DATA'],
  ['VERIFICATION_QUESTIONS', { isPending: true }, 'NO_CREDIT_DATA'],
  ['VERIFICATION_QUESTIONS', { isActivated: true, creditCheckRequestFailed: true }, 'CREDIT_CHECK_LOADING'],
  ['CREDIT_CHECK_LOADING', { isActivated: true, creditScore: 694 }, 'MOMENT_OF_DELIGHT'],
  ['CREDIT_CHECK_LOADING', { isActivated: true }, 'NO_CREDIT_DATA'],
  // One second attempt
  ['BLOCKED', { ...BLOCKED, isUsedInOnboarding: true }, 'LEGAL_NAME'],
  ['BLOCKED', { ...BLOCKED, isUsedInOnboarding: true, isRetryDisabled: true }, 'COMPLETE'],
  ['BLOCKED', BLOCKED, 'COMPLETE'],
])('leads from %s with %j to %s', (from, facts, to) => {
  expect(getNextActivationStep(from, facts)).toBe(to);
});

it('lets the credit tab try again, and leaves it to the tab to tell who is blocked', () => {
  // The general rule gives COMPLETE here, because `isUsedInOnboarding` is missing. The tab needs
  // only a thin file reason that is worth a retry.
  expect(getNextActivationStepOfCreditTab(START, BLOCKED)).toBe('CREDIT_CHECK_INFO');
  expect(getNextActivationStepOfCreditTab(START, { isBlocked: true })).toBe('COMPLETE');
  // After the start the exception no longer applies. The general rule says BLOCKED, which the tab
  // turns into COMPLETE.
  expect(getNextActivationStepOfCreditTab('SHORT_SSN', BLOCKED)).toBe('COMPLETE');
  expect(getNextActivationStepOfCreditTab('SHORT_SSN', ASKED)).toBe('VERIFICATION_QUESTIONS');
});
