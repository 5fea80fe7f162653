import type { ValueOf } from '@/constants/ValueOf';

// What a change means to the member, and the arrow beside it

/** @public */
export const CHANGE_SENTIMENT = { GOOD: 'good', BAD: 'bad', NONE: 'none' } as const;
type ChangeSentiment = ValueOf<typeof CHANGE_SENTIMENT>;

/** @public */
export const CHANGE_ICON = { UP_ARROW: 'up', DOWN_ARROW: 'down', NONE: 'none' } as const;
type ChangeIcon = ValueOf<typeof CHANGE_ICON>;

/** As the server reports it. */
export const CREDIT_SCORE_CHANGE_TYPES = { INCREASE: 'INCREASE', NOCHANGE: 'NOCHANGE', DECREASE: 'DECREASE' } as const;

/** @public */
export const determineChangeSentiment = (change: number): ChangeSentiment => {
  if (change === 0 || Number.isNaN(change)) return 'none';
  return change > 0 ? 'good' : 'bad';
};
/** For what had better go down, such as debt. @public */
export const determineInverseChangeSentiment = (value: number, before: number) =>
  determineChangeSentiment(before - value);

/** @public */
export const determineChangeIcon = (change: number): ChangeIcon => {
  if (change === 0) return 'none';
  return change < 0 ? 'down' : 'up';
};

/** @public */
export const determineCreditChangeSentiment = (changeType?: string | null): ChangeSentiment => {
  if (changeType === CREDIT_SCORE_CHANGE_TYPES.INCREASE) return 'good';
  return changeType === CREDIT_SCORE_CHANGE_TYPES.DECREASE ? 'bad' : 'none';
};
/** @public */
export const determineCreditChangeIcon = (changeType: string | null | undefined, amount: number): ChangeIcon => {
  if (amount === 0) return 'none';
  return changeType === CREDIT_SCORE_CHANGE_TYPES.DECREASE ? 'down' : 'up';
};
