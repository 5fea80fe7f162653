/*
 * A text field for a simulation's dollar amount. It is controlled: typed text is parsed to a
 * number or null, handed up through `onChangeValue`, and comes back formatted as `value`.
 */
import { StyleSheet } from 'react-native';
import { validateValueRange } from '@/components/forms/validators';
import { ValidatedTextInput } from '@/components/inputs/ValidatedTextInput';
import { Num } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts } from '@/theme';
import { formatDollarAmount } from './formatDollarAmount';

const { colors } = DesignTokens;

/**
 * Shared with the stepper, so a change here touches both controls.
 */
export interface SimulationControlProps {
  /**
   * Null when the field has been emptied.
   */
  value: number | null;
  minValue?: number;
  maxValue?: number;
  hasBeenChanged?: boolean;
  onChangeValue: (value: number | null) => void;
}

/** An amount in whole dollars. */
export function SimulationInput({ value, minValue, maxValue, hasBeenChanged, onChangeValue }: SimulationControlProps) {
  // Cents are dropped before both the check and the display, so 1500.75 is checked and shown as
  // 1500. The parent keeps the value as parsed.
  const dollars = value === null ? null : Math.trunc(value);
  // A missing bound is passed as null.
  const { isValid, errorMessage } = validateValueRange(minValue ?? null, maxValue ?? null, dollars);
  // An empty field isn't marked invalid. Null and 0 both format to nothing, so either leaves just
  // "$" in the field.
  return (
    <ValidatedTextInput
      testID="simulationTextInput"
      placeholder={t('simulationAmount')}
      value={formatDollarAmount(dollars) ?? '$'}
      isValid={dollars === null || isValid}
      errorMessage={errorMessage ?? undefined}
      maxLength={16}
      // A field can't wrap, and the card is narrow.
      maxFontSizeMultiplier={1.2}
      customStyles={{ wrapper: styles.wrapper }}
      keyboardType={ApplicationStyles.numericKeyboardType}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      style={[styles.input, hasBeenChanged && styles.changed]}
      onChangeText={(text) => onChangeValue(Num.value(text))}
    />
  );
}

const styles = StyleSheet.create({
  wrapper: { marginHorizontal: 0 },
  input: {
    ...Fonts.style.titleLarge,
    height: undefined,
    minHeight: 52,
    textAlign: 'center',
    color: colors['neutral-darker'],
  },
  changed: { color: colors['neutral-darkest'] },
});
