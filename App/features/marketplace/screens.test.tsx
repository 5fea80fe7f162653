/*
 * Drives the marketplace and card comparison screens through the running app, with a sandbox that
 * answers requests and can be told to fail. Most tests open a screen, press what a member would
 * press and then check the visible text, the requests sent or the web pages opened. The Apollo
 * cache, the store and the sandbox outlive a single test, so `beforeEach` clears faults and cached
 * offers, and some tests undo their own changes at the end. A check that something is absent comes
 * after a wait for something that shows the screen has settled.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { deactivateTUCustomer } from 'auth-tools/actions';
import dayjs from 'dayjs';
import { addFault, clearFaults } from 'sandbox/faults';
import { failNext } from 'shell/nativeModule';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { reports } from 'shell/reports';
import { analytics } from '@/analytics';
import { getStore } from '@/boot/getStore';
import { shouldShowGlobalLoader } from '@/fsm/selectors/globalLoader';
import { getApolloClient } from '@/graphql/client';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import { GetCreditScoreActivationStatusDocument } from '@/graphql/generated/operations';
import { MembershipFeatureActivationStatusEnum } from '@/graphql/generated/schema';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { showWebView } from '@/navigation/showWebView';
import { withProps } from '@/navigation/withProps';
import * as phone from '@/sdk/url/phone';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

jest.mock('shell/navigation/host/motion');
// Just this one function is replaced, and the rest of the module stays real. A bare `jest.fn()`
// returns undefined, so addresses count as not native until a test says otherwise.
jest.mock('@/sdk/url/phone', () => ({
  ...jest.requireActual('@/sdk/url/phone'),
  urlShouldBeOpenedNatively: jest.fn(),
}));
// No web view opens in these tests. `openedPages` reads the recorded calls instead.
jest.mock('@/navigation/showWebView');

const app = takeApp();
const { Market, Maximize } = ScreenConfigs;

const open = (config: ScreenConfigRecord, passProps = {}) => app.open(withProps(config, passProps));
/**
 * Marketplace ids are the legacy number behind a prefix: 102 becomes "credit-card-102".
 */
const openCard = (legacyId: number) => open(Market.CreditCardOfferDetails, { id: `credit-card-${legacyId}` });
const openCards = (categoryIdentifier: string) =>
  open(Market.CreditCardsAllProductOffersScreen, { categoryIdentifier });

/**
 * For names that several buttons share: it takes the first one in the order of rendering. The
 * async `act` lets promises started by the press settle before the test goes on.
 */
const pressFirst = async (name: string) => {
  const [button] = await screen.findAllByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

/**
 * The address is the second argument of `showWebView`. The oldest call comes first.
 */
const openedPages = () => jest.mocked(showWebView).mock.calls.map(([, url]) => url);

/**
 * `evict` without an id works on the root query and, without arguments, drops the field for all of
 * its variables. The next screen then has to ask the sandbox again, rather than show offers that
 * an earlier test fetched.
 */
const forgetOffers = () => {
  const { cache } = getApolloClient();
  for (const fieldName of ['roundup', 'bccPage', 'marketplaceEntityV2', 'userBestCreditCardRecommendations'])
    cache.evict({ fieldName });
};

// The order matters for `showWebView`: its resolved value is set after the resets, which could
// otherwise wipe it. Clearing the faults keeps one with a high `times` from reaching into the next
// test.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.mocked(showWebView).mockReset().mockResolvedValue(undefined);
  clearFaults();
  forgetOffers();
});

describe('the tab', () => {
  it('shows the rows whose offers came', async () => {
    addFault({ match: 'GetMarketplaceScreenData', field: 'highYieldOnlineSavingsAccounts', times: 9 });
    await open(Market.Marketplace);
    await app.see('Juniper Travel Card');
    await app.see('Copperfield Bank');
    // The row whose field failed is gone along with its link, while the others stay.
    expect(screen.queryByLabelText('See more accounts: Banking')).toBeNull();

    await app.press('See more loans: Personal loans');
    await app.see('Explore by category');
  });

  it('has a member try again who got no offers at all', async () => {
    const failed = ['highYieldOnlineSavingsAccounts', 'bestOfMonthPersonalLoans', 'userBestCreditCardRecommendations'];
    // The answer has status 200, with null fields and an error for each, so this covers failed
    // fields rather than a failed request.
    const body = {
      data: Object.fromEntries(failed.map((field) => [field, null])),
      errors: failed.map((field) => ({ message: 'out of order', path: [field] })),
    };
    addFault({ match: 'GetMarketplaceScreenData', status: 200, body, times: 9 });
    await open(Market.Marketplace);
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see('Juniper Travel Card');
  });

  it('has a member try again whose wallet came, but no offers', async () => {
    // The fault hits the offers alone. A wallet that came is no reason to show an empty screen in
    // place of the error.
    addFault({ match: 'bestCreditCardsPage', field: 'bccPage', times: 9 });
    await open(Market.CreditCards);
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await screen.findAllByText('Juniper Travel Card');
  });

  it('opens the details once for a double tap', async () => {
    await open(Market.Marketplace);
    // The spy starts once the tab is open, so that opening the tab isn't counted.
    const present = jest.spyOn(Navigation, 'present');
    const name = await screen.findByRole('button', { name: 'Juniper Travel Card' });
    // Both presses share one `act`, so the second arrives before React has rendered anything that
    // the first one changed.
    await act(async () => {
      fireEvent.press(name);
      fireEvent.press(name);
    });
    await app.see('A closer look');
    expect(present).toHaveBeenCalledTimes(1);
  });

  it("sends a loan's place along with the application", async () => {
    await open(Market.Marketplace);
    const track = jest.spyOn(analytics, 'track');
    await pressFirst('See my rate');
    // `element_position` is 0 because `pressFirst` took the first offer, and positions count from
    // zero.
    expect(openedPages()[0]).toMatch(/apply\/copperfield-bank-personal-loan\?.*section_position=2&element_position=0/);
    expect(track).toHaveBeenCalledWith(
      'element_interacted',
      expect.objectContaining({ entity_name: 'personal_loans_see_my_rates' }),
    );
  });
});

describe('a list of credit cards', () => {
  it('has not failed before it comes', async () => {
    // Empties the shared array in place, since the code that records reports holds the same one.
    reports.length = 0;
    await openCards('college');
    await app.see('Campus Copper');
    // An error event could still come after the first card shows. Waiting for calm gives it the
    // time to do so before the names are read.
    await untilCalm();
    const events = reports.filter(({ operation }) => operation === 'QHAmplitude.trackEvent');
    const names = events.map(({ values: [name] }) => name);
    // Finding this event proves that events were recorded at all, without which the next check
    // would pass for nothing.
    expect(names).toContain('Perf.ScreenTimeToInteractive:FERNLEDGER');
    expect(names).not.toContain('ViewedLoadableScreenError:FERNLEDGER');
  });

  it('puts a card into the wallet and takes it out again', async () => {
    await openCards('college');
    await app.press('I already have this card');
    await app.see(/Since you have the Campus Copper/);
    expect(app.sent('AddUserWalletCard')).toMatchObject([
      { variables: { input: { marketplaceOfferId: 'credit-card-111' } } },
    ]);

    // Without `times` the fault serves one request: the first "Undo" is refused and the second
    // gets through.
    addFault({ match: 'RemoveCardFromUserWallet', status: 200, body: { errors: [{ message: 'Refused' }] } });
    await app.press('Undo');
    await app.see(/something went wrong/);
    // Forgets the refused request, so that the count below covers the second "Undo" alone.
    app.requests.length = 0;
    await app.press('Undo');
    await app.see('I already have this card');
    expect(app.sent('RemoveCardFromUserWallet')).toHaveLength(1);
  });

  it('puts a card into the wallet once, though its answer got lost', async () => {
    await openCards('college');
    // The wallet takes the card, but the connection breaks before the answer arrives. The screen
    // has to end up at "Got it!" without sending the mutation twice.
    addFault({ match: 'AddUserWalletCard', disconnect: true, afterwards: true });
    await pressFirst('I already have this card');
    await app.see('Got it!');
    expect(app.sent('AddUserWalletCard')).toHaveLength(1);
    // Takes the card out again, because the next test expects to find it unclaimed in the same
    // list.
    await app.press('Undo');
  });

  it('offers the same again when the wallet refuses', async () => {
    await openCards('college');
    addFault({ match: 'AddUserWalletCard', field: 'addUserWalletCard', times: 9 });
    await app.press('I already have this card');
    // The button has the same text before the press and after the refusal. Without waiting for the
    // request, the next line could pass before anything had happened.
    await waitFor(() => expect(app.sent('AddUserWalletCard')).not.toEqual([]));
    await app.see('I already have this card');
    expect(screen.queryByText('Got it!')).toBeNull();
  });

  it("leaves out the member's own, and lets them claim none that the flag excludes", async () => {
    await openCards('rewards');
    await app.see('Meridian Voyager Reserve');
    // The list is there by now, so a missing name means that the card was left out and not that it
    // is still to come.
    expect(screen.queryByText('Tidewater Air Companion')).toBeNull();
    expect(screen.getAllByText('I already have this card')).toHaveLength(1);
  });

  it("doesn't call a failure or an unknown category a full wallet", async () => {
    addFault({ match: 'bestCreditCardsPage', field: 'bccPage', times: 9 });
    await openCards('rewards');
    await app.see(/Ruh roh/);

    clearFaults();
    await app.press('Refresh');
    await app.see('Meridian Voyager Reserve');

    // The refresh has just stored good offers. They are dropped so that the unknown category is
    // judged by its own answer.
    forgetOffers();
    await openCards('noSuchCards');
    await act(untilCalm);
    await app.see(/Ruh roh/);
    // An empty list may look like a wallet that holds every card. An unknown category has to show
    // the error instead.
    expect(screen.queryByText(/You have all the cards/)).toBeNull();
  });
});

it.each([
  ['credit cards', Market.CreditCards],
  ['loans', Market.PersonalLoans],
])('names the month that has begun over the best %s', async (_, list) => {
  await open(list);
  await screen.findAllByText(`Best of ${dayjs().format('MMM')}`);
  // dayjs keeps to the last day of a shorter month, so 31 January plus one month is still in
  // February and no month gets skipped.
  const nextMonth = dayjs().add(1, 'month');
  // The day changes under the open screen, which has to follow without being opened again: from
  // "Best of Jan" to "Best of Feb", say.
  await app.setDay(nextMonth);
  expect(screen.getAllByText(`Best of ${nextMonth.format('MMM')}`)).not.toEqual([]);
  // Without an argument the day goes back to the real one, on which later tests rely.
  await app.setDay();
});

it('opens the details from the button of an offer without a link', async () => {
  await openCards('cashBack');
  await app.see('Beacon Everyday');
  const { cache } = getApolloClient();
  // Takes the link from the cached offer while the list is open. Apollo tells the queries that
  // watch this entity, so the button renders anew without a request. `void` keeps `act` from
  // getting the return value.
  act(() => void cache.modify({ id: 'CreditCardsOfferV2:credit-card-103', fields: { cta: () => null } }));
  await app.press('Continue');
  await app.see('A closer look');
  expect(openedPages()).toEqual([]);
});

describe('the details', () => {
  it('lead to the application of a card, with its tracking', async () => {
    await openCard(102);
    await app.press('Apply now');
    // The pattern also fixes the order of the parameters: the section name comes before the
    // impression id.
    expect(openedPages()[0]).toMatch(
      /apply\/juniper-travel-card\?.*section_name=native_market_see_details.*product_impression_id=/,
    );
  });

  it('open nothing for a card without a link', async () => {
    await openCard(115);
    await app.press('Apply now');
    expect(openedPages()).toEqual([]);
  });

  // The two ways to fail differ: a refusal fails the whole request, a failed field comes inside an
  // answer that otherwise succeeds. The screen has to treat both alike.
  it.each([
    ['a refusal', { status: 400 }],
    ['a failed field', { field: 'marketplaceEntityV2' }],
  ])('stay when a refresh ends in %s, which on the first load shows the error', async (_, fault) => {
    addFault({ match: 'GetMarketplaceCreditCardEntityV2', times: 99, ...fault });
    await openCard(104);
    await app.see(/Ruh roh/);

    clearFaults();
    await app.press('Refresh');
    await app.see('People who dine out and go to shows');

    // The same fault is set again, since `clearFaults` removed it for the successful refresh. This
    // time there are details on the screen to lose.
    addFault({ match: 'GetMarketplaceCreditCardEntityV2', times: 99, ...fault });
    act(() => rereadQueries(['GetMarketplaceCreditCardEntityV2']));
    // Gives the failed reread time to end, as the text would still be there while it runs.
    await act(untilCalm);
    expect(screen.getByText('People who dine out and go to shows')).toBeTruthy();
  });

  it('take the loader away when no app opens the terms', async () => {
    // Sends the terms down the native path, where `failNext` then makes the next attempt to open
    // them fail.
    jest.mocked(phone.urlShouldBeOpenedNatively).mockReturnValue(true);
    await openCard(105);
    await app.press('+1 more');
    failNext('QHDeepLink.openNatively');
    await app.press('View Rates and Fees');
    // The loader is read from the store, and one left behind would cover the app. The failure
    // doesn't fall back to a web page either.
    expect(shouldShowGlobalLoader(getStore().getState())).toBe(false);
    expect(openedPages()).toEqual([]);
  });

  it("show a certificate's rates by term in place of its one rate", async () => {
    await open(Market.Banking);
    await app.press('CD accounts');
    await pressFirst('See full details: Granite State Bank 1-Year CD');
    await app.see('3-year APY');
    expect(screen.queryByText('Bonus details')).toBeNull();
  });

  it('show a loan', async () => {
    await open(Market.PersonalLoanOfferDetails, { id: 'loan-copperfield-bank-personal-loan' });
    await app.see('Credit score of 690 or more');
    await app.press('See my rate');
    expect(openedPages()[0]).toMatch(/marketplace_product_type=personal_loans/);
  });
});

describe('the comparison', () => {
  it('keeps one card to compare with, and takes another primary card', async () => {
    const onHideCard = jest.fn();
    // Three cards are compared, so the two beside the primary one can be closed. Closing 102
    // leaves 101 and 112.
    await open(Maximize.CompareCardsGrid, { primaryCardId: 101, cardsToCompareIds: [101, 102, 112], onHideCard });
    await app.press('Close: Juniper Travel Card');
    expect(onHideCard).toHaveBeenCalledWith(102);
    // With a single card left to compare with, no close button remains, so the comparison can't
    // shrink to the primary card alone.
    expect(screen.queryByLabelText(/^Close: /)).toBeNull();
    expect(screen.getAllByText('Harbor Cash Back')).toHaveLength(1);

    await app.press('Choose a different card');
    fireEvent.press(await screen.findByRole('radio', { name: 'Tidewater Air Companion' }));
    await app.press('Compare');
    await app.see('YOUR CARD');
    await app.see('Tidewater Air Companion');
    // The card closed earlier stays away when another primary card is chosen.
    expect(screen.queryByText('Juniper Travel Card')).toBeNull();
  });

  it('does without the credit score', async () => {
    // Only the score fails here, and the cards in the same answer still have to show.
    addFault({ match: 'CompareCardsQuery', field: 'tuCreditReportIdentityProfile', times: 9 });
    await open(Maximize.CompareCardsGrid, { primaryCardId: 101, cardsToCompareIds: [102] });
    await app.see('Juniper Travel Card');
  });

  it('bears being opened without any card', async () => {
    await open(Maximize.CompareCardsGrid);
    await app.see(/Ruh roh/);
    // Without ids there is nothing to ask for, so a query with an empty list must not go out.
    expect(app.sent('CompareCardsQuery').map(({ variables }) => variables)).not.toContainEqual({ legacyIds: [] });

    await open(Maximize.ChoosePrimaryCompareCard);
    await app.see('Linked cards');
    expect(screen.queryByText('Current selection')).toBeNull();
  });
});

it.each([
  ['a row', Market.Marketplace, 'GetCreditCardOffersCarouselData'],
  ['a list', Market.CreditCardsAllProductOffersScreen, 'bestCreditCardsPage'],
])('fetches the odds in %s when the member gets a credit score', async (_, config, request) => {
  const { cache } = getApolloClient();
  const query = GetCreditScoreActivationStatusDocument;
  // Drops the status stored for an earlier member, so that the one read below belongs to the
  // member who signs in next.
  cache.evict({ fieldName: 'creditScoreActivationStatus' });
  await app.open(withProps(config, { categoryIdentifier: 'rewards' }), 'thinfile@quillhaven.test');
  await screen.findAllByText('Get your free credit score');
  // `readQuery` gives null until the status is stored. The rejected promise makes `waitFor` try
  // again until it is there.
  const stored = await waitFor(() => cache.readQuery({ query })?.creditScoreActivationStatus ?? Promise.reject());
  // The screen has already sent this request to show its cards, so only a number above this one
  // proves a new fetch.
  const { length } = app.sent(request);

  const status = MembershipFeatureActivationStatusEnum.Activated;
  // Writing to the cache stands in for the member's activation. The other fields are kept, as the
  // query needs all of them to be complete.
  act(() => void cache.writeQuery({ query, data: { creditScoreActivationStatus: { ...stored, status } } }));
  await waitFor(() => expect(app.sent(request).length).toBeGreaterThan(length));
});

it.each([
  ['a row', Market.Marketplace],
  ['a list', Market.CreditCardsAllProductOffersScreen],
  ['the details', Market.CreditCardOfferDetails],
])('tells no odds in %s once the credit report is removed', async (place, config) => {
  // One set of props serves all three screens: the list reads the category, the details read the
  // id.
  const passProps = { categoryIdentifier: 'rewards', id: 'credit-card-102' };
  // Each case signs in as a member of its own, because removing the credit report changes the
  // account for good. "a row" becomes "arow" in the name.
  await app.open(withProps(config, passProps), `sam+${place.replace(' ', '')}@quillhaven.test`);
  await screen.findAllByText(/^your approval odds/i);
  await act(async () => void (await getStore().dispatch(deactivateTUCustomer())));
  // The recommended score takes the place of the odds. Waiting for it first makes sure that the
  // check below sees the new state.
  await screen.findAllByText('Recommended credit score');
  expect(screen.queryAllByText(/^your approval odds/i)).toEqual([]);
});

it('offers no credit score to a member whom the bureau refuses for good', async () => {
  await app.open(Market.Marketplace, 'blocked@quillhaven.test');
  await screen.findAllByText('Recommended credit score');
  // The cards may show before the refusal is known, so the invitation is given time to go away.
  await waitFor(() => expect(screen.queryAllByText('Get your free credit score')).toHaveLength(0));
});
