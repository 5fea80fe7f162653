/*
 * Builds sample score histories whose dates are counted back from the present, so they keep their
 * distance from today whenever the app starts. Each sample lists its points from the oldest to the
 * newest and names its current score separately, which need not equal a point: the last sample
 * ends two months ago at 699 but has 670.
 */
import dayjs, { type ManipulateType } from 'dayjs';

/**
 * Taken once for all points, so equal ages give equal dates, as 760 and 770 do at two weeks.
 */
const now = dayjs();

/** How long ago a score was taken, and the score. */
const history = (unit: ManipulateType, points: [age: number, score: number][]) =>
  points.map(([age, value]) => ({ date: now.subtract(age, unit).toDate(), value }));

// biome-ignore format: a history in a line or two
export const CREDIT_SCORE_HISTORIES = [
  {
    title: 'One month history',
    history: history('week', [[3, 780], [2, 760], [1, 720], [0, 750]]),
    score: 750,
  },
  {
    title: 'One month history with multiple scores on same date',
    history: history('week', [[3, 780], [2, 760], [2, 770], [1, 720], [1, 730], [0, 750]]),
    score: 750,
  },
  {
    title: "One year's history",
    history: history('month', [
      [11, 690], [10, 770], [9, 670], [8, 470], [7, 317], [6, 300], [5, 452], [4, 570], [3, 570], [2, 699], [1, 850],
      [0, 670],
    ]),
    score: 670,
  },
  {
    title: "Three years' history",
    history: history('month', [
      [36, 580], [30, 553], [24, 690], [15, 650], [12, 770], [9, 670], [8, 470], [7, 317], [6, 300], [5, 452], [4, 570],
      [3, 570], [2, 699], [1, 850], [0, 670],
    ]),
    score: 670,
  },
  {
    title: "Eight months' history",
    history: history('month', [
      [7, 317], [6, 300], [5, 452], [4, 570], [3, 570], [2, 699], [1, 850], [0, 670],
    ]),
    score: 670,
  },
  {
    title: 'Recent data missing history',
    history: history('month', [[7, 317], [6, 300], [5, 452], [4, 570], [3, 570], [2, 699]]),
    score: 670,
  },
];
