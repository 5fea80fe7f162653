import { modal, valueProps } from '@/fsm/base';
import { extendFSM, FSM_TYPES, type FsmState } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { isWorthRetrying } from '../outcomes/isWorthRetrying';
import { readActivationStatus } from './readActivationStatus';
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
    const { BLOCKED, COMPLETE, CREDIT_CHECK_INFO } = this.getStates();
    if (this.isTryingAgain()) {
      this.setData({ isRetryDisabled: true });
      return { state: CREDIT_CHECK_INFO };
    }
    const move = super.getNextMove();
    return move.state === BLOCKED ? { state: COMPLETE } : move;
  }

  /** The tab offers "Try again" for a thin file, which the server counts as blocked. */
  private isTryingAgain() {
    if (!this.isInState(this.getStates().FETCH_TU_ACTIVATION_FSM_QUERY) || this.data.isRetryDisabled) return false;
    const { isBlocked, thinFileReason } = readActivationStatus();
    return isBlocked && isWorthRetrying(thinFileReason);
  }
}
