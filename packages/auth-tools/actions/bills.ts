/*
 * Makes the requests for two kinds of bills: those negotiated for the member by a partner, and the
 * member's own list. Amounts in the list are dollars in the app and are turned into cents by
 * `inCents` just before they are sent. Creating bills and ordering a negotiation go through
 * `sendOnce`, with a `look` that finds out what an earlier try has left behind. Changes to a
 * stored bill start from the copy in the store, so the list must have been loaded before.
 */
import isEqual from 'fast-deep-equal';
import { readText } from '@/boot/readPath';
import type { ValueOf } from '@/constants/ValueOf';
import type { ServerRequest } from '@/sdk/http';
import { expectMember } from '@/sdk/session';
import type { RootState } from '@/store/state';
import { findBillById } from '../bills';
import { BILL_FACTS } from '../constants';
import {
  createAction,
  createAsyncAction,
  createQuestion,
  type RequestOptions,
  sendOnce,
  throwUnlessGone,
} from '../core';
import { type Day, toDay } from '../days';
import { toCents } from '../money';
import type { Bill, Biller } from '../types';

interface Call {
  serverRequest?: ServerRequest;
}

// Bills that are negotiated for the member. Amounts are dollars, also on their way.

type NegotiationCall = Call & { clientId?: string };

/**
 * Used whenever a caller names no client of its own.
 */
const CLIENT_ID = 'my-quillhaven';

export const getBillers = createQuestion(
  'getBillers',
  ({ serverRequest, clientId = CLIENT_ID }: NegotiationCall = {}) => ({
    makeRequest: (_state, { BillsServicesSDK }) => BillsServicesSDK.getBillers({ client_id: clientId }, serverRequest),
  }),
);

export const getSavingsEstimate = createQuestion(
  'getSavingsEstimate',
  ({
    serverRequest,
    clientId = CLIENT_ID,
    billerId,
    billAmount = 0,
  }: NegotiationCall & { billerId?: Biller['id']; billAmount?: number } = {}) => ({
    // Without an amount the estimate is asked for 0, while a missing biller is passed on as
    // undefined.
    makeRequest: (_state, { BillsServicesSDK }) =>
      BillsServicesSDK.getSavingsEstimate(
        { client_id: clientId, biller_id: billerId, bill_amount: billAmount },
        serverRequest,
      ),
  }),
);
export const resetSavingsEstimate = createAction('resetSavingsEstimate');

export interface NegotiationAccount extends NegotiationCall {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  billPhoneNumber?: string;
  dateOfBirth?: string;
  addressLineOne: string;
  addressLineTwo?: string;
  city: string;
  addressState: string;
  postalCode: string;
  lastFourSSN?: string;
  billerId: Biller['id'];
  billAmount: number;
  billPin?: string;
}

/** Has a bill negotiated on the member's behalf. Only the place goes into meta, nothing that names the member. */
export const createBillsharkAccount = createAsyncAction(
  'createBillsharkAccount',
  ({ serverRequest, clientId = CLIENT_ID, ...account }: NegotiationAccount) => ({
    makeRequest: (_state, { apolloClient, BillsServicesSDK }) => {
      // Gives an empty record instead of the partner's reply, so that `send` and `look` have the
      // same result.
      const send = async () => {
        await BillsServicesSDK.createAccount(
          {
            client_id: clientId,
            first_name: account.firstName,
            last_name: account.lastName,
            email: account.email,
            phone_number: account.phoneNumber,
            bill_phone_number: account.billPhoneNumber,
            date_of_birth: account.dateOfBirth,
            address_line_one: account.addressLineOne,
            address_line_two: account.addressLineTwo,
            city: account.city,
            state: account.addressState,
            postal_code: account.postalCode,
            last_four_ssn: account.lastFourSSN,
            biller_id: account.billerId,
            bill_amount: account.billAmount,
            bill_pin: account.billPin,
          },
          serverRequest,
        );
        return {};
      };
      // The biller's id alone stands for the order, so the personal details don't become part of
      // what is compared.
      return sendOnce(apolloClient, {
        kind: 'negotiation',
        values: account.billerId,
        send,
        // The partner only tells by refusing a second one.
        look: () =>
          send().catch((failure) => {
            // A refusal as a duplicate proves that the earlier order arrived, and counts as
            // success. If none had arrived, this call places the order itself. Other failures are
            // passed on.
            if (readText(failure, 'data.error.type') !== 'DuplicationError') throw failure;
            return {};
          }),
      });
    },
    meta: { city: account.city, addressState: account.addressState, postalCode: account.postalCode },
  }),
);

export const getBills = createQuestion('getBills', ({ serverRequest, clientId = CLIENT_ID }: NegotiationCall = {}) => ({
  makeRequest: (_state, { BillsServicesSDK }) => BillsServicesSDK.getBills({ client_id: clientId }, serverRequest),
}));

// The member's own list of bills

type BillFact = ValueOf<typeof BILL_FACTS>;

/**
 * Serves both as the definition of the two questions below and, called directly, as the way in
 * which `createBills` looks for saved bills.
 */
const askFor = (fact: BillFact) => ({
  /** Amounts are cents, as in all replies about these bills. */
  makeRequest: async (_state: RootState, { FactorySDK }: RequestOptions) => {
    // The service gets the member's day from the app.
    const reply = await FactorySDK.evaluateFactsV1({ facts: [fact], parameters: { user_current_date: toDay() } });
    // A fact can fail inside a reply that is otherwise fine; throwing makes it a failed request
    // like any other.
    if (reply.errors?.[fact]) throw new Error(reply.errors[fact]);
    return reply;
  },
});

export const fetchMyBills = createQuestion('fetchMyBills', () => askFor(BILL_FACTS.MY_BILLS));
export const fetchSuggestedBills = createQuestion('fetchSuggestedBills', () => askFor(BILL_FACTS.SUGGESTED_BILLS));

export const clearSuggestedBills = createAction('clearSuggestedBills');
export const resetWorkingSuggestedBills = createAction('resetWorkingSuggestedBills');
export const stageBill = createAction('stageBill', (bill: Bill) => ({ bill }));
export const unstageBill = createAction('unstageBill', (id: string) => ({ id }));

/**
 * An amount of 0 or none at all leaves the bill as it is, so a missing amount doesn't become a
 * number. Bills that are already in cents must not pass through here: 50 dollars become 5000, and
 * a second time 500000.
 */
const inCents = <AnyBill extends Bill>(bill: AnyBill): AnyBill =>
  bill.amount ? { ...bill, amount: toCents(bill.amount) } : bill;

const withoutId = ({ id, ...bill }: Bill) => bill;

/**
 * Sends the bills in one request at first. If an earlier try has been saved in part or differs
 * from what is wanted now, `complete` brings the saved bills in line one by one.
 */
export const createBills = createAsyncAction(
  'createBills',
  ({ bills, form, serverRequest }: Call & { bills: readonly Bill[]; form?: string }) => ({
    makeRequest: async (state, options) => {
      const { apolloClient, MyBillsSDK } = options;
      // Taken before the first request, then checked again ahead of each write in `complete`,
      // since the member may change while it waits.
      const checkMember = expectMember();
      const create = (some: readonly Bill[]) => MyBillsSDK.createBills({ bills: some.map(inCents) }, serverRequest);

      /** Since they were sent the member may have changed a bill, taken one back, and staged others. */
      const complete = async (found: readonly Bill[]) => {
        // The id is tried first and the name second, because a bill that was described again has a
        // new id. The result has one entry for each wanted bill, undefined where nothing was
        // saved.
        const there = bills.map((bill) => findBillById(found, bill.id) ?? found.find(({ name }) => name === bill.name));
        for (const one of found) {
          // Saved bills that match a wanted one are kept; the rest were taken back by the member
          // and are deleted. With Rent and Phone saved, and Rent and Gym wanted, Phone is deleted,
          // Rent updated and Gym created.
          if (there.includes(one)) continue;
          checkMember();
          await MyBillsSDK.deleteBill({ billId: one.id ?? '' }, serverRequest).catch(throwUnlessGone);
        }
        const saved: Bill[] = [];
        // One after the other, so the results stand in the order of `bills` and a failure stops
        // the remaining writes.
        for (const [index, bill] of bills.entries()) {
          // The saved bill's id replaces the one from the form, as the service knows the bill by
          // that.
          const id = there[index]?.id;
          checkMember();
          saved.push(
            ...(id ? [await MyBillsSDK.updateBill({ bill: inCents({ ...bill, id }) })] : await create([bill])),
          );
        }
        return saved;
      };

      return sendOnce(apolloClient, {
        kind: 'bills',
        form,
        values: bills,
        // A bill of the member's own gets an id each time that it is described.
        isSame: (tried, values) => isEqual(tried.map(withoutId), values.map(withoutId)),
        send: () => create(bills),
        // Counts just the bills whose ids occur in one of the tries. Without this filter,
        // `complete` would delete the other bills of the member as not wanted.
        look: async (tried) => {
          const { facts } = await askFor(BILL_FACTS.MY_BILLS).makeRequest(state, options);
          const found = facts?.[BILL_FACTS.MY_BILLS]?.filter(({ id }) => findBillById(tried.flat(), id));
          // An empty list would be truthy, so nothing found is given as undefined.
          return found?.length ? found : undefined;
        },
        // Compares numbers, not contents: one saved bill of two wanted is not whole.
        isWhole: (found) => found.length === bills.length,
        correct: complete,
      });
    },
  }),
);

/**
 * A bill that is already gone counts as deleted, so repeating the action does no harm.
 */
export const deleteBill = createAsyncAction('deleteBill', ({ billId, serverRequest }: Call & { billId: string }) => ({
  makeRequest: (_state, { MyBillsSDK }) => MyBillsSDK.deleteBill({ billId }, serverRequest).catch(throwUnlessGone),
  meta: { billId },
}));

/**
 * Expects the complete bill with its id and amount in dollars; to change one field of a stored
 * bill, use the two actions at the end.
 */
export const updateBill = createAsyncAction(
  'updateBill',
  ({ bill, serverRequest }: Call & { bill: Bill & { id: string } }) => ({
    makeRequest: (_state, { MyBillsSDK }) => MyBillsSDK.updateBill({ bill: inCents(bill) }, serverRequest),
  }),
);

/** The service takes whole bills only. */
const changeStoredBill = (
  { identity }: RootState,
  { MyBillsSDK }: RequestOptions,
  billId: string,
  change: Bill,
  serverRequest?: ServerRequest,
) => {
  // Reads the store at the time of the request. A bill that isn't there is an error, since there
  // would be nothing to complete the change with.
  const bill = findBillById(identity.myBills.myBills, billId);
  if (!bill) throw new Error('There is no such bill');
  // The change goes over the stored fields and the id comes last, so a change can't redirect the
  // update to another bill. The stored amount has to be in dollars, as it is converted here.
  return MyBillsSDK.updateBill({ bill: inCents({ ...bill, ...change, id: billId }) }, serverRequest);
};

interface CategoryChange {
  billId: string;
  newCategory: string;
  newSubcategory?: string | null;
  /**
   * The previous values are not sent to the service; they travel in meta, where listeners can find
   * what was there before.
   */
  previousCategory?: string | null;
  previousSubcategory?: string | null;
}

export const changeBillCategory = createAsyncAction(
  'changeBillCategory',
  ({ serverRequest, ...change }: Call & CategoryChange) => ({
    // Being async, it turns the error for an unknown bill into a rejected promise.
    makeRequest: async (state, options) => {
      // Without a new subcategory the field is set to undefined, which overrides the stored one:
      // the old subcategory doesn't survive a change of category.
      const { billId, newCategory: category, newSubcategory: subcategory } = change;
      return changeStoredBill(state, options, billId, { category, subcategory }, serverRequest);
    },
    meta: change,
  }),
);

interface PaidDateChange {
  billId: string;
  /** Null when the bill isn't paid after all. */
  newPaidDate: Day | null;
  previousPaidDate?: Day | null;
}

export const setBillPaidDate = createAsyncAction(
  'setBillPaidDate',
  ({ serverRequest, ...change }: Call & PaidDateChange) => ({
    // A null date is passed on as null and so replaces the stored date, where leaving the field
    // out would keep it.
    makeRequest: async (state, options) =>
      changeStoredBill(state, options, change.billId, { paid_date: change.newPaidDate }, serverRequest),
    meta: change,
  }),
);
