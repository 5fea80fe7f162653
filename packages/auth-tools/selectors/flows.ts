import type { RootState } from '@/store/state';

type Flows = RootState['identity']['flows'];
type FlowId = keyof Flows;

export const getActiveFlowId = ({ identity: { flows } }: RootState) =>
  (Object.keys(flows) as FlowId[]).find((id) => flows[id].isActive);
export const getActiveFlowState = ({ identity: { flows } }: RootState) =>
  Object.values(flows).find((flow) => flow.isActive);
export const getActiveFlowStep = (state: RootState) => getActiveFlowState(state)?.step;
export const getActiveFlowConfig = (state: RootState) => getActiveFlowState(state)?.config;

export const getFlowStateById = (state: RootState, flowId: FlowId): Flows[FlowId] | undefined =>
  state.identity.flows[flowId];
export const getCurrentStepByFlowId = (state: RootState, flowId: FlowId) => getFlowStateById(state, flowId)?.step;
export const getFlowStoppedReason = (state: RootState, flowId: FlowId) =>
  getFlowStateById(state, flowId)?.stoppedReason;
export const getHasFlowCompleted = (state: RootState, flowId: FlowId) =>
  getFlowStoppedReason(state, flowId) === 'COMPLETE';
export const getHasFlowClosed = (state: RootState, flowId: FlowId) => getFlowStoppedReason(state, flowId) === 'CLOSED';

export const getDataFromFlowState = (flow?: Partial<Flows[FlowId]>) => flow?.data ?? {};
