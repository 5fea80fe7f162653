/*
 * Tracks the requests under way, in one record per action name. A start action appends its meta to
 * the list of that name; a success, a failure or a drop takes out the entry with the same
 * `asyncId`. `recordOf` derives the flag from the list, so the two can't disagree.
 */
import type { AsyncActionNames, RequestMeta } from './createAsyncAction';
import { REQUEST_DROPPED } from './createAsyncMiddleware';
import type { Reducer } from './createReducer';

export interface RequestRecord {
  hasPendingRequests: boolean;
  /** The meta of each request of this name that has started and not yet ended. */
  pendingRequests: (RequestMeta & Record<string, unknown>)[];
}

export type RequestRecords = Record<string, RequestRecord>;

const recordOf = (pendingRequests: RequestRecord['pendingRequests']): RequestRecord => ({
  hasPendingRequests: pendingRequests.length > 0,
  pendingRequests,
});

/** Keeps, by action name, which requests of the given creators are under way. */
export const createAsyncReducer = (creators: readonly AsyncActionNames[]): Reducer<RequestRecords> => {
  const nameByType = new Map(
    creators.flatMap((one) => [one.START_TYPE, one.SUCCESS_TYPE, one.FAIL_TYPE].map((type) => [type, one.actionName])),
  );
  const initialState = Object.fromEntries(creators.map((one) => [one.actionName, recordOf([])]));

  return (state = initialState, action) => {
    const meta = action.meta as (RequestMeta & Record<string, unknown>) | undefined;
    // A drop has one type for all names, so its name comes from the meta instead of the type.
    const name = action.type === REQUEST_DROPPED ? meta?.actionName : nameByType.get(action.type);
    if (!name || !meta) return state;

    const pendingRequests = state[name]?.pendingRequests ?? [];
    if (meta.asyncType === 'start') {
      const { actionCreatorArgs: _, ...kept } = meta;
      return { ...state, [name]: recordOf([...pendingRequests, kept as typeof meta]) };
    }
    const rest = pendingRequests.filter((one) => one.asyncId !== meta.asyncId);
    // An id that isn't listed removes nothing; the same state object goes back, so no change is
    // seen.
    return rest.length === pendingRequests.length ? state : { ...state, [name]: recordOf(rest) };
  };
};
