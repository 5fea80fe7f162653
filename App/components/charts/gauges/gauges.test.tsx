/*
 * Checks where both gauges put their markers, by reading the widths of the spacer boxes from the
 * rendered tree.
 */
import { render, screen } from '@testing-library/react-native';
import { CreditScoreHorizontalGauge } from '../CreditScoreHorizontalGauge';
import { VazuvuRazezavGauge } from '../VazuvuRazezavGauge';

/** The empty boxes that push the markers to their places. */
const getGaps = () =>
  [...JSON.stringify(screen.toJSON()).matchAll(/"style":\{"width":"(-?\w+)%"\},?\},"children":null/g)].map(
    ([, width]) => Number(width),
  );

// A missing bucket and an unknown name both give way to the band of the score, hence 72 twice.
it.each([
  [700, undefined, 72],
  [700, 'VERY_GOOD', 72],
  [300, 'POOR', 0],
  [900, 'EXCELLENT', 100],
])('marks %d of the band %s at %d percent', (score, bucket, position) => {
  render(<CreditScoreHorizontalGauge creditScore={score} creditBucket={bucket} />);
  expect(getGaps()).toEqual([position]);
});

// The second number is a distance: 700 lies at about 68 percent, 60 past the first marker at 8. A
// lower projection gives 0, and none at all leaves a single box.
it.each([
  [{ currentScore: 640, currentBucket: 'AVERAGE', projectedScore: 700, projectedBucket: 'GOOD' }, [8, 60]],
  [{ currentScore: 800, currentBucket: 'EXCELLENT', projectedScore: 750, projectedBucket: 'EXCELLENT' }, [81, 0]],
  [{ currentScore: 700, currentBucket: 'GOOD' }, [17]],
])('places the markers of %j', (change, gaps) => {
  render(<VazuvuRazezavGauge creditScoreChangeInfo={change} />);
  expect(getGaps()).toEqual(gaps);
});
