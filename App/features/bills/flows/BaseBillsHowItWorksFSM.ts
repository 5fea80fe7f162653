/*
 * Steps through three explainer screens, where submitting one fires the transition to the next and
 * submitting the last completes the flow. Skipping passes through a state without a screen and
 * also ends in COMPLETE, so a flow that embeds this one and waits for its end need not tell
 * reading from skipping.
 */
import { NativeNavigationFSM, skippable } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';

const { HowItWorksPart1, HowItWorksPart2, HowItWorksPart3 } = ScreenConfigs.Spending;

/** Three screens that say what an upcoming bill is. The first two can be skipped, the last can be closed. */
export class BaseBillsHowItWorksFSM extends extendFSM(skippable(NativeNavigationFSM, { shouldShowSkipPrompt: false }), {
  type: 'BillsHowItWorks',
  states: {
    HOW_IT_WORKS_PART_1: { allowDismiss: false },
    HOW_IT_WORKS_PART_2: { allowDismiss: false },
    HOW_IT_WORKS_PART_3: { skippable: false },
  },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'HOW_IT_WORKS_PART_1' },
    { name: 'showHowItWorksPart2', from: 'HOW_IT_WORKS_PART_1', to: 'HOW_IT_WORKS_PART_2', allowBack: true },
    { name: 'showHowItWorksPart3', from: 'HOW_IT_WORKS_PART_2', to: 'HOW_IT_WORKS_PART_3', allowBack: true },
    { name: 'complete', from: ['SKIPPED', 'HOW_IT_WORKS_PART_3'], to: 'COMPLETE' },
  ],
}) {
  onEnterHowItWorksPart1() {
    return this.navigateForward(withProps(HowItWorksPart1, { onSubmit: () => this.$showHowItWorksPart2() }));
  }

  onEnterHowItWorksPart2() {
    return this.navigateForward(withProps(HowItWorksPart2, { onSubmit: () => this.$showHowItWorksPart3() }));
  }

  /**
   * This state turns skipping off, so the button leads straight to COMPLETE, without a stop at
   * SKIPPED.
   */
  onEnterHowItWorksPart3() {
    return this.navigateForward(withProps(HowItWorksPart3, { onSubmit: () => this.$complete() }));
  }

  /**
   * Opens no screen and moves on at once; without this the flow would stay in SKIPPED.
   */
  onEnterSkipped() {
    return this.$complete();
  }
}
