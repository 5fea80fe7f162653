import type { ScreenConfigRecord } from 'shell/navigation';
import { createMixin, extendFSM } from '../../core';
import type { NativeNavigationFSM } from '../NativeNavigationFSM';

export interface ProgressProps {
  /** In per cent. */
  progress?: number;
  stepNumber?: number;
  totalSteps?: number;
}

/** Tells the flow's screens how far it has come. Its steps are its states, as declared, but for `excludeProgress`. */
export const progress = createMixin(
  (Flow: typeof NativeNavigationFSM) =>
    class extends extendFSM(Flow, {
      data: {
        /** Also say "step 2 of 3". */
        useStepCount: false,
      },
    }) {
      /** For the current state; empty when it is no step. Also for the screens of a flow embedded in it. */
      getProgressProps(): ProgressProps {
        const steps = Object.values(this.getStates()).filter(
          (state) => state.active !== false && !state.excludeProgress && state !== this.getStates().INITIALIZED,
        );
        const stepNumber = steps.indexOf(this.getCurrentState()) + 1;
        if (stepNumber === 0) return {};
        const percent = (100 * stepNumber) / steps.length;
        return this.data.useStepCount
          ? { progress: percent, stepNumber, totalSteps: steps.length }
          : { progress: percent };
      }

      override getScreenConfig(config: ScreenConfigRecord) {
        return super.getScreenConfig({ ...config, passProps: { ...this.getProgressProps(), ...config.passProps } });
      }
    },
);
