/*
 * A minus button, a count and a plus button for simulations that take a small number. The count
 * lives in the parent: a press sends the next value through `onChangeValue`, and the new number
 * shows when it comes back as `value`.
 */
import { StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { SimulationControlProps } from './SimulationInput';

const { colors } = DesignTokens;

/** A small count. */
export function SimulationStepper({
  value,
  minValue = Number.NEGATIVE_INFINITY,
  maxValue = Number.POSITIVE_INFINITY,
  hasBeenChanged,
  onChangeValue,
}: SimulationControlProps) {
  // Null counts from 0, so the first press of plus gives 1.
  const count = value ?? 0;
  // Each button is disabled at its bound: with a minimum of 1, a count of 3 can go to 2 and then
  // 1, where minus stops. A missing bound defaults to infinity, which no finite count reaches. A
  // count beyond a bound can still be stepped back towards the range.
  return (
    <View {...getLegacyAutomationLabelProps('creditSimulationStepper')} style={styles.stepper}>
      <StepperButton
        text="–"
        testID="decrementButton"
        accessibilityLabel={t('simulationDecrease')}
        disabled={count <= minValue}
        onPress={() => onChangeValue(count - 1)}
      />
      <AppText
        automationNodeName="text"
        accessibilityLiveRegion="polite"
        style={[styles.value, hasBeenChanged && styles.changed]}
      >
        {count}
      </AppText>
      <StepperButton
        text="+"
        testID="incrementButton"
        accessibilityLabel={t('simulationIncrease')}
        disabled={count >= maxValue}
        onPress={() => onChangeValue(count + 1)}
      />
    </View>
  );
}

/**
 * Apart from `text`, these are passed on to the touchable as they are.
 */
interface ButtonProps {
  text: string;
  testID: string;
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `text` is taken out because it is drawn inside rather than passed on. `disabled` stays in the
 * rest, since it both blocks the press and greys the sign, and `testID` also names the inner text
 * for automation.
 */
const StepperButton = ({ text, ...props }: ButtonProps) => (
  <Touchable {...props} style={styles.button}>
    <AppText
      {...getLegacyAutomationLabelProps(props.testID, 'text')}
      style={[styles.sign, props.disabled && styles.disabled]}
    >
      {text}
    </AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.standardBorderRadius,
  },
  button: { width: 64, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  sign: { ...Fonts.style.titleLarge, fontWeight: Fonts.weight.regular, color: colors.blue },
  disabled: { color: colors['neutral-lighter'] },
  value: { ...Fonts.style.titleLarge, flex: 1, textAlign: 'center', color: colors['neutral-darker'] },
  changed: { color: colors['neutral-darkest'] },
});
