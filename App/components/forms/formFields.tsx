/*
 * Turns the app's inputs into form fields by telling `FormField` which property names each input
 * uses. `createFormField` binds an input and its names once, and a screen then supplies only the
 * type of its form's data and the field's key. The types follow the same names: what the form
 * supplies is taken out of the input's properties, so a screen can't set it by mistake.
 */
import type { ComponentProps, ElementType } from 'react';
import { FullSSNInput } from '../inputs/FullSSNInput';
import { QHCurrencyInput } from '../inputs/QHCurrencyInput';
import { QHCurrencyInputV2 } from '../inputs/QHCurrencyInputV2';
import { QHPercentageInput } from '../inputs/QHPercentageInput';
import { QHPhoneNumberInput } from '../inputs/QHPhoneNumberInput';
import { QHTextInputV2 } from '../inputs/QHTextInputV2';
import { SSNLastFourInput } from '../inputs/SSNLastFourInput';
import { ValidatedTextInput } from '../inputs/ValidatedTextInput';
import { ValidatedTextView } from '../inputs/ValidatedTextView';
import { QHDatePicker } from '../pickers/QHDatePicker';
import { QHPicker } from '../pickers/QHPicker';
import { Checkbox } from './Checkbox';
import { type DefaultPropNames, FormField, type FormFieldOptions, type PropNames } from './FormField';

/** What the form gives to an input, so that a screen doesn't. */
type BoundProps<Names extends PropNames> =
  'ref' | Names[keyof Names] | DefaultPropNames[Exclude<keyof DefaultPropNames, keyof Names>];

/**
 * Falls back to the default when an input names no change property: the text inputs get
 * `onChangeText`, the checkbox gets `onPress`.
 */
type ChangeProp<Names extends PropNames> = Names extends { onChangePropName: infer Name extends string }
  ? Name
  : DefaultPropNames['onChangePropName'];

/**
 * The change property is removed with the bound ones and then added again without arguments, which
 * is how `FormField` calls it.
 */
type FieldProps<Input extends ElementType, Names extends PropNames, Values> = Omit<FormFieldOptions, 'field'> &
  Omit<ComponentProps<Input>, Extract<BoundProps<Names>, string>> & {
    /** The key of its value in the form's data. It is `never` until the field is told whose: `<…FormField<Member>`. */
    field: NoInfer<keyof Values & string>;
  } & {
    /** Hears that the member changed something; the form knows what. */
    [Name in ChangeProp<Names>]?: () => void;
  };

/**
 * Two functions in a row let TypeScript infer the input and its names while the screen states
 * `Values` alone. The `const` keeps names as literals for the types above. `names` is spread after
 * `props`, so it wins. Call this outside of rendering: each call makes a new component, and React
 * would mount the input afresh.
 */
const createFormField =
  <Input extends ElementType, const Names extends PropNames>(Input: Input, names: Names, isSecret?: boolean) =>
  <Values,>(props: FieldProps<Input, Names, Values>) => (
    <FormField {...props} {...names} {...(isSecret && { secureTextEntry: true })} Component={Input} />
  );

/**
 * The return key thus runs the form's `onDone` and then the field's `onReturn`.
 */
const ENDS_WITH_RETURN_KEY = { onDonePropName: 'onSubmitEditing' } as const;

export const QHTextInputV2FormField = createFormField(QHTextInputV2, ENDS_WITH_RETURN_KEY);
/**
 * Moving the focus here calls `handleOnPress` on the picker's reference. If that has no `blur`,
 * the optional call in `FormField` does nothing.
 */
export const QHPickerFormField = createFormField(QHPicker, {
  onChangePropName: 'onChangeValue',
  focusPropName: 'handleOnPress',
});
export const QHCurrencyInputFormField = createFormField(QHCurrencyInput, ENDS_WITH_RETURN_KEY);
export const QHDatePickerFormField = createFormField(QHDatePicker, {
  valuePropName: 'date',
  onChangePropName: 'onDateChange',
  errorPropName: 'errorMessage',
  focusPropName: 'focusDateInput',
});
export const QHPhoneNumberInputFormField = createFormField(QHPhoneNumberInput, ENDS_WITH_RETURN_KEY);
export const SSNLastFourInputFormField = createFormField(SSNLastFourInput, ENDS_WITH_RETURN_KEY, true);
export const ValidatedTextInputFormField = createFormField(ValidatedTextInput, {
  onDonePropName: 'onSubmitEditing',
  errorPropName: 'errorMessage',
  focusPropName: 'focusTextInput',
  blurPropName: 'blurTextInput',
});
/** The screen gives its `text` and opens something on `onPress`. */
export const ValidatedTextViewFormField = createFormField(ValidatedTextView, { errorPropName: 'errorMessage' });
export const QHPercentageInputFormField = createFormField(QHPercentageInput, ENDS_WITH_RETURN_KEY);
/**
 * What the checkbox passes to `onPress` becomes the form's value, so it has to be the new state
 * and not a press event.
 */
export const CheckboxFormField = createFormField(Checkbox, {
  valuePropName: 'isSelected',
  onChangePropName: 'onPress',
});
/**
 * The value is a list, so `FormField` doesn't trim it, and a new list counts as a change even when
 * its parts are equal.
 */
export const FullSSNInputFormField = createFormField(
  FullSSNInput,
  { valuePropName: 'tokens', onChangePropName: 'onChange' },
  true,
);
export const QHCurrencyInputV2FormField = createFormField(QHCurrencyInputV2, ENDS_WITH_RETURN_KEY);
