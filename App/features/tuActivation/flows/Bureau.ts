import { forOneAttempt, sendOnce } from 'auth-tools/core';
import { createNamedLogger } from '@/boot/logging';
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

const refreshStatus = async () => {
  if (!(await forOneAttempt(fetchStatus()))) throw new Error('The status is unknown');
  return true;
};

/** TransUnion, which decides about a member. */
export class Bureau {
  isBusy = false;
  private readonly trustSession = new TrustSession();

  /** Has the bureau decide, and brings the decision into the cache. Fails without an answer. */
  async consult(step: TrustSessionStep, ask: (trustSessionId?: string) => Promise<unknown>) {
    this.isBusy = true;
    try {
      await sendOnce(getApolloClient(), {
        kind: 'credit bureau',
        form: 'any',
        values: readWholeStatus(),
        send: async () => {
          await this.trustSession.trackSession(step);
          await ask(this.trustSession.trustSessionId);
          return refreshStatus();
        },
        // A decision stands, whatever the member has entered since.
        look: async ([statusBefore]) => (await refreshStatus()) && readWholeStatus() !== statusBefore,
      });
    } finally {
      this.isBusy = false;
    }
  }
}
