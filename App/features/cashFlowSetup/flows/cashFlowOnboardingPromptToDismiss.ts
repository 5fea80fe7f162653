/*
 * Wraps a flow so that closing it depends on what is linked: either a confirmation appears first
 * or the flow is dismissed at once. The answers to the confirmation are tracked. Applied to the
 * outer flow and its embedded ones alike, it makes them behave the same wherever the member
 * closes.
 */
import { getAllCreditCardAccounts, getAllQHCheckingAccounts } from 'auth-tools/selectors';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ALERT_TYPE } from '@/constants/alerts';
import { type NativeNavigationFSM, promptToDismiss } from '@/fsm/base';
import { createMixin, extendFSM } from '@/fsm/core';
import { t } from '@/i18n';

const { FTUE } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_FLOW;

const PROMPT = {
  type: ALERT_TYPE.STOP_CASH_FLOW_SETUP,
  title: t('cashFlowOnboardingPromptToDismissTitle'),
  cancelText: t('cashFlowOnboardingPromptToDismissCancelText'),
  confirmText: t('cashFlowOnboardingPromptToDismissConfirmText'),
};

/** Asks before the set-up is closed, once the member has linked an account that cash flow can work with. */
export const cashFlowOnboardingPromptToDismiss = createMixin(
  (Flow: typeof NativeNavigationFSM) =>
    class extends extendFSM(promptToDismiss(Flow, PROMPT), {
      // One checking account or one card is enough. A member with savings alone gets false and is
      // not asked.
      mapStateToData: ({ identity }) => ({
        hasQHCheckingOrCreditCardsAccounts:
          getAllQHCheckingAccounts(identity).length > 0 || getAllCreditCardAccounts(identity).length > 0,
      }),
    }) {
      override promptToDismiss() {
        // The optional call does nothing on a flow that has no dismiss transition.
        if (this.data.hasQHCheckingOrCreditCardsAccounts) super.promptToDismiss();
        else this.$dismiss?.();
      }

      override onCancelDismiss() {
        trackLegacyAmplitudeEvent(FTUE.STOP_LINKING_CANCEL_PRESSED);
      }

      override onConfirmDismiss() {
        trackLegacyAmplitudeEvent(FTUE.STOP_LINKING_CONFIRM_PRESSED);
        // The inherited handler does the actual closing; without this call a confirmed prompt
        // would only be tracked.
        super.onConfirmDismiss();
      }
    },
);
