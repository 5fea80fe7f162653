/*
 * Drives the bill screens as a member would and checks the outcome both on screen and in the
 * sandbox's own list of bills. The helpers open a screen, start the adding flow on top of it and
 * fill in forms; `addFault` then makes chosen requests fail, stall or lose their answer. A fault
 * must be added before the press that sends its request. The first group covers staging and saving
 * new bills, the second the details, editing and removal of one bill.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchMyBills } from 'auth-tools/actions/bills';
import { getStagedBills } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { ModalBillsFSM } from './flows/ModalBillsFSM';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { AllBills, BillDetails } = ScreenConfigs.Spending;

const SAM = 'sam@quillhaven.test';
/**
 * No copy is made here: the tests that push to or splice this array change what the sandbox holds
 * for the member. An unknown email gives an empty list.
 */
const getBills = (email = SAM) => findMember(email)?.bills ?? [];
/**
 * Looks the bill up afresh on each call, so after a rename only the new name finds it. It throws
 * on a miss, so a wrong name fails here with a clear message.
 */
const findBill = (name: string) => {
  const bill = getBills().find((one) => one.name === name);
  if (!bill) throw new Error(`Sam has no bill ${name}`);
  return bill;
};
const openDetails = (name: string) => app.open(withProps(BillDetails, { billId: findBill(name).id }));

/** A button takes no second press right after the first. */
const pressAgain = async (name: string | RegExp) => {
  await act(untilCalm);
  await app.press(name);
};

/** On the wheel of a picker. */
const pick = async (field: RegExp, option: string) => {
  await app.press(field);
  await act(async () => fireEvent.press(await screen.findByText(option)));
  await app.press('Done');
};

/**
 * Expects the adding screen in front. Each bill made here costs 60 every other month, which the
 * expected sums rely on. It isn't staged yet at the end: the caller still has to press add.
 */
const describeOwnBill = async (name: string) => {
  await app.press(/Create a different bill/);
  await app.type('Bill name', name);
  await app.type('Amount', '60');
  await pick(/^Frequency/, 'Every other month');
  await app.press(/^Next due date/);
  // Pressed without a choice, so the bill takes the day on which the picker opens.
  await app.press('Done');
  await app.press(/^Category/);
  await app.press('Entertainment');
  fireEvent.press(await screen.findByRole('radio', { name: 'None' }));
  // Anchored at both ends, so it can't match a button such as 'Save 2 bills'.
  await app.press(/^save$/i);
};

const startAdding = async (email?: string, from: ScreenConfigRecord = AllBills) => {
  await app.open(from, email);
  await act(untilCalm);
  // The container is asked for only after the screen has settled, so the flow attaches to the one
  // in front. `void` drops what `$start` returns, so `act` doesn't wait for it.
  await act(async () => void ModalBillsFSM.create({ containerId: Navigation.getFrontContainerId() }).$start());
  await app.see(/Pick a suggested bill/);
};

/** Nor can anybody tell whether the bills are there. */
const loseAnswer = async (button: string) => {
  addFault({ match: 'my-bills/v1/bills', disconnect: true, afterwards: true });
  addFault({ match: 'factory/', status: 500, times: 9 });
  await app.press(button);
  await app.see(/some wires were crossed/);
  await act(untilCalm);
  // Drops what is left of the nine failures, so the next save can go through.
  clearFaults();
};

afterEach(clearFaults);

describe('adding bills', () => {
  it('keeps what was staged when the save fails, and saves it once', async () => {
    await startAdding();
    await app.press(/^Iron Oak Gym/);
    await app.press(/^add$/i);
    await describeOwnBill('Piano lessons');
    await app.press(/^add$/i);

    addFault({ match: 'my-bills/v1/bills', status: 500 });
    await app.press('Save 2 bills');
    await app.see(/some wires were crossed/);
    // The delay keeps the second save running long enough for the checks on disabled buttons.
    addFault({ match: 'my-bills/v1/bills', delayMs: 300 });
    await pressAgain('Save 2 bills');
    // Nothing may change under a running save.
    expect(await screen.findByRole('button', { name: /^Juniper Student Loan/ })).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Close' })).toBeDisabled();

    // 39 a month for the gym plus 60 every other month, which is 30 a month, makes 69.
    await app.see(/You just added 2 bills, averaging a total of \$69\/month/);
    await app.press(/^done$/i);
    await app.see('Piano lessons');
    // Amounts are kept in cents, so 60 becomes 6000. Matching an array also checks its length, so
    // a bill saved twice would fail here.
    expect(getBills().filter(({ name }) => /Piano|Iron Oak/.test(name))).toMatchObject([
      { name: 'Iron Oak Gym', amount: 3900, frequency: 'MONTHLY' },
      { name: 'Piano lessons', amount: 6000, frequency: 'EVERY_OTHER_MONTH', category: 'ENTERTAINMENT' },
    ]);
  });

  it('keeps what was staged when the member begins to add bills once more on top', async () => {
    await startAdding('sam+twice@quillhaven.test');
    await app.press(/^Iron Oak Gym/);
    await app.press(/^add$/i);
    // The first flow is still open. The second one offers 'Save 1 bill' at once, so what was
    // staged doesn't belong to a single flow.
    await act(async () => void ModalBillsFSM.create({ containerId: Navigation.getFrontContainerId() }).$start());
    await act(untilCalm);
    await app.press('Save 1 bill');
    await app.see(/You just added 1 bill/);
    await app.press(/^done$/i);
    // Below they find what is left to add.
    await app.see(/^Juniper Student Loan/);
    expect(screen.queryByText(/^Iron Oak Gym/)).toBeNull();
  });

  it('adds each bill once and as it was staged last, though the answer got lost', async () => {
    await startAdding();
    await app.press(/^Juniper Student Loan/);
    await app.type('Amount', '210');
    await app.press(/^add$/i);
    await describeOwnBill('Chess club');
    await app.press(/^add$/i);
    // Sends the student loan at 210 and the chess club at 60. What follows removes the first,
    // raises the second to 70 and stages a third, so the next save has to bring all three changes
    // about.
    await loseAnswer('Save 2 bills');
    await app.press(/^Juniper Student Loan/);
    await app.press('Remove bill');
    await app.press(/^Chess club/);
    await app.type('Amount', '70');
    await app.press(/^add$/i);
    await describeOwnBill('Choir');
    await app.press(/^add$/i);
    await app.press('Save 2 bills');
    await app.see(/You just added 2 bills/);
    expect(screen.queryByText(/some wires were crossed/)).toBeNull();
    // The pattern also matches the student loan, so the list would be too long if the removed bill
    // were still there.
    expect(getBills().filter(({ name }) => /^Ch|Student/.test(name))).toMatchObject([
      { name: 'Chess club', amount: 7000 },
      { name: 'Choir', amount: 6000 },
    ]);
  });

  it('adds the others, too, when the server has kept one before it failed', async () => {
    await startAdding();
    for (const name of ['Fencing', 'Archery', 'Rowing']) {
      await describeOwnBill(name);
      await app.press(/^add$/i);
    }
    const [kept] = getStagedBills(getStore().getState().identity) ?? [];
    // Builds the half-finished state by hand: the sandbox now holds a bill with the id and name of
    // the first staged one, while the fault below fails the request itself.
    getBills().push({ ...findBill('Streamwell'), id: kept.id ?? '', name: kept.name ?? '' });
    addFault({ match: 'my-bills/v1/bills', status: 500 });
    await app.press('Save 3 bills');
    // There is no second press: the app has to recover from the failure within this one save.
    await app.see(/You just added 3 bills/);
    // Three and not four, so the bill that was already there hasn't been added again.
    expect(getBills().filter(({ name }) => /^(Fencing|Archery|Rowing)$/.test(name))).toHaveLength(3);
  });

  it('leaves alone what an earlier form has added, though its answer got lost', async () => {
    await startAdding();
    await describeOwnBill('Pottery');
    await app.press(/^add$/i);
    await loseAnswer('Save 1 bill');
    await app.press('Close');
    await app.press("Yes, I'm done");
    // Without this wait, the next `startAdding` could take the text of the closing screen for its
    // own.
    await waitFor(() => expect(screen.queryByText(/Pick a suggested bill/)).toBeNull());

    await startAdding();
    await describeOwnBill('Yoga');
    await app.press(/^add$/i);
    await app.press('Save 1 bill');
    await app.see(/You just added 1 bill/);
    // The new form counts only its own bill, yet both exist with their amounts unchanged.
    expect([findBill('Pottery'), findBill('Yoga')]).toMatchObject([{ amount: 6000 }, { amount: 6000 }]);
  });

  it('asks before staged bills are dropped, and starts afresh the next time', async () => {
    await startAdding();
    await app.press(/^Fairway Auto Insurance/);
    // This suggestion can't be staged until a frequency is picked.
    expect(screen.getByRole('button', { name: /^add$/i })).toBeDisabled();
    await pick(/^Frequency/, 'Every 6 months');
    await app.press(/^add$/i);
    await app.press('Close');
    await app.see('This will remove the 1 bill you created.');
    await app.press('No, go back');
    await app.press('Close');
    await app.press("Yes, I'm done");
    await waitFor(() => expect(screen.queryByText(/Pick a suggested bill/)).toBeNull());

    await startAdding();
    // The pattern is open at its end, so it would find 'Save 1 bill' if anything were still
    // staged.
    expect(screen.queryByRole('button', { name: /^save/i })).toBeNull();
  });

  it('explains upcoming bills to a member who had none', async () => {
    const email = 'thinfile@quillhaven.test';
    await app.open(AllBills, email);
    await app.press(/add my bills/i);
    await describeOwnBill('Rent');
    await app.press(/^add$/i);
    await app.press('Save 1 bill');
    // After a member's first bills the flow goes on with 'next' instead of closing with 'done'.
    await app.press(/^next$/i);
    await app.press('Skip');
    await app.see('Upcoming bills');
    expect(getBills(email)).toHaveLength(1);
  });

  it('explains them to nobody whose bills have not been read yet', async () => {
    const email = 'sam+link@quillhaven.test';
    // A link leads there from any screen.
    addFault({ match: 'factory/', delayMs: 3000 });
    await startAdding(email, ScreenConfigs.Settings.Settings);
    await app.press(/^Iron Oak Gym/);
    await app.press(/^add$/i);
    await app.press('Save 1 bill');
    // With the replies held back, `AddBillsScreen` has no list to call empty, so it reports the
    // bills as not the first and the flow ends with 'done'.
    await app.press(/^done$/i);
    await waitFor(() => expect(screen.queryByText(/You just added/)).toBeNull());
  });
});

describe('a bill', () => {
  it('is marked as paid for its next due day, and takes back a mark that fails', async () => {
    const bill = findBill('Streamwell');
    await openDetails(bill.name);
    addFault({ match: `bills/${bill.id}`, status: 400 });
    await app.press('Unpaid');
    await app.see(/Something went wrong when trying to update your bill/);
    // Finding 'Unpaid' again shows that the failed mark was taken back. Nothing clears the fault
    // before this press, so the first failure must have used it up.
    await app.press('Unpaid');
    await app.see('Paid');
    await waitFor(() => expect(dayjs(bill.paid_date).isBefore(dayjs(), 'day')).toBe(false));
  });

  it('can be asked again for payments that failed to load', async () => {
    // Enough failures to outlast repeated requests; only `clearFaults` lets the refresh succeed.
    addFault({ match: 'GetFinancialTransactions', status: 400, times: 99 });
    await openDetails('Brightwell Electric');
    await screen.findByRole('button', { name: 'Refresh' });
    expect(screen.queryByText('Payments')).toBeNull();
    clearFaults();
    await app.press('Refresh');
    await app.see('Payments');
  });

  it('keeps an edit that the server refuses, and shows one that it takes', async () => {
    await openDetails('Hilltop Mobile');
    await app.press('Edit');
    await app.type('Bill name', 'Streamwell');
    // Sam already has a bill of that name.
    await app.see("That name's taken. Try something else.");
    await app.type('Bill name', 'Hilltop');
    await app.type('Amount', '51.25');
    // Every month has a 28th, so the choice works whatever the current month is.
    await pick(/^Next due date/, '28');
    addFault({ match: `bills/${findBill('Hilltop Mobile').id}`, status: 500, times: 4 });
    await app.press(/^save$/i);
    await app.see(/some wires were crossed/);
    expect(screen.getByDisplayValue('Hilltop')).toBeTruthy();

    clearFaults();
    // The refused save left the old name in the sandbox, so the bill is still found under it.
    addFault({ match: `bills/${findBill('Hilltop Mobile').id}`, delayMs: 300 });
    await pressAgain(/^save$/i);
    // Nothing may change under a running save.
    expect(await screen.findByRole('button', { name: /^Category/ })).toBeDisabled();
    await app.see('$51.25');
    expect(findBill('Hilltop')).toMatchObject({ amount: 5125, base_due_date: expect.stringMatching(/-28$/) });
  });

  it('lets the member out of its form when it was removed on another phone', async () => {
    await openDetails('Cascade Internet');
    await app.press('Edit');
    await app.type('Amount', '70');
    const bills = getBills();
    // `findBill` returns the very object in the array, so `indexOf` finds it. The store learns of
    // the removal only through the fetch that follows.
    bills.splice(bills.indexOf(findBill('Cascade Internet')), 1);
    await act(async () => void (await getStore().dispatch(fetchMyBills())));
    await app.press(/^save$/i);
    await app.see(/some wires were crossed/);
    await app.press('Cancel');
  });

  it('stays when its removal fails, and leaves with its screen when it is removed', async () => {
    const { id } = findBill('Redstone Auto Finance');
    const remove = async () => {
      await app.press('Edit');
      await app.press('Remove bill');
      await app.see('Are you sure you want to remove this bill?');
      const buttons = screen.getAllByRole('button', { name: 'Remove bill' });
      // The form behind the dialog has a button of the same name; the dialog's own comes last.
      await act(async () => fireEvent.press(buttons[buttons.length - 1]));
    };
    // The list is opened first, so the details have a screen beneath them to go back to.
    await app.open(AllBills);
    await act(async () => {
      await Navigation.push(Navigation.getFrontContainerId() ?? '', withProps(BillDetails, { billId: id }));
    });
    addFault({ match: `bills/${id}`, status: 400 });
    await remove();
    await app.see(/Something went wrong deleting your bill/);
    // The details are still in front, which the second `remove` needs for its press on 'Edit'.
    await app.see(/^Next due/);

    addFault({ match: `bills/${id}`, delayMs: 200 });
    await remove();
    await app.see(/removing this bill/);
    await waitFor(() => expect(screen.queryByText(/removing this bill/)).toBeNull());
    expect(screen.queryByText(/Ruh roh/)).toBeNull();
    expect(getBills().some((bill) => bill.id === id)).toBe(false);
  });
});
