/*
 * Reads the member's bills, the suggested ones and the state of handing a bill to a negotiating
 * service. What has to be computed is memoized, the rest are plain reads. Bills are first expanded
 * into their due dates, and the total still to pay is computed from that expansion, with the same
 * date argument reaching both steps.
 */
import { createSelector } from 'reselect';
import * as actions from '../actions';
import { computeUpcomingBillsTotal, createBillInstances, findBillById } from '../bills';
import { addMonths, type DateInput, firstDayOfMonth, lastDayOfMonth, toDay } from '../days';
import type { IdentityState } from '../reducers';

export const getMyBills = (identity: IdentityState) => identity.myBills.myBills;

/** Suggestions of which the member chooses some; the chosen ones are staged. */
export const getWorkingSuggestedBills = (identity: IdentityState) => identity.myBills.workingSuggestedBills;
/**
 * Null while there are no suggestions to choose from; an empty list when there are some but none
 * is staged.
 */
export const getStagedBills = createSelector(
  [getWorkingSuggestedBills],
  (bills) => bills?.filter((bill) => bill.isStaged) ?? null,
);

const getBillId = (_: IdentityState, { billId }: { billId?: string }) => billId;

/**
 * One selector per user, as each remembers its own bill. `findBillById` gets the bills and the id
 * in the order of the inputs.
 */
export const makeGetBillById = () => createSelector([getMyBills, getBillId], findBillById);

/**
 * For 31 January the upcoming bills run from 1 January to the end of February, while the remaining
 * total stops at 31 January.
 */
const getToday = (_: IdentityState, { date }: { date?: DateInput }) => toDay(date);

/** What is due in the month of a day and in the month after, each due date a bill of its own. */
export const getMyUpcomingBills = createSelector([getMyBills, getToday], (bills, today) =>
  createBillInstances(bills, firstDayOfMonth(today), lastDayOfMonth(addMonths(firstDayOfMonth(today), 1))),
);
/** What is still to pay this month. */
export const getRemainingBillsTotal = createSelector([getMyUpcomingBills, getToday], (bills, today) =>
  computeUpcomingBillsTotal(bills, today, lastDayOfMonth(today)),
);

/**
 * True only for the bill with this id; the deletion of another bill doesn't show here.
 */
export const makeGetIsBillDeleting = () =>
  createSelector(
    [(identity: IdentityState) => identity.requests[actions.deleteBill.NAME].pendingRequests, getBillId],
    (requests, billId) => requests.some((request) => request.billId === billId),
  );

// A service that negotiates bills for the member

export const getBillers = (identity: IdentityState) => identity.bills.billers;
export const getSavingsEstimate = (identity: IdentityState) => identity.bills.savingsEstimate;
export const getAnnualSavings = (identity: IdentityState) => getSavingsEstimate(identity)?.annual_savings;
export const getOneTimeFee = (identity: IdentityState) => getSavingsEstimate(identity)?.one_time_fee;
/**
 * Read as it was delivered, not worked out from the two values above.
 */
export const getAnnualSavingsAfterFee = (identity: IdentityState) =>
  getSavingsEstimate(identity)?.annual_savings_after_fee;
export const isSavingsEstimateRequestPending = (identity: IdentityState) =>
  identity.requests[actions.getSavingsEstimate.NAME].hasPendingRequests;
export const isCreateBillsharkAccountPending = (identity: IdentityState) =>
  identity.requests[actions.createBillsharkAccount.NAME].hasPendingRequests;

/** The bill that the member is handing over. */
export const getBillData = (identity: IdentityState) => identity.temp.bills;
export const getBiller = (identity: IdentityState) => getBillData(identity)?.biller;
export const getBillerName = (identity: IdentityState) => getBillData(identity)?.billerName;
export const getBillAmount = (identity: IdentityState) => getBillData(identity)?.billAmount;
/**
 * Kept beside the bill in `temp`, so without that entry the step reads as undefined, which counts
 * as not done.
 */
export const isExpectedSavingsStepComplete = (identity: IdentityState) =>
  getBillData(identity)?.isExpectedSavingsStepComplete;
export const isHowItWorksStepComplete = (identity: IdentityState) => getBillData(identity)?.isHowItWorksStepComplete;
