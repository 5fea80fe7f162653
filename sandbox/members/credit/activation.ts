import { type Address, HOME_ADDRESS } from '../wealth';
import { type CreditFile, createFirstFile } from './file';
import { QUESTION_ROUNDS } from './questions';

type Question = (typeof QUESTION_ROUNDS)[number][number];

interface Status {
  status: 'ACTIVE' | 'PENDING' | 'BLOCKED' | 'DEACTIVATED';
  previousStatus: string | null;
  authenticatedAt: string | null;
  activatedAt: string | null;
  deactivatedAt: string | null;
  reactivatedAt: string | null;
  blockedAt: string | null;
  /** Null when nothing is asked; an empty list would count as questions. */
  questions: readonly Question[] | null;
  hasThinFile: boolean;
  thinFileReason: 'NO_DATA' | 'FAIL_VERIFICATION' | 'DUPLICATE' | null;
  isDeceased: boolean;
  notEnoughData: boolean;
  numPullsInPast24Hours: number;
  tuId: string;
  message: string | null;
  description: string | null;
}

/** How far a member got with their credit score. */
export interface Credit {
  /** Null before the first attempt. */
  status: Status | null;
  file: CreditFile | null;
  /** Where the member said they live. */
  address: Address;
}

export const createCredit = (): Credit => ({ status: null, file: null, address: HOME_ADDRESS });

const move = (credit: Credit, changes: Partial<Status> & Pick<Status, 'status'>): Status => {
  credit.status = {
    authenticatedAt: null,
    activatedAt: null,
    deactivatedAt: null,
    reactivatedAt: null,
    blockedAt: null,
    hasThinFile: false,
    thinFileReason: null,
    isDeceased: false,
    notEnoughData: false,
    numPullsInPast24Hours: 1,
    tuId: 'tu-customer',
    message: null,
    description: null,
    previousStatus: credit.status?.status ?? null,
    questions: null,
    ...changes,
  };
  return credit.status;
};

const now = () => new Date().toISOString();

export const activate = (credit: Credit, file: CreditFile) => {
  credit.file = file;
  return move(credit, { status: 'ACTIVE', authenticatedAt: now(), activatedAt: now() });
};

export const block = (credit: Credit, thinFileReason: Status['thinFileReason'] = null) => {
  const description = 'The credit bureau has locked this file.';
  return move(credit, { status: 'BLOCKED', blockedAt: now(), thinFileReason, description });
};

export const findThinFile = (credit: Credit, thinFileReason: Status['thinFileReason']) =>
  move(credit, { status: 'PENDING', hasThinFile: true, thinFileReason });

export const deactivate = (credit: Credit) => {
  credit.file = null;
  return move(credit, { status: 'DEACTIVATED', deactivatedAt: now() });
};

export interface Customer {
  partialSsn?: string;
  fullSsn?: string;
  mailingAddress: Address;
}

/** Why the bureau refuses a customer at once. */
export interface Refusal {
  /** Of the HTTP answer, if it isn't the usual one. */
  status?: number;
  internal_message: string;
  blocking_emails?: string[];
  require_sms?: boolean;
  phone_number?: string;
}

/** Last digits of a Social Security number that show how an activation can go wrong. Any others work. */
const REFUSED: Record<string, Refusal> = {
  '1111': { internal_message: 'User requires SMS verification', require_sms: true, phone_number: '5035550142' },
  '2222': { status: 429, internal_message: 'User has attempted authentication too many times' },
  '3333': {
    internal_message: 'Active TU Enrollment already exists for SSN',
    blocking_emails: ['sam@quillhaven.test'],
  },
};
const NEEDS_FULL_NUMBER = '0000';
const THIN_FILE = '4444';

/** The first step: who the member is. The bureau asks questions, wants to know more, or refuses. */
export const introduce = (credit: Credit, { partialSsn, fullSsn, mailingAddress }: Customer): Status | Refusal => {
  credit.address = mailingAddress;
  const digits = (fullSsn ?? partialSsn ?? '').slice(-4);
  const refusal = fullSsn ? undefined : REFUSED[digits];
  if (refusal) {
    if (refusal.require_sms) move(credit, { status: 'PENDING' });
    if (refusal.blocking_emails) block(credit, 'DUPLICATE');
    return refusal;
  }
  if (digits === THIN_FILE) return findThinFile(credit, 'NO_DATA');
  if (digits === NEEDS_FULL_NUMBER && !fullSsn) return move(credit, { status: 'PENDING' });
  return move(credit, { status: 'PENDING', questions: QUESTION_ROUNDS[0] });
};

/** Two rounds of questions, then the report. Nobody who answers every question with "None of these" is who they say. */
export const answerQuestions = (credit: Credit, answers: { answerId: string }[]): Status => {
  const asked = credit.status?.questions;
  if (answers.every(({ answerId }) => answerId.endsWith('-none'))) return findThinFile(credit, 'FAIL_VERIFICATION');
  if (asked === QUESTION_ROUNDS[0]) return move(credit, { status: 'PENDING', questions: QUESTION_ROUNDS[1] });
  return activate(credit, createFirstFile(credit.address));
};

/** The feature's state as the app shows it. */
export const activationStatusOf = ({ status }: Credit) => {
  const facts = { id: 'credit-score', blockedReason: null, thinFileReason: status?.thinFileReason ?? null };
  if (status?.hasThinFile) return { ...facts, status: 'BLOCKED', blockedReason: 'THIN_FILE' };
  if (status?.status === 'BLOCKED') {
    const blockedReason = status.thinFileReason === 'DUPLICATE' ? 'DUPLICATE_EMAIL' : 'NOT_ENOUGH_DATA';
    return { ...facts, status: 'BLOCKED', blockedReason };
  }
  return { ...facts, status: status?.status === 'ACTIVE' ? 'ACTIVATED' : 'UNACTIVATED' };
};
