/*
 * Provides the text field that the currency, number and percentage inputs build on. Each edit is
 * cleaned by readTypedText, then parsed if a parser is given, stored, and reported to the parent.
 * What appears on screen is the stored value run through formatValue, so the stored and the shown
 * form can differ. The parent can't set the value, only listen to it.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { readTypedText } from '@/formatters';
import { learnMore } from '@/Images/feedCards';
import { DesignTokens } from '@/theme';
import { KeepsPresses } from '../components/KeepsPresses';
import { externalComponents } from '../externalComponents';
import type { OnFocusCard } from '../records';
import { colorAliases, fontStyles, formStyles } from '../styles';
import { TEST_IDS } from '../testIds';

export type InputValue = string | number;

/**
 * The value prop is left out because the field's own state supplies it.
 */
export interface CardTextInputProps extends Omit<TextInputProps, 'value'> {
  /** Hears the stored value after every edit, also after a refused one. */
  onChangeInputText: (value: InputValue) => void;
  /**
   * Called on focus with the two scroll values below, which may be undefined.
   */
  onFocusCard?: OnFocusCard;
  viewPositionScrollValue?: number;
  viewOffsetScrollValue?: number;
  /**
   * Called only for a truthy stored value. A stored number 0 or an empty string shows as an empty
   * field, so the placeholder appears.
   */
  formatValue?: (value: InputValue) => string;
  /** Null refuses the edit. */
  parseFormattedValue?: (text: string) => InputValue | null;
  toolTip?: string;
}

/** A field that keeps its own value. */
export function CardTextInput({
  onChangeInputText,
  onFocusCard,
  viewPositionScrollValue,
  viewOffsetScrollValue,
  formatValue = String,
  parseFormattedValue,
  toolTip,
  ...inputProps
}: CardTextInputProps) {
  const [stored, setStored] = useState<InputValue>('');
  // Read at each render; without a ToolTip component the tip text is simply not drawn.
  const { ToolTip } = externalComponents;

  const change = (typed: string) => {
    const text = readTypedText(typed);
    // Uses ?? and not ||, so that a parsed 0 or empty string is accepted and only null falls back
    // to the stored value.
    const next = parseFormattedValue ? (parseFormattedValue(text) ?? stored) : text;
    setStored(next);
    // Passes next and not stored, because the state still holds the old value until the next
    // render.
    onChangeInputText(next);
  };

  // The order of the TextInput props matters. A caller may replace the accessibility label, which
  // comes before the spread, but not the value, the change and focus handlers or the style, which
  // come after it.
  return (
    <KeepsPresses testID={TEST_IDS.inputText} style={formStyles.inputContainer}>
      <TextInput
        accessibilityLabel={inputProps.placeholder}
        {...inputProps}
        value={stored ? formatValue(stored) : ''}
        onChangeText={change}
        onFocus={() => onFocusCard?.(viewPositionScrollValue, viewOffsetScrollValue)}
        selectionColor={colorAliases['input-tint']}
        placeholderTextColor={colorAliases['input-placeholder-text']}
        style={[formStyles.input, formStyles.inputText]}
      />
      {toolTip && ToolTip ? (
        <ToolTip icon={learnMore} title="Emergency Fund Tip" noHeaderBorder linkTextStyle={styles.tipLink}>
          <Text style={fontStyles.bodySmall}>{toolTip}</Text>
        </ToolTip>
      ) : null}
    </KeepsPresses>
  );
}

const styles = StyleSheet.create({ tipLink: { ...fontStyles.bodySmall, color: DesignTokens.colors.green } });
