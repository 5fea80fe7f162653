/*
 * Fills every slice of the initial state with a marker, runs the two actions that clear a member
 * through the real reducer, and looks where the marker is left.
 */
import { softSignout } from 'auth-tools/actions';
import { isRecord } from '@/boot/readPath';
import { clearMemberData } from '@/store/actions';
import type { RootState } from '@/store/state';
import { rootReducer } from './rootReducer';

/** What the phone remembers whoever is signed in, and where the app stands. */
const OF_THE_PHONE = [
  'navigation',
  'local',
  'appActivity',
  'appStatus',
  'push',
  'devMenu',
  'requests',
  'encryption',
  'analytics',
  'stateSubscriptions',
];

const LEFT = 'left by a member';

/** Puts something in place of every value. */
const fill = (value: unknown): unknown => {
  if (!isRecord(value)) return LEFT;
  const fields = Object.entries(value).map(([name, field]) => [name, fill(field)]);
  // An empty record gets a marked field, or a slice that starts empty could never be seen to keep
  // something.
  return fields.length ? Object.fromEntries(fields) : { [LEFT]: LEFT };
};

it('forgets a member who has left in every slice but those of the phone', () => {
  const start = rootReducer(undefined, { type: 'start', payload: undefined });
  const left = [softSignout(), clearMemberData()].reduce(rootReducer, fill(start) as RootState);
  const keeping = Object.entries(left).filter(([, slice]) => JSON.stringify(slice).includes(LEFT));
  // The order counts as well: the names come in the order of the slices in the reducer, so the
  // list above has to follow it.
  expect(keeping.map(([name]) => name)).toEqual(OF_THE_PHONE);
});
