import { isWorthRetrying } from '../public/isWorthRetrying';
import type { ActivationStatus } from './readActivationStatus';

/** What decides where an activation goes on: the member's standing with TransUnion, and what the flow knows itself. */
export interface ActivationFacts extends Partial<ActivationStatus> {
  isUsedInOnboarding?: boolean;
  hasVerifiedPhone?: boolean;
  /** The one second attempt is used up. */
  isRetryDisabled?: boolean;
  /** The number belongs to another account of the member's, which has the score. */
  isEnrolledElsewhere?: boolean;
  /** TransUnion refused the last answers. */
  creditCheckRequestFailed?: boolean;
  creditScore?: number;
}

/** The same for everybody. */
const FIXED_MOVES = {
  INITIALIZED: 'FETCH_TU_ACTIVATION_FSM_QUERY',
  CREDIT_CHECK_INFO: 'LEGAL_NAME',
  LEGAL_NAME: 'BIRTHDATE',
  BIRTHDATE: 'ADDRESS',
  ADDRESS: 'SHORT_SSN',
  SMS: 'FULL_SSN',
  FULL_SSN: 'PREVIOUS_ADDRESS',
  PREVIOUS_ADDRESS: 'VERIFY_ADDRESS',
  MOMENT_OF_DELIGHT: 'COMPLETE',
  NO_CREDIT_DATA: 'COMPLETE',
} as const;

const isFixed = (step: string): step is keyof typeof FIXED_MOVES => Object.hasOwn(FIXED_MOVES, step);

/** Where the activation goes from a step. The step itself: it has more to ask. */
export const getNextActivationStep = (step: string, facts: ActivationFacts) => {
  if (isFixed(step)) return FIXED_MOVES[step];
  if (step === 'ADDITIONAL_QUESTIONS_INFO') return isSmsDue(facts) ? 'SMS' : 'FULL_SSN';
  if (step === 'BLOCKED') return canTryAgain(facts) ? 'LEGAL_NAME' : 'COMPLETE';

  // From here on the standing decides. A member may be blocked and pending at once.
  const isBeginning = step === 'FETCH_TU_ACTIVATION_FSM_QUERY';
  if (facts.isBlocked || facts.isEnrolledElsewhere) {
    const isOldNews = isBeginning && !canTryAgain(facts);
    return isOldNews ? 'COMPLETE' : 'BLOCKED';
  }
  if (facts.isActivated) {
    if (step === 'VERIFICATION_QUESTIONS') return 'CREDIT_CHECK_LOADING';
    if (step === 'CREDIT_CHECK_LOADING') return facts.creditScore ? 'MOMENT_OF_DELIGHT' : 'NO_CREDIT_DATA';
    return 'COMPLETE';
  }
  return facts.isPending ? getStepWhilePending(step, facts) : 'CREDIT_CHECK_INFO';
};

const getStepWhilePending = (step: string, facts: ActivationFacts) => {
  const { hasQuestions, creditCheckRequestFailed } = facts;
  switch (step) {
    case 'FETCH_TU_ACTIVATION_FSM_QUERY':
      if (!hasQuestions) return 'BIRTHDATE';
      return isSmsDue(facts) ? 'SMS' : 'VERIFICATION_QUESTIONS';
    case 'SHORT_SSN':
      return hasQuestions ? 'VERIFICATION_QUESTIONS' : 'ADDITIONAL_QUESTIONS_INFO';
    case 'VERIFY_ADDRESS':
      return hasQuestions ? 'VERIFICATION_QUESTIONS' : 'BLOCKED';
    case 'VERIFICATION_QUESTIONS':
      return hasQuestions && !creditCheckRequestFailed ? 'VERIFICATION_QUESTIONS' : 'NO_CREDIT_DATA';
    default:
      return 'NO_CREDIT_DATA';
  }
};

/** The credit tab offers "Try again" for a thin file, which the server counts as blocked, and tells of the rest itself. */
export const getNextActivationStepOfCreditTab = (step: string, facts: ActivationFacts) => {
  const isTryingAgain = step === 'FETCH_TU_ACTIVATION_FSM_QUERY' && facts.isBlocked;
  if (isTryingAgain && isWorthRetrying(facts.thinFileReason)) return 'CREDIT_CHECK_INFO';
  const next = getNextActivationStep(step, facts);
  return next === 'BLOCKED' ? 'COMPLETE' : next;
};

const isSmsDue = ({ isSmsRequired, hasVerifiedPhone }: ActivationFacts) => isSmsRequired && !hasVerifiedPhone;

const canTryAgain = ({ isUsedInOnboarding, isRetryDisabled, thinFileReason }: ActivationFacts) =>
  isUsedInOnboarding && !isRetryDisabled && isWorthRetrying(thinFileReason);
