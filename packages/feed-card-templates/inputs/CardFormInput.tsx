/*
 * Chooses the component for one field of a form card and adapts the server's field to its props. A
 * picker gets its options and the chosen value from outside; the text inputs keep their own value
 * and only report edits. Either way the change goes to onChange together with the field's id.
 */
import { type ComponentType, memo } from 'react';
import { FormInputFieldTypes } from '../constants';
import type { FormInputField, OnFocusCard } from '../records';
import { CardPicker } from './CardPicker';
import { CardTextInput, type CardTextInputProps, type InputValue } from './CardTextInput';
import { CardCurrencyInput, CardNumberInput, CardPercentageInput } from './formattedInputs';

/**
 * React keeps "key" for itself and doesn't pass it to a component, so the field's key has to
 * arrive under another name, as id.
 */
interface Props extends Omit<FormInputField, 'key'> {
  id: string;
  value?: InputValue | null;
  onChange: (value: InputValue, id: string) => void;
  onFocusCard?: OnFocusCard;
}

/**
 * The keys are typed unknown so that a null or missing type can be looked up too; it finds
 * nothing.
 */
const TEXT_INPUTS = new Map<unknown, ComponentType<CardTextInputProps>>([
  [FormInputFieldTypes.CURRENCY, CardCurrencyInput],
  [FormInputFieldTypes.PERCENTAGE, CardPercentageInput],
  [FormInputFieldTypes.NUMBER, CardNumberInput],
  [FormInputFieldTypes.TEXT, CardTextInput],
]);

/** The input that a field's type asks for. An address has none. */
export const CardFormInput = memo(function CardFormInput({
  id,
  value,
  onChange,
  onFocusCard,
  type,
  picker_options,
  ...field
}: Props) {
  // The server may send null, but the inputs accept only a string or undefined.
  const placeholder = field.placeholder ?? undefined;
  const change = (next: InputValue) => onChange(next, id);

  if (type === FormInputFieldTypes.PICKER) {
    // The key serves as both label and identity, so keys must be unique within a field. The value
    // is compared strictly: a number 5 wouldn't select "5".
    const options = (picker_options ?? []).map((option) => ({
      id: option.key,
      label: option.key,
      value: option.value,
    }));
    return (
      <CardPicker
        placeholder={placeholder}
        options={options}
        selectedOption={value}
        text={options.find((option) => option.value === value)?.label}
        onValueChange={change}
        onFocus={onFocusCard}
      />
    );
  }
  // Types without an entry, such as an address, render nothing.
  const Input = TEXT_INPUTS.get(type);
  return Input ? <Input placeholder={placeholder} onFocusCard={onFocusCard} onChangeInputText={change} /> : null;
});
