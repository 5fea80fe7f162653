/*
 * Drives the transaction screens (list, details, edit form, manual entry) through a running app
 * and checks them against three things: what is on screen, what the store holds and which requests
 * were sent. The member objects from `findMember` stand for the server's side, so a test can alter
 * a transaction there behind the app's back, or wait for a request to alter it. Faults added with
 * `addFault` make chosen requests fail, stall or lose their answer. What a test changes for Sam
 * can still be there for a later one, so their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getNextTransactionsPage, getTransactions, resetTransactions, setTransactionsFilter } from 'auth-tools/actions';
import { distrustTransactions } from 'auth-tools/distrustTransactions';
import { getTransactionsView, getViewFilter } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { SectionList } from 'react-native';
import { addFault, clearFaults, type Fault } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { pressBack } from 'shell/navigation/member';
import { reports } from 'shell/reports';
import { getStore } from '@/boot/getStore';
import { routeDeepLink } from '@/deeplinks';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { didLoadNetWorthHideTransactionTipSeenAtVar } from './details/useHideTransactionTip';

// Jest lifts this call above the imports, so the navigation modules already load with the mock
// although the call stands below them.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { Transactions, TransactionDetails, EditTransactionDetails, ManualTransaction } = ScreenConfigs.FinancialData;

/** As the server has it: the oldest, which is on no first page. */
const findOldest = (merchantName: string) => {
  // The array runs from newest to oldest, hence the search from its end. What comes back is the
  // server's own object and no copy: tests hold on to it and watch fields such as `isHidden`
  // change once a request has gone through.
  const found = findMember('sam@quillhaven.test')?.money.transactions.findLast(
    (one) => one.merchantName === merchantName,
  );
  // An unknown member and an unknown merchant both end up here, so a test stops at its setup and
  // not at some later expectation.
  if (!found) throw new Error(`Sam has paid nothing to ${merchantName}`);
  return found;
};

/**
 * The container is looked up at the time of the call, so the screen lands on whatever is in front
 * then. `void` drops the result of the navigation, which `act` has no use for.
 */
const push = (config: ScreenConfigRecord) =>
  act(async () => void (await Navigation.push(Navigation.getFrontContainerId() ?? '', config)));
const present = (config: ScreenConfigRecord) =>
  act(async () => void (await Navigation.present(Navigation.getFrontContainerId() ?? '', config)));
const openDetails = (transactionId: string, isLegacy?: boolean) =>
  app.open(withProps(TransactionDetails, { transactionId, isLegacy }));
/**
 * `value` is the state wanted, not a toggle: the event hands it to the switch's handler as it is,
 * whatever the switch shows at the moment.
 */
const flip = async (value: boolean) => {
  const hide = await screen.findByRole('switch');
  await act(async () => fireEvent(hide, 'valueChange', value));
};
/**
 * `button` tells how far the choice reaches: tests pass /apply to all/ for every transaction of
 * the place, or a pattern for the single one.
 */
const pickCategory = async (name: string, button: RegExp) => {
  await app.press(/^Category/);
  fireEvent.press(await screen.findByRole('radio', { name }));
  await app.press(button);
};
/**
 * The Place field stands for the whole form. The query has to be one that returns null, since a
 * `getBy` query throws when the field is gone. It also passes at once if no form was open.
 */
const untilFormClosed = () => waitFor(() => expect(screen.queryByLabelText('Place')).toBeNull());

// Some faults are set to last 99 times or without end, and would otherwise reach into the tests
// that follow.
afterEach(clearFaults);

/**
 * Nothing is laid out in a test, so scrolling would not reach an end; the handler is called
 * directly. It is looked up anew on each call, because a render may have replaced it.
 */
const reachEnd = () => act(async () => void screen.UNSAFE_getByType(SectionList).props.onEndReached());

describe('the list', () => {
  it('shows what a link names, whatever the member has chosen there since', async () => {
    await app.open(ScreenConfigs.Settings.Settings);
    const follow = () => act(async () => void routeDeepLink('quillhaven-app://open/transactions?category=HOUSING'));
    await follow();
    await app.see('$1,420 on rent/mortgage');
    fireEvent.press(await screen.findByRole('checkbox', { name: 'Health' }));
    await app.see(/on health/);
    await follow();
    await app.see('$1,420 on rent/mortgage');
    // A single press back has to arrive at the settings, which it would not if the second link had
    // stacked another list on the first.
    await act(async () => void pressBack('phone'));
    await app.see('Basic info');
  });

  it('shows a category until the member leaves, and keeps its total when the store starts over', async () => {
    await app.open(withProps(Transactions, { category: 'HOUSING' }));
    await app.see('$1,420 on rent/mortgage');
    // The mortgage is paid on the 1st.
    await app.see(dayjs().subtract(1, 'month').date(1).format('MMM D, YYYY'));
    await act(async () => void getStore().dispatch(resetTransactions()));
    await app.see('$1,420 on rent/mortgage');

    // Replacing the root takes the list away without a press back, and its category has to leave
    // the store's filter on this way too.
    await act(async () => void (await Navigation.setSingleRoot([ManualTransaction])));
    expect(getViewFilter(getStore().getState().identity)).toEqual({});
  });

  it('tells once how long the member waited, however many categories they look at', async () => {
    // Emptied in place: the array is shared with the module that fills it, so a new one would stay
    // empty.
    reports.length = 0;
    await app.open(Transactions);
    await app.see('Most recent transactions');
    for (const name of ['Groceries', 'Health']) {
      fireEvent.press(screen.getByRole('checkbox', { name }));
      await app.see(new RegExp(`on ${name}$`, 'i'));
      // Settles each category before the next is pressed, so that a second report has time to turn
      // up and be counted.
      await act(untilCalm);
    }
    // Three views have been shown by now (everything, Groceries, Health), yet one report is
    // expected.
    const waits = reports.filter(({ values: [name] }) => name === 'Perf.ScreenTimeToInteractive:FERNLEDGER');
    expect(waits).toHaveLength(1);
  });

  it('has a member try again who got none', async () => {
    // The high count keeps the fault in force if the app tries again by itself; only `clearFaults`
    // lets the press on Refresh succeed.
    addFault({ match: 'GetFinancialTransactions', disconnect: true, times: 99 });
    await app.open(withProps(Transactions, { category: 'TRAVEL' }));
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see(/on travel$/);
  });

  it('asks once for a page that does not come, and again when the member wants it', async () => {
    await app.open(Transactions);
    await app.see('Most recent transactions');
    // Added once the first page is on screen, so that only the page after it fails.
    addFault({ match: 'GetFinancialTransactions', status: 400, times: 99 });
    await reachEnd();
    await app.see(/Oops, something went wrong/);
    // Taken after the error shows, so it includes the first page and the failed tries. Reaching
    // the end once more must leave it as it is.
    const { length: tries } = app.sent('GetFinancialTransactions');
    await reachEnd();
    expect(app.sent('GetFinancialTransactions')).toHaveLength(tries);
    clearFaults();
    await app.press('Refresh');
    await waitFor(() => expect(screen.queryByText(/Oops, something went wrong/)).toBeNull());
  });

  it('goes on by itself for a member who waits at its end', async () => {
    await app.open(Transactions);
    await app.see('Most recent transactions');
    await act(untilCalm);
    // Counts the rows of the store's view, not the rendered ones, as a list may render only some
    // of its rows. Each page adds 50: from a start of 50, say, the test goes through 100, 150 and
    // 200.
    const countRows = () => getTransactionsView(getStore().getState().identity).length;
    const count = countRows();

    await app.setOffline(true);
    await reachEnd();
    expect(countRows()).toBe(count);
    await app.setOffline(false);
    // The end is not reached again after the connection is back: the earlier request for a page
    // has to be remembered and carried out.
    await waitFor(() => expect(countRows()).toBe(count + 50));

    // The delay keeps a request for another filter under way while the end is reached. The count
    // stands still at first, and the page must still follow without another scroll.
    addFault({ match: 'GetFinancialTransactions', delayMs: 300 });
    act(() => void getStore().dispatch(getTransactions({ filter: { merchantName: 'Streamwell' }, limit: 50 })));
    await reachEnd();
    expect(countRows()).toBe(count + 50);
    await waitFor(() => expect(countRows()).toBe(count + 100));

    // Read again, the list begins with a new payment and ends one row earlier.
    const { transactions } = findMember('sam@quillhaven.test')?.money ?? {};
    // The copy needs an id of its own, or it would pass for the payment it was copied from.
    transactions?.unshift({ ...transactions[0], id: 'new' });
    act(() => void getStore().dispatch(distrustTransactions()));
    await reachEnd();
    await waitFor(() => expect(countRows()).toBe(count + 150));
  });

  it('opens for a member of whose accounts one has a detail that the server cannot read', async () => {
    const email = 'sam+detail@quillhaven.test';
    const [account] = findMember(email)?.money.accounts ?? [];
    // `Object.assign` would run a getter on the spot and fail right here. A function is merely
    // copied, and throws when something calls it.
    const mask = () => {
      throw new Error('Unreadable');
    };
    Object.assign(account, { mask });
    await app.open(Transactions, email);
    await app.see(/on everything$/);
    expect(await screen.findAllByText('Corner Pantry')).not.toHaveLength(0);
  });

  it('shows everything for a category that is none', async () => {
    await app.open(withProps(Transactions, { category: 'EVERYTHING_ELSE' }));
    await app.see(/on everything$/);
  });

  it('keeps the transfers on screen while more are loaded', async () => {
    await app.open(withProps(Transactions, { category: 'TRANSFERS' }));
    await screen.findAllByText('Transfer to savings');
    addFault({ match: 'GetFinancialTransactions', delayMs: 300 });
    // Both dispatches share one `act`, and the answer takes 300 ms, so the next line looks at the
    // screen while the store has started over and the page is still on its way.
    act(() => {
      getStore().dispatch(resetTransactions());
      getStore().dispatch(getNextTransactionsPage());
    });
    expect(screen.getAllByText('Transfer to savings').length).toBeGreaterThan(0);
    // Waits for the delayed page, so that it does not arrive during the next test.
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  });
});

describe('the details', () => {
  it('ask before the first hiding only, and take back one that fails', async () => {
    const transaction = findOldest('Streamwell');
    await openDetails(transaction.id);
    await flip(true);
    await app.press('Cancel');
    expect(screen.getByRole('switch')).not.toBeChecked();

    // No question is answered this time: having been asked once is enough, even though the answer
    // was to cancel.
    await flip(true);
    await waitFor(() => expect(transaction.isHidden).toBe(true));

    addFault({ match: 'UpdateFinancialTransactionVisibility', status: 400 });
    await flip(false);
    // The server refused to show the transaction again, so the switch has to return to hidden,
    // which is its checked state.
    await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  });

  it('fetch their transaction again after a failure, and when the store drops it', async () => {
    // The request itself succeeds with status 200 and the refusal sits in the body's `errors`, so
    // this covers a failure that the HTTP status does not reveal.
    const refusal = { errors: [{ message: 'no', extensions: { response: { status: 422 } } }] };
    addFault({ match: 'GetFinancialTransactionById', status: 200, body: refusal, times: 9 });
    await openDetails(findOldest('Hilltop Mobile').id);
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see('HILLTOP MOBILE');

    await push(withProps(TransactionDetails, { transactionId: findOldest('Cascade Internet').id }));
    await app.see('CASCADE INTERNET');
    // Two details screens are open, one above the other, and the reset takes the data from both.
    // The one in front has to fetch its transaction again, and so has the one underneath, which is
    // checked after going back.
    await act(async () => void getStore().dispatch(resetTransactions()));
    await app.see('CASCADE INTERNET');
    await app.press('Back');
    await app.see('HILLTOP MOBILE');
  });

  it('save a change although the session has run out', async () => {
    const transaction = findOldest('Hilltop Mobile');
    await openDetails(transaction.id);
    // Without `afterwards` the failed request changes nothing on the server, so `isHidden` can
    // become true only through another try.
    addFault({ match: 'UpdateFinancialTransactionVisibility', status: 401 });
    await flip(true);
    await waitFor(() => expect(transaction.isHidden).toBe(true));
    await app.see('HILLTOP MOBILE');
  });

  it('show what the server has when nobody knows how a change has ended, and so does their form', async () => {
    const transaction = findOldest('Cascade Internet');
    await openDetails(transaction.id);
    await app.see('CASCADE INTERNET');
    // Amounts are in cents, so this reads as 43.21. The app has not been told of it: the figure
    // can appear only if the transaction is read again after the lost answers, and the form has to
    // start from that reading as well.
    transaction.amount = 4321;
    addFault({ match: 'UpdateFinancialTransactionVisibility', disconnect: true, times: 4 });
    await flip(true);
    await screen.findAllByText(/43\.21/);
    await app.press('Edit');
    expect(await app.find('Amount')).toHaveDisplayValue(/43\.21/);
  });

  it('leave the list underneath at its category', async () => {
    await app.open(withProps(Transactions, { category: 'HOUSING' }));
    // Called with a value it sets the flag; called without one, as in the last test, it reads it.
    act(() => void didLoadNetWorthHideTransactionTipSeenAtVar(false));
    fireEvent.press((await screen.findAllByRole('button', { name: /^Juniper Home Mortgage/ }))[0]);
    await screen.findByRole('switch');
    await app.press('Back');
    await app.see(/on rent\/mortgage$/);
  });

  it('can be read through GraphQL', async () => {
    const transaction = findOldest('Osprey Design Co. payroll');
    // Passes `false` where the other tests leave `isLegacy` undefined, which is what selects the
    // other way of reading here.
    await openDetails(transaction.id, false);
    expect(await screen.findAllByText('+$2,680.00')).toHaveLength(2);
    await app.see('Received');
    await flip(true);
    await waitFor(() => expect(transaction.isHidden).toBe(true));
  });
});

describe('editing', () => {
  it('sends only the rule for a whole place, and the next edit keeps its category', async () => {
    const transaction = findOldest('Iron Oak Gym');
    await openDetails(transaction.id);
    await app.press('Edit');
    await pickCategory('Fees', /apply to all/i);
    await app.press(/^save$/i);
    await untilFormClosed();
    // The rule for the whole place covers this transaction too, so no request for the single one
    // may go out.
    expect(app.sent('UpdateFinancialTransaction')).toEqual([]);

    // The details are read anew.
    await act(untilCalm);
    await app.press('Edit');
    await app.find('Category, Fees');
    // A amount that catches careless conversion: 0.29 * 100 is 28.999999999999996 in floating
    // point, so cutting off the decimals would save 28 cents where 29 are expected.
    await app.type('Amount', '0.29');
    await app.press(/^save$/i);
    await untilFormClosed();
    expect(transaction).toMatchObject({ amount: 29, category: 'FEES' });
  });

  it('has both months summed anew when a transaction moves from one to the other', async () => {
    const transaction = findOldest('Juniper Home Mortgage');
    // Read before the edit, because `transaction` is the live object and its date changes on
    // saving. The first seven characters are the year and month, such as 2024-03.
    const monthBefore = transaction.date.slice(0, 7);
    await openDetails(transaction.id);
    await app.press('Edit');
    await app.press(/^Date/);
    await act(async () => fireEvent.press(screen.getByText(dayjs(monthBefore).add(1, 'month').format('MMMM'))));
    await app.press('Done');
    await app.press(/^save$/i);
    await untilFormClosed();
    const months = [monthBefore, transaction.date.slice(0, 7)];
    // Makes sure that the date really moved to another month; otherwise the comparison below could
    // pass with the same month twice.
    expect(new Set(months).size).toBe(2);
    const sums = app.sent('GetFinancialTransactionsSpendingByMonth').map(({ variables }) => variables);
    // For arrays the match includes length and order: exactly two requests, the month left behind
    // first. A move from 2024-03 to 2024-04 gives 2024-03-01 and then 2024-04-01.
    expect(sums).toMatchObject(months.map((month) => ({ dateInTargetStartMonth: `${month}-01` })));
  });

  it('stays open when the server refuses, and asks before changes are lost', async () => {
    await openDetails(findOldest('Cascade Internet').id);
    await app.press('Edit');
    await app.type('Place', 'Cascade Fiber');
    await pickCategory('Fees', /apply to all/i);
    addFault({ match: 'UpdateFinancialTransaction', status: 400 });
    await app.press(/^save$/i);
    await app.see(/Something went wrong with editing/);
    // The edit consists of two requests here. When the one for the transaction fails, the rule for
    // the merchant must not be sent, or half of the edit would be saved.
    expect(app.sent('UpdateFinancialMerchantTransactionCategory')).toEqual([]);
    expect(screen.getByDisplayValue('Cascade Fiber')).toBeTruthy();

    await app.press('Cancel');
    await app.press('Yes, continue');
    await untilFormClosed();
  });

  it('saves what the form says, though an earlier try was saved without an answer', async () => {
    const transaction = findOldest('Hilltop Mobile');
    await openDetails(transaction.id);
    await app.press('Edit');
    await app.type('Place', 'Valley Mobile');
    // `afterwards` lets the server save before the connection drops, so the app sees a failure
    // although the new name is stored.
    addFault({ match: 'UpdateFinancialTransaction', disconnect: true, afterwards: true, times: 4 });
    await app.press(/^save$/i);
    await app.see(/Something went wrong with editing/);
    await act(untilCalm);
    expect(transaction.merchantName).toBe('Valley Mobile');
    expect(screen.getByRole('button', { name: /^save$/i })).toBeEnabled();
    // This is the name the form opened with. Compared with that start nothing has changed, yet the
    // server now holds the other name, so the save has to be sent all the same.
    await app.type('Place', 'Hilltop Mobile');
    await app.press(/^save$/i);
    await untilFormClosed();
    expect(transaction.merchantName).toBe('Hilltop Mobile');
  });

  it('deletes a manual transaction and goes back past its details', async () => {
    // `Object.assign` returns its target, so the server's own transaction is marked as added by
    // hand, and not a copy of it.
    const transaction = Object.assign(findOldest('Brightwell Electric'), { description: 'MANUALLY_ADDED' });
    await app.open(Transactions);
    await push(withProps(TransactionDetails, { transactionId: transaction.id }));
    await app.press('Edit');
    await app.press('Delete transaction');
    await app.press('Yes, delete it');
    await app.see('Most recent transactions');
    // The search now has to come upon another payment to the same merchant; it would throw if the
    // deleted one had been the last.
    expect(findOldest('Brightwell Electric').id).not.toBe(transaction.id);
  });

  it('asks before the back key loses changes, also when a link opened it', async () => {
    const edit = withProps(EditTransactionDetails, { transactionId: findOldest('Cascade Internet').id });
    await app.open(Transactions);
    await push(edit);
    await app.find('Place');
    // Nothing has been typed yet, so the form has to close without a question.
    act(() => void pressBack('phone'));
    await untilFormClosed();

    await push(edit);
    await app.type('Place', 'Cascade Fiber');
    act(() => void pressBack('phone'));
    await app.press('No, go back');
    expect(screen.getByDisplayValue('Cascade Fiber')).toBeTruthy();
    act(() => void pressBack('phone'));
    await app.press('Yes, continue');
    await untilFormClosed();
  });

  it('can be left when a link opened it without a transaction', async () => {
    await app.open(Transactions);
    // Pushed without `withProps`, so the screen gets no `transactionId`.
    await push(EditTransactionDetails);
    await app.see(/Ruh roh/);
    await app.press('Cancel');
    await app.see('Most recent transactions');
  });
});

describe('adding a transaction whose answer got lost', () => {
  const isThere =
    (place: string) =>
    ({ merchantName }: { merchantName: string }) =>
      merchantName === place;
  // Compares the exact name and returns all matches, so a transaction that was added twice shows
  // up in the length.
  const findAdded = (place: string) => findMember('sam@quillhaven.test')?.money.transactions.filter(isThere(place));

  const fillIn = async (place: string, amount: string) => {
    await app.press(/^Date/);
    // Confirms the date the picker offers; none is chosen.
    await app.press('Done');
    await app.type('Amount', amount);
    await app.type('Place', place);
    await app.press(/^Type/);
    await act(async () => fireEvent.press(await screen.findByText('I spent it')));
    await app.press('Done');
    await pickCategory('Shopping', /transaction/i);
  };
  /** Nor can anybody tell whether it is there. */
  const loseAnswer = async (fault: Fault = { afterwards: true }) => {
    // The default saves the transaction and then loses the answer. Passing `{}` replaces that
    // default, so the request is lost before anything is saved. The spread comes last so that a
    // test's own fields win.
    addFault({ match: 'CreateFinancialTransaction', disconnect: true, ...fault });
    // Reading fails as well, without end, so the app cannot find out by itself whether the
    // transaction was saved.
    addFault({ match: 'GetFinancialTransactions', disconnect: true, times: Infinity });
    await app.press('Save');
    await app.see(/Something went wrong with creating this transaction/);
    await act(untilCalm);
  };
  /** Before the app has read by itself what is there. */
  const saveNext = async () => {
    // Cleared right before the press, so the app has to settle what became of the first try as
    // part of this save.
    clearFaults();
    await app.press('Save');
    await app.see('Transaction added.');
  };

  beforeEach(async () => {
    await app.open(ScreenConfigs.Settings.Settings);
    // What a list shows members add again on purpose.
    act(() => void getStore().dispatch(setTransactionsFilter({})));
    await present(ManualTransaction);
  });

  it('corrects it when the member tries again with another amount', async () => {
    await fillIn('Flea market', '$4.50');
    await loseAnswer();
    await app.type('Amount', '$5.40');
    await saveNext();
    // One entry in the pattern means exactly one transaction: the saved $4.50 has become 540
    // cents, with no second one beside it.
    expect(findAdded('Flea market')).toMatchObject([{ amount: 540 }]);
  });

  it('adds one that never arrived, though the member has another just like it', async () => {
    await fillIn('Flea market', '$5.40');
    await loseAnswer({});
    await saveNext();
    // One of the two is the $5.40 that the test before has left with Sam, so this test relies on
    // that one having run. An equal transaction that was already there must not be taken for the
    // lost one.
    expect(findAdded('Flea market')).toHaveLength(2);
  });

  it('adds it once when the member leaves the form and begins anew', async () => {
    await fillIn('Car boot sale', '$7.00');
    await loseAnswer();
    await app.press('Close');
    await untilFormClosed();
    await present(ManualTransaction);
    await fillIn('Car boot sale', '$7.00');
    await saveNext();
    // The form is a new one, so what is known of the lost try has to outlive the form it came
    // from.
    expect(findAdded('Car boot sale')).toHaveLength(1);
  });

  it('leaves it alone when the member then adds another one', async () => {
    await fillIn('Book fair', '$3.00');
    await loseAnswer();
    await app.press('Close');
    await untilFormClosed();
    await present(ManualTransaction);
    await fillIn('Bake sale', '$2.00');
    await saveNext();
    // A different place and amount make it a new transaction: the lost one keeps its 300 cents and
    // is not turned into the second.
    expect([findAdded('Book fair'), findAdded('Bake sale')]).toMatchObject([[{ amount: 300 }], [{ amount: 200 }]]);
  });
});

it('forgets at a sign-out that the member’s tip was loaded', async () => {
  await openDetails(findOldest('Streamwell').id);
  await screen.findByRole('switch');
  // Shows that the flag was set, without which the last expectation would prove nothing. Opening
  // the app for another member is what signs the first one out.
  expect(didLoadNetWorthHideTransactionTipSeenAtVar()).toBe(true);
  await app.open(Transactions, 'thinfile@quillhaven.test');
  await app.see(/link your accounts to see/i);
  expect(didLoadNetWorthHideTransactionTipSeenAtVar()).toBe(false);
});
