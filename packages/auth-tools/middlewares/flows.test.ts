/*
 * Drives a store whose listed middleware is the flow middleware alone, and checks how `billshark`
 * moves forward, back and to its end as flags are added and removed.
 */
import { createTestStore } from '@/testing/createTestStore';
import { addFlowData, removeFlowData, startFlow } from '../actions';
import { createFlowMiddleware } from './flows';

it('leads through the steps of the active flow to its end', () => {
  const store = createTestStore({}, [createFlowMiddleware()]);
  const flow = () => store.getState().identity.flows.billshark;
  const complete = (step: string) => store.dispatch(addFlowData('billshark', { [step]: true }));

  store.dispatch(startFlow('onboarding'));
  expect(store.getState().identity.flows.onboarding).toMatchObject({ isActive: true, step: null });

  // The flag given at the start counts as progress, so step 0 is passed over and the flow opens at
  // index 1.
  store.dispatch(startFlow('billshark', { initialData: { isExpectedSavingsStepComplete: true } }));
  expect(flow()).toMatchObject({ isActive: true, step: { id: 'bills-how-it-works', stepIndex: 1 } });
  store.dispatch(removeFlowData('billshark', 'isExpectedSavingsStepComplete'));
  expect(flow().step).toMatchObject({ stepIndex: 0 });

  ['isExpectedSavingsStepComplete', 'isHowItWorksStepComplete', 'createAccountSuccess'].map(complete);
  expect(flow().step).toMatchObject({ route: 'billshark/confirmation' });
  // The last flag takes two passes: the first clears the step, and the action for that sets off
  // the second, which stops the flow.
  complete('isConfirmationStepComplete');
  expect(flow()).toMatchObject({ isActive: false, step: null, stoppedReason: 'COMPLETE' });
  expect(store.getState().identity.flows.onboarding.isActive).toBe(false);
});
