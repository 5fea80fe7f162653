/*
 * Draws a form field that is pressed to choose a value instead of typed into. It keeps no state of
 * its own: the current value comes in as text, and a press is handed on to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { ValidatedTextView } from '@/components/inputs/ValidatedTextView';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';

interface Props {
  /** Names the cell in UI tests. */
  field: keyof AccountFormData;
  label: string;
  /**
   * Null is turned into undefined, so either one leaves the text unset beside the placeholder.
   */
  value?: string | null;
  /**
   * Goes to the field and also fades the chevron, which is drawn apart from it.
   */
  disabled?: boolean;
  /**
   * Called without arguments: the press event is not passed on.
   */
  onPress: () => void;
}

/** A field whose value is chosen on a screen of its own. */
export const SelectCategoryCell = ({ field, label, value, disabled, onPress }: Props) => (
  <View style={styles.cell}>
    <ValidatedTextView
      testID={`${field.toUpperCase()}SelectCategoryCellFormField`}
      label={label}
      text={value ?? undefined}
      placeholder={t('selectOne')}
      isValid
      disabled={disabled}
      onPress={() => onPress()}
    />
    <View style={[styles.chevron, disabled && styles.disabled]}>
      <MaterialIcons name="chevron-right" size={Metrics.icons.small} color={DesignTokens.colors['neutral-darker']} />
    </View>
  </View>
);

/**
 * The chevron lies over the field, so its pointerEvents is none to let a tap on it reach the field
 * beneath.
 */
const styles = StyleSheet.create({
  cell: { minHeight: Metrics.inputHeight },
  chevron: { position: 'absolute', top: 30, right: 0, pointerEvents: 'none' },
  disabled: { opacity: Metrics.disabledOpacity },
});
