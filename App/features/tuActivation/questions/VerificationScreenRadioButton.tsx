/*
 * Draws one answer as a radio button and adds the question's index and the answer's id to its
 * press, so that a single `onPress` handler can serve all the answers in a list.
 */
import { memo } from 'react';
import { RadioButton } from '@/components/inputs/RadioButton';

interface Props {
  label: string;
  disabled: boolean;
  isSelected: boolean;
  questionIndex: number;
  answerId: string;
  accessibilityLabel: string;
  shouldShowTopBorder: boolean;
  showBottomBorder?: boolean;
  onPress: (questionIndex: number, answerId: string) => void;
}

/** One answer to one question. */
export const VerificationScreenRadioButton = memo(function VerificationScreenRadioButton({
  questionIndex,
  answerId,
  shouldShowTopBorder,
  onPress,
  ...row
}: Props) {
  return (
    <RadioButton
      {...row}
      value={answerId}
      showTopBorder={shouldShowTopBorder}
      onPress={() => onPress(questionIndex, answerId)}
    />
  );
});
