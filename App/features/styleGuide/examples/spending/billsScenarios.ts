/*
 * Builds the sets of bills that the bills example offers. `pickBills` reads a short code, in which
 * the first character picks a template from `BILLS` and the rest becomes the id: "D10" is the
 * Internet bill with id "10".
 */
import { BILL_FREQUENCIES } from 'auth-tools/constants/bills';
import type { Bill } from 'auth-tools/types';

const createBill = (name: string, amount: number, next_due_date: string) => ({
  name,
  amount,
  next_due_date,
  frequency: BILL_FREQUENCIES.MONTHLY,
});

/**
 * Keys must stay one character long, as `pickBills` looks only at the first one.
 */
const BILLS = {
  A: createBill('Student loan', 280, '2018-12-01'),
  B: createBill('Auto Loan', 325, '2018-12-13'),
  C: createBill('Utilities', 35, '2018-12-25'),
  D: createBill('Internet', 19, '2019-01-02'),
};

/** "A1 B2": two bills with their ids. */
const pickBills = (bills: string) =>
  bills.split(' ').map((bill) => ({ ...BILLS[bill[0] as keyof typeof BILLS], id: bill.slice(1) }));

export interface BillsScenario {
  predictedBills: Bill[];
  allBills?: Bill[];
}

/**
 * The keys are the titles of the example's cells. An empty list is written as `[]` because
 * splitting an empty text would still give one bill.
 */
export const BILLS_SCENARIOS: Record<string, BillsScenario> = {
  'Simple case (happy path)': { predictedBills: pickBills('A1 A2 A3 B4 C5 C6 C7 D8 D9 D10 D11') },
  'All bills this month have passed': { predictedBills: pickBills('A1 A2 A3 B4 B5 D8 D9 D10 D11') },
  'No bills this month, only next': { predictedBills: pickBills('D8 D9 D10 D11 D12') },
  'No bills next month': { predictedBills: pickBills('A1 A2 A3 B4 C5 C6 C7') },
  'No upcoming bills': { predictedBills: [] },
  'No bills/first-time user': { predictedBills: [], allBills: [] },
};
