/*
 * Checks getStyles on a track 200 wide with a label of 80, for scores in, above and below the
 * range. The bar is 140 wide: it starts at 60, or at 25 when a score above the range needs 35 on
 * its right.
 */
import { getStyles } from './getStyles';

// At the far ends the dots stop at 200 and 1, and the label at 200 + 26 - 80 = 146 and 1.
it.each([
  ['inside the range', 750, 'good', 'excellent', { bar: 60, yourScore: 72.5, whiteDot: 106.5, greenDot: 108.5 }],
  ['just above it', 720, 'average', 'good', { bar: 25, yourScore: 126.57, whiteDot: 160.57, greenDot: 162.57 }],
  ['far above it', 850, 'poor', 'average', { bar: 25, yourScore: 146, whiteDot: 200, greenDot: 200 }],
  ['far below it', 396, 'good', 'excellent', { bar: 60, yourScore: 1, whiteDot: 1, greenDot: 1 }],
] as const)('marks a score %s', (_case, creditScore, minFico, maxFico, expected) => {
  const styles = getStyles({ creditScore, minFico, maxFico, trackWidth: 200, labelWidth: 80 });
  expect(styles.rangeScoreBar.left).toBeCloseTo(expected.bar);
  expect(styles.yourScore.transform[0].translateX).toBeCloseTo(expected.yourScore);
  expect(styles.whiteDot.left).toBeCloseTo(expected.whiteDot);
  expect(styles.greenDot.left).toBeCloseTo(expected.greenDot);
});
