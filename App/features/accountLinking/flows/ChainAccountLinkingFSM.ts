import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, FSM_TYPES } from '@/fsm/core';

/** Links one institution after the other. It has no steps yet. */
export class ChainAccountLinkingFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.ACCOUNT_CHAIN_LINKING,
  data: {
    isUsedInOnboarding: false,
    /** Ends without a closing screen. */
    shouldSkipFinished: false,
  },
  states: { CANCELED: { active: false, canEnterDuringFastForward: false } },
}) {
  override getNextMove() {
    return { state: this.getStates().COMPLETE };
  }
}
