/*
 * Draws a rounded, pressable label that hands its own option back to the caller, so that one
 * handler can serve a whole row. Colours come from the caller, often as the pair that getHighlight
 * makes from an accent, and fall back to dark grey on white. The label may sit in an
 * AnimatedLayoutView, which resizes the pill when the text changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { AnimatedLayoutView } from './filter/AnimatedLayoutView';
import type { NetWorthFilterColorsEnum } from './filter/netWorthFilters';

const { colors } = DesignTokens;

/** The darkest shade for the text: the lighter ones can't be read on this background. */
export const getHighlight = (accent: NetWorthFilterColorsEnum) => ({
  pillBackgroundColor: colors[`${accent}-lightest`],
  pillTextColor: colors[`${accent}-dark`],
});

interface Props<Option> extends Omit<TouchableProps, 'onPress' | 'children' | 'style'> {
  option: Option;
  /**
   * Gets the option as it was passed in, and the id of the impression in which the press took
   * place.
   */
  onPress: (option: Option, impressionId?: string) => void;
  /** After the label. */
  children?: ReactNode;
  pillBackgroundColor?: string;
  pillTextColor?: string;
  hideBorder?: boolean;
  /** It grows and shrinks to a new label. */
  shouldAnimate?: boolean;
  /**
   * At the default of 1 the pill doesn't fade while pressed.
   */
  pressOpacity?: number;
  index?: number;
}

/**
 * Passing undefined for a colour gives the default, which lets callers write a condition without
 * an else colour.
 */
export function PillButton<Option extends { label?: string }>({
  option,
  onPress,
  children,
  pillBackgroundColor = colors.white,
  pillTextColor = colors['neutral-darker'],
  hideBorder = false,
  shouldAnimate = false,
  pressOpacity = 1,
  index,
  ...touchable
}: Props<Option>) {
  const label = (
    <AppText
      automationNodeName="label"
      numberOfLines={1}
      ellipsizeMode="clip"
      style={[styles.label, { color: pillTextColor }]}
    >
      {option.label}
    </AppText>
  );
  // The order of the props matters: a caller may replace the node name and the hit slop, which
  // stand before the spread, but not what stands after it.
  return (
    <Touchable
      automationNodeName={`PillButton${index ?? ''}`}
      hitSlop={Metrics.verticalHitSlop}
      {...touchable}
      activeOpacity={pressOpacity}
      backgroundColor={pillBackgroundColor}
      style={[styles.pill, hideBorder && styles.borderless]}
      onPress={({ navigationSourceImpressionId }) => onPress(option, navigationSourceImpressionId)}
    >
      {shouldAnimate ? (
        <AnimatedLayoutView stateKey={option.label ?? ''} shouldAnimateHeight={false} shouldAnimateOnMount={false}>
          {label}
        </AnimatedLayoutView>
      ) : (
        label
      )}
      {children}
    </Touchable>
  );
}

/**
 * Half of this is the corner radius, 16, which makes the ends round. As a minimum height it lets
 * large text stretch the pill.
 */
const HEIGHT = 32;

/**
 * A borderless pill keeps the width of its border and merely makes it transparent, so both kinds
 * have the same size.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: HEIGHT,
    paddingHorizontal: Metrics.SPACING_SMALL,
    borderRadius: HEIGHT / 2,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
  },
  borderless: { borderColor: colors.transparent },
  label: {
    ...Fonts.style.titleXs,
    fontSize: Fonts.style.bodyXs.fontSize,
    letterSpacing: 0.3,
    textTransform: 'uppercase',
  },
});
