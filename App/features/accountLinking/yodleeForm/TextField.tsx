/*
 * Connects a text input to the shared FormControls: it registers its ref for focus moves, reports
 * typing and focus by field id, and hands the return key to goToNextField. The Social Security
 * part reuses it and overrides some of its props.
 */
import type { DisplayField } from 'auth-tools/linkedAccounts';
import { StyleSheet, View } from 'react-native';
import { ValidatedTextInput, type ValidatedTextInputProps } from '@/components/inputs/ValidatedTextInput';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import type { FormControls } from './formControls';
import { trimProviderName } from './loginFormFields';

export interface FieldProps {
  field: DisplayField;
  label?: string;
  value?: string;
  form: FormControls;
}

/**
 * The extra props are spread last and win over the defaults. A password is masked and keeps its
 * outer spaces, which may belong to it.
 */
export function TextField({ field, label, value, form, ...inputProps }: FieldProps & Partial<ValidatedTextInputProps>) {
  const { id, type, maxLength } = field;
  // The final field shows "go" and gives up the focus. The others show "next" and keep it on
  // submit, so the keyboard can stay up while the focus moves.
  const isFinal = form.isFinalInput(id);
  return (
    <ValidatedTextInput
      ref={(input) => form.registerTextInput(id, input)}
      isValid
      label={label && trimProviderName(form.providerName, label)}
      placeholder={t('forProvider', { providerName: form.providerName })}
      value={value}
      {...(maxLength && { maxLength })}
      secureTextEntry={type === 'password'}
      trimWhitespaceOnBlur={type !== 'password'}
      returnKeyType={isFinal ? 'go' : 'next'}
      blurOnSubmit={isFinal}
      onChangeText={(text) => form.onChange(id, text)}
      onFocus={() => form.onFocusTextField?.(id)}
      onSubmitEditing={() => form.goToNextField(id)}
      {...inputProps}
    />
  );
}

/** One of the three parts of a Social Security number, as wide as its digits need. */
export function SSNTextField({ field, value, form }: FieldProps) {
  // Serves as the share of the line and as the number of '#' signs: parts of 3, 2 and 4 digits
  // divide the width 3:2:4. Without a maxLength the part counts as one digit.
  const digits = field.maxLength ?? 1;
  return (
    <View style={{ flex: digits }}>
      <TextField
        field={field}
        value={value}
        form={form}
        placeholder={'#'.repeat(digits)}
        secureTextEntry
        keyboardType={ApplicationStyles.numericKeyboardType}
        returnKeyType="done"
        style={styles.digits}
      />
    </View>
  );
}

const styles = StyleSheet.create({ digits: { minWidth: 0, textAlign: 'center' } });
