/*
 * Turns the numbers of a goal into the title, bar and caption of its progress display. Title and
 * bar both rest on getRatio, where 1 means the target is met: the title uses it to choose between
 * plain, reached and exceeded sentences, the bar scales it to percent. The caption skips the ratio
 * and prints the amounts themselves. Sentences sit in tables by goal type and subtype, which
 * getGoalAttribute reads. Nothing is kept between calls, but the plain sentences depend on today's
 * date.
 */
import dayjs from 'dayjs';
import { LONG_MONTH_DATE_FORMAT } from '@/constants/dates';
import { formatCurrency } from '@/formatters';
import { GOAL_SUBTYPES, GOAL_TYPES } from '@/sdk/identity/vocabulary';
import type { Sent } from '../records';
import { getGoalAttribute } from './goalAttributes';
import { GOAL_SAVINGS_TEXT, type GoalTable } from './goalVocabulary';

const { SAVINGS_GOAL, DEBT_GOAL, HOME_GOAL, RETIREMENT_GOAL, CREDIT_GOAL } = GOAL_TYPES;
const { EMERGENCY_FUND, HOME, CAR, VACATION, WEDDING, GENERIC } = GOAL_SUBTYPES;

/** Amounts are dollars of this month; the three values are the scores of a credit goal. */
export type GoalProgress = Sent<{
  goalType: string;
  goalSubtype: string;
  goalName: string;
  goalTargetPeriodContrib: number;
  goalCurrentPeriodProgress: number;
  startingValue: number;
  currentValue: number;
  targetValue: number;
}>;

type Amount = number | null | undefined;

/**
 * With a target of $100, $104.90 gives 1.049 and counts as reached, while $105 gives 1.05 and
 * counts as exceeded.
 */
const EXCEEDED_RATIO = 1.05;

const pluralizePoints = (count: number) => `${count} ${count === 1 ? 'point' : 'points'}`;
/**
 * A missing score counts as 0, so two missing scores differ by 0 and text built from them still
 * shows a number.
 */
const difference = (from: Amount, to: Amount) => (to ?? 0) - (from ?? 0);

/**
 * Negative progress is shown as zero, so -5 reads as $0. Only the text is clamped: getRatio works
 * with the raw amount.
 */
const formatAmounts = (goal: GoalProgress) => ({
  saved: formatCurrency(Math.max(0, goal.goalCurrentPeriodProgress ?? 0)),
  target: formatCurrency(goal.goalTargetPeriodContrib),
});

/**
 * For a credit goal this is the share of the way from the starting to the target score: 700, 710
 * and 740 give 10 / 40 = 0.25. Other goals divide progress by target. A missing amount becomes
 * NaN, not 0, because NaN fails every comparison and so can't earn praise in the title.
 */
const getRatio = (goal: GoalProgress) =>
  goal.goalType === CREDIT_GOAL
    ? difference(goal.startingValue, goal.currentValue) / difference(goal.startingValue, goal.targetValue)
    : (goal.goalCurrentPeriodProgress ?? Number.NaN) / (goal.goalTargetPeriodContrib ?? Number.NaN);

/**
 * The fallback for each goal type, and the one table here with a retirement sentence. Savings
 * goals have no DEFAULT entry, so a goal without a subtype finds no sentence.
 */
const getPlainSentences = (goal: GoalProgress, forName: string): GoalTable<string> => {
  const { saved, target } = formatAmounts(goal);
  // The date is read at each call, so the same goal can give another text later.
  const soFar = `So far in ${dayjs().format(LONG_MONTH_DATE_FORMAT)},`;
  const savedFor = (word: string) => `${soFar} you've saved ${saved} toward your monthly ${word} goal of ${target}.`;
  // Counts from the current score, not the starting one: 719 with a target of 720 leaves "1
  // point", and two missing scores leave "0 points".
  const toGo = pluralizePoints(Math.trunc(difference(goal.currentValue, goal.targetValue)));
  return {
    [SAVINGS_GOAL]: {
      [HOME]: savedFor(GOAL_SAVINGS_TEXT[HOME]),
      [CAR]: savedFor(GOAL_SAVINGS_TEXT[CAR]),
      [VACATION]: savedFor(GOAL_SAVINGS_TEXT[VACATION]),
      [WEDDING]: savedFor(GOAL_SAVINGS_TEXT[WEDDING]),
      [EMERGENCY_FUND]: savedFor('emergency fund'),
      [GENERIC]: `${soFar} you've saved ${saved} toward your monthly goal of ${target}${forName}.`,
    },
    [DEBT_GOAL]: `${soFar} you've paid ${saved} toward your monthly debt goal of ${target}.`,
    [CREDIT_GOAL]: `You've got ${toGo} to go toward your goal of ${Math.trunc(goal.targetValue ?? 0)} points.`,
    [HOME_GOAL]: `${soFar} you’ve saved ${saved} toward your home buying goal of ${target}.`,
    [RETIREMENT_GOAL]: 'See how your retirement savings are stacking up.',
  };
};

/**
 * Credit goals get the same praise at 1 and at 1.05, so the sentence is shared by both tables.
 */
const CREDIT_ACHIEVED = 'Congrats! You achieved your credit goal.';
/**
 * Shared by the home subtype of a savings goal and by the separate home goal type.
 */
const RAISED_THE_ROOF = 'You raised the roof on your monthly home savings! Nice work leveling up your goal.';

/**
 * Retirement is left out on purpose of the lookup's fallback: without an entry here,
 * getGoalProgressTitle goes on to the plain sentence.
 */
const getReachedSentences = (forName: string): GoalTable<string> => ({
  [SAVINGS_GOAL]: {
    [HOME]: 'You reached your monthly home goal! Keep building that foundation.',
    [CAR]: "You reached your monthly car goal! Cruisin' and in control.",
    [VACATION]: 'You reached your monthly vacation goal! First class move.',
    [WEDDING]: 'You reached your monthly wedding goal! Cue the confetti.',
    [GENERIC]: `You reached your monthly goal${forName}! That's so money.`,
    [EMERGENCY_FUND]: "You reached your monthly emergency fund goal! That's smart and savvy saving right there.",
  },
  [DEBT_GOAL]: 'You reached your monthly debt goal! Keep up the good work.',
  [CREDIT_GOAL]: CREDIT_ACHIEVED,
  [HOME_GOAL]: 'You reached your monthly home buying goal! Saving more will get you in your home faster.',
});

/**
 * Needs the same subtypes as the reached table. One that is missing here would drop back to the
 * plain sentence at 1.05, after having been praised at 1.
 */
const getExceededSentences = (forName: string): GoalTable<string> => ({
  [SAVINGS_GOAL]: {
    [HOME]: RAISED_THE_ROOF,
    [CAR]: 'You zoomed past your monthly car goal — and into the fast lane. Nice!',
    [VACATION]: 'You went above and beyond your monthly vacation goal. See those savings soar!',
    [WEDDING]: `You said "yes" to saving more for your monthly wedding goal. We'll toast to that!`,
    [GENERIC]: `You crushed your monthly goal${forName}! High five, super saver.`,
    [EMERGENCY_FUND]:
      'You kicked in even more savings toward your emergency fund this month! Way to outshine your goal.',
  },
  [DEBT_GOAL]: "You beat your monthly debt goal! That's an A+ move toward your debt-free future.",
  [CREDIT_GOAL]: CREDIT_ACHIEVED,
  [HOME_GOAL]: RAISED_THE_ROOF,
});

/** Sums up how far the member has come. */
export const getGoalProgressTitle = (goal: GoalProgress) => {
  // The leading space belongs to the name, so the sentences join it without one and read well when
  // there is no name. Only the generic savings sentences use it.
  const forName = goal.goalName ? ` for ${goal.goalName}` : '';
  const pick = (sentences: GoalTable<string>) => getGoalAttribute(sentences, goal.goalType, goal.goalSubtype);
  const ratio = getRatio(goal);
  // Below 1, or with NaN, this picks the reached table, but the next statement then leaves it
  // unread.
  const praise = ratio >= EXCEEDED_RATIO ? getExceededSentences(forName) : getReachedSentences(forName);
  // The ?? covers two cases: the ratio is too low for praise, or the praise table has no entry for
  // this goal.
  return (ratio >= 1 ? pick(praise) : undefined) ?? pick(getPlainSentences(goal, forName));
};

/**
 * Retirement goals have no bar, and a credit goal loses its bar once the score is below where it
 * started, as with 690 after 700. An equal score keeps it.
 */
export const shouldShowProgressBar = (
  goalType: GoalProgress['goalType'],
  startingValue?: Amount,
  currentValue?: Amount,
) => {
  // Both scores must be present. A missing one isn't read as 0 here, so it doesn't hide the bar.
  const hasFallen = currentValue != null && startingValue != null && currentValue < startingValue;
  return goalType !== RETIREMENT_GOAL && !(goalType === CREDIT_GOAL && hasFallen);
};

/** In percent, also above 100. */
export const getGoalProgressBarValue = (
  goalType: GoalProgress['goalType'],
  goalTargetPeriodContrib?: Amount,
  goalCurrentPeriodProgress?: Amount,
  startingValue?: Amount,
  currentValue?: Amount,
  targetValue?: Amount,
) => {
  // Must come before the division: a fall from 700 to 690 with a target of 680 would give -10 /
  // -20 and fill half the bar.
  if (goalType === CREDIT_GOAL && difference(startingValue, currentValue) <= 0) return 0;
  const ratio = getRatio({
    goalType,
    goalTargetPeriodContrib,
    goalCurrentPeriodProgress,
    startingValue,
    currentValue,
    targetValue,
  });
  // A zero target gives Infinity or NaN, which becomes 0, and negative progress is raised to 0.
  // There is no upper cap: 150 of 100 returns 150.
  return Number.isFinite(ratio) ? Math.max(0, 100 * ratio) : 0;
};

/**
 * Scores of 700, 710 and 740 read "10 of 40 points achieved"; the span, not the gain, decides
 * between point and points. Retirement goals have no caption. No subtype is passed, so savings
 * goals share the DEFAULT one.
 */
export const getGoalProgressBarSubtext = (goal: GoalProgress) => {
  const { saved, target } = formatAmounts(goal);
  const gained = Math.trunc(difference(goal.startingValue, goal.currentValue));
  const span = Math.trunc(difference(goal.startingValue, goal.targetValue));
  const captions: GoalTable<string> = {
    [SAVINGS_GOAL]: { DEFAULT: `${saved} of ${target} saved` },
    [HOME_GOAL]: `${saved} of ${target} saved`,
    [DEBT_GOAL]: `${saved} of ${target} paid`,
    [CREDIT_GOAL]: `${gained} of ${pluralizePoints(span)} achieved`,
  };
  return getGoalAttribute(captions, goal.goalType);
};
