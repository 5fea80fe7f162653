/** Less than this is what rounding left over. */
const TOLERANCE = 0.00001;

/** The parts of the month's bar in percent. The whole is the income, or what goes out if that is more. */
export function getLeftChartShares(estimatedIncome: number, spent: number, upcomingBills: number) {
  const [income, spending, bills] = [estimatedIncome, spent, upcomingBills].map((amount) => Math.max(amount, 0));
  const whole = Math.max(income, spending + bills, 1);
  const toShare = (amount: number) => (100 * amount > TOLERANCE * whole ? 100 * (amount / whole) : 0);
  return {
    income,
    isAllZero: [income, spending, bills].every((amount) => amount < TOLERANCE),
    spentShare: toShare(spending),
    billsShare: toShare(bills),
    remainingShare: toShare(whole - spending - bills),
    estimatedIncomePercent: toShare(income),
  };
}
