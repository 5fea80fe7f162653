import type { TuAnswer } from 'auth-tools/actions/transUnion';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RaisedButton } from '@/components/forms';
import { useBusyPress } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { tellFailure } from '@/components/toasts';
import { StepHeading } from '@/features/identityVerification/public/StepHeading';
import { withActivationProgress } from '@/features/identityVerification/public/withActivationProgress';
import { useGetTuAuthenticationStatusProfileQuery } from '@/graphql/generated/hooks';
import { fadeToWhite } from '@/Images/tuActivation';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { NeedHelpLink } from '../NeedHelpLink';
import { type Answers, isFormValid, VerificationQuestionsForm } from './VerificationQuestionsForm';

interface Props {
  /** When there are more questions, they come through the cache. */
  submit: (answers: TuAnswer[]) => Promise<unknown>;
  isUsedInOnboarding?: boolean;
}

/** What only the member can know about their credit history. */
export const VerificationQuestionsScreen = withActivationProgress(function VerificationQuestionsScreen({
  submit,
  isUsedInOnboarding,
}: Props) {
  const { loading } = useGetTuAuthenticationStatusProfileQuery({
    fetchPolicy: 'cache-and-network',
    // With the client's own next policy it would pass for answered as soon as the cache has questions.
    nextFetchPolicy: 'cache-and-network',
  });
  // Until that is answered it hears nothing of the next round, which the flow brings into the cache.
  const { data } = useGetTuAuthenticationStatusProfileQuery({ fetchPolicy: 'cache-only' });
  const [chosen, setChosen] = useState<Answers>({});

  const questions = data?.tuAuthenticationStatusProfile?.questions;
  // Other questions may have come since the member began.
  const answers = Object.fromEntries(Object.entries(chosen).filter(([id]) => questions?.some((one) => one.id === id)));

  const [send, isBusy] = useBusyPress(async () => {
    try {
      await submit(Object.entries(answers).map(([question_id, answer_id]) => ({ question_id, answer_id })));
      setChosen({});
    } catch (error) {
      tellFailure(error, t('errorMessageNonrecoverable'));
    }
  });

  return (
    <>
      <View style={ApplicationStyles.flex1}>
        <VerificationQuestionsForm
          heading={
            <StepHeading
              title={t('verificationQuestionsTUScreenTitle')}
              subtitle={t('verificationQuestionsTUScreenSubtitle')}
              isUsedInOnboarding={isUsedInOnboarding}
            />
          }
          questions={questions}
          answers={answers}
          isDisabled={isBusy}
          showQuestionNumber={false}
          onChange={(questionId, answerId) => setChosen({ ...answers, [questionId]: answerId })}
        />
        <View style={styles.fadePlace}>
          <QHImage source={fadeToWhite} style={styles.fade} />
        </View>
      </View>
      <RaisedButton
        // A press for the next round is no double press.
        key={questions?.[0]?.id}
        testID="submitVerificationQuestionsButton"
        enabled={!loading && isFormValid(questions, answers)}
        isLoading={isBusy}
        onPress={send}
        SecondaryCta={<NeedHelpLink disabled={isBusy} style={styles.help} />}
      />
    </>
  );
});

const styles = StyleSheet.create({
  fadePlace: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  fade: { width: '100%', resizeMode: 'stretch' },
  help: { marginTop: 0 },
});
