/*
 * Registers the changes to bills, from adding them by hand or from suggestions to paying, removing
 * and handing them over. Entries about an existing bill take the member's first one by linkToBill,
 * so that member must have a bill. Additions gather bills in prepare, and a single press in send
 * saves them.
 */
import { withDueDays } from '../../../sandbox/members/bills';
import type { Member } from '../../../sandbox/members/member';
import type { Page } from '../../journey';
import { press } from '../../steps/basics';
import { change } from '../change';
import { choose, enter } from '../fields';

const linkToBill = ({ bills }: Member) => `bill-details?billId=${bills[0].id}`;

/**
 * Serves for suggestions that can be added without typing anything more.
 */
const pickSuggested = async (page: Page, name: RegExp) => {
  await page.getByRole('button', { name }).click();
  await press(page, 'Add');
};

change('a bill is added by hand', {
  link: 'bills',
  // "Add" is pressed twice: first to open the list of suggestions, and at the end to take the new
  // bill into the selection. Nothing is sent until "Save 1 bill".
  prepare: async (page) => {
    await press(page, 'Add');
    await press(page, 'Create a different bill');
    await enter(page, { 'Bill name': 'Piano lessons', Amount: '60' });
    await choose(page, 'Frequency', 'Monthly');
    await page.getByRole('button', { name: /^Next due date/ }).click();
    await press(page, 'Okay');
    await page.getByRole('button', { name: /^Category/ }).click();
    await press(page, 'Entertainment');
    await page.getByRole('radio', { name: 'None' }).click();
    await press(page, 'Save');
    await press(page, 'Add');
  },
  send: 'Save 1 bill',
});

change('two suggested bills are added at once', {
  link: 'bills',
  // The gym goes in as suggested, while the loan gets an amount before its "Add", so pickSuggested
  // doesn't fit it. Two bills chosen make the button read "Save 2 bills"; with one missing, send
  // wouldn't find it.
  prepare: async (page) => {
    await press(page, 'Add');
    await pickSuggested(page, /^Iron Oak Gym/);
    await page.getByRole('button', { name: /^Juniper Student Loan/ }).click();
    await enter(page, { Amount: '210' });
    await press(page, 'Add');
  },
  send: 'Save 2 bills',
});

change('a bill gets another amount', {
  link: linkToBill,
  prepare: async (page) => {
    await press(page, 'Edit');
    await enter(page, { Amount: '75.50' });
  },
  send: 'Save',
});

// The label is the state the bill is in, not the one it gets: pressing "Unpaid" pays it.
change('a bill is paid', { link: linkToBill, send: 'Unpaid' });

change('a bill is not paid after all', {
  // Paid for the due date that comes next, the bill shows "Paid", which send then presses.
  given: ({ bills: [bill] }) => {
    bill.paid_date = withDueDays(bill).next_due_date;
  },
  link: linkToBill,
  send: 'Paid',
});

change('a bill is deleted', {
  link: linkToBill,
  shownAt: 'bills',
  prepare: (page) => press(page, 'Edit'),
  send: async (page) => {
    await press(page, 'Remove bill');
    // The screen and the question both have a button of this name, so the search is confined to
    // the dialog.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Remove bill' }).click();
  },
});

change('a bill is handed over to be negotiated', {
  link: 'billshark-setup',
  prepare: async (page) => {
    await choose(page, 'Your bill provider', 'Cascade Internet');
    await enter(page, { 'Your monthly bill amount': '80' });
    await page.getByRole('button', { name: /^Have Billshark negotiate/ }).click();
    await press(page, "Let's do it");
    await enter(page, { 'Last 4 digits of SSN': '6789' });
  },
  send: 'Continue',
});
