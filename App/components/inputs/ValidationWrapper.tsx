/*
 * Frames a field with a border and an error line, both led by `isValid`, and has new errors
 * spoken. It judges nothing itself: callers decide when a field counts as valid.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { AppText } from '../text/AppText';
import { LIVE_REGION } from '../text/liveRegion';
import { useSpokenError } from '../text/useSpokenError';
import { getValidationBorderStyle } from './inputBorderStyles';

interface Props {
  children: ReactElement;
  isValid: boolean;
  errorMessage?: string;
  isFocused?: boolean;
  /** The child draws a border of its own. */
  hideBorder?: boolean;
  /**
   * Applied after the container's own margins, so callers can take those back.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Used, like `testID`, only to derive the id of the error line.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** Puts a border and a line for an error under a field. The line keeps its room while there is no error. */
export function ValidationWrapper({
  children,
  isValid,
  errorMessage,
  isFocused = false,
  hideBorder,
  style,
  ...ownProps
}: Props) {
  // A valid field passes `undefined`, even if the owner always supplies a message, so nothing is
  // spoken before the field fails.
  useSpokenError(isValid ? undefined : errorMessage);
  // The single blank is what keeps the line's height, and `aria-hidden` keeps screen readers from
  // stopping at it.
  return (
    <View style={[styles.container, style]}>
      <View style={!hideBorder && getValidationBorderStyle(isFocused, isValid)}>{children}</View>
      <View {...LIVE_REGION}>
        <AppText
          automationNodeName="ValidationText"
          legacyId={getLegacyAutomationLabelPropsFromOwnProps(ownProps, 'error').testID}
          aria-hidden={isValid}
          style={styles.error}
        >
          {isValid ? ' ' : errorMessage}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: Metrics.SPACING_MEDIUM, marginHorizontal: Metrics.SPACING_MEDIUM },
  error: { ...Fonts.style.bodyXs, color: DesignTokens.colors.red },
});
