/*
 * Runs the net worth screens inside the whole app against a sandbox server. A test opens a screen
 * as some member, adds faults that make matching requests fail, hang or answer differently, and
 * then checks what is on the screen, which requests were sent and what the sandbox holds for that
 * member. Requests, faults and the category filter are shared state, so helpers and hooks wait for
 * calm, empty the log or reset the filter where leftovers would falsify a result.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readYodleeProfile } from 'auth-tools/actions/profiles';
import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { netWorthActions, netWorthFilterVar } from 'net-worth';
import { getHaveAccountsChanged } from 'net-worth/getHaveAccountsChanged';
import { RefreshControl } from 'react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { Navigation } from 'shell/navigation';
import { pressBack } from 'shell/navigation/member';
import { getStore } from '@/boot/getStore';
import { modal } from '@/fsm/base';
import { getApolloClient } from '@/graphql/client';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { AddAHomeFSM } from './flows/AddAHomeFSM';
import { homeValueResultVar } from './flows/homeValueResultVar';

// Jest's Babel plugin hoists this call above the imports, so the navigation shell gets the mocked
// module from its first load.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
/**
 * Serves both to aim faults at this query and to find its requests in the log.
 */
const BALANCES = 'GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreen';

// Some faults are set for up to 99 requests and would otherwise carry on into the next test.
afterEach(clearFaults);

/**
 * The spinner has no text to look for, so this reads the prop of the refresh control. The query
 * throws while there is no such control, and waitFor simply tries again.
 */
const untilLoaded = () => waitFor(() => expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false));

const openTab = async (member: string) => {
  await app.open(ScreenConfigs.NetWorth.NetWorth, `${member}@quillhaven.test`);
  await app.see('Property');
  await untilLoaded();
};

it('has a member try again whose breakdown did not come', async () => {
  await app.open(ScreenConfigs.NetWorth.NetWorth);
  await untilLoaded();
  // The tab has already loaded this field. Without the eviction the breakdown could be shown from
  // the cache, and the fault on the next line would never be met.
  getApolloClient().cache.evict({ fieldName: 'netWorthBalancesByFinancialDataCategorization' });
  addFault({ match: BALANCES, field: 'netWorthBalancesByFinancialDataCategorization', times: 99 });
  await app.open(ScreenConfigs.NetWorth.NetWorthBreakdown);
  await app.see(/Ruh roh/);
  clearFaults();
  await app.press('Refresh');
  await app.see('Home equity');
});

it('has a member try again whose assets did not come', async () => {
  // Set before the first screen opens, so that no assets are in the cache yet and the error has to
  // show.
  addFault({ match: 'GetNetWorthRealAssets', times: 99, status: 400 });
  await app.open(ScreenConfigs.NetWorth.NetWorth, 'sam+assets@quillhaven.test');
  await app.see(/Ruh roh/);
  clearFaults();
  await app.press('Refresh');
  await app.see('48 Wren Street');
});

/**
 * Calls the handler directly instead of imitating the gesture.
 */
const pullDown = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

/** Has the app ask for the sums anew. */
const untilAsked = async (change: () => Promise<unknown>) => {
  // Requests still under way have to end before the log is emptied. One that was sent late for an
  // earlier reason would otherwise pass for the effect of the change.
  await act(untilCalm);
  app.requests.length = 0;
  await change();
  await waitFor(() => expect(app.sent(BALANCES)).not.toHaveLength(0));
};

describe('the tab', () => {
  // The filter lives outside the components, so a category chosen in one test would still be
  // chosen in the next.
  afterEach(() => act(async () => void netWorthFilterVar('TOTAL')));

  it('asks the server at every pull, and keeps what it shows when that fails', async () => {
    await openTab('sam+tab');
    await app.find('$206,465');
    await untilAsked(pullDown);
    await untilLoaded();

    addFault({ match: BALANCES, status: 400 });
    await untilAsked(pullDown);
    await untilLoaded();
    // The refused pull must not wipe the earlier answer: the sums remain both for the current view
    // and for a category opened only afterwards.
    await app.see('$355,800');
    await act(async () => void netWorthFilterVar('LOANS'));
    await app.see('-$228,920');
  });

  it('keeps its insights in a new month without a network, and asks for the new ones when that is back', async () => {
    await openTab('sam+newyear');
    await app.see('Your savings could earn more');
    // The first round cuts the network and moves the day on by a month; the second brings the
    // network back with the day still moved. The old insight has to be visible in both.
    for (const isOffline of [true, false]) {
      await app.setOffline(isOffline);
      if (isOffline) await app.setDay(dayjs().add(1, 'month'));
      await act(untilCalm);
      await app.see('Your savings could earn more');
    }
    const currentDate = toDay(dayjs().add(1, 'month'));
    // Looks at the last request only, since earlier ones carry the date from before the move.
    await waitFor(() =>
      expect(app.sent('GetUserInsightsByEligibleModules').at(-1)).toMatchObject({ variables: { currentDate } }),
    );
    await app.setDay();
  });

  it('follows a change also in a category that it has shown before', async () => {
    await openTab('sam+tab');
    // Shown once before the change, so that its sums are already held when the asset is added. The
    // visit at the end then proves that they were renewed.
    await act(async () => void netWorthFilterVar('PROPERTY'));
    await app.find('$355,800');
    expect(screen.queryByText('Everyday Checking')).toBeNull();
    await act(async () => void netWorthFilterVar('TOTAL'));
    const { addNetWorthRealAssetSelfReported: add } = netWorthActions;
    await act(() => getStore().dispatch(add({ type: 'AUTO', amount: 200, nickname: 'Moped' })));
    // The moped adds 200 to the total, from 206,465 to 206,665, and the same 200 to the property
    // sum below, from 355,800 to 356,000.
    await app.find('$206,665');
    await act(async () => void netWorthFilterVar('PROPERTY'));
    await app.find('$356,000');
    await app.see('Moped');
  });

  it('asks again for the sums when they could not be read after a change', async () => {
    await openTab('sam+sums');
    const name = 'GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsat';
    // So often the client tries by itself.
    const times = 4;
    // The fault lasts for exactly the tries the client makes on its own, so all of them fail.
    addFault({ match: name, status: 400, times });
    const id = findMember('sam+sums@quillhaven.test')?.wealth.assets[0]?.id ?? '';
    const { updateNetWorthRealAssetIsHiddenFromNetWorth: hide } = netWorthActions;
    app.requests.length = 0;
    await act(() => getStore().dispatch(hide({ id, isHiddenFromNetWorth: true })));
    // More than four requests means that the app itself asked once more after the client had given
    // up.
    await waitFor(() => expect(app.sent(name).length).toBeGreaterThan(times));
  });

  it('leaves the accounts and the way back when the history of one category fails', async () => {
    await openTab('sam+history');
    // Added after the tab has loaded, so only the history of the newly chosen category fails. The
    // figure turns into "$--" while the accounts stay listed.
    addFault({ match: 'GetNetWorthHistory', times: 9, status: 400 });
    await act(async () => void netWorthFilterVar('CASH'));
    await untilLoaded();
    await app.find('$--');
    await app.see('Everyday Checking');
    clearFaults();
    await pullDown();
    await app.find('$16,263');
  });

  it('leaves closed what the member closes, though that can only be saved later', async () => {
    const email = 'broken+closing@quillhaven.test';
    const NOTICE = 'Your net worth history has arrived';
    const SUGGESTION = /^Remove suggestion: /;
    const expectClosed = () => {
      expect(screen.queryByText(NOTICE)).toBeNull();
      expect(screen.queryByRole('button', { name: SUGGESTION })).toBeNull();
    };
    await openTab('broken+closing');
    await app.see(NOTICE);
    // Written straight into the sandbox record after the app has loaded, so the app does not know
    // of this dismissal. If saving replaced the whole map instead of adding to it, this entry
    // would vanish and the check at the end would fail.
    const onAnotherPhone = { 'loans+harbor home loans': '2026-01-05T09:00:00.000Z' };
    Object.assign(findMember(email)?.appActivity ?? {}, { netWorthGhostCtasDismissed: onAnotherPhone });
    // Matches the operations that save a dismissal and cuts their connection, so that closing
    // takes effect only on the device for now.
    addFault({ match: 'Dismiss', disconnect: true, times: 99 });
    await app.press('Close');
    for (const category of ['CREDIT_CARDS', 'LOANS'] as const) {
      await act(async () => void netWorthFilterVar(category));
      await app.press(SUGGESTION);
      await app.press('Yes, remove it');
      await act(untilCalm);
      expectClosed();
    }

    clearFaults();
    // Nothing is pressed after the faults are gone: the app has to send the waiting dismissals by
    // itself. Each key is the group type and the institution name in lower case, joined by a plus
    // sign.
    await waitFor(() =>
      expect(findMember(email)?.appActivity).toMatchObject({
        netWorthSnapshotNotificationDismissedAt: expect.any(String),
        netWorthGhostCtasDismissed: {
          ...onAnotherPhone,
          'credit_cards+beacon cove bank': expect.any(String),
          'loans+redstone auto finance': expect.any(String),
        },
      }),
    );
    expectClosed();
  });

  it('leaves only itself when the member goes back to the form that it was opened over', async () => {
    const { Settings, NetWorth } = ScreenConfigs;
    await app.open(Settings.Settings, 'sam+tab@quillhaven.test');
    // Builds a modal stack of settings, form and net worth tab. Going back must take away only the
    // top screen and show the form, not close the whole stack.
    await act(async () => void (await Navigation.present(Navigation.getFrontContainerId() ?? '', Settings.Settings)));
    for (const screenConfig of [NetWorth.SelfReportedSelection, NetWorth.NetWorth])
      await act(async () => void (await Navigation.push(Navigation.getFrontContainerId() ?? '', screenConfig)));
    await app.see('Property');
    await act(async () => void pressBack('phone'));
    await app.see('What would you like to add?');
  });

  it('has the recommender look again only when accounts have come or gone', async () => {
    await openTab('sam+tab');
    await act(() => getStore().dispatch(readYodleeProfile()));
    // The first read settles which accounts are known. Only requests after the second one count,
    // and as no account came or went, no refresh may be among them. The opposite case is checked
    // on the comparing function directly.
    app.requests.length = 0;
    await act(() => getStore().dispatch(readYodleeProfile()));
    expect(app.sent('manual_refresh')).toEqual([]);
    expect(getHaveAccountsChanged([{ id: '1' }], [{ id: '1' }, { id: '2' }])).toBe(true);
  });

  it('says the same in the carousel when the history is off', async () => {
    await openTab('sam+carousel');
    await act(async () => void writeTestFlags({}));
    // The three figures belong together: 437,494 in assets less 231,029 in debts is 206,465.
    for (const text of ['$206,465', '$437,494', '-$231,029']) await app.see(text);
  });
});

describe('an asset', () => {
  it('stays until the server says that it is deleted', async () => {
    await openTab('sam+asset');
    await app.press(/48 Wren Street/);
    // The request succeeds with status 200 and only the body says that nothing was deleted. The
    // app has to read that flag, or the home would disappear although it still exists.
    addFault({
      match: 'DeleteNetWorthRealAsset',
      status: 200,
      body: { data: { deleteNetWorthRealAsset: { __typename: 'SuccessResponse', success: false } } },
    });
    await app.press('Unlink home');
    await app.press('Yes, unlink');
    await app.see('Oops, something went wrong.');

    // Pressing the same button again shows that the home is still there and can be removed after
    // the failure.
    await app.press('Unlink home');
    await app.press('Yes, unlink');
    // Without the home the debts outweigh what is left, so the total turns negative.
    await app.find('-$135,535');
    expect(screen.queryByText('48 Wren Street')).toBeNull();
    await app.see('Blue hatchback');
  });

  it('is added once, though the answer got lost and the value was wrong', async () => {
    await openTab('sam+twice');
    const onSubmit = jest.fn();
    const form = withProps(ScreenConfigs.NetWorth.AddSelfReportedAsset, { assetType: 'AUTO', onSubmit });
    await act(async () => void (await Navigation.present(Navigation.getFrontContainerId() ?? '', form)));
    await app.type('Description', 'Scooter');
    await app.type('Estimated value', '$900');
    // The server carries out the save and the connection breaks afterwards, so the asset exists
    // while the app sees a failure.
    addFault({ match: 'AddNetWorthRealAsset', disconnect: true, afterwards: true, delayMs: 300 });
    await app.press(/^add$/i);
    // Nor can anybody tell whether it is there.
    addFault({ match: 'GetNetWorthRealAssets', status: 400, times: 9 });
    await app.see('Hm, that didn’t work — try again.');
    await act(untilCalm);
    clearFaults();
    // The second attempt has a different value. It must change the asset that is already stored,
    // not add another one beside it.
    await app.type('Estimated value', '$950');
    await app.press(/^add$/i);
    await waitFor(() => expect(onSubmit).toHaveBeenCalled());
    expect(screen.queryByText('Hm, that didn’t work — try again.')).toBeNull();
    const cars = findMember('sam+twice@quillhaven.test')?.wealth.assets.filter(({ type }) => type === 'AUTO');
    // On arrays toMatchObject also compares the length, so a second scooter would fail here. The
    // amount has to be the corrected 950.
    expect(cars).toMatchObject([{ nickname: 'Blue hatchback' }, { nickname: 'Scooter', amount: 950 }]);
  });

  it('is hidden with a word when the server refuses', async () => {
    await openTab('sam+asset2');
    await app.press(/48 Wren Street/);
    addFault({ match: 'IsHiddenFromNetWorth', status: 400 });
    await act(async () => fireEvent(await screen.findByRole('switch'), 'valueChange', true));
    await app.see('Oops, something went wrong. Please try again.');
    // The switch has to return to its old position, as the server has not accepted the change.
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  it('is not deleted while a change of it is being saved, and keeps what has changed on the web', async () => {
    await openTab('sam+edit');
    await app.press(/Blue hatchback/);
    await app.press('Edit');
    const car = findMember('sam+edit@quillhaven.test')?.wealth.assets.find(({ type }) => type === 'AUTO');
    // Changes the stored amount while the form is open, in place of an edit made elsewhere. The
    // form still holds the old amount at this point.
    Object.assign(car ?? {}, { amount: 12_345 });
    fireEvent.changeText(screen.getByLabelText('Description'), 'Red hatchback');
    addFault({ match: 'EditNetWorthRealAsset', delayMs: 300 });
    await app.press(/^save$/i);
    // Checked during the 300 ms in which the save is held up. A deletion in that time would
    // compete with the edit.
    expect(screen.getByRole('button', { name: 'Delete' })).toBeDisabled();
    await app.see('Red hatchback');
    // Only the description was touched, so the save must leave the newer amount of 12,345 alone.
    expect(car).toMatchObject({ nickname: 'Red hatchback', amount: 12_345 });
  });

  it('shows at once that it is left out of the sums, however slow the server', async () => {
    await openTab('sam+slow');
    await app.press(/48 Wren Street/);
    addFault({ match: 'UpdateNetWorthRealAssetIsHidden', delayMs: 500 });
    await act(async () => fireEvent(await screen.findByRole('switch'), 'valueChange', true));
    // Read while the answer is still held back for 500 ms, so the position can only come from the
    // app's own assumption. The second check shows that the answer does not undo it.
    expect(screen.getByRole('switch')).toBeChecked();
    await act(untilCalm);
    expect(screen.getByRole('switch')).toBeChecked();
  });
});

describe('adding a home', () => {
  // Starts the flow directly with a filled-in address and sends it off, which leaves the lookup
  // under way. The street decides what the sandbox answers. The flow is returned so that a test
  // can dismiss it or read its state.
  const lookUp = async (street: string, member = 'sam+home') => {
    await openTab(member);
    const initialAddressFormData = { street, city: 'Portland', addressState: 'OR', zip: '97205' };
    const flow = modal(AddAHomeFSM).create({ containerId: Navigation.getFrontContainerId(), initialAddressFormData });
    await act(() => flow.$performNextTransition());
    await app.press(/^continue$/i);
    return flow;
  };

  // Covers the outcomes of an address lookup, one street for each. Two different streets lead to
  // the same advice to try again, and 48 Wren Street is a home that the member already has.
  it.each([
    ['1 Wrong Street', /Check for typos/],
    ['48 Wren Street', /already added this address/],
    ['1 Nowhere Street', /you can add it manually instead/],
    ['1 Crowded Street', /can’t find an estimated value/],
    ['1 Broken Street', /might take a while to fix/],
    ['1 Later Street', /trying again should fix/],
    ['1 Down Street', /trying again should fix/],
    ['1 Maybe Street', /one potential match/],
  ])('answers %s with %s', async (street, text) => {
    await lookUp(street);
    await app.see(text);
  });

  it('takes a candidate without a value for a failure', async () => {
    await lookUp('1 Maybe Street');
    // The answer arrives with status 200 but without a result, so it is the check for a missing
    // value that is tried here and not the error handling. The only candidate is selected from the
    // start and can be confirmed at once.
    addFault({ match: 'ByPropertyId', status: 200, body: { data: { netWorthHomeValueResultByPropertyId: null } } });
    await app.press(/looks right/i);
    await app.see(/trying again should fix/);
  });

  it('holds the member at a question while it looks the answer up', async () => {
    // The delays keep each lookup open long enough to look at the controls: first the button that
    // would leave for another address, then the radio button of the candidate.
    addFault({ match: 'WithPossibilitiesByAddress', delayMs: 300 });
    await lookUp('1 Maybe Street');
    expect(screen.getByRole('button', { name: 'Search for a different address' })).toBeDisabled();
    await app.see(/one potential match/);
    addFault({ match: 'ByPropertyId', delayMs: 300 });
    await app.press(/looks right/i);
    expect(screen.getByRole('radio')).toBeDisabled();
    await app.see(/Redfin estimate for/);
  });

  it('ignores an answer that comes after the member has left', async () => {
    addFault({ match: 'WithPossibilitiesByAddress', delayMs: 300 });
    const flow = await lookUp('1 Nowhere Street');
    // Dismisses the flow while the answer is still held back. The variable has to remain empty
    // after that answer arrives; otherwise the next attempt could start with a stale result.
    await act(() => flow.$dismiss());
    await act(untilCalm);
    expect(homeValueResultVar()).toEqual({});
  });

  it('promises no way back from the mortgage to a home that is saved', async () => {
    await lookUp('1 Nowhere Street', 'blocked+mortgage');
    await app.type('Estimated value', '$300,000');
    await app.press(/^add$/i);
    await app.press(/continue to mortgage/i);
    await app.see(/Please agree to these terms/);
    // The home was saved two steps earlier, so a way back would lead to a form whose work is
    // already done.
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  });

  it('stands still during the save, so that the home is saved once', async () => {
    const flow = await lookUp('1 Several Street');
    // With several homes none is preselected, so one has to be picked before the button works.
    fireEvent.press((await screen.findAllByRole('radio'))[1]);
    await app.press(/^next$/i);
    addFault({ match: 'AddNetWorthHomeIntegrated', delayMs: 300 });
    await app.press(/add to my net worth/i);
    // Goes back in the middle of the delayed save. This act is synchronous and does not wait for
    // the answer, so the next line sees the flow while it is still saving.
    act(() => void pressBack('phone'));
    expect(flow.getCurrentState().name).toBe('CONFIRM_HOME_VALUE');
    await act(() => flow.whileActive());
    // The new home joins the assets that were there before, which makes three. The request count
    // below then shows that pressing back did not cause a second save.
    await waitFor(() => expect(Object.keys(getStore().getState().netWorth.assets ?? {})).toHaveLength(3));
    expect(app.sent('AddNetWorthHomeIntegrated')).toHaveLength(1);
  });
});
