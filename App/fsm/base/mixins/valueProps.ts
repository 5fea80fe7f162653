/*
 * Puts an optional stop before a flow's fetch step. Entering VALUE_PROPS shows the screen held in
 * the flow's data and hands it a callback that moves on to FETCH_TU_ACTIVATION_FSM_QUERY; with no
 * screen set, the enter hook makes that move itself.
 */
import type { ScreenConfigRecord } from 'shell/navigation';
import { withProps } from '@/navigation/withProps';
import { createMixin, extendFSM } from '../../core';
import type { NativeNavigationFSM } from '../NativeNavigationFSM';

/** Puts a screen that says what it is good for in front of the TransUnion activation. */
export const valueProps = createMixin(
  (Flow: typeof NativeNavigationFSM) =>
    class extends extendFSM(Flow, {
      data: { screen: undefined as ScreenConfigRecord | undefined },
      states: { VALUE_PROPS: { excludeProgress: true }, FETCH_TU_ACTIVATION_FSM_QUERY: {} },
      transitions: [
        { name: 'showValueProps', from: 'INITIALIZED', to: 'VALUE_PROPS' },
        {
          name: 'fetchTuActivationFsmQuery',
          from: ['INITIALIZED', 'VALUE_PROPS'],
          to: 'FETCH_TU_ACTIVATION_FSM_QUERY',
        },
      ],
    }) {
      startTu() {
        return this.$showValueProps();
      }

      skipValueProps() {
        return this.$fetchTuActivationFsmQuery();
      }

      onEnterValueProps() {
        const { screen } = this.data;
        if (!screen) return this.skipValueProps();
        // The arrow function keeps `this` on the flow when the screen calls it.
        return this.navigateForward(withProps(screen, { skipValueProps: () => this.skipValueProps() }));
      }
    },
);
