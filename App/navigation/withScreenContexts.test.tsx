/*
 * Runs screens wrapped by `withScreenContexts` in a real `NavigationHost` and checks which
 * analytics events come out, and in which order. `analytics.track` is replaced by a recorder that
 * fills `events`, while `sources` collects the impression ids that the screens' press handlers
 * receive. Each test starts on a settled home screen, moves on through `settle`, and reads the
 * events with `takeEvents`, which also empties the list. Ids must therefore be read from `events`
 * before it is emptied.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext, useState } from 'react';
import { Text } from 'react-native';
import {
  Navigation,
  NavigationHost,
  ScreenConfig,
  type ScreenConfigRecord,
  useTopBarButtonPressed,
} from 'shell/navigation';
import { analytics } from '@/analytics';
import { provideStore } from '@/boot/getStore';
import { Touchable } from '@/components/buttons/Touchable';
import { VisibilityContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { cache, useFragmentWhere } from '@/graphql/cache';
import { IsDeletingFragmentDoc } from '@/graphql/generated/operations';
import { createTestStore } from '@/testing/createTestStore';
import { withScreenContexts } from './withScreenContexts';

// A visit counts as navigated only after a timer has run, so the tests move the clock themselves
// in `settle`.
jest.useFakeTimers();

/** What the screen's handlers were told. */
const sources: (string | undefined)[] = [];

/**
 * Shows in its text what `VisibilityContext` says, and records the source of presses on itself and
 * on top bar buttons.
 */
const AccountScreen = ({ name }: { name: string }) => {
  const isVisible = useContext(VisibilityContext);
  useTopBarButtonPressed((_event, source) => sources.push(source?.navigationSourceImpressionId));
  return (
    <Touchable onPress={({ navigationSourceImpressionId }) => sources.push(navigationSourceImpressionId)}>
      <Text>{`${name} is ${isVisible ? 'in view' : 'out of view'}`}</Text>
    </Touchable>
  );
};

/**
 * The entity name differs from what the id would give, `top_bar_edit_button`, so a test can tell
 * which of the two was used.
 */
const EDIT = { id: 'edit', title: 'Edit', analytics: { entityName: 'edit_card' } };

/** Can be edited once the member has pressed its text. */
const EditableScreen = () => {
  const [isEditable, setEditable] = useState(false);
  return (
    <ScreenConfig topBar={{ rightButton: isEditable ? EDIT : undefined }}>
      <Text onPress={() => setEditable(true)}>Account</Text>
    </ScreenConfig>
  );
};

/**
 * Renders one impression per cached bank, named after its state, so the events show which banks
 * the list still held when it came into view.
 */
const BanksScreen = () => {
  const banks = useFragmentWhere(IsDeletingFragmentDoc).data ?? [];
  const names = banks.map(({ isDeleting }) => (isDeleting ? 'removed' : 'kept'));
  return names.map((name) => (
    <ImpressionWrapper key={name} eventType="institution_link_impression" entityName={name} />
  ));
};

const ask = jest.fn();
/** Has the button of its config ask first. */
const AskingScreen = () => <ScreenConfig topBar={{ rightButton: { id: 'leave', title: 'Leave', onPress: ask } }} />;

/**
 * `passProps` comes after the spread and is merged, so extra properties join `name` and don't
 * replace it.
 */
const config = (route: string, extra?: Partial<ScreenConfigRecord>): ScreenConfigRecord => ({
  componentName: 'AccountScreen',
  route,
  ...extra,
  passProps: { name: route, ...extra?.passProps },
});

let home = '';
let events: { eventType: string; payload: Record<string, unknown> }[] = [];
/** Events since the last call, in short. */
const takeEvents = () =>
  events.splice(0).map(({ eventType, payload }) => `${eventType} ${payload.url ?? payload.entity_name}`);

/**
 * Two steps are needed: the first lets the work and its promises finish, the second fires the
 * timers that they have started, such as the one that ends `trackNavigation`.
 */
const settle = async (work: () => unknown = () => {}) => {
  await act(async () => void (await work()));
  await act(async () => jest.advanceTimersByTime(500));
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  const store = createTestStore();
  provideStore(() => store);
  events = [];
  sources.length = 0;
  // The spy must be in place before the render, since `ScreenContexts` copies `analytics` while it
  // renders. The recorder resolves at once, so navigation goes on as if tracking had succeeded.
  jest.spyOn(analytics, 'track').mockImplementation(async (eventType, payload = {}) => {
    events.push({ eventType, payload });
  });
  const screens = { AccountScreen, EditableScreen, AskingScreen, BanksScreen };
  Navigation.register(
    Object.fromEntries(Object.entries(screens).map(([name, Screen]) => [name, withScreenContexts(Screen)])),
    store,
  );
  // The root's container id is kept, since pushes, pops and modals start from it.
  ({ containerId: home } = await Navigation.setSingleRoot([config('home')]));
  render(<NavigationHost />);
  await settle();
});

/**
 * Navigation events are shortened to their url, others to their entity name. The page is named
 * after the component, so all `AccountScreen` routes share `account_screen`.
 */
const HOME_VISIT = ['user_navigated quillhaven-app://open/home', 'page_impression account_screen'];

it('tells of each visit: first the navigation, then what the member sees', async () => {
  expect(takeEvents()).toEqual(HOME_VISIT);
  expect(screen.getByText('home is in view')).toBeOnTheScreen();

  // The hidden top bar keeps button impressions out of the expected list.
  await settle(() => Navigation.push(home, config('credit', { topBar: { hidden: true } })));
  expect(takeEvents()).toEqual(['user_navigated quillhaven-app://open/credit', 'page_impression account_screen']);
  // The covered screen stays mounted, but is hidden from normal queries.
  expect(screen.getByText('home is out of view', { includeHiddenElements: true })).toBeTruthy();

  await settle(() => Navigation.pop(home));
  expect(takeEvents()).toEqual(HOME_VISIT);
});

it('reports a visit although the one before ended too soon to be tracked', async () => {
  let finishTracking = () => {};
  const slowTracking = new Promise<void>((resolve) => {
    finishTracking = resolve;
  });
  // Applies to the next call only: the `user_navigated` of the credit screen. That visit hangs
  // until `finishTracking` is called, and isn't recorded in `events`.
  jest.mocked(analytics.track).mockReturnValueOnce(slowTracking);
  await settle(() => Navigation.push(home, config('credit', { topBar: { hidden: true } })));
  let modal = '';
  await settle(async () => {
    modal = (await Navigation.present(home, config('more'))).containerId;
  });
  // Tracking ends while the modal covers the credit screen. This late end must not put the screen
  // in view, or the next visit would find it in view already.
  await settle(finishTracking);
  expect(screen.getByText('credit is out of view', { includeHiddenElements: true })).toBeTruthy();

  takeEvents();
  await settle(() => Navigation.dismiss(modal));
  expect(takeEvents()).toEqual(['user_navigated quillhaven-app://open/credit', 'page_impression account_screen']);
});

it('tells nothing of what was removed on the screen that has just closed', async () => {
  // Two banks are cached, `FinancialPortal:true` as removed and `FinancialPortal:false` as kept.
  for (const isDeleting of [true, false]) {
    const data = { __typename: 'FinancialPortal', isDeleting } as const;
    cache.writeFragment({ id: `FinancialPortal:${isDeleting}`, fragment: IsDeletingFragmentDoc, data });
  }
  await settle(() => Navigation.push(home, { componentName: 'BanksScreen', route: 'banks' }));
  expect(takeEvents()).toContain('institution_link_impression removed');
  await settle(() => Navigation.push(home, config('bank')));
  takeEvents();

  // The bank is evicted in the same step that uncovers the list. The list must hear of it before
  // it counts as visible, or it would report the removed bank once more.
  await settle(() => {
    cache.evict({ id: 'FinancialPortal:true' });
    return Navigation.pop(home);
  });
  const events = takeEvents();
  expect(events).toContain('institution_link_impression kept');
  expect(events).not.toContain('institution_link_impression removed');
});

// Each row holds a title, what is added to the config, and the impressions expected after the
// navigation event. The last row expects none, since `manualPageImpressions` leaves out the
// `PageImpression` wrapper.
it.each<[string, Partial<ScreenConfigRecord>, string[]]>([
  [
    'its own type and name',
    { pageImpressionConfig: { entityName: 'score', payloadFields: { event_type: 'credit_score_page_impression' } } },
    ['credit_score_page_impression score'],
  ],
  [
    'its route inside a flow',
    { passProps: { routeOverride: 'onboarding/credit' } },
    ['page_impression account_screen'],
  ],
  ['no impression when the screen reports its own', { pageImpressionConfig: { manualPageImpressions: true } }, []],
])('reports %s', async (_name, extra, impressions) => {
  takeEvents();
  await settle(() => Navigation.push(home, config('credit', { topBar: { hidden: true }, ...extra })));
  // An override replaces the whole route in the url: `onboarding/credit` instead of `credit`.
  const route = extra.passProps?.routeOverride ?? 'credit';
  expect(takeEvents()).toEqual([`user_navigated quillhaven-app://open/${route}`, ...impressions]);
});

describe('the top bar', () => {
  const onPress = jest.fn();
  const menu = { id: 'menu', title: 'Menu', onPress };
  // Without an `onPress`, its press goes to the screen's `useTopBarButtonPressed` handler.
  // `suppressEvent` silences the press but not the impression.
  const start = { id: 'yodleeStart', title: 'Link', analytics: { entityName: 'link_button', suppressEvent: true } };
  const find = (entityName: string) => events.find(({ payload }) => payload.entity_name === entityName)?.payload;

  beforeEach(async () => {
    onPress.mockClear();
    await settle(() => Navigation.push(home, config('credit', { topBar: { leftButton: menu, rightButton: start } })));
  });

  it('reports each of its buttons once, as a part of the page', async () => {
    const buttons = ['top_bar_menu_button', 'link_button', 'top_bar_back_button'];
    // The last page impression is the credit screen's; the first belongs to home.
    const page = events.findLast(({ eventType }) => eventType === 'page_impression')?.payload;
    for (const button of buttons) expect(find(button)?.parent_impression_id).toBe(page?.impression_id);

    takeEvents();
    // Covering and uncovering the screen starts a new visit, yet its buttons keep the ids they
    // have.
    await settle(() => Navigation.push(home, config('score', { topBar: { hidden: true } })));
    await settle(() => Navigation.pop(home));
    expect(takeEvents()).not.toContainEqual(expect.stringContaining('button'));
  });

  it('says with a press which button led to what comes next', async () => {
    // The ids are taken first, because `takeEvents` empties the list that `find` searches.
    const menuId = find('top_bar_menu_button')?.impression_id;
    const linkId = find('link_button')?.impression_id;
    const backId = find('top_bar_back_button')?.impression_id;
    takeEvents();

    press('Menu');
    expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ id: 'menu' }), {
      navigationSourceImpressionId: menuId,
    });
    expect(analytics.getState('pending_navigation_source_impression_id')).toBe(menuId);
    expect(events).toEqual([
      { eventType: 'element_interacted', payload: expect.objectContaining({ impression_id: menuId }) },
    ]);

    // `sources` holds this one id, so the press of Menu, which has its own `onPress`, didn't reach
    // the screen's handler. The count of events stays at one because of `suppressEvent`.
    press('Link');
    expect(sources).toEqual([linkId]);
    expect(events).toHaveLength(1);

    // Back has no settings of its own, so its name comes from its id. Its event is the second,
    // after that of Menu.
    await settle(() => press('Back'));
    expect(events[1].payload).toMatchObject({ entity_name: 'top_bar_back_button', impression_id: backId });
  });

  it('knows a button that came later by its own name', async () => {
    await settle(() => Navigation.push(home, { componentName: 'EditableScreen', route: 'account' }));
    // Only this press adds the button, after the screen's first buttons were reported.
    await settle(() => fireEvent.press(screen.getByText('Account')));
    takeEvents();
    press('Edit');
    expect(takeEvents()).toEqual(['element_interacted edit_card']);
  });

  it('leaves a button to whoever put it in the place of another with its id', async () => {
    // The config and `AskingScreen` both define a button with the id `leave`. The one set by the
    // screen wins, so `ask` runs and `onPress` doesn't. `ask` isn't cleared between tests, so the
    // count of one holds while no other test presses it.
    const rightButton = { id: 'leave', title: 'Leave', onPress };
    await settle(() =>
      Navigation.push(home, { componentName: 'AskingScreen', route: 'move', topBar: { rightButton } }),
    );
    press('Leave');
    expect([ask.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
  });
});
