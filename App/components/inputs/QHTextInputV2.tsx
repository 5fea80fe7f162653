import { isValidElement, type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, TextInput, type TextInputProps, useWindowDimensions, View } from 'react-native';
import { pascalCase, readTypedText } from '@/formatters';
import { Colors, DesignTokens, Fonts, Metrics } from '@/theme';
import {
  configureAutomationTaxonomyNode,
  getLegacyAutomationLabelPropsFromOwnProps,
  useAutomationLabel,
} from '../automation';
import { AppText } from '../text/AppText';
import { LIVE_REGION } from '../text/liveRegion';
import { useSpokenError } from '../text/useSpokenError';
import { keepCaret } from './keepCaret';
import { type LoweredPlace, useLabelMotion } from './useLabelMotion';

const { colors } = DesignTokens;
const TINTS = Colors.inputFieldTintColors;

export interface QHTextInputV2Handle {
  focus: () => void;
  blur: () => void;
  getIsFocused: () => boolean;
}

export interface QHTextInputV2Props
  extends Omit<TextInputProps, 'value' | 'onFocus' | 'onBlur' | 'onChange' | 'editable' | 'style'> {
  /** A field without one needs an `aria-label`. */
  label?: string;
  value?: string | null;
  /** Hears every edit, and the trimmed text when the member leaves the field. Without it the field keeps its text. */
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  /** `trimmed` is missing for an empty text, and where nothing is trimmed. */
  onBlur?: (trimmed: string | undefined, text: string) => void;
  errorMessage?: string | null;
  /** What a form has to say about the value. It takes the place of `errorMessage`. */
  error?: string | null;
  /** A line under the field; an element stands there beside an error. */
  title?: string | ReactElement;
  /** The line while the member is in the field. */
  helperText?: string;
  trimWhitespaceOnBlur?: boolean;
  height?: number;
  disabled?: boolean;
  ref?: Ref<QHTextInputV2Handle>;
}

/** The standard line of text to fill in. The label moves up to make room for what is typed. */
export const QHTextInputV2 = configureAutomationTaxonomyNode({
  defaultNodeName: 'TextInput',
  extractNodeNameFromProps: ({ label }: QHTextInputV2Props) => label && `${pascalCase(label)}TextInput`,
})(function TextInputV2({
  label,
  value,
  onChangeText,
  onFocus,
  onBlur,
  errorMessage,
  error = errorMessage,
  title,
  helperText,
  trimWhitespaceOnBlur = true,
  height = Metrics.inputHeight,
  autoFocus = false,
  disabled = false,
  placeholder,
  accessibilityLabel,
  testID,
  ref,
  ...inputProps
}: QHTextInputV2Props) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(autoFocus);
  const [ownText, setOwnText] = useState(value);
  const text = (onChangeText || inputProps.readOnly ? value : ownText) ?? '';

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    getIsFocused: () => isFocused,
  }));

  const change = (newText: string) => {
    setOwnText(newText);
    onChangeText?.(newText);
  };

  const leave = () => {
    setFocused(false);
    const trimmed = trimWhitespaceOnBlur && text ? text.trim() : undefined;
    if (trimmed !== undefined && trimmed !== text) change(trimmed);
    onBlur?.(trimmed, text);
  };

  useSpokenError(error);
  const isActive = isFocused && !disabled;
  const hint = isValidElement(title) ? undefined : (title ?? (isFocused ? helperText : undefined));
  const tint = error ? TINTS.error : isActive ? TINTS.active : undefined;
  const room = roomFor(useWindowDimensions().fontScale);

  return (
    <View style={{ minHeight: height + room.growth }}>
      <TextInput
        keyboardType="default"
        returnKeyType="next"
        autoCorrect={false}
        maxLength={256}
        selectionColor={TINTS.active}
        placeholderTextColor={colors['neutral-darker']}
        underlineColorAndroid="transparent"
        {...inputProps}
        {...useAutomationLabel('')}
        {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}
        ref={input}
        {...(label && { accessibilityLabel: label })}
        autoFocus={autoFocus}
        editable={!disabled}
        placeholder={placeholder}
        value={text}
        onChange={keepCaret}
        onChangeText={(typed) => change(readTypedText(typed, inputProps))}
        onFocus={() => {
          setFocused(true);
          onFocus?.();
        }}
        onBlur={leave}
        style={[styles.input, room.input, disabled && styles.disabled]}
      />
      {label ? (
        <Label isRaised={isActive || text !== '' || placeholder !== undefined} lowered={room.loweredLabel} color={tint}>
          {label}
        </Label>
      ) : null}
      <View style={styles.underlineBox}>
        <View
          style={[
            styles.underline,
            isActive && styles.activeUnderline,
            disabled && styles.disabledUnderline,
            tint && { borderColor: tint },
          ]}
        />
      </View>
      <View {...LIVE_REGION}>
        {error || hint ? (
          <AppText automationNodeName="HintText" style={[styles.hint, error ? styles.error : undefined]}>
            {error || hint}
          </AppText>
        ) : null}
      </View>
      {isValidElement(title) && title}
    </View>
  );
});

interface LabelProps {
  children: string;
  isRaised: boolean;
  lowered: LoweredPlace;
  color?: string;
}

/** Lies where the text goes, or small above it. */
const Label = ({ children, isRaised, lowered, color }: LabelProps) => (
  <Animated.Text
    numberOfLines={1}
    // The input has the same label.
    aria-hidden
    style={[
      styles.label,
      !isRaised && styles.loweredLabel,
      color !== undefined && { color },
      useLabelMotion(isRaised, lowered),
    ]}
  >
    {children}
  </Animated.Text>
);

const { legal, bodyXs } = Fonts.style;
const LABEL_TOP = Metrics.SPACING_XS;
const FONT_SIZE = 16;
const scale = FONT_SIZE / legal.fontSize;

/** What lies on top of each other needs to know how large the phone's owner has set the texts. */
const roomFor = (fontScale: number) => {
  const labelHeight = legal.lineHeight * fontScale;
  const textHeight = Metrics.textInputHeightV2 * fontScale;
  const textTop = LABEL_TOP + labelHeight + Metrics.SPACING_XXS;
  return {
    // The label is part of what can be touched.
    input: { height: textTop + textHeight + Metrics.SPACING_XS, paddingTop: textTop },
    loweredLabel: { scale, translateY: textTop - LABEL_TOP + (textHeight - labelHeight * scale) / 2 },
    growth: (fontScale - 1) * (legal.lineHeight + Metrics.textInputHeightV2 + bodyXs.lineHeight),
  };
};

const styles = StyleSheet.create({
  input: {
    fontSize: FONT_SIZE,
    paddingBottom: Metrics.SPACING_XS,
    paddingHorizontal: 0,
    color: colors['neutral-darkest'],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  disabled: { color: colors['neutral-darker'] },
  label: {
    ...legal,
    position: 'absolute',
    top: LABEL_TOP,
    left: 0,
    maxWidth: '100%',
    transformOrigin: 'top left',
    pointerEvents: 'none',
    color: colors['neutral-darker'],
  },
  loweredLabel: { maxWidth: `${100 / scale}%` },
  // Phones only draw dashes all around a view: this shows its upper edge.
  underlineBox: { height: 2, overflow: 'hidden' },
  underline: { height: 6, marginHorizontal: -4, borderWidth: 1, borderColor: TINTS.inactive },
  activeUnderline: { borderWidth: 2 },
  disabledUnderline: { borderStyle: 'dashed' },
  hint: { ...bodyXs, marginTop: Metrics.SPACING_XXS, color: colors['neutral-darker'] },
  error: { color: TINTS.error },
});
