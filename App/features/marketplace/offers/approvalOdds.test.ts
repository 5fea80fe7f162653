/*
 * Checks the text of the odds and the segments of their graph against the same probabilities, then
 * the cap on what the tooltip promises and the fallback for an incomplete score range.
 */
import { getSegments } from '../details/creditCard/ApprovalOddsGraph';
import { getApprovalOddsConfig } from './approvalOdds';

// In the last column E, F and H are empty, full and half segments, and a star marks the one with
// the label. 0.444 rounds to 0.44, which is still low, yet it exceeds five bucket bounds and so
// fills two and a half segments.
it.each([
  [null, '690-850', 'E E E E E'],
  [Number.NaN, '690-850', 'E E E E E'],
  [0.04, '690-850', 'E E E E E'],
  [0.444, '690-850', 'F F H* E E'],
  [0.445, 'Medium', 'F F H* E E'],
  [0.55, 'Medium', 'F F F* E E'],
  [0.644, 'Medium', 'F F F H* E'],
  [0.645, 'High', 'F F F H* E'],
  [0.84, 'High', 'F F F F* E'],
  [1.2, 'High', 'F F F F H*'],
])('shows a probability of %s as "%s" over %s', (probability, value, bar) => {
  expect(getApprovalOddsConfig(probability, 690, 850).value).toBe(value);
  const segments = getSegments(probability ?? 0);
  expect(segments.map((one) => one.segmentType[0].toUpperCase() + (one.showLabel ? '*' : '')).join(' ')).toBe(bar);
});

it('never promises ten out of ten', () => {
  expect(getApprovalOddsConfig(1).tooltip.text).toMatch(/^9 out of 10/);
});

it('shows no half of a range', () => {
  expect(getApprovalOddsConfig(null, 690, null).value).toBe('N/A');
  expect(getApprovalOddsConfig(null, undefined, 850).value).toBe('N/A');
});
