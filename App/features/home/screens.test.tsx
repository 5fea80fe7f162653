/*
 * Runs the home tab, the alerts and the stories in the whole app against the sandbox server. A
 * test first bends the world, by adding faults, evicting cache fields or changing a sandbox
 * member, then opens a screen and reads what it says. Cache, members, cards and clock are shared
 * state, so the order matters: a change has to be in place before the request that should meet it,
 * and several tests put things back at their end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { ScrollView } from 'react-native';
import { COMMON_CARDS } from 'sandbox/catalog/feedCards';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { cache } from '@/graphql/cache';
import { GetUserInsightsDocument } from '@/graphql/generated/operations';
import { getTime } from '@/graphql/policies/userInsights';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { appMadeActive, appMadeInactive } from '@/store/actions/plain';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

// Jest hoists this call above the imports, so the navigation code already loads with the mock.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { Home, Notifications } = ScreenConfigs.MemberHome;
/**
 * Either wording proves that the cash flow figure has arrived, whichever way the month went.
 */
const CASH_FLOW_LINE = /^(Left|Overspent) in/;

// Faults with a high count outlast their test, so the rest of them must go before the next one.
afterEach(clearFaults);

/**
 * Without a broadcast the screens that are already open don't hear of the loss. The next one to
 * read the field finds it missing.
 */
const forget = (...fieldNames: string[]) => {
  for (const fieldName of fieldNames) cache.evict({ fieldName, broadcast: false });
};

/** The list draws its lower rows when the member comes near them. */
const scrollDown = () =>
  act(async () => {
    // The list has to know its length before the scroll means anything to it. At 40,000 of 50,000
    // the window ends at 40,844, deep in the list but short of its end.
    const list = screen.UNSAFE_getAllByType(ScrollView)[0];
    const contentSize = { width: 390, height: 50_000 };
    fireEvent(list, 'contentSizeChange', contentSize.width, contentSize.height);
    const layoutMeasurement = { width: 390, height: 844 };
    fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y: 40_000 }, contentSize, layoutMeasurement } });
  });

describe('the home tab', () => {
  it('says of each number that it never got that it failed, and gets them when the network is back', async () => {
    addFault({ match: 'GetMemberHomeData', status: 400, times: 99 });
    await app.open(Home);
    await waitFor(() => expect(screen.getAllByText('Error - tap to retry')).toHaveLength(3));
    // A number that never came must not be dressed up as a zero or as a greeting without a name.
    expect(screen.queryByText(CASH_FLOW_LINE)).toBeNull();
    expect(screen.queryByText(/^(0 points|Welcome, )$/)).toBeNull();

    clearFaults();
    // Nothing is pressed here: losing the network and getting it back must be enough to load the
    // numbers.
    await app.setOffline(true);
    await app.setOffline(false);
    await app.see(CASH_FLOW_LINE);
  });

  it('does not take what an offer needs of the score for the score', async () => {
    cache.evict({ fieldName: 'tuCreditReportIdentityProfile' });
    addFault({ match: 'GetMemberHomeData', field: 'tuCreditReportIdentityProfile', times: 9 });
    await app.open(Home);
    await app.see('Error - tap to retry');
    await scrollDown();
    await app.see(/rewarding cards$/);
    // The cards have been answered by now, and the score tile must still say that its own number
    // failed.
    expect(screen.getByText('Error - tap to retry')).toBeTruthy();
  });

  it('loses one tile to a failing field, and gets it back on a press', async () => {
    cache.evict({ fieldName: 'cashFlowBreakdown' });
    // Only this one field fails, so the greeting and the score from the same query must still be
    // drawn.
    addFault({ match: 'GetMemberHomeData', field: 'cashFlowBreakdown', times: 9 });
    await app.open(Home);
    await app.see('Error - tap to retry');
    await app.see('Welcome, Sam');
    await app.see('6 points');

    // Whatever else changes, the number is still missing.
    await act(async () => {
      cache.modify({ fields: { tuCreditReportIdentityProfile: () => null } });
    });
    await app.see('Error - tap to retry');

    clearFaults();
    await app.press(/Error - tap to retry/);
    await app.see(CASH_FLOW_LINE);
  });

  it('draws the insights behind "See more" when they are first asked for', async () => {
    await app.open(Home);
    await app.see('Your latest insights');
    expect(screen.queryByText('Where your money went')).toBeNull();
    await app.press('See more');
    await app.see('Where your money went');
  });

  it('says by how much a score fell', async () => {
    await app.open(Home, 'troubled@quillhaven.test');
    await app.find('Down');
    // The amount carries no sign, since the word "Down" already tells the direction.
    expect(screen.getByText(/^\d+ points$/)).toBeOnTheScreen();
  });

  it('draws nothing that late insights would push away, and keeps old ones until new ones are there', async () => {
    await app.open(Home);
    await app.see('Your latest insights');
    forget('userInsights');
    // The delay leaves a second in which the other numbers are there and the insights aren't. The
    // offers must hold back during it.
    addFault({ match: 'GetMemberHomeData', delayMs: 1000, times: 9 });
    await app.open(Home);
    await app.see(CASH_FLOW_LINE);
    expect(screen.queryByText(/rewarding cards$/)).toBeNull();
    await app.see('Your latest insights');
    await scrollDown();
    await app.see(/rewarding cards$/);

    // This eviction does broadcast, so the open screen hears of it and has to hold on to the
    // insights that it already shows.
    await act(async () => void cache.evict({ fieldName: 'userInsights' }));
    expect(screen.getByText('Your latest insights')).toBeOnTheScreen();
  });

  it('shows the rest while the offers are on their way', async () => {
    addFault({ match: 'GetMemberHomeCreditCards', delayMs: 5000, times: 2 });
    await app.open(Home, 'sam+offers@quillhaven.test');
    await app.see('Your latest insights');
    await scrollDown();
    await app.see('Find the right product for your money goals');
    // The lower part of the feed is drawn by now, so the cards are absent because of their delay
    // and not for want of scrolling.
    expect(screen.queryByText(/rewarding cards$/)).toBeNull();
    await app.see(/rewarding cards$/);
  });

  it('keeps its figures on a new day until the next are there, and takes none of them into a new month', async () => {
    // Picks a neighbouring day in the same month: the 15th gives the 14th, but the 1st gives the
    // 2nd, as the day before it belongs to another month.
    const day = dayjs().date() === 1 ? dayjs().add(1, 'day') : dayjs().subtract(1, 'day');
    await app.open(Home, 'sam+morning@quillhaven.test');
    await app.see(/^You have spent/);
    addFault({ match: 'GetMemberHomeData', delayMs: 500, times: 9 });

    await app.setDay(day);
    expect(screen.getByText(CASH_FLOW_LINE)).toBeOnTheScreen();
    // The old figure alone proves little, so this makes sure that the new day was really asked
    // for.
    await waitFor(() =>
      expect(app.sent('GetMemberHomeData').at(-1)).toMatchObject({ variables: { currentDate: toDay(day) } }),
    );

    await app.setDay(dayjs().add(1, 'month'));
    // The answer for the new month is still delayed, so the old month's figures must vanish by
    // themselves, while content that isn't tied to a month stays.
    expect(screen.queryByText(CASH_FLOW_LINE)).toBeNull();
    expect(screen.queryByText(/^You have spent/)).toBeNull();
    expect(screen.getByText('Pay down a card, lift your score')).toBeOnTheScreen();
    await app.see(`Left in ${dayjs().add(1, 'month').format('MMMM')}`);
    await app.setDay();
  });

  it('gets the numbers of a month that began without a network as soon as that is back', async () => {
    const day = dayjs().add(1, 'month');
    await app.open(Home);
    await app.see(CASH_FLOW_LINE);
    await app.setOffline(true);
    await app.setDay(day);
    await app.see('Error - tap to retry');
    await app.setOffline(false);
    await app.see(`Left in ${day.format('MMMM')}`);
    await app.setDay();
  });

  // The number is added to the present time whenever syncingUntil is read. So -60,000 means that
  // the sync ended a minute ago, -1 that it ended a millisecond ago however late the read comes,
  // and Infinity that it never ends.
  it.each([
    ['has nothing left', 'zero', -60_000, /^Left in/],
    ["is still waiting for the first bank's accounts", 'syncing', Infinity, 'Syncing...'],
    ["is still waiting for the first bank's transactions", 'reading', -1, 'Syncing...'],
  ])('does not say that a member has overspent who %s', async (_case, name, syncMs, line) => {
    const email = `sam+${name}@quillhaven.test`;
    const member = findMember(email);
    // With no income, transactions or bills the month comes to exactly zero, the border between
    // left and overspent. The arrays are emptied in place because the sandbox member holds them.
    Object.assign(member?.profiles.financial_profile ?? {}, { monthly_net_income: 0 });
    member?.money.transactions.splice(0);
    member?.bills.splice(0);
    // However long the sign-in takes.
    for (const portal of member?.money.portals ?? [])
      Object.defineProperty(portal, 'syncingUntil', { get: () => Date.now() + syncMs });
    await app.open(Home, email);
    await app.see(line);
    expect(screen.queryByText(/^Overspent/)).toBeNull();
  });

  it('outlives a feed card that no template can draw', async () => {
    // The card goes to the front of the shared catalogue with a string where its items belong. It
    // has to be taken out again, and the cached feed forgotten, or later tests would meet it.
    COMMON_CARDS.unshift({ template: 'LIST_TEMPLATE', opens: { target: '' }, data: { items: 'no list' } });
    const consoleError = jest.spyOn(console, 'error').mockImplementation();
    forget('nonInsightFeedCards');
    await app.open(Home);
    await app.see('Your latest insights');
    await scrollDown();
    await app.see('Catch up on all your alerts');
    COMMON_CARDS.shift();
    forget('nonInsightFeedCards');
    consoleError.mockRestore();
  });

  it('loads again on a pull, once for two in a row, also when a stale credit report fails to renew', async () => {
    await app.open(Home, 'stale@quillhaven.test');
    await app.see(CASH_FLOW_LINE);
    addFault({ match: 'RefreshCreditProfile', status: 400, delayMs: 300 });
    // The requests of the opening must be over before the record is emptied, or they would be
    // counted as part of the pull.
    await act(untilCalm);
    app.requests.length = 0;
    const pull = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await pull();
    await pull();
    await act(untilCalm);
    const names = app.requests.map(({ name }) => name);
    // The renewal comes first, and the numbers are read after it although it fails. Its delay of
    // 300 ms keeps the first pull under way while the second is made.
    expect(names.filter((name) => /RefreshCreditProfile|GetMemberHomeData/.test(name ?? ''))).toEqual([
      'RefreshCreditProfile',
      'GetMemberHomeData',
    ]);
    expect(Navigation.toast.findBy(() => true)).toEqual([]);
  });

  it('reads its figures again when the member comes back after an hour, and keeps the old ones until then', async () => {
    const email = 'sam+evening@quillhaven.test';
    const clock = jest.spyOn(Date, 'now');
    const comeBackAfter = async (minutes: number) => {
      await act(async () => void getStore().dispatch(appMadeInactive()));
      // The first call reads the real time and freezes it 59 minutes on. The second starts from
      // the frozen time and adds 2, which makes 61 minutes in all.
      clock.mockReturnValue(Date.now() + minutes * 60_000);
      await act(async () => void getStore().dispatch(appMadeActive()));
    };
    await app.open(Home, email);
    const before = (await app.see(/^\$[\d,]{6,}$/)).children.join('');
    await act(untilCalm);
    app.requests.length = 0;
    // Doubled balances make sure that a new reading can't look like the old one.
    for (const account of findMember(email)?.money.accounts ?? []) account.balance *= 2;

    await comeBackAfter(59);
    await act(untilCalm);
    expect(app.sent('GetMemberHomeData')).toEqual([]);

    addFault({ match: 'GetMemberHomeData', status: 503 });
    // The member was away for only 2 minutes this time, so the hour counts from the last reading
    // and not from the last departure.
    await comeBackAfter(2);
    expect(screen.getByText(before)).toBeOnTheScreen();
    expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);
    await waitFor(() => expect(screen.queryByText(before)).toBeNull());
    clock.mockRestore();
  });

  it('offers to link accounts, though not over another screen, until the member declines, who may be offline', async () => {
    const { appActivity } = findMember('sam@quillhaven.test') ?? {};
    delete appActivity?.valuePropTakeoverDismissedAt;
    // The delay lets the alerts cover the home tab before the answer to the offer arrives.
    addFault({ match: 'GetTuDrivenFdpActivationValuePropsData', delayMs: 300 });
    await app.open(Home);
    await act(() => Navigation.present(Navigation.getFrontContainerId() ?? '', Notifications));
    await act(untilCalm);
    expect(screen.queryByText("I'll do this later")).toBeNull();

    await app.open(Home);
    await app.see("I'll do this later");
    await app.setOffline(true);
    await app.press("I'll do this later");
    await act(untilCalm);
    expect(screen.queryByText("I'll do this later")).toBeNull();
    await app.setOffline(false);
    // The choice made offline must reach the server once the network is back, and the offer must
    // not return in between.
    await waitFor(() => expect(appActivity?.valuePropTakeoverDismissedAt).toBeDefined());
    expect(screen.queryByText("I'll do this later")).toBeNull();
  });

  it('lets go of a member who declines to link accounts, though the server refuses to note it', async () => {
    delete findMember('sam@quillhaven.test')?.appActivity?.valuePropTakeoverDismissedAt;
    await app.open(Home);
    // A GraphQL error under status 200 is an answer from the server and not a lost connection, so
    // sending the same thing again would not help.
    const refusal = { errors: [{ message: 'No', extensions: { code: 'BAD_USER_INPUT' } }] };
    addFault({ match: 'DismissValuePropTakeover', status: 200, body: refusal });
    await app.press("I'll do this later");
    await act(untilCalm);
    // An empty outbox shows that the refused mutation isn't kept for another try.
    expect(getStore().getState().offline.outbox).toEqual([]);
    expect(screen.queryByText("I'll do this later")).toBeNull();
  });

  it('shows a blocked score as unavailable, and the other tiles locked', async () => {
    await app.open(Home, 'blocked@quillhaven.test');
    await app.see('Unavailable');
    expect(screen.getAllByLabelText('Not set up yet')).toHaveLength(2);
  });

  it('forgets that a number failed once the server says that there is none', async () => {
    addFault({ match: 'GetMemberHomeData', field: 'tuCreditReportIdentityProfile', times: 9 });
    await app.open(Home, 'blocked@quillhaven.test');
    await app.see('Error - tap to retry');
    clearFaults();
    // Going offline and back makes the screen read again, this time without the fault. The empty
    // answer must then replace the error.
    await app.setOffline(true);
    await app.setOffline(false);
    await app.see('Unavailable');
  });
});

describe('the alerts', () => {
  it("don't pass a failure off as nothing new", async () => {
    // A failed query must lead to the error view, because an empty list would tell the member that
    // there is nothing new.
    addFault({ match: 'GetUserInsights', status: 400, times: 9 });
    await app.open(Notifications);
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.see(/Your savings could earn more/);
  });

  it('note the day on which an insight was followed', async () => {
    await app.open(Notifications);
    await app.press(/Your savings could earn more/);
    const insights = cache.readQuery({ query: GetUserInsightsDocument })?.userInsights?.userInsights;
    // Read straight from the cache, where one press must have left exactly one entry.
    expect(insights?.find(({ slug }) => slug === 'earn_more_on_savings')?.interactionTimes).toEqual([getTime()]);
  });
});

it('leaves a modal open that a link has put the stories onto, and closes one of their own', async () => {
  const { MoneyInReview } = ScreenConfigs.MemberHome;
  const front = () => Navigation.getFrontContainerId() ?? '';
  await app.open(Home);
  const home = front();
  await act(async () => void (await Navigation.present(home, Notifications)));
  const modal = front();
  // Pushed onto the stack of the modal, the stories are just its top screen, so closing them must
  // uncover the modal.
  await act(async () => void (await Navigation.push(modal, MoneyInReview)));
  await app.press('Close');
  expect(front()).toBe(modal);
  // Presented, the stories are a modal of their own, and closing them must take away that one and
  // leave the first.
  await act(async () => void (await Navigation.present(modal, MoneyInReview)));
  await app.press('Close');
  expect(front()).toBe(modal);
});
