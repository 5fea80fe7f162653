import type { Action } from 'auth-tools/core';
import { auditTime, EMPTY, map, tap } from 'rxjs';
import type { AppEpic, AppStore } from '@/store/state';
import { createStateSubscription, type StateChange } from '../stateSubscriptions';
import { IS_AVAILABLE } from './availability';
import type { ColorHint } from './client/constants';
import { getTapirClient, tellTapir } from './tapir';

/** Gives what is reported of a dispatch in place of its arguments. */
type Transformer = (action?: Action, ...rest: unknown[]) => unknown[] | undefined;

export const STATE_SUBSCRIPTION_KEY = 'tapir';
const PRIORITY = 10;
const WINDOW_MS = 250;

const monitored = new WeakSet<object>();

/** Measures each action that is dispatched on the store, and reports it to the debugging tool. */
export const initialize = (store: AppStore, transform?: Transformer, colorHint: ColorHint = 'green') => {
  if (!IS_AVAILABLE || monitored.has(store.dispatch)) return;
  const { dispatch } = store;

  const monitoredDispatch = (...args: [action?: Action & { actionName?: string }, ...rest: unknown[]]) => {
    const title = args[0]?.actionName ?? args[0]?.type ?? '<unknown>';
    const work = getTapirClient()?.timeline.stopwatch('Redux Actions', PRIORITY, { colorHint }).start(title);
    const result: unknown = Reflect.apply(dispatch, store, args);
    work?.stop();
    tellTapir(({ eventLog }) =>
      eventLog.send({
        type: 'redux/action',
        level: 'info',
        title,
        colorHint: 'green',
        // Read when the event is sent: most never are.
        get data() {
          const reported = transform?.(...args);
          const list = reported?.length ? reported : args;
          return list.length === 1 ? list[0] : list;
        },
      }),
    );
    return result;
  };

  monitored.add(monitoredDispatch);
  store.dispatch = monitoredDispatch as AppStore['dispatch'];
};

type Update = Record<string, Record<string, unknown>>;

const buildUpdate = (changes: StateChange[]) => {
  const update: Update = {};
  for (const { pathPattern, path, nextState } of changes) {
    update[pathPattern] = { ...update[pathPattern], [path]: nextState };
  }
  return update;
};

/** Sends what has changed at the places of the store that the tool watches. */
export const createEpic = (): AppEpic => (actions, states) =>
  IS_AVAILABLE
    ? actions.pipe(
        auditTime(WINDOW_MS),
        createStateSubscription(states, { key: STATE_SUBSCRIPTION_KEY }),
        map(buildUpdate),
        tap((update) => tellTapir(({ webSocket }) => webSocket.sendMessage('/stateSubscriptions/update', update))),
        map((payload) => ({ type: 'Tapir/stateSubscriptions/update', payload })),
      )
    : EMPTY;
