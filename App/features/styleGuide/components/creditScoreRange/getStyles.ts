import { CREDIT_SCORE_CATEGORIES } from '@/constants/credit';

type CategoryName = keyof typeof CREDIT_SCORE_CATEGORIES;

export interface ScoreAndRange {
  creditScore: number;
  /** The categories whose lowest and highest scores are recommended. */
  minFico: CategoryName;
  maxFico: CategoryName;
}

interface Measured extends ScoreAndRange {
  /** 0 until they have been measured. */
  trackWidth: number;
  labelWidth: number;
}

export const GREEN_DOT_DIAMETER = 8;
export const WHITE_DOT_DIAMETER = 12;
export const AREA_HEIGHT = 49;
/** Between the track and the badge. */
const ROOM_AFTER_TRACK = 26;
/** Of the track. */
const BAR_SHARE = 0.7;

export const getRange = ({ minFico, maxFico }: Omit<ScoreAndRange, 'creditScore'>) => ({
  lowest: CREDIT_SCORE_CATEGORIES[minFico].min,
  highest: CREDIT_SCORE_CATEGORIES[maxFico].max,
});

/** Puts a dot on the middle line. */
export const getTopOffset = (diameter: number) => (AREA_HEIGHT - diameter) / 2;

/** How far along the bar the score lies. @public */
export const getLeftOffset = (barWidth: number, { creditScore, ...categories }: ScoreAndRange) => {
  const { lowest, highest } = getRange(categories);
  return ((creditScore - lowest) / (highest - lowest)) * barWidth;
};

/** Where everything stands on the track. */
export const getStyles = ({ trackWidth, labelWidth, ...scoreAndRange }: Measured) => {
  const width = BAR_SHARE * trackWidth;
  // A score above the range needs room on the track.
  const right = scoreAndRange.creditScore > getRange(scoreAndRange).highest ? width / 4 : 0;
  const left = trackWidth - width - right;
  const scorePoint = left + getLeftOffset(width, scoreAndRange);
  const centreOnScore = (ownWidth: number, end = trackWidth) => Math.max(Math.min(scorePoint - ownWidth / 2, end), 1);

  return {
    rangeScoreBar: { left, width },
    minFico: { left: left - 1 },
    maxFico: { right: right - 1 },
    // Its place doesn't limit its width.
    yourScore: { transform: [{ translateX: centreOnScore(labelWidth, trackWidth + ROOM_AFTER_TRACK - labelWidth) }] },
    whiteDot: { left: centreOnScore(WHITE_DOT_DIAMETER) },
    greenDot: { left: centreOnScore(GREEN_DOT_DIAMETER) },
  };
};
