/*
 * Reads the finished event tree the way callers do and checks that event names are unique, that no
 * property takes a reserved name, and that names follow from the path. Walking the whole tree with
 * leavesOf sets off the getters made by nameEvents, so the first test builds all the categories.
 */
import { isRecord } from '@/boot/readPath';
import { type AmplitudeEventConfig, LEGACY_AMPLITUDE_EVENT_CONFIGS as events } from '.';
import { event } from './defineEvent';
import { nameEvents } from './nameEvents';

/** Amplitude has some for itself. The others are cut off on the way to it. */
const RESERVED_PROPS = ['id', 'index', 'position', 'appName', 'formName', 'fieldName', 'fieldValue', 'additionalData'];

/**
 * A node with eventPropConfigs is a leaf. In a branch, isRecord drops the nodePath string that
 * sits beside the children.
 */
const leavesOf = (node: object): AmplitudeEventConfig[] =>
  'eventPropConfigs' in node ? [node as AmplitudeEventConfig] : Object.values(node).filter(isRecord).flatMap(leavesOf);

it('has every event under a name of its own', () => {
  const all = leavesOf(events);
  // The Set drops duplicates, so two events of one name make its size smaller than the list.
  expect(new Set(all.map(({ eventName }) => eventName)).size).toBe(all.length);
  const props = all.flatMap(({ eventPropConfigs }) => Object.keys(eventPropConfigs));
  expect(props.filter((name) => RESERVED_PROPS.includes(name))).toEqual([]);
});

// The second row has a category whose old name is kept, and the last a warehouse event, named by
// its key alone.
it.each([
  [events.CREDIT_SCORE.VIEW_CARD, 'CREDIT_SCORE.VIEW_CARD', 'CreditScore.ViewCard'],
  [events.CASH_DASH.MV_M.TOGGLE_DATE, 'CASH_DASH.MV_M.TOGGLE_DATE', 'ZodeDazu.MvM.ToggleDate'],
  [events.GLOBAL_LOADER.SHOW, 'GLOBAL_LOADER.SHOW', 'GlobalLoader.Show'],
  [events.DWH['Client side'].PAGE_VIEW_EVENT, 'DWH.Client side.PAGE_VIEW_EVENT', 'PAGE_VIEW_EVENT'],
])('names an event by its path', (config, nodePath, eventName) => {
  expect(config).toMatchObject({ nodePath, eventName });
});

it('tells of a flexible event to which screen and element it belongs', () => {
  const { CARDS } = nameEvents({
    CARDS: { LIST: { ADD_CARD: { ...event('Added a card'), flexEventType: 'BETA_INTERACTION_EVENT' as const } } },
  });
  expect(CARDS.LIST.ADD_CARD.flexConfig).toEqual({
    applicationName: 'Cards',
    applicationInteractionElement: 'AddCard',
    interactionType: 'TAP',
  });
});
