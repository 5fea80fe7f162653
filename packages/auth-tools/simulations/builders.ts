/*
 * Describes the credit score simulations a member can try: the wording, the starting amount and
 * its limits, a check of the result, and a function that starts the simulation. Each exported
 * builder takes an optional amount, some also the member's credit figures, and ends in create,
 * either directly or through a helper for dollars, events, overdue accounts or paying down. The
 * amount is settled while building, so a new amount needs a new simulation object. Nothing here
 * runs a simulation until simulate is called; it then passes one value under the server's key to
 * simulateVantageScore, along with the key for the result.
 */
import { CREDIT_SCORE_SIMULATION_KEYS as KEYS } from '@/constants/credit';
import type { ValueOf } from '@/constants/ValueOf';
import { formatMoney } from '@/formatters/formatMoney';
import { getBlogUrl } from '@/sdk/url';
import { simulateVantageScore } from '../actions/simulations';

export const SIMULATION_TYPES = { DEFAULT: 'default', INPUT: 'input', STEPPER: 'stepper' } as const;

/** @public */
export const TOTAL_ACCOUNTS = 'total_accounts';
/** @public */
export const UTILIZATION = 'credit_util';
/** @public */
export const CREDIT_USED = 'total_usage';
/** @public */
export const CREDIT_SCORE = 'credit_score';

/** What simulations need to know about the member's credit. */
export interface SimulationContext {
  [TOTAL_ACCOUNTS]?: number | null;
  /**
   * A percentage as a plain number: getAllSimulations passes 8 for "8%".
   */
  [UTILIZATION]: number;
  /** Dollars owed on cards. */
  [CREDIT_USED]: number;
  [CREDIT_SCORE]?: number | null;
}

type SimulationKey = ValueOf<typeof KEYS>;

export interface CreditScoreSimulation {
  /** Where the store keeps its result. */
  reducerKey: string;
  /** What the server calls it. */
  simulationKey: SimulationKey;
  /**
   * DEFAULT is for things without an amount to enter, INPUT for dollars and STEPPER for small
   * counts.
   */
  simulationType: ValueOf<typeof SIMULATION_TYPES>;
  /** Stands above the input. */
  simulationText: string;
  /** The whole sentence, with the amount. */
  text?: string;
  /** What the input starts with: dollars or a count. */
  amount?: number | true;
  /**
   * Limits for whoever shows the input. The builders don't clamp the amount to them.
   */
  min?: number;
  max?: number;
  /** Can the score really change by so much? */
  validation: (change: number) => boolean;
  /**
   * Another reducerKey puts the result elsewhere in the store, so that one simulation can run for
   * two places without overwriting its result.
   */
  simulate: (reducerKey?: string) => ReturnType<typeof simulateVantageScore>;
  additionalInfoText?: string;
  additionalInfoLink?: { url: string };
}

/**
 * These checks get the simulated score minus the current one. This one is for steps that may move
 * the score either way.
 */
const anything = () => true;
const gteZero = (change: number) => change >= 0;
const lteZero = (change: number) => change <= 0;
const ltZero = (change: number) => change < 0;
/**
 * The bound is strict: a loss of 11 points passes, a loss of 10 doesn't.
 */
const ltNegTen = (change: number) => change < -10;

const MAX_DOLLARS = 2_000_000_000;
const DEFAULT_DOLLARS = 10_000;
export const DAYS_PER_MONTH = 30;

type Description = Omit<CreditScoreSimulation, 'simulate' | 'simulationType'>;
type Amount = number | string | null;

/**
 * Zero, null, undefined and text that isn't a number all end in the fallback: "2500" gives 2500,
 * but "$2,500" gives 10,000. A builder that uses this can therefore not be asked for zero.
 */
const orDefault = (amount: Amount | undefined, fallback = DEFAULT_DOLLARS) => Number(amount) || fallback;

/**
 * Without an explicit value the amount itself is sent, and true if there is no amount either.
 */
const create = (
  simulationType: CreditScoreSimulation['simulationType'],
  description: Description,
  value: number | string | boolean = description.amount ?? true,
): CreditScoreSimulation => ({
  ...description,
  simulationType,
  simulate: (reducerKey = description.reducerKey) =>
    simulateVantageScore({ [description.simulationKey]: value }, reducerKey),
});

/**
 * The description is spread last, so a builder's own min or max wins over these defaults.
 */
const inDollars = (description: Description) =>
  create(SIMULATION_TYPES.INPUT, { min: 2, max: MAX_DOLLARS, ...description });

/** Something that happens or doesn't. */
const event = (reducerKey: string, simulationKey: SimulationKey, text: string) => () =>
  create(SIMULATION_TYPES.DEFAULT, {
    reducerKey,
    simulationKey,
    simulationText: text,
    text,
    amount: true,
    validation: ltNegTen,
  });

/**
 * Turns days into the months that the stepper counts: 90 days give 3, and no days give 1.
 * Fractions of a day are cut off before dividing, so 45 days give 1.5. The limits are months as
 * well.
 */
const pastDue = (reducerKey: string, simulationKey: SimulationKey, simulationText: string) => (days?: Amount) =>
  create(
    SIMULATION_TYPES.STEPPER,
    {
      reducerKey,
      simulationKey,
      simulationText,
      amount: Math.trunc(orDefault(days, DAYS_PER_MONTH)) / DAYS_PER_MONTH,
      min: 1,
      max: 3,
      validation: ltNegTen,
    },
    String(DAYS_PER_MONTH),
  );

/**
 * The amount goes through orDefault for the sentence and for the value, so both name the same sum:
 * "2500" is shown as money and sent as 2500.
 */
export const creditCardLimit = (amount?: Amount) =>
  inDollars({
    reducerKey: 'credit_card',
    simulationKey: KEYS.OBTAIN_CREDIT_CARD_LIMIT,
    simulationText: 'Open a credit card with a credit limit of',
    text: `Add a new credit card with a ${formatMoney(orDefault(amount))} limit`,
    amount: orDefault(amount),
    validation: anything,
  });

export const personalLoan = (amount?: Amount) =>
  inDollars({
    reducerKey: 'personal_loan',
    simulationKey: KEYS.OBTAIN_PERSONAL_LOAN_LIMIT,
    simulationText: 'Get a new personal loan with an amount of',
    text: `Add a new ${formatMoney(orDefault(amount))} personal loan`,
    amount: orDefault(amount),
    validation: anything,
  });

export const autoLoan = (amount?: Amount) =>
  inDollars({
    reducerKey: 'auto_loan',
    simulationKey: KEYS.OBTAIN_AUTO_LOAN_LIMIT,
    simulationText: 'Get a new auto loan with an amount of',
    text: `Add a new ${formatMoney(orDefault(amount))} auto loan`,
    amount: orDefault(amount),
    validation: anything,
    additionalInfoText:
      'While auto loans aren’t right for everyone, they can be a great way to build credit if you can make payments on time, every time.',
    additionalInfoLink: { url: getBlogUrl('finance/how-a-car-loan-affects-your-credit/') },
  });

/**
 * Starts at 100,000 dollars instead of the usual 10,000. It has no text, so callers must cope with
 * its absence.
 */
export const mortgage = (amount?: Amount) =>
  inDollars({
    reducerKey: 'mortgage',
    simulationKey: KEYS.OBTAIN_MORTGAGE_LIMIT,
    simulationText: 'Get a new mortgage costing',
    amount: orDefault(amount, 100_000),
    validation: anything,
    additionalInfoText:
      'While mortgages aren’t right for everyone, they can take your score higher by diversifying your credit profile and giving you another way to build your payment history.',
    additionalInfoLink: { url: getBlogUrl('finance/how-a-mortgage-can-help-your-score/') },
  });

/**
 * Starts with 2 cards. As min is 0, getAllSimulations compares the amount with 1 instead.
 */
export const newCreditCard = (count?: Amount) =>
  create(SIMULATION_TYPES.STEPPER, {
    reducerKey: 'new_card',
    simulationKey: KEYS.APPLY_FOR_NUMBER_OF_CREDIT_CARD,
    simulationText: 'Apply for new credit cards',
    text: 'You could lose by applying for a new credit card and getting denied',
    amount: orDefault(count, 2),
    min: 0,
    max: 10,
    validation: anything,
  });

/**
 * The more is owed on cards, the lower the maximum: with 5,000 dollars used it is 1,999,995,000. A
 * loss is rejected as a result, no change is accepted.
 */
export const raiseLimit = (amount: Amount | undefined, context: SimulationContext) =>
  inDollars({
    reducerKey: 'raise_limit',
    simulationKey: KEYS.INCREASE_CREDIT_CARD_LIMIT,
    simulationText: 'Raise the limits on your cards by',
    text: `Raise the limits on your cards by ${formatMoney(orDefault(amount))}`,
    amount: orDefault(amount),
    min: 1,
    max: MAX_DOLLARS - context[CREDIT_USED],
    validation: gteZero,
  });

/**
 * Accepts no change or a loss; a simulated gain counts as a result that can't be right.
 */
export const transferBalance = (amount?: Amount) =>
  inDollars({
    reducerKey: 'transfer_balance',
    simulationKey: KEYS.TRANSFER_CREDIT_BALANCE_AMOUNT,
    simulationText: 'Consolidate your credit card balances to a new card',
    amount: orDefault(amount),
    validation: lteZero,
  });

/**
 * Not made by event, whose check would reject a loss of 3 points; here any loss will do.
 */
export const closeOldest = () =>
  create(SIMULATION_TYPES.DEFAULT, {
    reducerKey: 'close_oldest',
    simulationKey: KEYS.CLOSE_OLDEST_CREDIT_CARD,
    simulationText: 'Close your oldest credit card',
    text: 'You could lose by closing your oldest credit card',
    amount: true,
    validation: ltZero,
  });

export const spendSome = (amount?: Amount) =>
  inDollars({
    reducerKey: 'spend_some',
    simulationKey: KEYS.INCREASE_CREDIT_BALANCE_AMOUNT,
    simulationText: 'Increase your credit balances by',
    amount: orDefault(amount),
    validation: ltZero,
  });

/**
 * Shared by paySome and payPercentage, which only differ in how they find the amount and in the
 * sentence. The maximum is the balance, as nobody can pay off more than they owe. The amount is
 * taken as given, so a zero stays zero.
 */
const payDown = (amount: number, context: SimulationContext, text: string) =>
  inDollars({
    reducerKey: 'pay_some',
    simulationKey: KEYS.DECREASE_CREDIT_BALANCE_AMOUNT,
    simulationText: 'Decrease your credit balances by',
    text,
    amount,
    min: 1,
    max: context[CREDIT_USED],
    validation: gteZero,
  });

/**
 * Starts with half the balance: 2,500 of 5,000 dollars. Without a balance the fallback is 0 too,
 * which is below the minimum of 1, and getAllSimulations leaves the simulation out.
 */
export const paySome = (amount: Amount | undefined, context: SimulationContext) =>
  payDown(orDefault(amount, context[CREDIT_USED] / 2), context, 'Decrease your credit balances by');

/** @public */
export const payPercentage = (
  field: keyof SimulationContext | undefined,
  percent: number,
  context: SimulationContext,
) => {
  // With the field total_usage at 5,000 and 30 percent this is 1,500. A field that is null or
  // missing counts as 0.
  const amount = field ? ((context[field] ?? 0) * percent) / 100 : context[CREDIT_USED] / 2;
  return payDown(amount, context, `Pay off ${percent}% (${formatMoney(amount)}) of your credit card debt.`);
};

export const payAll = (): CreditScoreSimulation => {
  const text = 'Pay off your credit card balance in full';
  // No amount is given, so create sends true.
  const simulation = create(SIMULATION_TYPES.DEFAULT, {
    reducerKey: 'pay_off',
    simulationKey: KEYS.PAY_OFF_ALL_CREDIT_CARDS,
    simulationText: text,
    text,
    validation: gteZero,
  });
  // Drops the caller's reducerKey, so the result always lands under pay_off.
  return { ...simulation, simulate: () => simulation.simulate() };
};

export const onTimePayments = (months?: Amount) => {
  // A number from here on, so that a "1" from an input also gets the singular below.
  const amount = orDefault(months, 6);
  return create(SIMULATION_TYPES.STEPPER, {
    reducerKey: 'payment',
    simulationKey: KEYS.ON_TIME_PAYMENTS_NUM_MONTHS,
    simulationText: 'Pay your bill on time for number of months',
    text: `Pay your bills on time for the next ${amount} ${amount === 1 ? 'month' : 'months'}`,
    amount,
    min: 1,
    max: 24,
    validation: gteZero,
  });
};

/**
 * Called with days, not months; pastDue does the conversion.
 */
export const oneAccountPastDue = pastDue(
  'one_past_due',
  KEYS.ONE_ACCOUNT_PAST_DUE_NUM_DAYS,
  'You let one account go past due for months',
);
export const allAccountsPastDue = pastDue(
  'all_past_due',
  KEYS.ALL_ACCOUNTS_PAST_DUE_NUM_DAYS,
  'You let all your accounts go past due for months',
);
/**
 * The builders made by event take no arguments, so an amount handed to them has no effect.
 */
export const foreclosure = event('foreclosure', KEYS.ADD_FORECLOSURE, 'You went into foreclosure');
export const childSupport = event('child_support', KEYS.ADD_CHILD_SUPPORT, 'You get a child support lien');
export const wageGarnishment = event('wage_garnishment', KEYS.ADD_WAGE_GARNISHMENT, 'Your wages are garnished');
export const collection = event(
  'collection',
  KEYS.MOVE_ONE_ACCOUNT_INTO_COLLECTION,
  'You let one of your accounts go to collection',
);
