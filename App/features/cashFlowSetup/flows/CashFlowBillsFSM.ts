/*
 * Adapts the general bills flow to the set-up: it gets its own screen and origin, the prompt
 * before closing, and a second way to end.
 */
import { ADD_BILLS_FLOW_ORIGIN_TYPES } from '@/constants/bills';
import { BaseBillsFSM } from '@/features/bills/flows/BaseBillsFSM';
import { modalPush } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { cashFlowOnboardingPromptToDismiss } from './cashFlowOnboardingPromptToDismiss';

const BillsStep = modalPush(BaseBillsFSM, {
  addBillsLocation: ADD_BILLS_FLOW_ORIGIN_TYPES.CASH_FLOW_FTUE,
  addBillsNavBarTitle: null,
  addBillsScreenConfig: ScreenConfigs.CashFlow.OnboardingAddBills,
});

/** The bills step of the set-up, which the member may skip. */
export class CashFlowBillsFSM extends extendFSM(cashFlowOnboardingPromptToDismiss(BillsStep), {
  states: { SKIPPED: { active: false } },
  transitions: [{ name: 'skip', from: 'ADD_BILLS', to: 'SKIPPED' }],
}) {
  /**
   * SKIPPED is declared inactive, which ends the parent's wait just as COMPLETE does, yet lets it
   * tell the two apart.
   */
  override handleSkipAddBills() {
    this.$skip();
  }
}
