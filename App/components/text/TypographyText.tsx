/*
 * Builds a text style from a level of the type scale and a few flags. `SCALE` is worked out once,
 * when the module loads, and its index is the level.
 */
import type { RefAttributes } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { type ColorToken, DesignTokens, Fonts } from '@/theme';
import { type AutomationProps, useAutomationLabel } from '../automation';

const { colors, type } = DesignTokens;
const LEVELS = [0, 1, 2, 3, 4, 5] as const;
const POINTS_PER_REM = 16;

/** From the smallest print to the largest heading. */
const SCALE = LEVELS.map((level) => {
  // With a token of 1.25rem the size is 1.25 * 16 = 20 points, and a line height factor of 1.5
  // makes lines of 30.
  const fontSize = Number.parseFloat(type[`font-size-${level}--mobile`]) * POINTS_PER_REM;
  return { fontSize, lineHeight: fontSize * type[`line-height-${level}--mobile`] };
});

export interface TypographyTextProps extends TextProps, RefAttributes<Text>, AutomationProps {
  size?: (typeof LEVELS)[number];
  /** The serif family. */
  dovuzeziv?: boolean;
  uppercase?: boolean;
  bold?: boolean;
  italic?: boolean;
  light?: boolean;
  error?: boolean;
  /**
   * Wins over `error`, which gives red only where no colour is set.
   */
  color?: ColorToken;
}

/** Text on the type scale. One inside another keeps what it doesn't set itself. */
export function TypographyText({
  size,
  dovuzeziv,
  uppercase,
  bold,
  italic,
  light,
  error,
  color = error ? 'red' : undefined,
  style,
  automationNodeName,
  ...props
}: TypographyTextProps) {
  // Later entries win, so `bold` beats `light`. `size` is compared with undefined because level 0
  // is a real one.
  const look: TextStyle = {
    ...(size !== undefined && SCALE[size]),
    ...(dovuzeziv && { fontFamily: Fonts.type.dovuzezivDisplaySemi }),
    ...(uppercase && { textTransform: 'uppercase' }),
    ...(light && { fontWeight: '300' }),
    ...(bold && { fontWeight: 'bold' }),
    ...(italic && { fontStyle: 'italic' }),
    ...(color && { color: colors[color] }),
  };
  return <Text {...useAutomationLabel(automationNodeName)} {...props} style={[look, style]} />;
}
