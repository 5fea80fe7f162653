/*
 * Turns query parameters into calls of the cash flow functions and packs the results under the
 * names the API uses. It keeps no state and changes nothing. A date that is left out becomes
 * today, and the same posted filter goes into the monthly, summary and daily sums.
 */
import dayjs from 'dayjs';
import {
  DAY,
  estimatedIncome,
  monthBefore,
  spendingAndEarning,
  spendingByDay,
  spendingByMonth,
} from '../members/cashFlow';
import { topTakeawaysOf } from '../members/takeaways';
import { ok, type Routes } from '../router';
import { memberRoutes } from './guards';

/**
 * A function and not a constant, so that a process running past midnight moves on to the new day.
 */
const today = () => dayjs().format(DAY);

/**
 * Only the exact text POSTED sets the flag; another status, or none, gives false.
 */
const filterOf = (query: URLSearchParams) => ({ isPosted: query.get('status') === 'POSTED' });

/** Sums over the member's transactions, in dollars. */
export const cashFlowReportRoutes: Routes = memberRoutes('/identity/api/v1/financial_accounts', {
  'GET /transactions/cash_flow/monthly': (member, { query }) => {
    const start = query.get('day_in_start_month') ?? today();
    // Just the dates of these months are used. Each is passed on as both start and end, and
    // becomes the key of its sums.
    const months = spendingByMonth(member, start, query.get('day_in_end_month') ?? today());
    return ok(
      Object.fromEntries(months.map(({ date }) => [date, spendingAndEarning(member, date, date, filterOf(query))])),
    );
  },
  'GET /transactions/summary': (member, { query }) => {
    const start = query.get('start_date') ?? today();
    const sums = spendingAndEarning(member, start, query.get('end_date') ?? today(), filterOf(query));
    // Both sums are worked out in one call and one is picked: CREDIT gives the earning, another or
    // missing type the spending.
    return ok({ sum: query.get('base_type') === 'CREDIT' ? sums.earning : sums.spending });
  },
  'GET /transactions/summary/daily': (member, { query }) => {
    const month = query.get('day_in_target_month') ?? today();
    const sumsOf = (day: string) => spendingByDay(member, day, filterOf(query)).map(({ amount }) => amount);
    // The earlier month is counted from the month asked for, not from today. Both lists hold bare
    // amounts, so their order is all that tells the days apart.
    return ok({ sums_for_target_month: sumsOf(month), sums_for_previous_month: sumsOf(monthBefore(month)) });
  },
  'GET /transactions/ins_and_outs': (member, { query }) =>
    ok({ estimated_income: estimatedIncome(member, query.get('day_in_target_month') ?? today()) }),
  'GET /top_takeaways': (member, { query }) =>
    ok({ top_takeaways: topTakeawaysOf(member, query.get('today') ?? today()) }),
});
