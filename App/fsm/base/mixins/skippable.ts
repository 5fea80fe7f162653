/*
 * Gives a flow a way to be skipped. Pressing the button runs `skip` directly or after an alert,
 * and `skip` calls `onConfirmSkip` before it moves the flow to SKIPPED.
 */
import type { ScreenConfigRecord } from 'shell/navigation';
import { ALERT_TYPE } from '@/constants/alerts';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { createMixin, extendFSM } from '../../core';
import type { NativeNavigationFSM } from '../NativeNavigationFSM';
import { openAlert } from '../openAlert';
import { withRightButton } from '../withRightButton';

/** A skip button on the flow's screens leads to SKIPPED, whose hook decides what follows. */
export const skippable = createMixin(
  (Flow: typeof NativeNavigationFSM) =>
    class extends extendFSM(Flow, {
      data: {
        shouldShowSkipPrompt: true,
        skipTitle: '',
        skipMessage: undefined as string | undefined,
        onConfirmSkip: undefined as (() => void) | undefined,
      },
      states: { SKIPPED: { canEnterDuringFastForward: false, excludeProgress: true } },
      transitions: [{ name: 'skip', from: '*', to: 'SKIPPED' }],
    }) {
      override getScreenConfig(config: ScreenConfigRecord) {
        const screen = super.getScreenConfig(config);
        // Once SKIPPED has been entered, screens that its hook still shows get no skip button.
        if (this.getCurrentState().skippable === false || this.hasEnteredState(this.getStates().SKIPPED)) return screen;
        const onPress = () => (this.data.shouldShowSkipPrompt ? this.promptToSkip() : this.skip());
        return withRightButton(screen, { ...Buttons.skipButton, onPress });
      }

      /**
       * Cancel has no handler, so it leaves the flow as it was.
       */
      promptToSkip() {
        openAlert({
          type: ALERT_TYPE.FSM_PROMPT_TO_SKIP,
          title: this.data.skipTitle,
          message: this.data.skipMessage,
          buttons: [{ text: t('cancel') }, { text: t('skip'), onPress: () => this.skip() }],
        });
      }

      /**
       * Also runs when no prompt was shown. An override that does not call super drops the
       * callback from the data.
       */
      onConfirmSkip() {
        this.data.onConfirmSkip?.();
      }

      private skip() {
        // Runs while the flow is still in the state being skipped; if it throws, `$skip` is not
        // reached.
        this.onConfirmSkip();
        this.$skip();
      }
    },
);
