import type { Json } from '../../router';

/** What a step does to a score: [points for each dollar, month, day or card, the most it can do]. */
const EFFECTS: Record<string, [points: number, limit: number]> = {
  pay_off_all_credit_cards: [28, 28],
  decrease_credit_balance_amount: [0.008, 25],
  on_time_payments_num_months: [0.9, 22],
  increase_credit_card_limit: [0.002, 15],
  obtain_credit_card_limit: [0.0007, 6],
  apply_for_number_of_credit_card: [-5, -20],
  transfer_credit_balance_amount: [-0.001, -6],
  obtain_auto_loan_limit: [-0.0003, -12],
  obtain_personal_loan_limit: [-0.0005, -14],
  obtain_mortgage_limit: [-0.00004, -15],
  close_oldest_credit_card: [-9, -9],
  increase_credit_balance_amount: [-0.008, -45],
  one_account_past_due_num_days: [-0.8, -95],
  all_accounts_past_due_num_days: [-1.1, -140],
  move_one_account_into_collection: [-85, -85],
  add_child_support: [-60, -60],
  add_wage_garnishment: [-70, -70],
  add_tax_lien: [-75, -75],
  add_foreclosure: [-120, -120],
};

const MAX_AMOUNT = 2_000_000_000;

/** Each step has a whole amount, or true if it takes none. */
export const isSimulation = (steps: Json) =>
  Object.values(steps).every(
    (value) => value === true || (Number.isInteger(value) && Number(value) >= 0 && Number(value) <= MAX_AMOUNT),
  );

const LOWEST = 300;
const HIGHEST = 850;

export const simulateScore = (score: number, steps: Json): number => {
  const change = Object.entries(steps).reduce((sum, [step, value]) => {
    const [points, limit] = EFFECTS[step] ?? [0, 0];
    // A step without an amount comes as true.
    const effect = points * Number(value);
    return sum + (limit > 0 ? Math.min(effect, limit) : Math.max(effect, limit));
  }, 0);
  return Math.min(HIGHEST, Math.max(LOWEST, Math.round(score + change)));
};
