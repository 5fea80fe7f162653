/*
 * Works out the next step of a flow from the state alone, without keeping a position of its own.
 * After an action the middleware takes the active flow, looks for the first step that isn't
 * complete, and dispatches a change when its index differs from the stored one. That dispatch sets
 * off the same check again, which comes to rest once both agree. The bills steps read whether they
 * are complete from flags in the flow's data.
 */
import type { AppDispatch, RootState } from '@/store/state';
import { changeFlowStep, removeFlowData, stopFlow } from '../actions';
import { ComponentId, FlowId, FlowStoppedReason, StepId } from '../constants';
import { watchActions } from '../core';
import type { FlowState } from '../reducers/flows';
import { getActiveFlowId } from '../selectors';

interface FlowStep {
  id: StepId;
  component: ComponentId;
  isComplete(state: RootState, flow: FlowState): boolean;
  /** Makes the member go through the step again. */
  unComplete?(dispatch: AppDispatch, flowId: FlowId): void;
  route: string;
  webConfig?: { hideHeader?: boolean };
}

interface Flow {
  steps: readonly FlowStep[];
}

/**
 * A missing or falsy flag means that the step isn't complete. With `canBeUndone` false the step
 * has no `unComplete` at all, so callers have to check for it.
 */
const createBillsStep = (step: Pick<FlowStep, 'id' | 'component' | 'route'>, flag: string, canBeUndone = true) => ({
  ...step,
  isComplete: (_state: RootState, { data }: FlowState) => !!data[flag],
  ...(canBeUndone && {
    unComplete: (dispatch: AppDispatch, flowId: FlowId) => {
      dispatch(removeFlowData(flowId, flag));
    },
  }),
  webConfig: { hideHeader: true },
});

export const expectedSavings: FlowStep = createBillsStep(
  {
    id: StepId.BILLS_EXPECTED_SAVINGS,
    component: ComponentId.BILLS_EXPECTED_SAVINGS,
    route: 'billshark/expected-savings',
  },
  'isExpectedSavingsStepComplete',
);
export const howItWorks: FlowStep = createBillsStep(
  { id: StepId.BILLS_HOW_IT_WORKS, component: ComponentId.BILLS_HOW_IT_WORKS, route: 'billshark/how-it-works' },
  'isHowItWorksStepComplete',
);
export const billInfo: FlowStep = createBillsStep(
  { id: StepId.BILLS_BILL_INFO, component: ComponentId.BILLS_BILL_INFO, route: 'billshark/bill-info' },
  'createAccountSuccess',
  false,
);
export const confirmation: FlowStep = createBillsStep(
  { id: StepId.BILLS_CONFIRMATION, component: ComponentId.BILLS_CONFIRMATION, route: 'billshark/confirmation' },
  'isConfirmationStepComplete',
);
export const billsSetupFlow: Flow = { steps: [expectedSavings, howItWorks, billInfo, confirmation] };

/** Leads the active flow from step to step: the first that isn't complete comes next. */
export const createFlowMiddleware = (flows: Partial<Record<FlowId, Flow>> = { [FlowId.BILLS_SETUP]: billsSetupFlow }) =>
  watchActions(({ after: state, dispatch }) => {
    const flowId = getActiveFlowId(state.identity);
    const flow = flowId && flows[flowId];
    // An active flow without steps in `flows` is left alone: it is neither led nor stopped here.
    if (!flow) return;

    const current = state.identity.flows[flowId];
    const stepIndex = flow.steps.findIndex((step) => !step.isComplete(state, current));
    const nextStep = stepIndex < 0 ? undefined : { ...flow.steps[stepIndex], stepIndex };
    // When all steps are complete, a stored step is first cleared by the branch below, and the
    // pass after that stops the flow. A flow that starts with all of them complete stops at once.
    if (!current.step && !nextStep) dispatch(stopFlow(flowId, FlowStoppedReason.COMPLETE));
    else if (current.step?.stepIndex !== nextStep?.stepIndex) dispatch(changeFlowStep(flowId, nextStep));
  });
