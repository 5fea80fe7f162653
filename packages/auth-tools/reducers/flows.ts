import { addFlowData, changeFlowStep, removeFlowData, resetFlow, startFlow, stopFlow } from '../actions';
import type { FlowOptions } from '../actions/flows';
import { FlowId, type FlowStoppedReason } from '../constants';
import { createReducer } from '../core';

export interface FlowState {
  isActive: boolean;
  /** What has been gathered on the way. It outlives a stop. */
  data: Record<string, unknown>;
  config: FlowOptions | null;
  step: Record<string, unknown> | null;
  stoppedReason: FlowStoppedReason | null;
}

export type FlowsState = Record<FlowId, FlowState>;

const IDLE: FlowState = { isActive: false, data: {}, config: null, step: null, stoppedReason: null };

const mapFlows = (change: (flowId: FlowId) => FlowState) =>
  Object.fromEntries(Object.values(FlowId).map((flowId) => [flowId, change(flowId)])) as FlowsState;

const INITIAL_STATE = mapFlows(() => IDLE);

const changeFlow = (flows: FlowsState, flowId: FlowId, change: Partial<FlowState>): FlowsState =>
  flows[flowId] ? { ...flows, [flowId]: { ...flows[flowId], ...change } } : flows;

const withoutActive = (flows: FlowsState) => mapFlows((flowId) => ({ ...flows[flowId], isActive: false }));

/** Where each of the package's step-by-step flows stands. One at most is active. */
export const flows = createReducer(INITIAL_STATE, (on) => {
  on(startFlow, (state, { flowId, options }) =>
    changeFlow(withoutActive(state), flowId, {
      isActive: true,
      data: { ...(options?.resumeFlow && state[flowId]?.data), ...options?.initialData },
      config: options ?? null,
      stoppedReason: null,
    }),
  );
  on(stopFlow, (state, { flowId, reason }) =>
    changeFlow(withoutActive(state), flowId, { config: null, step: null, stoppedReason: reason }),
  );
  on(addFlowData, (state, { flowId, data }) =>
    changeFlow(state, flowId, { data: { ...state[flowId]?.data, ...data } }),
  );
  on(removeFlowData, (state, { flowId, key }) => {
    const { [key]: _, ...data } = state[flowId]?.data ?? {};
    return changeFlow(state, flowId, { data });
  });
  on(resetFlow, (state, { flowId }) => changeFlow(state, flowId, { data: {}, config: null, stoppedReason: null }));
  on(changeFlowStep, (state, { flowId, step, direction }) =>
    changeFlow(state, flowId, { step: step ? { ...step, direction } : null }),
  );
});
