/*
 * Drives the wallet's screens through the whole app against a sandbox server: the card search, the
 * list of cards and the identification of card accounts. Each case sets the member's wallet on the
 * server, opens a screen, and often adds a fault that delays, refuses or cuts off a named
 * operation. Expectations look at both sides, at what the screen says and at what the server's
 * wallet then holds. Where a fault is placed between the steps matters, as it decides which
 * request it meets.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { createWalletCard } from 'sandbox/members/wallet';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { cache } from '@/graphql/cache';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { forgetOutdated } from '@/sdk/reread';
import { keyboardStateChanged } from '@/store/actions/plain';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { changeAccountCard } from './public/accountCard';

// Jest hoists this above the imports, so the navigation is loaded with its motion already
// replaced.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { Wallet } = ScreenConfigs.MyWallet;

const EMAIL = 'sam+wallet@quillhaven.test';
const HARBOR = 101;
const BEACON = 103;
const TIDEWATER = 114;

/**
 * Looked up afresh at each call, so that assertions read the server's present state. An unknown
 * member throws here rather than failing later in some unrelated step.
 */
const member = () => {
  const found = findMember(EMAIL);
  if (!found) throw new Error(`${EMAIL} is unknown`);
  return found;
};
const hold = (legacyId: number, accountId?: string) => createWalletCard({ legacyId, accountId });
/**
 * Entries without a legacy id add nothing to this list. Cases that must count those too look at
 * `wallet` itself.
 */
const heldCards = () => member().wallet.flatMap(({ legacyId }) => legacyId ?? []);

/** With these cards, and none of them on the phone. */
const open = async (config: ScreenConfigRecord, wallet = [HARBOR, TIDEWATER].map((id) => hold(id))) => {
  // What the test before has left in doubt would be read into this one.
  forgetOutdated();
  // Lets work that is still running finish before the wallet is replaced. The cache is cleared
  // after that, since a late answer could otherwise fill it again with the earlier cards.
  await act(untilCalm);
  member().wallet = wallet;
  forgetWallet();
  await app.open(config, EMAIL);
};

const openSearch = async () => {
  await open(ScreenConfigs.Rewards.AllCards);
  await app.press('Add more cards');
};

/**
 * Removes the cards as well as the two lists that refer to them, so the next screen has to ask the
 * server.
 */
const forgetWallet = () => {
  cache.evictWhere({ __typename: 'UserWalletCard', filter: () => true });
  for (const fieldName of ['userWalletCards', 'userReportedCreditCards']) cache.evict({ fieldName });
};

/**
 * The same card may be listed more than once, so the first box is pressed. The async `act` lets
 * updates that follow the press settle.
 */
const pick = async (name: string) => {
  const [box] = await screen.findAllByRole('checkbox', { name });
  await act(async () => fireEvent.press(box));
};

/** By number: a failed comparison of elements takes seconds to print. */
const untilNone = (find: () => unknown[]) => waitFor(() => expect(find().length).toBe(0));

// Many faults are set for more requests than the case makes; what is left of them would hit the
// next one.
afterEach(clearFaults);

describe('the card search', () => {
  it('saves nothing while it is unknown which cards the member has', async () => {
    // Set before the screen opens, so that the first read of the cards already fails.
    addFault({ match: 'GetUserCards', field: 'userReportedCreditCards', times: 9 });
    await openSearch();
    await pick('Beacon Everyday');
    await waitFor(() => expect(app.sent('GetUserCards')).not.toEqual([]));
    // A card is selected, yet saving is barred: the member's other cards are unknown and the
    // selection alone isn't the full list.
    expect(await screen.findByRole('button', { name: 'Done' })).toBeDisabled();
    await app.see(/something went wrong/);

    clearFaults();
    await pick('Northlight Starter');
    // Two cards held and two picked. The pick made during the failure still counts.
    await app.see('4 cards');
    await app.press('Done');
    await waitFor(() => expect(heldCards()).toHaveLength(4));
  });

  // Harbor is already held, so the press on its box deselects it: 2 − 1 = 1 card.
  it('takes a card out, though the keyboard covers the selection meanwhile', async () => {
    await open(Wallet);
    await app.press('add a card');
    await pick('Harbor Cash Back');
    await app.see('1 card');
    // The delay keeps the save under way while the keyboard comes up.
    addFault({ match: 'AddUserCards', delayMs: 200 });
    await app.press('Done');
    // `void` makes the callback return undefined, so `act` doesn't take the dispatch result for a
    // promise.
    act(() => void getStore().dispatch(keyboardStateChanged({ keyboardIsVisible: true, keyboardHeight: 300 })));
    expect(screen.queryByText('1 card')).toBeNull();

    await untilNone(() => screen.queryAllByText('Select your cards'));
    act(() => void getStore().dispatch(keyboardStateChanged({ keyboardIsVisible: false, keyboardHeight: 0 })));
    expect(heldCards()).toEqual([TIDEWATER]);
    expect(await screen.findAllByRole('button', { name: /Harbor|Tidewater/ })).toHaveLength(1);
  });

  // The delay of a second makes the pick come before the list. The count is first 1, for the pick
  // alone, and then 2 + 1 = 3.
  it('adds a card to those that the member has, also when these arrive last', async () => {
    addFault({ match: 'GetUserCards', delayMs: 1000 });
    await openSearch();
    await pick('Beacon Everyday');
    await app.see('1 card');
    await app.see('3 cards');

    await app.press('Done');
    // The order counts too: the cards held before come first, the new one last.
    await waitFor(() => expect(heldCards()).toEqual([HARBOR, TIDEWATER, BEACON]));
  });

  it('takes away no card that came into the wallet after the list was read', async () => {
    await open(ScreenConfigs.Rewards.AllCards);
    await app.see('Harbor Cash Back');
    // Put into the wallet on the server behind the app's back, after the app has read two cards.
    member().wallet.push(hold(BEACON));
    addFault({ match: 'GetUserCards', delayMs: 300 });
    await app.press('Add more cards');
    await pick('Northlight Starter');
    // The earlier list is known but is being read again, and saving has to wait for that.
    expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
    // Two cards from the start, one that came in meanwhile and one picked. Saving from the older
    // list would have lost Beacon.
    await app.see('4 cards');
    await app.press('Done');
    await waitFor(() => expect(heldCards()).toHaveLength(4));
  });

  // Nothing is picked or pressed after the connection returns: the button has to become enabled by
  // itself.
  it('can be saved as soon as the phone is back online', async () => {
    await open(ScreenConfigs.Rewards.AllCards);
    await app.see('Harbor Cash Back');
    await app.setOffline(true);
    await app.press('Add more cards');
    await app.see(/appears to be offline/);
    expect(await screen.findByRole('button', { name: 'Done' })).toBeDisabled();
    await app.setOffline(false);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Done' })).toBeEnabled());
  });

  // One failure is an HTTP error, the other a successful answer whose result is null. Both must
  // keep the search open with its 2 + 1 cards selected.
  it.each([
    ['refused', { status: 400 }],
    ['answered with nothing', { status: 200, body: { data: { setUserReportedCreditCards: null } } }],
  ])('stays, with the selection, when the cards are %s', async (_, fault) => {
    await openSearch();
    await pick('Beacon Everyday');
    addFault({ match: 'AddUserCards', ...fault });
    await app.press('Done');
    await app.see(/^Linking error/);
    await app.see('3 cards');
  });

  it('tells once that the cards were not saved, though they can not be read again either', async () => {
    await openSearch();
    await pick('Beacon Everyday');
    // The list must have been read before the faults begin, or this would check a failed read
    // instead of a failed save.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Done' })).toBeEnabled());
    addFault({ match: 'AddUserCards', disconnect: true, times: 99 });
    addFault({ match: 'GetUserCards', disconnect: true, times: 99 });
    await app.press('Done');
    await app.see(/^Linking error/);
    // Each time that they are asked for, the client tries four times.
    const { length } = app.sent('GetUserCards');
    // More than four further requests mean that a second round of tries has begun, so the first
    // has failed for good. Any message about it would be there by now.
    await waitFor(() => expect(app.sent('GetUserCards').length).toBeGreaterThan(length + 4));
    expect(Navigation.toast.findBy(({ messageText }) => /went wrong/.test(messageText ?? ''))).toEqual([]);
  });

  // "zzz" is answered without a match, while "beacon" gets an error, and each has its own message.
  // An empty search then brings back the popular cards.
  it('tells a card that we lack from a search that failed, which can be tried again', async () => {
    await openSearch();
    await app.type('Search', 'zzz');
    await app.see(/^Darn/);
    addFault({ match: 'creditCardsAutocomplete', status: 400, times: 9 });
    await app.type('Search', 'beacon');
    await app.see(/^Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see('Beacon Everyday');
    await app.type('Search', '');
    await app.see('POPULAR REWARDS CARDS');
  });
});

describe('my cards', () => {
  // The first read fails, so the invitation for members without cards must not appear, neither at
  // once nor in place of the error.
  it('tells a list that failed from an empty one', async () => {
    addFault({ match: 'GetUserCards', field: 'userReportedCreditCards', times: 9 });
    await open(ScreenConfigs.Rewards.AllCards);
    // Nobody knows yet whether there are any.
    expect(screen.queryByText(/^See which of your cards/)).toBeNull();
    await app.see(/^Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see('Harbor Cash Back');
  });

  it('shows what the server holds, and drops nothing when it does not say', async () => {
    await open(Wallet);
    await app.find('Harbor Cash Back');
    addFault({ match: 'GetMyWalletCards', field: 'userWalletCards' });
    await app.open(Wallet, EMAIL);
    // Waits for the request to go out; without this the card could be found before the faulty
    // answer had a chance to remove it.
    await waitFor(() => expect(app.sent('GetMyWalletCards')).not.toEqual([]));
    await app.find('Harbor Cash Back');

    // Takes Harbor, the first card, from the server alone. This answer does say what is held, so
    // the card has to go, and with one card left there is nothing to expand.
    member().wallet.shift();
    await app.open(Wallet, EMAIL);
    await untilNone(() => screen.queryAllByLabelText('Harbor Cash Back'));
    expect(screen.queryByRole('button', { name: 'Expand' })).toBeNull();
    await app.find('Tidewater Air Companion');
  });

  it('asks for the wallet anew once a card was added, though an older request is still under way', async () => {
    await open(Wallet);
    await app.find('Harbor Cash Back');
    // Holds this request back for three seconds, so it is still open when the new card is saved.
    // Its answer can't be relied on for Beacon.
    addFault({ match: 'GetMyWalletCards', delayMs: 3000 });
    await app.open(Wallet, EMAIL);
    await app.press('add a card');
    await pick('Beacon Everyday');
    await app.press('Done');
    await app.find('Beacon Everyday');
    await untilNone(() => screen.queryAllByText('Select your cards'));
    // The delayed request and the one made after saving.
    expect(app.sent('GetMyWalletCards')).toHaveLength(2);
  });

  it('invites a member without cards', async () => {
    await open(Wallet, []);
    await app.see('Add your credit cards');
    await app.press('add cards');
    await app.see('Select your cards');
  });

  /** The cards stand there from the cache, and their details are still on their way. */
  const pressWithoutDetails = async (fault: Omit<Parameters<typeof addFault>[0], 'match'>) => {
    await open(Wallet);
    await app.find('Harbor Cash Back');
    const reported = { __typename: 'UserReportedCreditCardsResult', cards: [] };
    // Replaces the cached list of reported cards by an empty one, while the wallet's own cards
    // stay on the screen. The fault comes after that has settled, so it meets the request that the
    // press causes.
    cache.modify({ fields: { userReportedCreditCards: () => reported } });
    await act(untilCalm);
    addFault({ match: 'GetMyWalletCards', ...fault });
    await app.press('Harbor Cash Back');
  };

  // Harbor is pressed first, then Tidewater twice. Of the three presses one screen may come, and
  // "4X on travel" shows whose it is.
  it('opens the card that was pressed last, once its details are there', async () => {
    await pressWithoutDetails({ delayMs: 300 });
    await app.press('Tidewater Air Companion');
    await app.press('Tidewater Air Companion');
    await app.see('4X on travel');
    await act(untilCalm);
    expect(screen.getAllByText('Card details')).toHaveLength(1);
  });

  it('opens no card once the member has gone elsewhere', async () => {
    await pressWithoutDetails({ delayMs: 300 });
    await app.press('add a card');
    // Gives the delayed details time to arrive while another screen is open. The second wait,
    // after closing it, would reveal a card that opens late.
    await act(untilCalm);
    await app.press('Close');
    await act(untilCalm);
    expect(screen.queryByText('Card details')).toBeNull();
  });

  it('says that the details of a card could not be loaded', async () => {
    await pressWithoutDetails({ status: 400, times: 9 });
    await app.see(/something went wrong/);
    expect(screen.queryByText('Card details')).toBeNull();
  });

  it('removes a card, also when the list of cards is too old to be read', async () => {
    await open(Wallet);
    await app.press('Harbor Cash Back');
    await app.see('3% on groceries');
    // 31 minutes ahead. Just `Date.now` is replaced, so timers run on as usual and the waits still
    // work.
    const later = Date.now() + 31 * 60 * 1000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    await app.press('Remove this card');
    await app.press('Yes, remove it');
    await app.see('Your Harbor Cash Back was removed');
    await untilNone(() => screen.queryAllByText('Card details'));
    // The clock is set back before the final checks, which compare the server's wallet with the
    // screen.
    clock.mockRestore();
    expect(heldCards()).toEqual([TIDEWATER]);
    expect(screen.queryByRole('button', { name: 'Harbor Cash Back' })).toBeNull();
  });

  // The details stay open with the button to remove the card, so the member can try again, and the
  // server's wallet is unchanged.
  it('keeps a card whose removal fails', async () => {
    await open(ScreenConfigs.Rewards.AllCards);
    await app.press('Tidewater Air Companion');
    addFault({ match: 'RemoveCard', status: 400 });
    await app.press('Remove this card');
    await app.press('Yes, remove it');
    await app.see(/Try removing this card later/);
    await app.see('Remove this card');
    expect(heldCards()).toEqual([HARBOR, TIDEWATER]);
  });
});

describe('the identification of a card', () => {
  const JUNIPER = 102;
  const accountId = (name: string) => member().money.accounts.find((account) => account.name === name)?.id ?? '';
  // Three outcomes differ: a number for a known product, null for an entry that has no product,
  // and undefined when no entry belongs to the account.
  const holderOf = (name: string) => member().wallet.find((card) => card.accountId === accountId(name))?.legacyId;

  /** Of the two card accounts, one is known to be this product. */
  const openJuniper = async (harborProduct: number, ...others: ReturnType<typeof hold>[]) => {
    // Binds the given product to the Harbor account and leaves the Juniper account without a card,
    // which is the one then opened.
    await open(ScreenConfigs.MemberHome.Home, [hold(harborProduct, accountId('Harbor Cash Back')), ...others]);
    await app.press(/^Juniper Travel Card \(/);
  };
  const choose = async (name: string) => {
    const choice = await screen.findByRole('radio', { name });
    await act(async () => fireEvent.press(choice));
    await app.press('Save');
  };

  it('celebrates the last one, and is then over', async () => {
    await openJuniper(HARBOR);
    await choose('Juniper Travel Card');
    await app.see(/^Nice!/);
    // The Harbor account was identified from the start, and Juniper is the second.
    await app.see('2 of 2 cards identified');
    expect(holderOf('Juniper Travel Card')).toBe(JUNIPER);

    const [close] = screen.getAllByRole('button', { name: 'Close' });
    await act(async () => fireEvent.press(close));
    await untilNone(() => screen.queryAllByText(/^Nice!/));
    expect(screen.queryByText('Which card is this?')).toBeNull();
  });

  // `afterwards` lets the server add the card before the connection breaks, so the app gets an
  // error for something that worked.
  it('puts a card into the wallet once, though its answer got lost, and takes no other choice meanwhile', async () => {
    await openJuniper(HARBOR);
    addFault({ match: 'AddUserWalletCard', disconnect: true, afterwards: true, delayMs: 300 });
    await choose('Juniper Travel Card');
    // Checked within the 300 ms of the delay, while the outcome is still open.
    expect(screen.getByRole('radio', { name: 'Juniper Travel Card' })).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Close' })).toBeDisabled();
    await app.see(/^Nice!/);
    // Juniper is there once: the lost answer must not lead to a second entry.
    expect(heldCards()).toEqual([HARBOR, JUNIPER]);
  });

  /** The card is added, and nobody can tell. */
  const loseSight = async (press: () => Promise<void>) => {
    addFault({ match: 'AddUserWalletCard', disconnect: true, afterwards: true, delayMs: 300 });
    await press();
    // The read may fail just after the card was sent off. Then neither the answer nor a look into
    // the wallet can tell the app that it was added.
    await waitFor(() => expect(app.sent('AddUserWalletCard')).toHaveLength(1));
    addFault({ match: 'GetMyWalletCards', status: 400, times: 9 });
    await app.see(/something went wrong/);
    await act(untilCalm);
    // From here on the server answers again, for the member's next try.
    clearFaults();
  };

  // Tidewater is in the wallet without an account. Choosing it has to bind that entry, not add
  // another, and has to remove the Juniper card that the lost try left.
  it('leaves no card of a lost try behind when the member then chooses another', async () => {
    await openJuniper(HARBOR, hold(TIDEWATER));
    await loseSight(() => choose('Juniper Travel Card'));
    expect(heldCards()).toContain(JUNIPER);
    await choose('Tidewater Air Companion');
    await app.see(/^Nice!/);
    expect(heldCards()).toEqual([HARBOR, TIDEWATER]);
  });

  it('identifies an account whose card the member had not seen at first', async () => {
    await openJuniper(HARBOR);
    await loseSight(() => app.press("I don't see my card"));
    await choose('Juniper Travel Card');
    await app.see('2 of 2 cards identified');
    // Counts the wallet itself, because `heldCards` would pass over a leftover entry without a
    // product.
    expect(member().wallet).toHaveLength(2);
  });

  it('takes no card away before the account has got its other product', async () => {
    await openJuniper(HARBOR, hold(TIDEWATER));
    // Called directly instead of through a screen, so that its rejection can be checked.
    const change = () => changeAccountCard(accountId('Harbor Cash Back'), `credit-card-${TIDEWATER}`);
    addFault({ match: 'updateUserWalletCard', status: 400 });
    await expect(change()).rejects.toThrow();
    // The update comes before the removal: when it fails, both cards are still there. On success
    // Harbor goes, and the Tidewater card held before now belongs to the account, without a
    // double.
    expect(heldCards()).toEqual([HARBOR, TIDEWATER]);
    await change();
    expect(heldCards()).toEqual([TIDEWATER]);
    expect(holderOf('Harbor Cash Back')).toBe(TIDEWATER);
  });

  // The Harbor account holds the Juniper product at first. Choosing it for the Juniper account
  // moves it, so one account is still open and there is nothing to celebrate.
  it('does not when another account has lost its card by it', async () => {
    await openJuniper(JUNIPER);
    await choose('Juniper Travel Card');
    await untilNone(() => screen.queryAllByText('Which card is this?'));
    expect(screen.queryByText(/^Nice!/)).toBeNull();
    // Undefined, not null: no entry of the wallet belongs to this account any more.
    expect(holderOf('Harbor Cash Back')).toBeUndefined();
  });

  it('does not when a link leads to its end too early', async () => {
    await open(ScreenConfigs.MyWallet.IdentificationSuccess);
    // The text is absent right after opening in any case, so the check has to wait until the
    // screen has settled.
    await act(untilCalm);
    expect(screen.queryByText(/^Nice!/)).toBeNull();
  });

  it('takes no failure for the lack of a card', async () => {
    // With the offers still in the cache the failing request might not be needed, and the error
    // would not show.
    cache.evict({ fieldName: 'creditCardOffersForAccountAggregationInstitution' });
    addFault({ match: 'GetCreditCardOffersForInstitution', status: 400, times: 9 });
    await openJuniper(HARBOR);
    await app.see(/^Ruh roh/);
    // A list that failed to load is not an empty one, so no entry may be written for the account.
    expect(app.sent('AddUserWalletCard')).toEqual([]);
    clearFaults();
    await app.press('Refresh');
    await screen.findByRole('radio', { name: 'Juniper Travel Card' });

    await app.press("I don't see my card");
    await app.see("Don't see your card?");
    // Null means that the member's answer was recorded: the account has an entry, but no product.
    expect(holderOf('Juniper Travel Card')).toBeNull();
  });

  // Here the question appears among the account's details and not on its own screen, but the
  // answer is recorded in the same way.
  it("offers to write to us under the details of an account whose card isn't listed", async () => {
    await open(withProps(ScreenConfigs.FinancialData.Details, { accountId: accountId('Juniper Travel Card') }));
    await app.see('Which card is this?');
    await app.press("I don't see my card");
    await app.see('Email us to let us know');
    expect(holderOf('Juniper Travel Card')).toBeNull();
  });

  it('notes by itself that there is no card to choose', async () => {
    const financialAccount = { id: accountId('Juniper Travel Card'), name: 'Juniper' };
    await open(withProps(ScreenConfigs.MemberHome.IdentifyCard, { financialAccount }), []);
    await app.see(/^Sorry, we couldn't find any/);
    // No button was pressed: the entry without a product is written once the screen finds no card
    // to offer.
    await waitFor(() => expect(holderOf('Juniper Travel Card')).toBeNull());
  });
});
