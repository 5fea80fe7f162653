/*
 * Reads the state of the flows kept by id in the identity: which one is active, its step and
 * config, and why a given flow stopped.
 */
import type { IdentityState } from '../reducers';

type Flows = IdentityState['flows'];
type FlowId = keyof Flows;

/**
 * Undefined when no flow is active; if several were, the first in key order would win.
 */
export const getActiveFlowId = ({ flows }: IdentityState) =>
  (Object.keys(flows) as FlowId[]).find((id) => flows[id].isActive);
export const getActiveFlowState = ({ flows }: IdentityState) => Object.values(flows).find((flow) => flow.isActive);
export const getActiveFlowStep = (identity: IdentityState) => getActiveFlowState(identity)?.step;
export const getActiveFlowConfig = (identity: IdentityState) => getActiveFlowState(identity)?.config;

/**
 * The return type admits undefined, so the selectors built on this one use optional access.
 */
export const getFlowStateById = (identity: IdentityState, flowId: FlowId): Flows[FlowId] | undefined =>
  identity.flows[flowId];
export const getCurrentStepByFlowId = (identity: IdentityState, flowId: FlowId) =>
  getFlowStateById(identity, flowId)?.step;
export const getFlowStoppedReason = (identity: IdentityState, flowId: FlowId) =>
  getFlowStateById(identity, flowId)?.stoppedReason;
export const getHasFlowCompleted = (identity: IdentityState, flowId: FlowId) =>
  getFlowStoppedReason(identity, flowId) === 'COMPLETE';
export const getHasFlowClosed = (identity: IdentityState, flowId: FlowId) =>
  getFlowStoppedReason(identity, flowId) === 'CLOSED';

/**
 * Accepts a missing flow, such as an empty result of `getActiveFlowState`, so callers can read
 * fields without a check.
 */
export const getDataFromFlowState = (flow?: Partial<Flows[FlowId]>) => flow?.data ?? {};
