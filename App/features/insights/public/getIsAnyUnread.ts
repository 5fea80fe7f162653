/*
 * Tells whether an insight has no seen times; no list means false.
 */
import type { UserInsight } from './UserInsight';

export const getIsAnyUnread = (insights?: readonly Pick<UserInsight, 'seenTimes'>[] | null) =>
  insights?.some(({ seenTimes }) => !seenTimes?.length) ?? false;
