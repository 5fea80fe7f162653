/*
 * Sorts credit scores into four named ranges and gives each its limits, label and rank.
 * `ficoArray` must stay in ascending order, because both the ranking and `getBucketFromScore` rely
 * on it. The latter takes the last bucket whose minimum is reached: 689 passes 300 and 630 but not
 * 690, so it is average. Maximums are not consulted there, so a score above 850 is still
 * excellent.
 */
import { selfNamed } from '@/constants/selfNamed';

/** "user" stands for the member's own score in a filter, and has no range. @public */
export const BucketName = selfNamed('user', 'poor', 'average', 'good', 'excellent');

/** @public */
export const ficoArray: readonly string[] = [
  BucketName.poor,
  BucketName.average,
  BucketName.good,
  BucketName.excellent,
];

/** @public */
export const ficoMap: Partial<Record<string, { min: number; max: number }>> = {
  poor: { min: 300, max: 629 },
  average: { min: 630, max: 689 },
  good: { min: 690, max: 719 },
  excellent: { min: 720, max: 850 },
};

/** @public */
export const FilterOptionLabels: Partial<Record<string, string>> = {
  poor: 'Poor (300-629)',
  average: 'Average (630-689)',
  good: 'Good (690-719)',
  excellent: 'Excellent (720-850)',
};

/** @public */
export const getCreditScoreBucketIndex = (bucket: string) => ficoArray.indexOf(bucket);
/** @public */
export const getCreditScoreBucketValueMin = (bucket: string) => ficoMap[bucket]?.min;
/** @public */
export const getCreditScoreBucketValueMax = (bucket: string) => ficoMap[bucket]?.max;

/** What is no score counts as poor. */
export const getBucketFromScore = (score: unknown) =>
  ficoArray.filter((bucket) => Number(score) >= Number(getCreditScoreBucketValueMin(bucket))).at(-1) ?? BucketName.poor;

/** @public */
export const getFilterOptionLabel = (bucket: string, score?: number, labels = FilterOptionLabels) =>
  bucket === BucketName.user ? `${score} (Your Score)` : labels[bucket];

/** @public */
export const sortBucketsAscending = (a: string, b: string) =>
  Math.sign(getCreditScoreBucketIndex(a) - getCreditScoreBucketIndex(b));
/**
 * Names outside `ficoArray`, such as "user", have index -1 and so come last here, and first in the
 * ascending order.
 */
export const sortBucketsDescending = (a: string, b: string) => sortBucketsAscending(b, a);
