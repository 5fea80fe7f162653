/*
 * Drives the developer menu's screens inside a running app and checks what they change beyond
 * themselves. Each test opens a screen, acts on it by its visible labels and then reads the
 * feature flags, the Apollo cache, the store, the sent requests or the event queue. Switches are
 * found and flipped through two shared helpers, whose waiting also serves as an assertion.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setAirplaneMode } from 'shell/network';
import { reports } from 'shell/reports';
import { eventQueue } from '@/analytics';
import { getStore } from '@/boot/getStore';
import { isApptentiveEnabled, readLocalFeatureOverrides } from '@/devtools/overrides';
import { getApolloClient } from '@/graphql/client';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { PfmRewardsInfoAbExperimentDocument } from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { getEffectiveDate } from '@/store/selectors';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { DevMenu, MemberHome } = ScreenConfigs;

/**
 * Without `checked` the query matches a switch in either state. It waits for the match and rejects
 * when none or more than one is there, so a bare `await findSwitch(...)` already asserts the
 * state.
 */
const findSwitch = (name: string, checked?: boolean) => screen.findByRole('switch', { name, checked });
/**
 * Sends the wanted value itself instead of toggling, so the outcome doesn't depend on the state
 * before. The async `act` lets the updates that follow settle before the test goes on.
 */
const flip = async (name: string, isOn: boolean) => {
  const aSwitch = await findSwitch(name);
  await act(async () => fireEvent(aSwitch, 'valueChange', isOn));
};

it('forces a feature flag off and on, until the overrides are cleared', async () => {
  await app.open(DevMenu.FeaturesFlags);
  await findSwitch('MyWallet', true);
  await findSwitch('AppLaunch', false);
  await flip('MyWallet', false);
  await flip('AppLaunch', true);
  // Both flags now read the opposite of where they began: on and off became false and true.
  expect([getIsFeatureFlagEnabled('MyWallet'), getIsFeatureFlagEnabled('AppLaunch')]).toEqual([false, true]);
  await findSwitch('MyWallet', false);

  await app.type('Search', 'WALLETNET');
  // The search ignores case. The left side is read before the `await` on the right, so the list
  // must already be filtered when typing has ended.
  expect(screen.getAllByRole('switch')).toEqual([await findSwitch('MyWalletNetWorth')]);
  await app.press('Clear overrides');
  await findSwitch('MyWalletNetWorth', true);
  expect([getIsFeatureFlagEnabled('MyWallet'), getIsFeatureFlagEnabled('AppLaunch')]).toEqual([true, false]);
});

it('puts the device into a variant of an experiment, and back', async () => {
  // `readQuery` reads the cache alone and gives null when the data isn't complete there. The
  // result would then be undefined, which fails `toBe(false)` as well as `toBe(true)`, so both
  // checks need the field to be cached.
  const isRewardsInfoOn = () =>
    getApolloClient().readQuery({ query: PfmRewardsInfoAbExperimentDocument })?._isPfmRewardsInfoEnabled;
  await app.open(DevMenu.AbExperimentsScreen);
  await app.press(/pfm_rewards_info/);
  // The control can't be switched at this point, so the way back from the treatment is the reset
  // further down.
  expect(await findSwitch('control')).toHaveProp('disabled', true);
  await flip('treatment', true);
  await findSwitch('treatment', true);
  await findSwitch('control', false);
  expect(isRewardsInfoOn()).toBe(true);
  await app.press('Reset override');
  await findSwitch('control', true);
  expect(isRewardsInfoOn()).toBe(false);
});

it('keeps all local overrides once one was changed, and tells the phone', async () => {
  await app.open(DevMenu.OverridesScreen);
  // The override has settings but is still off, so a press on its row must open nothing. After the
  // flip below, the same press leads to the property screen.
  await app.press('QA CRUD / TU Admin');
  expect(screen.queryByText('Credit Score')).toBeNull();
  await flip('Apptentive', true);
  await app.see(/restart the app/);
  expect(isApptentiveEnabled()).toBe(true);
  // One switch was flipped, yet six entries are stored, because the screen writes its whole list
  // each time.
  expect(readLocalFeatureOverrides()).toHaveLength(6);
  // The newest report must carry the same list that is read back from storage.
  expect(reports.at(-1)).toMatchObject({ values: [readLocalFeatureOverrides()] });

  await flip('QA CRUD / TU Admin', true);
  await app.press('QA CRUD / TU Admin');
  await app.see("'QA CRUD / TU Admin' Overrides");
  for (const label of ['Mix of Accounts', 'Credit Score', 'Account Status, Types, and Utilization', 'Inquiries']) {
    await app.see(label);
  }
  // The reset button belongs to the list of overrides, so the property screen has to be left
  // first.
  await app.press('Back');
  await app.press('Reset to defaults');
  await findSwitch('Apptentive', false);
});

it('lets the app believe that it is another day', async () => {
  // Reads the store anew on each call, so calls before and after a change can be compared.
  const getDay = () => getEffectiveDate(getStore().getState());
  const today = getDay();
  await app.open(DevMenu.ChangeEffectiveDate);
  // Nothing has been picked yet, so there is nothing to save.
  expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled();
  // Empty, the field begins with today.
  await app.press('No date override set');
  // The date picker has several adjustable parts, and the last one is taken for the year. One
  // decrement moves the date back, which is why the day read afterwards must be smaller than
  // today.
  const year = (await screen.findAllByRole('adjustable')).at(-1);
  await act(async () => fireEvent(year, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } }));
  await app.press('Done');
  await app.press('Save');
  expect(getDay() < today).toBe(true);
  await app.press('Reset');
  expect(getDay()).toBe(today);
  await app.see('No date override set');
});

it('gives the member one sample home after the other', async () => {
  // Waits until the button is enabled before pressing it, since a press on a disabled button has
  // no effect and the button may stay disabled while a step is under way.
  const pressOnceEnabled = async (name: string) => {
    await screen.findByRole('button', { name, disabled: false });
    await app.press(name);
  };
  await app.open(DevMenu.NetWorthHomeDetailsUtils);
  // The member's own home, so the first sample stays the next.
  await pressOnceEnabled('Delete');
  await app.see(/does not have any homes yet/);

  // Without a network the search fails, and with no sample at hand there is nothing to add. The
  // network has to return before the next search, or that one would fail too.
  act(() => setAirplaneMode(true));
  await app.press('Search');
  await app.see('Error searching homes');
  expect(screen.getByRole('button', { name: 'Add home' })).toBeDisabled();
  act(() => setAirplaneMode(false));

  await pressOnceEnabled('Search');
  await pressOnceEnabled('Add home');
  await screen.findByRole('button', { name: /2214 Larkspur Ave/ });
  // The sample just added must not be offered again: this search has to come up with a different
  // one.
  await pressOnceEnabled('Search');
  await app.see(/^Home to add: 87 Cedar Hollow Rd/);
});

it('lists the links to a screen by each of its names, and follows them', async () => {
  await app.open(withProps(DevMenu.TestDeepLinkScreen, { screenKey: 'cash-flow' }));
  for (const heading of ['Default screen key: cash-flow', 'Alias: zodedazu', 'Alias: ZodeDazu']) await app.see(heading);
  // Each name of the screen has its own list of links, so the same button occurs repeatedly. The
  // first belongs to the default key, which is what the stored link ends in.
  fireEvent.press(screen.getAllByRole('button', { name: 'Follow BASIC' })[0]);
  // The member is still in the onboarding, and the link waits for its end.
  expect(getStore().getState().deeplinks.uri).toBe('quillhaven-app://open/cash-flow');
});

it('shows insights in numbers, also those of no module', async () => {
  // A null module must reach the server as an empty list, not as a list that holds null. Waiting
  // for the text first makes sure that the request is out before it is looked up.
  await app.open(withProps(DevMenu.UserInsightsJsonScreen, { eligibleModule: null }));
  await screen.findAllByText('"N/A"');
  const [{ variables }] = app.sent('GetUserInsightsByEligibleModules');
  expect(variables).toMatchObject({ eligibleModules: [] });
});

it('tracks a batch of events in which some lack their ids', async () => {
  await app.open(DevMenu.AnalyticsTests);
  await app.press('Batch with some corrupted events');
  // Events may already have moved from pending to processing, so both groups are read, with the
  // processing ones first to keep the order of tracking.
  const { pending, processing } = eventQueue.getDiagnosticData().events;
  const batch = [...processing, ...pending].filter(({ eventType }) => eventType === 'alert_impression');
  // The third and fourth of the five events have no entity name and still stay in the batch.
  expect(batch.map(({ payload }) => payload.entity_name)).toEqual([
    'native_alert',
    'native_alert',
    undefined,
    undefined,
    'native_alert',
  ]);
});

it('lets a tile of the home tab fail', async () => {
  await app.open(DevMenu.ErrorSimulationScreen);
  await flip('Cash Flow Top Number', true);
  await findSwitch('Cash Flow Top Number', true);
  await app.open(MemberHome.Home);
  // Exactly one tile shows the error, so the simulated failure doesn't spread to its neighbours.
  expect(await screen.findAllByText('Error - tap to retry')).toHaveLength(1);
});
