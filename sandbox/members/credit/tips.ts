/*
 * Gives the tips for each factor of the score, as lists keyed by the factor's name. The texts are
 * fixed; the report changes just two things. Utilization sets the condition of the pay_twice tip,
 * and a derogatory account empties the list for age and mix, though its key stays. Utilization is
 * a share rounded to two decimals, so 0.46 is high, 0.18 is low, and 0.296 has already become 0.3
 * and counts as high.
 */
import type { CreditReport } from './report';

interface Tip {
  key: string;
  title: string;
  justification: string;
  steps: string[];
  /**
   * Only pay_twice has one. Its limit of 0.3 is the same at which createReport changes the
   * utilization bucket from GOOD to FAIR, so the two should move together.
   */
  condition?: string;
  reminder_paragraphs?: string[];
  /**
   * Left out where a tip has no screen to lead to, so a reader of the tips must do without it.
   */
  cta?: { text: string; mobile_target: string };
}

/**
 * One object shared by both tips that use it, and by the results of all calls: changing it in one
 * place changes it everywhere.
 */
const SIMULATOR = { text: 'Try the simulator', mobile_target: 'quillhaven-app://open/creditsimulationsscreen' };
const BILLS = { text: 'See my bills', mobile_target: 'quillhaven-app://open/bills' };

/** What a member can do about each factor, in the words of the fact service. */
export const tipsFor = (report: CreditReport): Record<string, Tip[]> => ({
  payment_history: [
    {
      key: 'pay_on_time',
      title: 'Never miss a payment',
      justification: 'Nothing weighs more than paying on time.',
      steps: ['List your monthly bills.', 'Switch on automatic payments.', 'Look at your account once a week.'],
      reminder_paragraphs: ['A payment counts as late after 30 days.'],
      cta: BILLS,
    },
  ],
  credit_utilization: [
    {
      key: 'pay_twice',
      title: 'Pay your card twice a month',
      justification: 'Lenders report what you owe on one day. A lower balance on that day helps.',
      steps: ['Find the closing day of your statement.', 'Pay some days before it.', 'Pay the rest when it is due.'],
      condition: report.qhPercentUtilization >= 0.3 ? 'high_utilization' : 'low_utilization',
      cta: SIMULATOR,
    },
    {
      key: 'raise_limit',
      title: 'Ask for a higher limit',
      justification: 'The same balance is a smaller share of a higher limit.',
      steps: ['Call your bank after a year of paying on time.', 'Ask whether they check your report for it.'],
      cta: SIMULATOR,
    },
    {
      key: 'balance_alerts',
      title: 'Set a balance alert',
      justification: 'A message at a quarter of your limit leaves time to pay before it counts.',
      steps: ['Open the alerts of your card.', 'Enter a quarter of its limit.'],
    },
    {
      key: 'spread_spending',
      title: 'Spread large purchases',
      justification: 'One full card weighs on your score even when the others are empty.',
      steps: ['See which card has the most room.', 'Use that one for the next large purchase.'],
    },
  ],
  // With marks like these on a report, its age is not what to work on.
  age_and_mix_of_accounts:
    report.numDerogatoryAccounts > 0
      ? []
      : [
          {
            key: 'keep_old_cards',
            title: 'Keep your oldest card',
            justification: 'It holds up the average age of your accounts.',
            steps: ['Put one small subscription on it.', 'Pay it automatically.'],
          },
        ],
  balances: [
    {
      key: 'pay_highest_rate',
      title: 'Start with the most expensive debt',
      justification: 'What you save in interest pays off the next one.',
      steps: ['Sort your debts by interest rate.', 'Put every spare dollar on the first.'],
    },
  ],
  recent_inquiries: [
    {
      key: 'space_applications',
      title: 'Leave time between applications',
      justification: 'Several at once look like trouble.',
      steps: ['Compare offers before you apply.', 'Wait six months before the next card.'],
    },
  ],
});
