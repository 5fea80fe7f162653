/*
 * Lists questions as groups of radio buttons and scrolls to the one that needs attention. The
 * chosen answers belong to the parent: a press goes up through `onChange`, and the selection shows
 * only when new `answers` come back down. What is kept here is the view of each question and which
 * of them `AutoScrollView` should bring into sight.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoScrollView } from '@/components/scrolling/AutoScrollView';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { VerificationScreenRadioButton } from './VerificationScreenRadioButton';

/**
 * The `id` must be unique in the list, because it is both the React key and the key in `Answers`.
 */
export interface Question {
  id: string;
  text: string;
  answers: readonly { id: string; text: string }[];
}

/** By question, the id of the chosen answer. */
export type Answers = Readonly<Record<string, string>>;

/**
 * Compares counts only, so `answers` must hold nothing but answers to the present questions. Two
 * questions with one answer give 2 === 1, false. Missing questions give false as well, but an
 * empty list with no answers counts as valid.
 */
export const isFormValid = (questions: readonly Question[] | null | undefined, answers: Answers) =>
  questions?.length === Object.keys(answers).length;

interface Props {
  questions?: readonly Question[] | null;
  answers: Answers;
  onChange: (questionId: string, answerId: string) => void;
  isDisabled?: boolean;
  showQuestionNumber?: boolean;
  /** Scrolls away with the questions. */
  heading?: ReactNode;
}

/** Questions with one answer each. After an answer the next question comes into sight. */
export function VerificationQuestionsForm({
  questions,
  answers,
  onChange,
  isDisabled = false,
  showQuestionNumber = true,
  heading,
}: Props) {
  // One slot for each question, by its index. Being a ref, it can be filled during a commit
  // without causing another render.
  const blocks = useRef<(View | null)[]>([]);
  const [focusedBlock, setFocusedBlock] = useState<View | null>(null);

  const firstQuestionId = questions?.[0]?.id;
  // Refs are attached before effects run, so slot 0 is already filled. Depending on the id rather
  // than the array brings a new round back to its first question, while a refetch of the same
  // questions leaves the scroll position alone.
  useEffect(() => {
    if (firstQuestionId) setFocusedBlock(blocks.current[0]);
  }, [firstQuestionId]);

  const choose = (index: number, answerId: string) => {
    if (questions) onChange(questions[index].id, answerId);
    // The last question has no successor: with three questions, index 2 looks in slot 3 and passes
    // null.
    setFocusedBlock(blocks.current[index + 1] ?? null);
  };

  return (
    <AutoScrollView focusedChild={focusedBlock} contentContainerStyle={styles.list}>
      {heading}
      {questions?.map((question, index) => (
        <View
          key={question.id}
          ref={(block) => {
            // React also calls this with null when a block is removed, which empties its slot.
            blocks.current[index] = block;
          }}
          collapsable={false}
          role="radiogroup"
          aria-label={question.text}
          style={styles.question}
        >
          {showQuestionNumber && (
            <AppText automationNodeName={`questionIndexText_${index}`} style={styles.number}>
              {t('questionOneOfManyFormatter', { questionNumber: index + 1, totalQuestions: questions.length })}
            </AppText>
          )}
          <AppText automationNodeName={`questionTitle_${index}`} style={styles.text}>
            {question.text}
          </AppText>
          {question.answers.map((answer, answerIndex) => (
            <VerificationScreenRadioButton
              key={answer.id}
              label={answer.text}
              accessibilityLabel={`question${index + 1}-answer${answerIndex + 1}`}
              questionIndex={index}
              answerId={answer.id}
              isSelected={answers[question.id] === answer.id}
              disabled={isDisabled}
              shouldShowTopBorder={false}
              showBottomBorder={false}
              onPress={choose}
            />
          ))}
        </View>
      ))}
    </AutoScrollView>
  );
}

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  list: { paddingBottom: Metrics.SPACING_XXXXL },
  question: { marginBottom: Metrics.SPACING_XL },
  number: { ...Fonts.style.bodyXs, marginHorizontal: Metrics.SPACING_MEDIUM, color: colors['neutral-darker'] },
  text: {
    ...Fonts.style.body,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XS,
    fontWeight: Fonts.weight.medium,
    color: colors['neutral-darkest'],
  },
});
