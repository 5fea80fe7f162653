import type { Action, OfflineMeta } from 'auth-tools/core';
import { clearMemberData } from '../actions/plain';

export type OfflineAction = Action & { meta: OfflineMeta };

export interface OfflineState {
  /** Actions whose work is still to be done, oldest first. */
  outbox: OfflineAction[];
}

/** Meta of the commit or rollback that ends the work of a queued action. */
interface OutcomeMeta {
  endedAction?: OfflineAction;
}

const INITIAL_STATE: OfflineState = { outbox: [] };

export const offline = (state: OfflineState = INITIAL_STATE, action: Action): OfflineState => {
  if (action.type === clearMemberData.getType()) return INITIAL_STATE;
  const { offline: work, endedAction } = (action.meta ?? {}) as Partial<OfflineMeta> & OutcomeMeta;
  if (work) return { outbox: [...state.outbox, action as OfflineAction] };
  if (endedAction) return { outbox: state.outbox.filter((queued) => queued !== endedAction) };
  return state;
};
