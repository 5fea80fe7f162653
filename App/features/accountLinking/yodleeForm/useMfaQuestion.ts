/*
 * Fetches the form that a bank wants filled in during its login and keeps it in local state. The
 * store decides when: the effect fetches as soon as the connection is in an MFA state and no
 * answer is under way. The form is picked out of the whole profile by the connection's id, and
 * stays until a later fetch replaces it or the caller forgets it.
 */
import { attemptProviderMFA, fetchYodleeProfile } from 'auth-tools/actions';
import { getIsAttemptingMFA, getLinkedConnection, getPendingRequests } from 'auth-tools/selectors';
import type { LoginForm } from 'auth-tools/types';
import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';

/** The question that a bank asks now. It is fetched whenever the bank waits for an answer and none is on its way. */
export const useMfaQuestion = (providerId: number, connectionId?: string) => {
  const dispatch = useAppDispatch();
  const connection = useMember((identity) => getLinkedConnection(identity, connectionId, providerId));
  // True while the store flags an attempt or holds a pending request for this provider account.
  // Its return to false reruns the effect, which brings the next question even if the state stayed
  // at MFA_REQUIRED throughout.
  const isAnswering = useMember(
    (identity) =>
      getIsAttemptingMFA(identity) ||
      getPendingRequests(identity, attemptProviderMFA.NAME).some(
        ({ providerAccountId }) => providerAccountId === connection?.provider_account_id,
      ),
  );
  const [question, setQuestion] = useState<LoginForm | null>();
  const [hasFailed, setFailed] = useState(false);

  const id = connection?.id;
  const fetchQuestion = useCallback(async () => {
    setFailed(false);
    try {
      const { data } = await dispatch(fetchYodleeProfile());
      const answered = data.provider_accounts?.find((one) => one.provider_account_state.id === id);
      setQuestion(answered?.provider_account_state.mfa_form);
    } catch {
      setFailed(true);
    }
  }, [dispatch, id]);

  const state = connection?.state;
  useEffect(() => {
    if (!isAnswering && (state === 'MFA_REQUIRED' || state === 'MFA_IN_PROGRESS')) fetchQuestion();
  }, [isAnswering, state, fetchQuestion]);

  return { connection, question, hasFailed, fetchQuestion, forgetQuestion: () => setQuestion(null) };
};
