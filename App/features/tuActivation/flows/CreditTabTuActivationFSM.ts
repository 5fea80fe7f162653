import { modal, valueProps } from '@/fsm/base';
import { extendFSM, FSM_TYPES, type FsmState } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getNextActivationStepOfCreditTab } from './getNextActivationStep';
import { TuActivationFSM } from './TuActivationFSM';

const WithValueProps = valueProps(modal(TuActivationFSM), {
  screen: ScreenConfigs.CreditScore.CreditScoreEmptyStateCTA,
});

/**
 * The activation in a modal, for the credit tab and the offers. `startTu()` first says what a score is good for,
 * `skipValueProps()` doesn't. It has no screen for a member who is blocked: the tab itself tells them.
 */
export class CreditTabTuActivationFSM extends extendFSM(WithValueProps, {
  type: FSM_TYPES.CREDIT_TAB_TU_ACTIVATION,
  transitions: [
    {
      name: 'complete',
      from: [
        'INITIALIZED',
        'MOMENT_OF_DELIGHT',
        'NO_CREDIT_DATA',
        'BLOCKED',
        'VERIFY_ADDRESS',
        'VERIFICATION_QUESTIONS',
      ],
      to: 'COMPLETE',
    },
  ],
}) {
  override getNextMove(): { state: FsmState } {
    const next = getNextActivationStepOfCreditTab(this.getCurrentState().name, this.getFacts());
    return { state: this.getStates()[next] };
  }
}
