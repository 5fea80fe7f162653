import { act, screen, waitFor } from '@testing-library/react-native';
import { COMMON_CARDS } from 'sandbox/catalog/feedCards';
import { addFault, clearFaults } from 'sandbox/faults';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { cache } from '@/graphql/cache';
import { GetUserInsightsDocument } from '@/graphql/generated/operations';
import { getTime } from '@/graphql/policies/userInsights';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');
jest.setTimeout(40_000);

const app = takeApp();
const { Home, Notifications } = ScreenConfigs.MemberHome;
const CASH_FLOW_LINE = /^(Left|Overspent) in/;

afterEach(clearFaults);

const forget = (...fieldNames: string[]) => {
  for (const fieldName of fieldNames) cache.evict({ fieldName, broadcast: false });
};

describe('the home tab', () => {
  it('claims no number that it never got', async () => {
    addFault({ match: 'GetMemberHomeData', status: 400, times: 9 });
    await app.open(Home);
    await waitFor(() => expect(screen.getAllByText('$--')).toHaveLength(2));
    expect(screen.queryByText(CASH_FLOW_LINE)).toBeNull();
    expect(screen.queryByText(/^(0 points|Welcome, )$/)).toBeNull();
  });

  it('loses one tile to a failing field, and gets it back on a press', async () => {
    addFault({ match: 'GetMemberHomeData', field: 'cashFlowBreakdown', times: 9 });
    await app.open(Home);
    await app.see('Error - tap to retry');
    await app.see('Welcome, Sam');
    await app.see('742');

    clearFaults();
    await app.press(/Error - tap to retry/);
    await app.see(CASH_FLOW_LINE);
  });

  it('outlives a feed card that no template can draw', async () => {
    COMMON_CARDS.unshift({ template: 'LIST_TEMPLATE', opens: { target: '' }, data: { items: 'no list' } });
    const consoleError = jest.spyOn(console, 'error').mockImplementation();
    forget('nonInsightFeedCards');
    await app.open(Home);
    await app.see('Also worth a look');
    COMMON_CARDS.shift();
    consoleError.mockRestore();
  });

  it('loads again on a pull, also when a stale credit report fails to renew', async () => {
    await app.open(Home, 'stale@quillhaven.test');
    await app.see(CASH_FLOW_LINE);
    addFault({ match: 'RefreshCreditProfile', status: 400 });
    app.requests.length = 0;
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

    await waitFor(() => expect(app.sent('GetMemberHomeData')).toHaveLength(1));
    const names = app.requests.map(({ name }) => name);
    expect(names.filter((name) => /RefreshCreditProfile|GetMemberHomeData/.test(name ?? ''))).toEqual([
      'RefreshCreditProfile',
      'GetMemberHomeData',
    ]);
  });

  it('shows a blocked score as unavailable, and the other tiles locked', async () => {
    await app.open(Home, 'blocked@quillhaven.test');
    await app.see('Unavailable');
    expect(screen.getAllByLabelText('Not set up yet')).toHaveLength(2);
  });
});

describe('the alerts', () => {
  it("don't pass a failure off as nothing new", async () => {
    addFault({ match: 'GetUserInsights', status: 400, times: 9 });
    await app.open(Notifications);
    await app.see(/went wrong|problem|try again/i);
    expect(screen.queryByText('Nothing new since your last visit')).toBeNull();
  });

  it('note the day on which an insight was followed', async () => {
    await app.open(Notifications);
    await app.press(/Your savings could earn more/);
    const insights = cache.readQuery({ query: GetUserInsightsDocument })?.userInsights?.userInsights;
    expect(insights?.find(({ slug }) => slug === 'earn_more_on_savings')?.interactionTimes).toEqual([getTime()]);
  });
});
