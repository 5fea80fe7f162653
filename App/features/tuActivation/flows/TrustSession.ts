import { createNamedLogger } from '@/boot/logging';
import { QHTransUnion } from '@/boot/native';

const logger = createNamedLogger('fsm/tu-activation');

export const TRUST_SESSION_STEPS = {
  SHORT_SSN: 'trust_session_short_ssn',
  FULL_SSN: 'trust_session_full_ssn',
  VERIFICATION_QUESTIONS: 'trust_session_verification_questions',
} as const;

export type TrustSessionStep = (typeof TRUST_SESSION_STEPS)[keyof typeof TRUST_SESSION_STEPS];

/** Lets TransUnion see that all steps of an activation come from one device. It opens with the first step. */
export class TrustSession {
  trustSessionId?: string;

  /** Never fails: an activation goes on without a session, and the next step tries again. */
  async trackSession(step: TrustSessionStep) {
    try {
      this.trustSessionId ||= (await QHTransUnion.initializeSession()) || undefined;
      if (!this.trustSessionId) throw new Error('Trust session ID failed to generate');
      await QHTransUnion.addDetail(this.trustSessionId, step);
    } catch (error) {
      logger.error('Failed to initialize TU session', error);
    }
  }
}
