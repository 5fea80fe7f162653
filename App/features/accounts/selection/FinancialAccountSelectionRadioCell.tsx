/*
 * Turns one option of a selection into a borderless radio button, with the option as its value and
 * the title as its label.
 */
import { RadioButton } from '@/components/inputs/RadioButton';

interface Props<Selection> {
  selection: Selection;
  title: string;
  isSelected: boolean;
  /**
   * Only makes the automation name unique: the first row ends in 0.
   */
  index: number;
  onPress: (selection: Selection) => void;
}

export const FinancialAccountSelectionRadioCell = <Selection,>({
  selection,
  title,
  index,
  ...row
}: Props<Selection>) => (
  <RadioButton
    {...row}
    automationNodeName={`FinancialAccountSelectionRadioCell${index}`}
    value={selection}
    label={title}
    showBottomBorder={false}
  />
);
