/*
 * Runs a flow in two steps: a screen described by `screenConfig`, then another state machine
 * embedded in this one. `getNextMove` picks the state that follows, and the `onEnter` methods do
 * the work of the state just entered. The screen moves things on by calling `finishValueProps`;
 * the embedded flow does so by ending, and the way it ends decides between going back, dismissing
 * and completing. A subclass or caller has to supply both the screen and the embedded class, since
 * the defaults are null.
 */
import type { ScreenConfigRecord } from 'shell/navigation';
import { NativeNavigationFSM } from '@/fsm/base';
import type { FsmClass } from '@/fsm/core';
import { extendFSM, type FsmMove, TRANSITION_TYPES } from '@/fsm/core';
import { withProps } from '@/navigation/withProps';

interface Data {
  /** It gets `finishValueProps` to call. */
  screenConfig: ScreenConfigRecord | null;
  /**
   * Needed on every path, also when the first screen is skipped; `screenConfig` is needed just
   * when that screen is shown.
   */
  embeddedFSMClass: FsmClass | null;
  /**
   * Matters twice: for the first move, and for what a back step out of the embedded flow does.
   */
  shouldSkipValueProp: boolean;
}

const DEFAULTS: Data = { screenConfig: null, embeddedFSMClass: null, shouldSkipValueProp: false };

/** A screen that says why, and then another flow. */
export class ValuePropFSM extends extendFSM(NativeNavigationFSM, {
  type: 'ValueProp',
  data: DEFAULTS,
  states: { VALUE_PROP: {}, EMBEDDED_FSM: {} },
  transitions: [
    { name: 'showValueProp', from: 'INITIALIZED', to: 'VALUE_PROP' },
    { name: 'startEmbeddedFSM', from: ['INITIALIZED', 'VALUE_PROP'], to: 'EMBEDDED_FSM' },
    { name: 'backFromEmbeddedFSM', from: 'EMBEDDED_FSM', to: 'VALUE_PROP', type: TRANSITION_TYPES.BACK },
    { name: 'complete', from: 'EMBEDDED_FSM', to: 'COMPLETE' },
  ],
}) {
  /**
   * With the defaults the path is INITIALIZED, VALUE_PROP, EMBEDDED_FSM, COMPLETE; with
   * `shouldSkipValueProp` it goes from INITIALIZED straight to EMBEDDED_FSM. In any other state
   * the move is empty. Each pair given here must also be listed in `transitions`.
   */
  override getNextMove(): FsmMove {
    const { INITIALIZED, VALUE_PROP, EMBEDDED_FSM, COMPLETE } = this.getStates();
    if (this.isInState(INITIALIZED)) return { state: this.data.shouldSkipValueProp ? EMBEDDED_FSM : VALUE_PROP };
    if (this.isInState(VALUE_PROP)) return { state: EMBEDDED_FSM };
    return this.isInState(EMBEDDED_FSM) ? { state: COMPLETE } : {};
  }

  onEnterValueProp() {
    const { screenConfig } = this.data;
    if (!screenConfig) throw new Error('A ValuePropFSM needs a screenConfig');
    const finishValueProps = () => this.$performNextTransition();
    return this.navigateForward(withProps(screenConfig, { finishValueProps }));
  }

  /**
   * The embedded flow is started before its end is awaited. A pop returns to VALUE_PROP, whose
   * entry shows the screen again, or dismisses the whole flow if that screen was skipped. An
   * ending that is neither a pop nor a dismissal counts as finished and leads to COMPLETE.
   */
  async onEnterEmbeddedFsm(): Promise<unknown> {
    const { embeddedFSMClass, shouldSkipValueProp } = this.data;
    if (!embeddedFSMClass) throw new Error('A ValuePropFSM needs an embeddedFSMClass');
    const flow = this.embed(embeddedFSMClass);
    flow.$performNextTransition();

    switch ((await flow.whileActive()).name) {
      case 'NAVIGATION_POP':
        // Without a first screen there is nothing to go back to.
        return shouldSkipValueProp ? this.$dismiss?.() : this.$back();
      case 'NAVIGATION_DISMISS':
        return this.$dismiss?.();
      default:
        return this.$performNextTransition();
    }
  }
}
