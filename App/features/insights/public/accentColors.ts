/*
 * Turns an insight's sentiment, impact and urgency into a tone, and the tone into a theme colour
 * or its key. The other getters go through `getAccentName`, so key, colour and score agree as long
 * as they are given the same thresholds.
 */
import { DesignTokens } from '@/theme';
import type { UserInsight } from './UserInsight';

const { colors } = DesignTokens;

/** The tones of insights, as names of theme colours. @public */
export const AccentColorKeyEnum = { GREEN: 'green', GREY: 'neutral-light', YELLOW: 'yellow', RED: 'red' } as const;

export type AccentName = keyof typeof AccentColorKeyEnum;

/** @public */
export const AccentColors: Record<AccentName, string> = {
  GREEN: colors.green,
  GREY: colors['neutral-light'],
  YELLOW: colors.yellow,
  RED: colors.red,
};

const LIGHT_ACCENT_COLORS: Partial<Record<AccentName, string>> = {
  GREEN: colors['green-lightest'],
  YELLOW: colors['yellow-lightest'],
  RED: colors['red-lightest'],
};

/** From which impact and urgency on a warning is red. */
export interface AccentThresholds {
  /**
   * An inclusive bound. If either bound is left out, no warning turns red.
   */
  IMPACT?: number;
  URGENCY?: number;
}

const DEFAULT_THRESHOLDS: AccentThresholds = { IMPACT: 0.5, URGENCY: 0.5 };

type Tone = Pick<UserInsight, 'sentiment' | 'impact' | 'urgency'>;

/**
 * A null value counts as 0 and so reaches a bound of 0; an undefined value reaches none.
 */
const reaches = (value: number | null | undefined, bound: number | undefined) =>
  value !== undefined && bound !== undefined && (value ?? 0) >= bound;

export const getAccentName = (
  { sentiment, impact, urgency }: Tone,
  thresholds?: AccentThresholds | null,
): AccentName => {
  if (sentiment === 'POSITIVE') return 'GREEN';
  if (sentiment !== 'CAUTIONARY') return 'GREY';
  // Given thresholds replace the defaults as a whole: under `{ URGENCY: 0 }` even impact 1 stays
  // yellow, for want of an impact bound.
  const { IMPACT, URGENCY } = thresholds ?? DEFAULT_THRESHOLDS;
  return reaches(impact, IMPACT) && reaches(urgency, URGENCY) ? 'RED' : 'YELLOW';
};

export const getAccentColorKey = (insight: Tone, thresholds?: AccentThresholds | null) =>
  AccentColorKeyEnum[getAccentName(insight, thresholds)];

/** Grey has no light variant. */
export const getAccentColor = (insight: Tone, thresholds?: AccentThresholds | null, isLight = false) =>
  (isLight ? LIGHT_ACCENT_COLORS : AccentColors)[getAccentName(insight, thresholds)];
