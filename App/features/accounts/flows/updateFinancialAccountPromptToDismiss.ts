/*
 * Adds a confirmation to the closing of an account form, for adding as well as editing. isEditMode
 * picks the alert's type and title and the close button's name in analytics, while isSelfReported
 * picks the events sent once the member answers. The texts are set as the flow leaves its initial
 * state, and showPrompt decides at closing time whether the alert appears.
 */
import type { ScreenConfigRecord } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ALERT_TYPE } from '@/constants/alerts';
import { promptToDismiss } from '@/fsm/base';
import { withRightButton } from '@/fsm/base/withRightButton';
import { createMixin, type FsmLifecycle } from '@/fsm/core';
import { t } from '@/i18n';
import type { BaseUpdateFinancialAccountFSM } from './BaseUpdateFinancialAccountFSM';

const { NET_WORTH } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/**
 * The titles are translation keys, turned into text when the flow starts and not at import.
 */
const EDITING = {
  type: ALERT_TYPE.CANCEL_EDITING_ACCOUNT_DETAILS_CONFIRMATION,
  title: 'updateFinancialAccountPromptToDismissMessageEdit',
  closeButton: 'cancel_editing_account_details',
} as const;
const ADDING = {
  type: ALERT_TYPE.CANCEL_ADDING_MANUAL_ACCOUNT_CONFIRMATION,
  title: 'updateFinancialAccountPromptToDismissMessageAdd',
  closeButton: 'cancel_adding_manual_asset',
} as const;

/** Asks before a changed form is closed. List it after `modal` or `modalPush`. */
export const updateFinancialAccountPromptToDismiss = createMixin(
  (Flow: typeof BaseUpdateFinancialAccountFSM) =>
    class extends promptToDismiss(Flow) {
      override async onLeaveInitialized(lifecycle: FsmLifecycle, ...args: unknown[]) {
        // Super goes first, so the texts below are set after whatever the lower layers put in the
        // flow's data.
        await super.onLeaveInitialized(lifecycle, ...args);
        const { type, title } = this.data.isEditMode ? EDITING : ADDING;
        this.setData({ type, title: t(title), cancelText: t('noGoBack'), confirmText: t('yesClose') });
      }

      override getScreenConfig(config: ScreenConfigRecord) {
        const screen = super.getScreenConfig(config);
        const button = screen.topBar?.rightButton;
        // A screen with no right button, or with its top bar hidden, is returned as it came: there
        // is no close button to name.
        if (!button || screen.topBar?.hidden) return screen;
        const entityName = (this.data.isEditMode ? EDITING : ADDING).closeButton;
        // The button keeps its look and handler; its analytics are replaced whole, not merged.
        return withRightButton(screen, {
          ...button,
          analytics: { entityName, interactedPayload: { action: 'select' } },
        });
      }

      /**
       * Without showPrompt the flow closes at once through $dismiss, and if that is not set,
       * nothing happens.
       */
      override promptToDismiss() {
        if (this.data.showPrompt) super.promptToDismiss();
        else this.$dismiss?.();
      }

      /**
       * Both events go out before super carries on with the closing.
       */
      override onConfirmDismiss() {
        const { isSelfReported } = this.data;
        trackInteraction({
          entity_name: isSelfReported ? 'yes_close_add_manual_account' : 'close_edit_account_details',
        });
        trackLegacyAmplitudeEvent(
          NET_WORTH[isSelfReported ? 'MANUAL_ACCOUNT_DETAILS' : 'ACCOUNT_DETAILS'].CANCEL_CHANGES,
        );
        super.onConfirmDismiss();
      }

      /**
       * Going back is just reported here; the form and the flow's data stay as they are.
       */
      override onCancelDismiss() {
        trackInteraction({
          entity_name: this.data.isSelfReported ? 'go_back_add_manual_account' : 'go_back_edit_account_details',
        });
      }
    },
);
