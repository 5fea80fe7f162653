/*
 * Lets a new member pick a question, type an answer and save both through `submit`. The questions
 * come from the member's temporary identity data, while the starting values come from the
 * onboarding data in the store, if an earlier attempt left some there. Picker and answer field
 * work in turn: finishing with the picker focuses the answer, and focusing the answer marks the
 * picker as closed. The return key and the button share `goOn`, which is the gate before `save`.
 */
import { useContext, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useBackButtonPressed } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { readText } from '@/boot/readPath';
import { Button } from '@/components/buttons/Button';
import { AnalyticsContext } from '@/components/contexts';
import { validateSecurityAnswer } from '@/components/forms/validators';
import { useLoadingCallback } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { QHTextInputV2, type QHTextInputV2Handle } from '@/components/inputs/QHTextInputV2';
import { QHPicker } from '@/components/pickers/QHPicker';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { t } from '@/i18n';
import { getLocalOnboardingData } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { getFormValidationFailureMessage } from '../signIn/getFormValidationFailureMessage';

const logger = createNamedLogger('SecurityQuestionScreen');

const FORM = { form_name: 'member_onboarding_security_question_form' };

interface Props {
  /** Rejects when the answer was not saved. */
  submit: (question: string, answer: string) => Promise<unknown>;
}

/** Has a new member choose a question that only they can answer. */
export function SecurityQuestionScreen({ submit }: Props) {
  const analytics = useContext(AnalyticsContext);
  // Without a list the picker has no options, and unless a question was saved earlier the form
  // cannot be sent.
  const { securityQuestions = [] } = useMember((identity) => identity.temp);
  /** From an attempt that failed. */
  const saved = useSelector((state: RootState) => getLocalOnboardingData(state));
  // The saved question wins over the first one on offer. Only the first render uses this value;
  // later changes come from the picker.
  const [question, setQuestion] = useState(readText(saved, 'securityQuestion') ?? securityQuestions.at(0));
  const [answer, setAnswer] = useState(readText(saved, 'securityQuestionAnswer') ?? '');
  const [isPickerOpen, setPickerOpen] = useState(false);
  // Holds the error message back until the member has left the field once, so that nobody is
  // corrected during the first attempt at typing.
  const [wasAnswerLeft, setAnswerLeft] = useState(false);
  const answerInput = useRef<QHTextInputV2Handle>(null);

  const validation = validateSecurityAnswer(answer);
  const isValid = !!question && validation.isValid;

  useBackButtonPressed(() => analytics?.track('form_cancelled', FORM));

  // `isSaving` comes from the hook and covers the whole wait for `submit`; it drives the button's
  // loading state and the check in `goOn`.
  const [save, isSaving] = useLoadingCallback(async () => {
    // `goOn` has ruled this out already; here it narrows the type for `submit`.
    if (!question) return;
    Keyboard.dismiss();
    analytics?.track('form_submitted', FORM);
    // The return key comes before the field trims its text.
    await submit(question, answer.trim());
  });
  const goOn = () => {
    // The return key gets here whatever state the button is in, so validity and a save under way
    // are checked again.
    if (!isValid || isSaving) return;
    // A toast tells the member why.
    save().catch((error) => logger.error('The security question was not saved', error));
  };

  // Runs each time the field loses focus, not just the first time, so each visit to the field
  // sends its own event with the current verdict.
  const leaveAnswer = () => {
    setAnswerLeft(true);
    analytics?.track('security_answer_updated', {
      ...FORM,
      is_valid: validation.isValid,
      ...getFormValidationFailureMessage(validation),
    });
  };

  // On an iPhone the button goes away while the picker is open; on Android it stays. The picker's
  // `onDone` moves to the answer only if there is a question.
  return (
    <ImpressionWrapper eventType="form_impression" entityName={FORM.form_name} payload={FORM}>
      <KeyboardAwareScrollView
        style={ApplicationStyles.screen.mainContainer}
        contentContainerStyle={ApplicationStyles.flexGrow1}
        childStyles={ApplicationStyles.flexGrow1}
      >
        <View style={styles.fields}>
          <TitleAndSubtitle isUsedInOnboarding title={t('chooseSecurityQuestionTitle')} />
          <QHPicker
            noPlaceholder
            label={t('chooseSecurityQuestionQuestionPlaceholder')}
            options={securityQuestions.map((text) => ({ label: text, value: text }))}
            value={question}
            onChangeValue={(value) => {
              // The picker's value is turned into text, because the state and `submit` both take a
              // string.
              setQuestion(String(value));
              analytics?.track('security_question_updated', FORM);
            }}
            onVisibilityChanged={setPickerOpen}
            onDone={() => question && answerInput.current?.focus()}
          />
          <QHTextInputV2
            ref={answerInput}
            label={t('chooseSecurityQuestionAnswerLabel')}
            placeholder=" "
            value={answer}
            onChangeText={setAnswer}
            onFocus={() => setPickerOpen(false)}
            onBlur={leaveAnswer}
            errorMessage={wasAnswerLeft && !validation.isValid ? validation.errorMessage : null}
            returnKeyType={question ? 'go' : 'default'}
            onSubmitEditing={goOn}
          />
        </View>
        {(isAndroid || !isPickerOpen) && (
          <Button automationNodeName="ContinueButton" enabled={isValid} isLoading={isSaving} onPress={goOn} />
        )}
      </KeyboardAwareScrollView>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({ fields: { flexGrow: 1, margin: Metrics.SPACING_MEDIUM } });
