/*
 * Checks the sentences and bar values that goalProgress.ts derives from a goal. Two tables drive
 * it: one matches titles by pattern, the other compares percentages exactly. The patterns skip the
 * date in the text, since that changes with the day of the run.
 */
import { type GoalProgress, getGoalProgressBarValue, getGoalProgressTitle } from './goalProgress';

/**
 * The target stays at 100, so the progress argument reads directly as a percentage of it.
 */
const saving = (goalSubtype: string | null, progress: number): GoalProgress => ({
  goalType: 'savings_goal',
  goalSubtype,
  goalTargetPeriodContrib: 100,
  goalCurrentPeriodProgress: progress,
});

// 104.9 and 105 sit on either side of the 1.05 threshold between reached and exceeded.
it.each<[GoalProgress, RegExp]>([
  [saving('CAR', -5), /you've saved \$0 toward your monthly car goal of \$100\.$/],
  [saving('CAR', 104.9), /^You reached your monthly car goal/],
  [saving('CAR', 105), /^You zoomed past/],
  [saving('GENERIC', 50), /monthly goal of \$100\.$/],
  [{ ...saving('GENERIC', 100), goalName: 'a piano' }, /^You reached your monthly goal for a piano!/],
  [saving(null, 200), /^$/],
  [{ goalType: 'credit_goal', startingValue: 700, currentValue: 719, targetValue: 720 }, /1 point to go .* 720 points/],
  [{ goalType: 'credit_goal' }, /0 points to go .* 0 points/],
  [{ ...saving(null, 200), goalType: 'retirement_goal' }, /stacking up/],
])('sums up %j', (goal, sentence) => {
  // A title can be undefined, as for a savings goal without a subtype; the empty string lets the
  // pattern check that case too.
  expect(getGoalProgressTitle(goal) ?? '').toMatch(sentence);
});

// The zeros cover what a plain division would spoil: 150 / 0 is Infinity and a missing amount
// gives NaN.
it.each<[Parameters<typeof getGoalProgressBarValue>, number]>([
  [['debt_goal', 100, 150], 150],
  [['debt_goal', 0, 150], 0],
  [['debt_goal', 100, undefined], 0],
  [['credit_goal', null, null, 700, 710, 740], 25],
  [['credit_goal', null, null, 700, 710, 700], 0],
])('fills the bar of %j to %d', (values, percent) => {
  expect(getGoalProgressBarValue(...values)).toBe(percent);
});
