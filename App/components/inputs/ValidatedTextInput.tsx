/*
 * Draws a labelled text field whose owner keeps the text and judges it, while the component
 * decides when that judgement shows. Typing goes through `change`, which keeps the text as typed
 * for display and hands the owner its own, possibly trimmed, copy. Leaving the field goes through
 * `leave`, which turns validation on and tidies the text. The result, `showsValid`, drives both
 * the error line in `ValidationWrapper` and the border of the input, so the two agree.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { pascalCase, readTypedText } from '@/formatters';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import {
  configureAutomationTaxonomyNode,
  getLegacyAutomationLabelProps,
  getLegacyAutomationLabelPropsFromOwnProps,
  useAutomationLabel,
} from '../automation';
import { LabelInlineToolTip } from '../overlays/LabelInlineToolTip';
import { getValidationBorderStyle } from './inputBorderStyles';
import { useUntrimmedText } from './useUntrimmedText';
import { ValidationWrapper } from './ValidationWrapper';

const { colors } = DesignTokens;

export interface ValidatedTextInputHandle {
  focusTextInput: () => void;
  blurTextInput: () => void;
}

export interface ValidatedTextInputProps extends Omit<TextInputProps, 'onBlur'> {
  /**
   * Called for each change, and once more on leaving if blanks had to be taken away.
   */
  onChangeText: (text: string) => void;
  isValid: boolean;
  /** Shows under a field that isn't valid, but never under an empty one. */
  errorMessage?: string;
  /** No error before the member has left the field once. */
  validateOnBlur?: boolean;
  onBlur?: () => void;
  label?: string;
  tooltipText?: string;
  /**
   * The owner gets trimmed text from the first key on; only what the field shows waits for the
   * blur.
   */
  trimWhitespaceOnBlur?: boolean;
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    wrapper?: StyleProp<ViewStyle>;
    textInput?: TextInputProps['style'];
  };
  disabled?: boolean;
  ref?: Ref<ValidatedTextInputHandle>;
}

/** A line of text that says what is wrong with it. */
export const ValidatedTextInput = configureAutomationTaxonomyNode({
  // Without a label no name is derived from the props.
  extractNodeNameFromProps: ({ label }: ValidatedTextInputProps) => label && `${pascalCase(label)}ValidatedTextInput`,
})(function ValidatedTextInput({
  value = '',
  onChangeText,
  isValid,
  errorMessage,
  validateOnBlur = false,
  onFocus,
  onBlur,
  label,
  tooltipText,
  trimWhitespaceOnBlur = false,
  customStyles = {},
  style,
  disabled = false,
  accessibilityLabel,
  testID,
  ref,
  ...inputProps
}: ValidatedTextInputProps) {
  const input = useRef<TextInput>(null);
  // The height grows with the member's font size: at a scale of 1.5 the field is half as high
  // again.
  const { fontScale } = useWindowDimensions();
  const [isFocused, setFocused] = useState(false);
  // Goes only from false to true, so after the first blur errors come and go as the member types.
  // `validateOnBlur` counts on the first render only.
  const [shouldValidate, setShouldValidate] = useState(!validateOnBlur);
  // Gives what was typed as long as it equals `value` once trimmed, otherwise `value`. With " ann
  // " typed and "ann" kept, the field shows " ann "; if the owner then sets "bob", it shows "bob".
  const [text, setText] = useUntrimmedText(value);
  // Not the same as `isValid`: an empty field, or one not yet to be validated, passes as valid
  // here.
  const showsValid = !shouldValidate || !value || isValid;

  useImperativeHandle(ref, () => ({
    focusTextInput: () => input.current?.focus(),
    blurTextInput: () => input.current?.blur(),
  }));

  const change = (newText: string) => {
    // Needed because the owner may keep less than was typed. If the field showed the owner's "ann"
    // after "ann ", the blank would vanish and "ann lee" couldn't be typed.
    setText(newText);
    // The return key and buttons don't wait until the member has left the field.
    onChangeText(trimWhitespaceOnBlur ? newText.trim() : newText);
  };

  const leave = () => {
    setFocused(false);
    setShouldValidate(true);
    // Brings the shown text in line with the owner's. Text without blanks around it is skipped, so
    // a plain visit to the field reports no change.
    if (trimWhitespaceOnBlur && text !== text.trim()) change(text.trim());
    // Last, so the owner has had the trimmed text by the time it hears of the blur.
    onBlur?.();
  };

  // The props of the input stand after the defaults, so an owner can replace those, such as the
  // limit of 256 characters. `value`, the label and the handlers stand behind them and can't be
  // replaced. The wrapper draws no border, because the input has its own.
  return (
    <View {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })} style={customStyles.container}>
      {label ? (
        <View style={styles.labelRow}>
          <Text {...getLegacyAutomationLabelProps('label')} style={styles.label}>
            {label}
          </Text>
          {tooltipText ? <LabelInlineToolTip testID="tooltip" title={label} tooltipText={tooltipText} /> : null}
        </View>
      ) : null}
      <ValidationWrapper
        testID="wrapper"
        isValid={showsValid}
        errorMessage={errorMessage}
        style={customStyles.wrapper}
        hideBorder
      >
        <TextInput
          returnKeyType="next"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={256}
          selectionColor={colors.green}
          placeholderTextColor={colors['neutral-darker']}
          underlineColorAndroid={colors.transparent}
          editable={!disabled}
          {...inputProps}
          {...useAutomationLabel('TextInput', 'text')}
          ref={input}
          accessibilityLabel={label ?? inputProps.placeholder}
          value={text}
          onChangeText={(typed) => change(readTypedText(typed, inputProps))}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={leave}
          style={[
            styles.input,
            { height: Metrics.textInputHeight * fontScale },
            disabled && styles.disabled,
            getValidationBorderStyle(isFocused, showsValid),
            customStyles.textInput,
            style,
          ]}
        />
      </ValidationWrapper>
    </View>
  );
});

const styles = StyleSheet.create({
  labelRow: { flexDirection: 'row', alignItems: 'center', marginHorizontal: Metrics.SPACING_MEDIUM },
  label: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
  /** The border shows the focus; a browser would put a frame around it. */
  input: { ...ApplicationStyles.textInput, outlineStyle: 'solid', outlineWidth: 0 },
  disabled: { color: colors['neutral-darker'] },
});
