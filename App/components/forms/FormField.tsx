import { type ElementType, memo, useContext, useLayoutEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { snakeCase } from '@/formatters/letterCase';
import { redact } from '@/sdk/url';
import { AnalyticsContext } from '../contexts';
import { useOnce } from '../hooks';
import { useUntrimmedText } from '../inputs/useUntrimmedText';
import { onLayoutForAutoScroll } from '../scrolling/onLayoutForAutoScroll';
import { FormFieldChannel, useChannel } from './channels';
import { getErrorMessageFromValidation, isBlank, type ValidationResult } from './validators';

const GENERIC_EVENT = 'generic_form_field_updated';

/** What most inputs call the things that connect them to a form. */
const PROP_NAMES = {
  valuePropName: 'value',
  isValidPropName: 'isValid',
  errorPropName: 'error',
  disabledPropName: 'disabled',
  onChangePropName: 'onChangeText',
  onFocusPropName: 'onFocus',
  /** Gets the value, or nothing and then the value. */
  onBlurPropName: 'onBlur',
  onDonePropName: 'onDone',
  /** These two are methods of the input's reference. */
  focusPropName: 'focus',
  blurPropName: 'blur',
} as const;

export type DefaultPropNames = typeof PROP_NAMES;
export type PropNames = { readonly [Name in keyof DefaultPropNames]?: string };

export interface FormFieldOptions extends PropNames {
  /** The key of its value in the form's data. */
  field: string;
  /** Without one the field is always valid. */
  validator?(value: unknown): ValidationResult;
  /** The field's own word, which holds whatever the form says. */
  disabled?: boolean;
  transformFormToInputValue?(value: unknown): unknown;
  transformInputToFormValue?(value: unknown): unknown;
  /** Hears that the member ended their input, as with the return key. */
  onReturn?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The member doesn't see the text, and neither does analytics. */
  secureTextEntry?: boolean;
}

interface Props extends FormFieldOptions {
  Component: ElementType;
}

/**
 * Connects any input to the form around it. What isn't named here goes to the input. Screens use the components of
 * `formFields`, which know their inputs.
 */
export const FormField = memo(function FormField(props: Props) {
  const {
    Component,
    field,
    validator,
    disabled,
    transformFormToInputValue,
    transformInputToFormValue,
    onReturn,
    containerStyle,
    valuePropName,
    isValidPropName,
    errorPropName,
    disabledPropName,
    onChangePropName,
    onFocusPropName,
    onBlurPropName,
    onDonePropName,
    focusPropName,
    blurPropName,
    ...inputProps
  }: Props & Required<PropNames> & Record<string, unknown> = { ...PROP_NAMES, ...props };
  const form = useChannel(FormFieldChannel);
  const analytics = useContext(AnalyticsContext);

  const value = form.formData[field];
  const [shownValue, setShownValue] = useUntrimmedText(
    transformFormToInputValue ? transformFormToInputValue(value) : value,
  );
  const wasPrefilled = useOnce(!isBlank(value));
  const isDisabled = disabled ?? form.disabled;
  const result = validator?.(value);
  const isValid = result?.isValid ?? true;
  const errorMessage = result && getErrorMessageFromValidation(result);

  const viewRef = useRef<View>(null);
  const inputRef = useRef<Record<string, (() => void) | undefined>>(null);
  const disabledRef = useRef(isDisabled);
  const isValidRef = useRef(isValid);
  useLayoutEffect(() => {
    disabledRef.current = isDisabled;
    isValidRef.current = isValid;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(() => {
    const focus = () => inputRef.current?.[focusPropName]?.();
    const blur = () => inputRef.current?.[blurPropName]?.();
    form.onAddField({ name: field, disabledRef, isValidRef, inputRef, viewRef, focus, blur });
  }, []);

  const change = (typed: unknown) => {
    setShownValue(typed);
    // The member may submit before they have left the field.
    const isTrimmed = typeof typed === 'string' && inputProps.trimWhitespaceOnBlur !== false;
    const inputValue = isTrimmed ? typed.trim() : typed;
    const formValue = transformInputToFormValue ? transformInputToFormValue(inputValue) : inputValue;
    // An amount that was never entered is reported as none when the member leaves its field.
    if (formValue === value || (formValue == null && value == null)) return;
    const ownHandler = inputProps[onChangePropName];
    if (typeof ownHandler === 'function') ownHandler();
    form.onChange(field, formValue);
  };

  const reportToAnalytics = (leftValue: unknown) => {
    const { eventType = GENERIC_EVENT, payload } = form.fieldAnalytics?.[field] ?? {};
    const isGeneric = eventType === GENERIC_EVENT;
    if (!form.formName || (isGeneric && form.disableDefaultFieldAnalytics)) return;

    // Passwords have names that are masked in any case.
    const masked = redact({ [field]: leftValue }, inputProps.secureTextEntry ? [field] : []);
    const value_s = leftValue == null ? undefined : String(masked[field]);
    analytics?.track(eventType, {
      form_name: form.formName,
      is_valid: isValid,
      validation_failure_message: errorMessage,
      was_prefilled: wasPrefilled,
      ...(isGeneric && { form_field_type: snakeCase(field), value_s }),
      ...(typeof payload === 'function' ? payload({ value: value_s }) : payload),
    });
  };

  const leave = (inputValue?: unknown, fallback?: unknown) => {
    reportToAnalytics(inputValue ?? fallback);
    form.onBlur(field);
  };

  const bindings = {
    [valuePropName]: shownValue,
    [isValidPropName]: isValid,
    [errorPropName]: errorMessage,
    [disabledPropName]: isDisabled,
    [onChangePropName]: change,
    [onFocusPropName]: () => form.onFocus(field),
    [onBlurPropName]: leave,
    [onDonePropName]: () => {
      form.onDone();
      onReturn?.();
    },
  };
  return (
    <View ref={viewRef} onLayout={onLayoutForAutoScroll} style={containerStyle}>
      <Component {...inputProps} {...bindings} ref={inputRef} />
    </View>
  );
});
