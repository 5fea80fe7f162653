import type { Action } from 'auth-tools/core';
import { EMPTY } from 'rxjs';
import type { AppEpic, AppStore } from '@/store/state';

/** The app's side of the desktop debugging tool. It is never available, so nothing is watched or sent. */
export const TapirClient = {
  isEnabled: async () => false,
  start: async (_features?: Record<string, boolean>) => {},
  redux: {
    /** `transform` gives what is reported of an action in its place. */
    initialize(_store: AppStore, _transform?: (action?: Action, ...rest: unknown[]) => unknown[] | undefined) {},
    createEpic: (): AppEpic => () => EMPTY,
  },
};
