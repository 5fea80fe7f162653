import { forOneAttempt } from 'auth-tools/core';
import { createNamedLogger } from '@/boot/logging';
import { withdrawFailure } from '@/components/toasts';
import { getApolloClient } from '@/graphql/client';
import { TuActivationFsmQueryDocument } from '@/graphql/generated/operations';
import { readWholeStatus } from './readActivationStatus';
import { TrustSession, type TrustSessionStep } from './TrustSession';

const logger = createNamedLogger('fsm/tu-activation');

/** Brings the member's status into the cache. After a failure the old one counts. */
export const fetchStatus = async () => {
  try {
    return await getApolloClient().query({ query: TuActivationFsmQueryDocument, fetchPolicy: 'network-only' });
  } catch (error) {
    logger.warnWithAnalytics('Failed to fetch TU_ACTIVATION_FSM_QUERY', error);
    return null;
  }
};

/** TransUnion, which decides about a member. */
export class Bureau {
  isBusy = false;
  private readonly trustSession = new TrustSession();
  /** A request of which nobody knows how it ended. */
  private unanswered: { statusBefore: string; failure: unknown } | undefined;

  /**
   * Has the bureau decide, and brings the decision into the cache. Fails without an answer. Since the bureau may have
   * decided all the same, the next attempt looks first.
   */
  async consult(step: TrustSessionStep, ask: (trustSessionId?: string) => Promise<unknown>) {
    const statusBefore = this.unanswered?.statusBefore ?? readWholeStatus();
    this.isBusy = true;
    try {
      if (this.unanswered) await this.refreshStatus();
      if (readWholeStatus() === statusBefore) {
        await this.trustSession.trackSession(step);
        await ask(this.trustSession.trustSessionId);
        await this.refreshStatus();
      }
      withdrawFailure(this.unanswered?.failure);
      this.unanswered = undefined;
    } catch (failure) {
      this.unanswered = { statusBefore, failure };
      throw failure;
    } finally {
      this.isBusy = false;
    }
  }

  private async refreshStatus() {
    if (!(await forOneAttempt(fetchStatus()))) throw new Error('The status is unknown');
  }
}
