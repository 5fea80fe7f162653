/*
 * Draws a radio button for each option, with a top border on the first. Values are compared as
 * strings, because an option or an answer may be a number or a string: 1 selects '1'.
 */
import { RadioButton } from '@/components/inputs/RadioButton';

interface Props {
  options: readonly { value: string | number; label: string }[];
  value: unknown;
  onChange: (value: string | number) => void;
}

export function MultiChoiceField({ options, value, onChange }: Props) {
  return options.map((option, index) => (
    <RadioButton
      key={option.value}
      label={option.label}
      value={option.value}
      isSelected={String(option.value) === String(value)}
      showTopBorder={index === 0}
      onPress={onChange}
    />
  ));
}
