import { fetchYodleeProfile } from 'auth-tools/actions';
import { getIsAttemptingMFA, getProviderAccountByProviderId } from 'auth-tools/selectors';
import type { LoginForm } from 'auth-tools/types';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPendingRequests } from '@/store/selectors/identity';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { getProviderAccountByProviderId as findByProviderId } from '../public/yodleeAccounts';

/** The question that a bank asks now. It is fetched whenever the bank waits for an answer and none is on its way. */
export const useMfaQuestion = (providerId: number) => {
  const dispatch = useAppDispatch();
  const connection = useSelector(
    ({ identity }: RootState) => getProviderAccountByProviderId(identity, providerId)?.provider_account_state,
  );
  const isAnswering = useSelector(
    ({ identity }: RootState) =>
      getIsAttemptingMFA(identity) ||
      getPendingRequests(identity, 'attemptProviderMFA').some(
        ({ providerAccountId }) => providerAccountId === connection?.provider_account_id,
      ),
  );
  const [question, setQuestion] = useState<LoginForm | null>();
  const [hasFailed, setFailed] = useState(false);

  const fetchQuestion = useCallback(async () => {
    setFailed(false);
    try {
      const { data } = await dispatch(fetchYodleeProfile());
      setQuestion(findByProviderId(data.provider_accounts, providerId)?.provider_account_state.mfa_form);
    } catch {
      setFailed(true);
    }
  }, [dispatch, providerId]);

  const state = connection?.state;
  useEffect(() => {
    if (!isAnswering && (state === 'MFA_REQUIRED' || state === 'MFA_IN_PROGRESS')) fetchQuestion();
  }, [isAnswering, state, fetchQuestion]);

  return { connection, question, hasFailed, fetchQuestion, forgetQuestion: () => setQuestion(null) };
};
