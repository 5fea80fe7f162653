import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, FSM_TYPES } from '@/fsm/core';

/** Activates the member's credit score. It has no steps yet. */
export class TuActivationFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.TU_ACTIVATION,
  data: {
    isUsedInOnboarding: false,
    /** The member wants to link accounts next. */
    shouldSkipAccountLinkingIntro: false,
    skippedAccountLinking: false,
  },
}) {
  override getNextMove() {
    return { state: this.getStates().COMPLETE };
  }
}
