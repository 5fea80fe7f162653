/*
 * Shows the question that a bank asks and sends the member's answer. The hook supplies the
 * connection and its question, while the typed values gather here by field id and leave through
 * the save hook together with the connection's id. After a successful save the answers and the
 * question are dropped, so the spinner stands in until the next question arrives.
 */
import type { LoginFormState } from 'auth-tools/types';
import { useState } from 'react';
import { useSave } from '@/components/forms';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { t } from '@/i18n';
import { FullscreenLoadingSpinner } from '../shared/FullscreenLoadingSpinner';
import { useMfaQuestion } from './useMfaQuestion';
import { YodleeFormScreen } from './YodleeFormScreen';

interface Props {
  providerId: number;
  /** Of several connections to the bank, the one that it asks about. */
  connectionId?: string;
  submit: (answer: { providerAccountId: string | number; mfaFormState: LoginFormState }) => Promise<unknown>;
  title?: string;
  subtitle?: string;
}

/** What a bank asks after the login; several questions follow each other on this one screen. */
export function YodleeMFAScreen({ providerId, connectionId, submit, title, subtitle }: Props) {
  const { connection, question, hasFailed, fetchQuestion, forgetQuestion } = useMfaQuestion(providerId, connectionId);
  const [mfaFormState, setFormState] = useState<LoginFormState>({});
  const [answer] = useSave({
    send: submit,
    canLeave: true,
    // Runs after a successful send. Answers are keyed by field id and sent as a whole, so any left
    // over here would travel along with the answer to the next question.
    onSaved() {
      setFormState({});
      forgetQuestion();
    },
  });
  const provider = connection?.provider;

  if (!provider || !question)
    return hasFailed ? <LoadFailureMessage onRetry={fetchQuestion} /> : <FullscreenLoadingSpinner />;

  return (
    <YodleeFormScreen
      title={title ?? t('yodleeMFAScreenTitle', { providerName: provider.name ?? '' })}
      subtitle={subtitle}
      buttonTitle={t('yodleeMFAScreenCTA')}
      provider={provider}
      formStructure={question}
      formState={mfaFormState}
      onChange={(id, value) => setFormState((answers) => ({ ...answers, [id]: value }))}
      onSubmit={() => answer({ providerAccountId: connection.provider_account_id ?? connection.id, mfaFormState })}
    />
  );
}
