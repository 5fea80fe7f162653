/*
 * Repeats the account linking flow inside one outer flow, with a question screen after each
 * completed round. The end state of the embedded flow decides what follows: completing a round
 * leads to a question, whose primary button starts the next round and whose secondary button ends
 * the chain. The intro question sets shouldSkipIntro, so rounds completed after it lead to the
 * follow-up question instead.
 */
import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, FSM_TYPES, type FsmMove } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { switchToTab } from '@/navigation/switchToTab';
import { withProps } from '@/navigation/withProps';
import { AccountLinkingFSM } from './AccountLinkingFSM';

const Screens = ScreenConfigs.FinancialData;

/** Links one institution after the other, and asks after each whether there are more. */
export class ChainAccountLinkingFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.ACCOUNT_CHAIN_LINKING,
  data: {
    isUsedInOnboarding: false,
    /** The member knows already why to link more. */
    shouldSkipIntro: false,
    /** Ends without a closing screen. */
    shouldSkipFinished: false,
  },
  states: {
    ACCOUNT_LINKING_FSM: {},
    INTRO: {},
    FOLLOW_UP: {},
    FINISHED: {},
    CANCELED: { active: false, canEnterDuringFastForward: false },
  },
  // The other moves are made by `getNextMove`.
  transitions: [
    { name: 'showFinished', from: ['INTRO', 'FOLLOW_UP'], to: 'FINISHED', allowBack: true },
    { name: 'cancel', from: 'ACCOUNT_LINKING_FSM', to: 'CANCELED' },
    { name: 'complete', from: ['INTRO', 'FOLLOW_UP', 'ACCOUNT_LINKING_FSM', 'FINISHED'], to: 'COMPLETE' },
  ],
}) {
  /**
   * Two completed rounds run INITIALIZED, ACCOUNT_LINKING_FSM, INTRO, ACCOUNT_LINKING_FSM,
   * FOLLOW_UP. From FINISHED and the end states the move is empty, so FINISHED is left through a
   * named transition.
   */
  override getNextMove(): FsmMove {
    const { INITIALIZED, ACCOUNT_LINKING_FSM, INTRO, FOLLOW_UP } = this.getStates();
    if (this.isInState(ACCOUNT_LINKING_FSM)) return { state: this.data.shouldSkipIntro ? FOLLOW_UP : INTRO };
    return [INITIALIZED, INTRO, FOLLOW_UP].includes(this.getCurrentState()) ? { state: ACCOUNT_LINKING_FSM } : {};
  }

  async onEnterAccountLinkingFsm(): Promise<unknown> {
    const linking = this.embed(AccountLinkingFSM, { isUsedInOnboarding: this.data.isUsedInOnboarding });
    linking.$performNextTransition();

    // Resolves only when the embedded flow is no longer active; the name of the state it ended in
    // picks the case below.
    const end = (await linking.whileActive()).name;
    // Later rounds are entered from a question, so only the first one has INITIALIZED before it.
    const isFirst = this.getIsPreviousState(this.getStates().INITIALIZED);

    switch (end) {
      case 'COMPLETE':
        return this.$performNextTransition();
      case 'NAVIGATION_POP':
        // In the first round there is no question to return to, so going back leaves the chain
        // itself.
        return isFirst ? this.$back() : this.$rewind(this.getPreviousState());
      case 'ACCOUNT_LINKING_SKIPPED':
        return this.$complete();
      case 'CANCELED':
        // A dismiss handler, where there is one, wins in every round, even when a question could
        // be shown again.
        if (this.$dismiss) return this.$dismiss();
        // What was linked before stands.
        return isFirst ? this.$cancel() : this.$rewind(this.getPreviousState());
    }
  }

  onEnterIntro() {
    // Kept in the flow's data, where getNextMove reads it when the next round completes.
    this.setData({ shouldSkipIntro: true });
    return this.navigateForward(withProps(Screens.ChainLinkingIntro, this.getQuestionProps()));
  }

  onEnterFollowUp() {
    return this.navigateForward(withProps(Screens.ChainLinkingFollowUp, this.getQuestionProps()));
  }

  private getQuestionProps() {
    const { isUsedInOnboarding, shouldSkipFinished } = this.data;
    return {
      isUsedInOnboarding,
      onPressPrimary: this.toNextStep(),
      // Read when the question is built: with shouldSkipFinished the chain completes at once,
      // without the closing screen.
      onPressSecondary: () => (shouldSkipFinished ? this.$complete() : this.$showFinished()),
    };
  }

  onEnterFinished() {
    return this.navigateForward(
      withProps(Screens.ChainLinkingFinished, {
        onPressPrimary: () => {
          // The tab switch needs a container id; without one the button only completes the flow.
          if (this._containerId) switchToTab(this._containerId, ScreenConfigs.NetWorth.NetWorth);
          this.$complete();
        },
        onPressSecondary: () => this.$complete(),
      }),
    );
  }
}
