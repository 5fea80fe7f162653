/*
 * Serves a member's own bills and the negotiation of bills with billers. Bills go through
 * withoutDueDays before they are stored and through withDueDays before they are returned, so the
 * two must stay paired. A negotiation stores just the biller and the amount; estimate works out
 * the savings anew, for the preview as well as for the list. Both route tables need a session and
 * are merged at the end.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { type Bill, withDueDays, withoutDueDays } from '../members/bills';
import type { Member } from '../members/member';
import { fieldError, ok, type Routes, refuse } from '../router';
import { memberRoutes } from './guards';

/**
 * Names are compared without regard to case. The bill's own id is left out, so that changing only
 * the amount, or "rent" to "Rent", isn't taken for a duplicate of itself.
 */
const hasNamesake = ({ bills }: Member, { id, name }: Bill) =>
  bills.some((bill) => bill.id !== id && bill.name.toLowerCase() === name.toLowerCase());

const DUPLICATE = fieldError('identity_id, name', 'unique', 'You already have a bill with this name.');

const KNOWN_ID = fieldError('id', 'unique', 'This bill is there already.');

/**
 * The base replaces the first space of each key and brings a space of its own. 'POST ' therefore
 * needs its trailing space: it becomes 'POST /api/my-bills/v1/bills'.
 */
const billRoutes = memberRoutes('/api/my-bills/v1/bills', {
  'POST ': (member, { body }) => {
    // Ids are given before the checks, since both of them compare ids. Nothing is stored until
    // both have passed, so one refused bill keeps the whole batch out.
    const created = (body.bills as Bill[]).map((bill) => ({ ...withoutDueDays(bill), id: bill.id ?? randomUUID() }));
    if (created.some(({ id }) => member.bills.some((bill) => bill.id === id))) return KNOWN_ID;
    if (created.some((bill) => hasNamesake(member, bill))) return DUPLICATE;
    member.bills.push(...created);
    return ok(created.map((bill) => withDueDays(bill)));
  },
  'PUT /:id': (member, { params, body }) => {
    const bill = member.bills.find(({ id }) => id === params.id);
    if (!bill) return refuse(404, 'NotFoundError');
    // Fields that weren't sent keep their stored values. The merge makes a copy, so a refused name
    // leaves the stored bill untouched.
    const changed = { ...bill, ...withoutDueDays(body.bill as Partial<Bill>) };
    if (hasNamesake(member, changed)) return DUPLICATE;
    // Writes into the object already in the list, which keeps the bill's place there.
    return ok(withDueDays(Object.assign(bill, changed)));
  },
  'DELETE /:id': (member, { params }) => {
    const others = member.bills.filter(({ id }) => id !== params.id);
    // An unchanged length means that no bill had this id.
    if (others.length === member.bills.length) return refuse(404, 'NotFoundError');
    member.bills = others;
    return ok();
  },
});

/**
 * These ids are numbers, while FIXED_RATE_BILLER_ID is text because it is compared with a query
 * parameter.
 */
const BILLERS = [
  { id: 1, name: 'Cascade Internet', pin_required: false },
  { id: 2, name: 'Hilltop Mobile', pin_required: true },
  { id: 3, name: 'Streamwell', pin_required: false },
  { id: 4, name: 'Brightwell Electric', pin_required: false },
];

/** Its rates are fixed by law: there is nothing to negotiate. */
const FIXED_RATE_BILLER_ID = '4';

/** What the negotiation saves, and its part of that. */
const SAVINGS = 0.2;
const FEE = 0.35;

/** Last digits of a Social Security number for which the biller knows no customer. */
const UNKNOWN_CUSTOMER = '0000';

/**
 * An amount of 100 a month makes 1200 a year, savings of 240, a fee of 84 and 156 after it. The
 * last figure is subtracted from the rounded ones, so the three always add up. An amount of 0
 * gives zeros.
 */
const estimate = (monthlyAmount: number) => {
  const annual_savings = Math.round(monthlyAmount * 12 * SAVINGS);
  const one_time_fee = Math.round(annual_savings * FEE);
  return { annual_savings, one_time_fee, annual_savings_after_fee: annual_savings - one_time_fee };
};

const negotiationRoutes = memberRoutes('/bills-services/api/v1', {
  'GET /get_billers': () => ok({ billers: BILLERS }),
  'GET /get_estimate': (_, { query }) =>
    ok(estimate(query.get('biller_id') === FIXED_RATE_BILLER_ID ? 0 : Number(query.get('bill_amount')))),
  'POST /create_account': (member, { body }) => {
    if (body.last_four_ssn === UNKNOWN_CUSTOMER) return refuse(404, 'NotFoundError');
    // One negotiation per biller. The id is converted here and when stored, so '2' and 2 count as
    // the same biller.
    if (member.negotiations.some(({ billerId }) => billerId === Number(body.biller_id)))
      return refuse(409, 'DuplicationError');
    member.negotiations.push({ billerId: Number(body.biller_id), amount: Number(body.bill_amount) });
    return ok();
  },
  'GET /get_bills': (member) =>
    ok(
      member.negotiations.map(({ billerId, amount }) => {
        // Derived from the stored amount on each request. With savings of 240 the monthly part is
        // 20; it isn't rounded. The period runs for a year from the day of the request.
        const { annual_savings, one_time_fee, annual_savings_after_fee } = estimate(amount);
        return {
          biller_name: BILLERS.find(({ id }) => id === billerId)?.name,
          total_savings: annual_savings,
          total_savings_after_fee: annual_savings_after_fee,
          one_time_fee,
          savings_records: [
            {
              savings_start_date: dayjs().format('YYYY-MM-DD'),
              savings_end_date: dayjs().add(1, 'year').format('YYYY-MM-DD'),
              monthly_savings: annual_savings / 12,
            },
          ],
        };
      }),
    ),
});

export const billsRoutes: Routes = { ...billRoutes, ...negotiationRoutes };
