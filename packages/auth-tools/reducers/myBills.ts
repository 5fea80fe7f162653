import { v1 as uuid } from 'uuid';
import {
  changeBillCategory,
  clearSuggestedBills,
  createBills,
  deleteBill,
  fetchMyBills,
  fetchSuggestedBills,
  resetWorkingSuggestedBills,
  setBillPaidDate,
  stageBill,
  unstageBill,
  updateBill,
} from '../actions';
import { forgetAtSignout } from '../auth';
import { findBillById } from '../bills';
import { BILL_FACTS } from '../constants';
import { createReducer } from '../core';
import { toDay } from '../days';
import { convertCentsAmountToDollarsAmount } from '../money';
import type { Bill } from '../types';
import { isAskedBefore } from './isAskedBefore';

export interface MyBillsState {
  myBills?: Bill[];
  /** When the member last changed one of them. */
  lastChange?: number;
  /** By bill, the request of the change that the member has made last. */
  lastRequests?: Record<string, string | null>;
  /** Added before the list was there. One that was asked for earlier doesn't have them yet. */
  addedEarly?: Bill[];
  fetchedSuggestedBills?: Bill[] | null;
  /** The copy in which the member chooses those to add. */
  workingSuggestedBills?: Bill[] | null;
}

const INITIAL_STATE: MyBillsState = {};

const inDollars = (bill: Bill): Bill =>
  bill.amount ? { ...bill, amount: convertCentsAmountToDollarsAmount(bill.amount) } : bill;

/** The service answers a change by its own calendar, where it may be tomorrow already. */
const dueByOurCalendar = (bill: Bill): Bill => {
  const today = toDay();
  const next = [...(bill.past_due_dates ?? []), ...(bill.next_due_dates ?? [])].find((day) => day >= today);
  return next ? { ...bill, next_due_date: next } : bill;
};

const readSaved = (bill: Bill) => dueByOurCalendar(inDollars(bill));

/** "Bill 2" comes before "bill 10". */
const sortByName = (bills: readonly Bill[]) => {
  // Made when needed: it would hold up the start of the app.
  const names = new Intl.Collator('en-US', { numeric: true, sensitivity: 'base' });
  return [...bills].sort((one, other) => names.compare(one.name ?? '', other.name ?? ''));
};

/** Puts a bill in the place of its namesake by id; a new one comes last. */
const withBill = (bills: readonly Bill[] | null | undefined, bill: Bill): Bill[] => {
  const known = findBillById(bills, bill.id);
  return known ? (bills ?? []).map((one) => (one === known ? bill : one)) : [...(bills ?? []), bill];
};

/** As long as the list isn't known, nothing is: what changes in it would pass for the whole. */
const changeBills = (state: MyBillsState, change: (bills: Bill[]) => Bill[]): MyBillsState =>
  state.myBills ? { ...state, myBills: change(state.myBills), lastChange: Date.now() } : state;

const changeBill = (state: MyBillsState, id: string, change: Bill) =>
  changeBills(state, (bills) => bills.map((bill) => (bill.id === id ? { ...bill, ...change } : bill)));

type Meta = { billId: string; asyncId: string | null };

/** The member sees it at once. */
const beginChange = (state: MyBillsState, { billId, asyncId }: Meta, change: Bill) =>
  changeBill({ ...state, lastRequests: { ...state.lastRequests, [billId]: asyncId } }, billId, change);

/** A list that came meanwhile may be without it. Whatever the member has changed since stays. */
const endChange = (state: MyBillsState, { billId, asyncId }: Meta, change: Bill) =>
  state.lastRequests?.[billId] === asyncId ? changeBill(state, billId, change) : state;

/** The member's bills, in dollars. */
export const myBills = forgetAtSignout(
  createReducer(INITIAL_STATE, (on) => {
    on(fetchMyBills.success, (state, { facts }, { requestStartTime }) => {
      // Asked for before the member's change, the list would take it back.
      const isOvertaken = isAskedBefore(requestStartTime, state.lastChange);
      if (isOvertaken && state.myBills) return state;
      const { addedEarly = [], ...others } = state;
      const bills = (facts?.[BILL_FACTS.MY_BILLS] ?? []).map(inDollars);
      return { ...others, myBills: isOvertaken ? addedEarly.reduce(withBill, bills) : bills };
    });
    on(createBills.success, (state, created) => {
      const added = created.map(readSaved);
      if (!state.myBills) {
        return { ...state, addedEarly: [...(state.addedEarly ?? []), ...added], lastChange: Date.now() };
      }
      return changeBills(state, (bills) => sortByName(added.reduce(withBill, bills)));
    });
    on(updateBill.success, (state, bill) =>
      bill.id ? changeBills(state, (bills) => sortByName(withBill(bills, readSaved(bill)))) : state,
    );
    on(deleteBill.success, (state, _, { billId }) =>
      changeBills(state, (bills) => bills.filter((bill) => bill.id !== billId)),
    );

    on(changeBillCategory.start, (state, _, meta) =>
      beginChange(state, meta, { category: meta.newCategory, subcategory: meta.newSubcategory }),
    );
    on(changeBillCategory.success, (state, _, meta) =>
      endChange(state, meta, { category: meta.newCategory, subcategory: meta.newSubcategory }),
    );
    on(changeBillCategory.fail, (state, _, { billId, previousCategory, previousSubcategory }) =>
      changeBill(state, billId, { category: previousCategory, subcategory: previousSubcategory }),
    );
    on(setBillPaidDate.start, (state, _, meta) => beginChange(state, meta, { paid_date: meta.newPaidDate }));
    on(setBillPaidDate.success, (state, _, meta) => endChange(state, meta, { paid_date: meta.newPaidDate }));
    on(setBillPaidDate.fail, (state, _, { billId, previousPaidDate }) =>
      changeBill(state, billId, { paid_date: previousPaidDate }),
    );

    // Suggestions

    on(fetchSuggestedBills.success, (state, { facts }) => {
      // The member may have added some since they were asked for.
      const isNew = (bill: Bill) => !findBillById(state.myBills ?? state.addedEarly, bill.id);
      const suggested = (facts?.[BILL_FACTS.SUGGESTED_BILLS] ?? []).filter(isNew).map(inDollars);
      // The member may be choosing already while the suggestions are fetched again.
      const staged = state.workingSuggestedBills?.filter((bill) => bill.isStaged) ?? [];
      return { ...state, fetchedSuggestedBills: suggested, workingSuggestedBills: staged.reduce(withBill, suggested) };
    });
    on(clearSuggestedBills, (state) => ({ ...state, fetchedSuggestedBills: null, workingSuggestedBills: null }));
    on(resetWorkingSuggestedBills, (state) => ({ ...state, workingSuggestedBills: state.fetchedSuggestedBills }));
    on(stageBill, (state, { bill }) => {
      const staged = {
        ...bill,
        id: bill.id ?? uuid(),
        isStaged: true,
        isUserGenerated: bill.isUserGenerated || !bill.id,
      };
      return { ...state, workingSuggestedBills: withBill(state.workingSuggestedBills, staged) };
    });
    on(unstageBill, (state, { id }) => ({
      ...state,
      // What the member typed is no suggestion, so it goes.
      workingSuggestedBills: state.workingSuggestedBills
        ?.filter((bill) => bill.id !== id || !bill.isUserGenerated)
        .map((bill) => (bill.id === id ? { ...bill, isStaged: false } : bill)),
    }));
  }),
);
