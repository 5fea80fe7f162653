/*
 * Draws a field that can't be typed in but is pressed, with a label above, the chosen text or a
 * placeholder inside, and a line for an error below. It holds no state: the owner passes the text,
 * its validity and whether the thing it opens is open. From these one tint is worked out for label
 * and icon, while `ValidationWrapper` takes care of border and error. Being memoized, it skips a
 * render only if the owner passes the same `onPress` and `customStyles` again.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from 'shell/platform';
import { downwardArrow, expandMore } from '@/Images/globalIcons';
import { Colors, DesignTokens, Fonts, Metrics } from '@/theme';
import { getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { QHImage } from '../images/QHImage';
import { AppText } from '../text/AppText';
import { ValidationWrapper } from './ValidationWrapper';

const { colors } = DesignTokens;
const TINTS = Colors.inputFieldTintColors;

export interface ValidatedTextViewProps extends Pick<TouchableProps, 'onPress'> {
  /**
   * An empty string counts as no text: the placeholder shows, and the error line stays blank.
   */
  text?: string;
  placeholder?: string;
  label?: string;
  /** Of the label in UI tests. */
  labelNodeName?: string;
  /**
   * Colours label and icon even while the field is empty; the border and the error line wait for a
   * text.
   */
  isValid: boolean;
  /** Shows under a value that isn't valid, but never under an empty field. */
  errorMessage?: string | null;
  /** What the field opens is open. */
  isFocused?: boolean;
  /**
   * Stops presses and greys the text, but leaves the tint of label and icon as it is.
   */
  disabled?: boolean;
  shouldShowDropdownIcon?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /**
   * Goes to the automation props of the text. A screen reader gets the press target's own label,
   * made from `label` and the shown text.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** Looks like an input, and opens something to choose from. */
export const ValidatedTextView = memo(function ValidatedTextView({
  text,
  placeholder,
  label,
  labelNodeName = 'Label',
  isValid,
  errorMessage,
  isFocused = false,
  disabled = false,
  shouldShowDropdownIcon = false,
  customStyles,
  onPress,
  accessibilityLabel,
  testID,
}: ValidatedTextViewProps) {
  // `||` rather than `??`, so that an empty string gives way to the placeholder too.
  const shownText = text || placeholder;
  // An error wins over the focus. A valid field that isn't open gives false, and the label then
  // keeps the colour of its style.
  const tint = isValid ? isFocused && TINTS.active : TINTS.error;
  // The icon always needs a colour, so it falls back to a default where the label does without a
  // tint.
  const iconTint = tint || (isAndroid ? Colors.androidIconDefault : TINTS.inactive);

  // The label for screen readers drops missing parts: "State" with the placeholder "Choose" gives
  // "State, Choose", and without a label just "Choose". Without `onPress` the opacity stays 1, so
  // a touch shows no effect.
  return (
    <View style={customStyles}>
      <AppText automationNodeName={labelNodeName} style={[styles.label, tint && { color: tint }]}>
        {label}
      </AppText>
      <ValidationWrapper
        isValid={!text || isValid}
        errorMessage={errorMessage ?? undefined}
        isFocused={isFocused}
        style={styles.wrapper}
      >
        <Touchable
          accessibilityLabel={[label, shownText].filter(Boolean).join(', ')}
          activeOpacity={onPress ? 0.2 : 1}
          disabled={disabled}
          hitSlop={Metrics.verticalHitSlop}
          onPress={onPress}
          style={styles.row}
        >
          <AppText
            {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}
            style={[styles.text, !text && styles.placeholder, disabled && styles.disabled]}
          >
            {shownText}
          </AppText>
          {shouldShowDropdownIcon && (
            <QHImage
              automationNodeName="DropdownIcon"
              source={isAndroid ? downwardArrow : expandMore}
              style={[isAndroid ? styles.androidIcon : styles.icon, { tintColor: iconTint }]}
            />
          )}
        </Touchable>
      </ValidationWrapper>
    </View>
  );
});

/**
 * The zero margins take back those that `ValidationWrapper` sets for itself, and the label's
 * minimum height keeps its line when there is no label.
 */
const styles = StyleSheet.create({
  label: {
    ...Fonts.style.legal,
    minHeight: Fonts.style.legal.lineHeight,
    marginTop: Metrics.SPACING_XS,
    color: colors['neutral-darker'],
  },
  wrapper: { marginTop: 0, marginHorizontal: 0 },
  // Its text stands as high as that of an input beside it.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: Metrics.SPACING_XXS,
    paddingBottom: Metrics.SPACING_XS,
  },
  text: {
    ...Fonts.style.bodySmall,
    flex: 1,
    fontSize: 16,
    lineHeight: Metrics.textInputHeightV2,
    color: colors['neutral-darkest'],
  },
  placeholder: { color: colors['neutral-darker'] },
  disabled: { color: colors['neutral-darker'] },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  androidIcon: { width: 10, height: 5, marginRight: 7, resizeMode: 'stretch' },
});
