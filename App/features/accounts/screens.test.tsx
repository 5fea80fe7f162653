/*
 * Drives the account pages through the running app, with a sandbox in the server's place. A test
 * opens a page, acts on it by the labels a member sees, and then compares what is on screen, which
 * operations were sent and what the sandbox's own records hold. Faults are set just before the
 * press that should meet them, and they tell a refused request from one whose answer was lost
 * after it took effect. Several tests press the same button twice, since a second attempt must
 * finish the work without doing any of it again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readYodleeProfile } from 'auth-tools/actions';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { ACCOUNT_KINDS, createAccount } from 'sandbox/members/money';
import { Navigation } from 'shell/navigation';
import { pressBack } from 'shell/navigation/member';
import { getStore } from '@/boot/getStore';
import { modal } from '@/fsm/base';
import { getApolloClient } from '@/graphql/client';
import { GetMyWalletCardsDocument } from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { BaseUpdateFinancialAccountFSM } from './flows/BaseUpdateFinancialAccountFSM';
import { userFinancialAccountFormDataVar } from './flows/userFinancialAccountFormDataVar';

// Jest lifts this call above the imports, so the modules loaded there already get the mocked
// motion.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { Details, SelfReportedFinancialAccountDetails } = ScreenConfigs.FinancialData;
/**
 * Serves both to aim a fault at the operation and to look up what was sent, so it has to be the
 * operation's exact name.
 */
const EDIT = 'EditUserFinancialAccountUpdateFinancialAccountScreen';
/**
 * Compared as a whole with the text of a toast, so a change of wording in the app has to be made
 * here too.
 */
const TRY_AGAIN = 'Oops, something went wrong. Please try again.';
/**
 * The way GraphQL refuses: the HTTP request itself succeeds with 200 and the error is in the body.
 * A dropped connection takes another path, which is why tests use both.
 */
const REFUSAL = { status: 200, body: { errors: [{ message: 'Refused' }] } };

/**
 * Looks the member up on each call and throws when there is none, so a wrong address fails here
 * and not later on an undefined value.
 */
const sam = () => {
  const member = findMember('sam@quillhaven.test');
  if (!member) throw new Error('No such member');
  return member;
};

const frontContainer = () => Navigation.getFrontContainerId() ?? '';
const button = (name: string) => screen.getByRole('button', { name });
/**
 * The predicate accepts every toast, so an empty result means that none is up.
 */
const toasts = () => Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);
/**
 * Waits for the radio button, because the page that holds it may still be opening.
 */
const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
/**
 * One entry for each time the operation was sent, so comparing with a list of one also proves that
 * it was not sent twice.
 */
const variablesOf = (operation: string) => app.sent(operation).map(({ variables }) => variables);
/**
 * Takes the form's title as the sign that it is open. The wait is needed because the form closes
 * some time after the press.
 */
const untilFormIsGone = () => waitFor(() => expect(screen.queryByText('Edit account')).toBeNull());

/**
 * Returns the sandbox's own record and not a copy, so a test can read from it later what the
 * server has changed.
 */
const openLinked = async (name: string) => {
  const account = sam().money.accounts.find((one) => one.name === name);
  if (!account) throw new Error(`No account "${name}"`);
  await app.open(withProps(Details, { accountId: account.id }));
  await app.see('Account details');
  return account;
};

/**
 * Adds the record before its page opens, so that the page finds it. Balances are in cents and a
 * debt is stored as positive: 120000 shows as -$1,200.00. The page is pushed over the settings,
 * which leaves one beneath it to return to when the account is deleted.
 */
const openSelfReportedLoan = async () => {
  const account = createAccount(null, { ...ACCOUNT_KINDS.studentLoan, name: 'From Dad', balance: 120000 });
  sam().money.accounts.push(account);
  await app.open(ScreenConfigs.Settings.Settings);
  const details = withProps(SelfReportedFinancialAccountDetails, { financialAccountId: account.id });
  await act(async () => void (await Navigation.push(frontContainer(), details)));
  await app.see('-$1,200.00');
  return account;
};

// Some faults have no end of their own and would otherwise reach into the next test.
afterEach(clearFaults);

describe('a linked account', () => {
  it('is hidden in one way at most', async () => {
    const account = await openLinked('Everyday Checking');
    await app.see('Cash account (Checking)');
    // A function, so that each check finds the switch as it is now and not as it was before the
    // last render.
    const switchOf = (name: string) => screen.getByRole('switch', { name });
    const turnOn = (name: string) => act(async () => fireEvent(switchOf(name), 'valueChange', true));

    await turnOn('Hide from net worth only');
    await waitFor(() => expect(switchOf('Hide from net worth only')).toBeChecked());
    // The narrower switch must leave the account's general visibility alone, so that operation is
    // not sent at all.
    expect(app.sent('UpdateFinancialAccountVisibility')).toEqual([]);
    // This fault ends after four requests, while the next one lasts until the faults are cleared.
    // The switches must therefore come out right even though the account's net worth data can't be
    // read again.
    addFault({ match: 'UpdateNetWorthAccountVisibility', disconnect: true, times: 4 });
    addFault({ match: 'GetNetWorthAccountByFinancialAccountId', status: 503, times: Infinity });
    await turnOn('Hide everywhere');
    await app.see(/went wrong/);
    // A failed attempt must change neither side: the account is still visible elsewhere, and the
    // narrower switch is on as before.
    expect(account.isHidden).toBe(false);
    await waitFor(() => expect(switchOf('Hide from net worth only')).toBeChecked());
    await turnOn('Hide everywhere');
    await waitFor(() => expect(account.isHidden).toBe(true));
    await waitFor(() => expect(switchOf('Hide from net worth only')).not.toBeChecked());
    expect(switchOf('Hide everywhere')).toBeChecked();

    // Now the other way round and without faults: turning on the narrower switch must turn off the
    // wider one.
    clearFaults();
    await turnOn('Hide from net worth only');
    await waitFor(() => expect(switchOf('Hide from net worth only')).toBeChecked());
    expect(switchOf('Hide everywhere')).not.toBeChecked();
  });

  it('is renamed, and asks before a change is lost, but not while it is saved', async () => {
    const { id } = await openLinked('Rainy Day Savings');
    await app.press('Edit');
    // An empty name is reported at once, before any attempt to save. The check after it shows that
    // a linked account offers no deletion.
    await app.type('Name', '');
    await app.see('Please enter a name for this account');
    expect(screen.queryByText('Delete')).toBeNull();
    await app.type('Name', 'Nest egg');
    // Cancelling with a change in the form raises the question, and going back must keep the typed
    // name, which is saved below.
    await app.press('Cancel');
    await app.press('No, go back');

    // The delay keeps the save under way long enough for the back press to fall within it. That
    // press must neither close the form nor raise the question.
    addFault({ match: EDIT, delayMs: 300 });
    await app.press('Save');
    await act(async () => void pressBack('phone'));
    expect(button('Cancel')).toBeDisabled();
    expect(screen.queryByText('No, go back')).toBeNull();
    await untilFormIsGone();
    // Only the changed field goes out with the id, and only once.
    expect(variablesOf(EDIT)).toEqual([{ financialAccountId: id, name: 'Nest egg' }]);
    await app.see('Nest egg');
    // The form's data are shared by all flows, so they must be empty afterwards or the next form
    // would begin with this account's values.
    expect(userFinancialAccountFormDataVar()).toEqual({});
  });

  it('gives up its wallet card when it becomes a loan, and is not saved before it has', async () => {
    const { id } = await openLinked('Harbor Cash Back');
    // Loads the profile and the wallet before the form opens, so the app already knows which card
    // belongs to the account.
    await act(async () => {
      await getStore().dispatch(readYodleeProfile());
      await getApolloClient().query({ query: GetMyWalletCardsDocument });
    });
    await app.press('Edit');
    await app.press(/^Category/);
    await choose('Loan');
    await app.press('Next');
    await app.see('Which kind of loan?');
    // The account had no kind of loan before, so nothing is chosen yet and the button has to wait.
    expect(button('Review changes')).toBeDisabled();
    await choose('Personal loan');
    await app.press('Review changes');

    // Hits the wallet alone. The account's own change is sent, yet the form must stay open,
    // because the card still hangs on an account that is to be a loan. The second press completes
    // it.
    addFault({ match: 'pdateUserWalletCard', ...REFUSAL });
    await app.press('Save');
    await waitFor(() => expect(app.sent(EDIT)).toHaveLength(1));
    // Also lets the time pass in which a second press would do nothing.
    await act(untilCalm);
    await app.press('Save');
    await untilFormIsGone();
    // The card is let go and not thrown away: no card points to the account any more, but card 101
    // is still in the wallet without an account.
    expect(sam().wallet.filter(({ accountId }) => accountId === id)).toEqual([]);
    expect(sam().wallet).toContainEqual(expect.objectContaining({ legacyId: 101, accountId: null }));
    await app.see('Loan (Personal loan)');
  });
});

// The first save meets two faults: the account's change is refused, and the card is added but the
// answer to that is lost. The second press must notice that the card is already there, or the
// wallet would end up with two for this account.
it('has one card of its product, though the answer got lost and the account was refused first', async () => {
  const { id } = await openLinked('Juniper Travel Card');
  await app.press('Edit');
  await app.press(/^Card type/);
  await choose('Juniper Travel Card');
  await app.press('Review changes');
  addFault({ match: EDIT, ...REFUSAL });
  addFault({ match: 'AddUserWalletCard', disconnect: true, afterwards: true });
  await app.press('Save');
  await app.see(TRY_AGAIN);
  await waitFor(() => expect(button('Save')).toBeEnabled());
  await act(untilCalm);
  await app.press('Save');
  await untilFormIsGone();
  expect(sam().wallet.filter(({ accountId }) => accountId === id)).toHaveLength(1);
});

describe('an account that the member keeps by hand', () => {
  const ADD = 'AddUserFinancialAccountUpdateFinancialAccountScreen';
  // Goes as far as a form that is ready to be added, and leaves the last press to the test, which
  // first sets its faults. The flow starts from its state machine over the settings, not from a
  // button. Add stays disabled until the account has a category and a subcategory.
  const describeSavings = async () => {
    await app.open(ScreenConfigs.Settings.Settings);
    const flow = modal(BaseUpdateFinancialAccountFSM).create({ containerId: frontContainer(), isSelfReported: true });
    await act(async () => void (await flow.$performNextTransition()));
    await app.type('Name', 'Rainy day');
    // Typed without separators and with one decimal on purpose: it must be read as 1000.10
    // dollars, hence the 100010 cents expected later.
    await app.type('Balance', '$1000.1');
    expect(button('Add')).toBeDisabled();
    await app.press(/^Category/);
    await choose('Cash account');
    await app.press('Next');
    await choose('Savings');
    await app.press('Next');
  };

  it('is added once it has a kind', async () => {
    await describeSavings();
    // The first press is refused and shows the error. The second one adds the account but loses
    // the answer, and the form must find that out and confirm instead of reporting another
    // failure.
    addFault({ match: ADD, ...REFUSAL });
    addFault({ match: ADD, disconnect: true, afterwards: true });
    await app.press('Add');
    await app.see(TRY_AGAIN);
    await waitFor(() => expect(button('Add')).toBeEnabled());
    expect(toasts()).toEqual([TRY_AGAIN]);
    await act(untilCalm);
    await app.press('Add');
    await app.see('Rainy day is now included in your net worth.');
    // The error of the first press must not linger over the confirmation.
    expect(toasts()).toEqual([]);
    expect(sam().money.accounts.filter(({ name }) => name === 'Rainy day')).toEqual([
      expect.objectContaining({ balance: 100010, type: 'BANK', subtype: 'SAVINGS', subtypeDetails: 'SAVINGS_ACCOUNT' }),
    ]);
  });

  // Here the connection drops before anything is added, so the second press has to add the
  // account. The one of the same name from the test before must not pass for it, which makes two
  // in all. The count thus relies on that test having run first.
  it('is not taken for another that is just like it', async () => {
    await describeSavings();
    addFault({ match: ADD, disconnect: true });
    await app.press('Add');
    await app.see(TRY_AGAIN);
    await act(untilCalm);
    await app.press('Add');
    await app.see('Rainy day is now included in your net worth.');
    expect(sam().money.accounts.filter(({ name }) => name === 'Rainy day')).toHaveLength(2);
  });

  it('stays what it is when a link leads to another meanwhile', async () => {
    // With two forms open the same label is found twice. The last match belongs to the form on
    // top.
    const pressLast = async (role: 'button' | 'radio', name: string | RegExp) => {
      const found = await screen.findAllByRole(role, { name });
      await act(async () => fireEvent.press(found[found.length - 1]));
    };
    await describeSavings();
    // The second flow lies over the first and writes a loan into the form data that both share. It
    // is then dismissed without being saved.
    const other = modal(BaseUpdateFinancialAccountFSM).create({ containerId: frontContainer(), isSelfReported: true });
    await act(async () => void (await other.$performNextTransition()));
    await pressLast('button', /^Category/);
    await pressLast('radio', 'Loan');
    await pressLast('button', 'Next');
    await pressLast('radio', 'Personal loan');
    await pressLast('button', 'Next');
    await act(async () => void (await other.$dismiss()));

    // This page takes its choice from the shared data, so a checked Savings shows that they hold
    // the first form's values again and not the loan.
    await app.press(/^Subcategory/);
    expect(await screen.findByRole('radio', { name: 'Savings' })).toBeChecked();
    await app.press('Back');
    await app.press('Add');
    await app.see('Rainy day is now included in your net worth.');
    expect(sam().money.accounts.at(-1)).toMatchObject({ name: 'Rainy day', type: 'BANK', subtype: 'SAVINGS' });
  });

  it('shows a debt as negative, and warns when its sign is turned', async () => {
    const account = await openSelfReportedLoan();
    await app.press('Edit');
    const balance = await app.find('Balance');
    expect(balance).toHaveDisplayValue('-$1,200.00');
    // Leaving the field rewrites nothing that counts as a change, so Save must stay disabled.
    fireEvent(balance, 'blur');
    expect(button('Save')).toBeDisabled();
    await app.type('Balance', '$1,200.00');
    await app.see(/Positive balances are rare/);
    await app.press('Save');
    await untilFormIsGone();
    // The stored sign is the reverse of the shown one for a debt: typing +1,200.00 turns 120000
    // into -120000, which means that the lender owes the member. The warning doesn't prevent the
    // save.
    expect(account.balance).toBe(-120000);
  });

  it('stays when the server refuses to delete it, and goes though the answer got lost', async () => {
    const account = await openSelfReportedLoan();
    // Ends when the form is gone, which holds for a refusal as well as for a success, so each
    // caller has to check the outcome itself.
    const remove = async () => {
      await act(untilCalm);
      await app.press('Edit');
      await app.press('Delete');
      await app.press('Yes, delete');
      await untilFormIsGone();
    };
    addFault({ match: 'DeleteSelfReported', ...REFUSAL });
    await remove();
    await app.see(TRY_AGAIN);
    expect(sam().money.accounts).toContain(account);

    // The server has deleted the account although the app got no answer. The app must treat that
    // as done: it leaves the page and shows no error.
    addFault({ match: 'DeleteSelfReported', disconnect: true, afterwards: true });
    await remove();
    await app.see('Basic info');
    expect(sam().money.accounts).not.toContain(account);
    expect(toasts()).toEqual([]);
  });
});
