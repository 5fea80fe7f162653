/*
 * Puts a question between the member's wish to close a flow and the closing itself. Both ways in,
 * the close button and a step back that leads nowhere, end in the same alert. Its confirm button
 * fires `$dismiss`, which the flow below has to supply.
 */
import type { AlertButton } from 'shell/alert';
import type { ScreenConfigRecord } from 'shell/navigation';
import { ALERT_TYPE } from '@/constants/alerts';
import { createMixin, extendFSM } from '../../core';
import type { NativeNavigationFSM } from '../NativeNavigationFSM';
import { openAlert } from '../openAlert';
import { withRightButton } from '../withRightButton';

/** Asks before the member closes the flow. List it after `modal` or `modalPush`, which do the closing. */
export const promptToDismiss = createMixin(
  (Flow: typeof NativeNavigationFSM) =>
    class extends extendFSM(Flow, {
      data: {
        promptOnHardwareDismiss: true,
        type: undefined as string | undefined,
        title: '',
        message: undefined as string | undefined,
        cancelText: '',
        cancelStyle: undefined as AlertButton['style'],
        confirmText: '',
        confirmStyle: undefined as AlertButton['style'],
      },
    }) {
      override getScreenConfig(config: ScreenConfigRecord) {
        const screen = super.getScreenConfig(config);
        const closeButton = screen.topBar?.rightButton;
        // A state with `allowDismiss: false` gets no close button from the modal, so a right
        // button found there is another one and keeps its own `onPress`.
        if (!closeButton || this.getCurrentState().allowDismiss === false) return screen;
        const onPress = () => {
          if (this.getCanTransition()) this.promptToDismiss();
        };
        return withRightButton(screen, { ...closeButton, onPress });
      }

      override async transitionBack(...args: unknown[]) {
        // Checked before calling super, which would otherwise dismiss at once when there is no way
        // back. Returning nothing leaves the flow in its state until the member answers.
        const hasWayBack = this._getHasValidBackTransition() || this._getCanNavigationPop();
        if (hasWayBack || !this.data.promptOnHardwareDismiss) return super.transitionBack(...args);
        this.promptToDismiss();
      }

      promptToDismiss() {
        const { type, title, message, cancelText, cancelStyle, confirmText, confirmStyle } = this.data;
        openAlert({
          type: type ?? ALERT_TYPE.FSM_PROMPT_TO_DISMISS,
          title,
          message,
          buttons: [
            { text: cancelText, style: cancelStyle, onPress: () => this.onCancelDismiss() },
            { text: confirmText, style: confirmStyle, onPress: () => this.onConfirmDismiss() },
          ],
        });
      }

      onConfirmDismiss() {
        // Optional, as a flow without `modal` or `modalPush` need not have this transition.
        this.$dismiss?.();
      }

      onCancelDismiss() {}
    },
);
