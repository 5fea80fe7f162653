/*
 * Adapts the base account form to adding an account, and asks before a changed form is left by
 * going back. The prompt is shared with closing the modal, so isBackPrompting remembers which of
 * the two opened it and the answer is handled accordingly.
 */
import type { ScreenConfigRecord } from 'shell/navigation';
import { mergeDeep } from '@/boot/mergeDeep';
import { modalPush } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { t } from '@/i18n';
import { BaseUpdateFinancialAccountFSM } from './BaseUpdateFinancialAccountFSM';
import { updateFinancialAccountPromptToDismiss } from './updateFinancialAccountPromptToDismiss';

/** Adds an account that the member keeps by hand, inside the modal where they chose to. */
export class AddFinancialAccountFSM extends extendFSM(
  updateFinancialAccountPromptToDismiss(modalPush(BaseUpdateFinancialAccountFSM)),
  {
    data: {
      isEditMode: false,
      isSelfReported: true,
      /** The open question came from going back, not from closing. */
      isBackPrompting: false,
    },
  },
) {
  override getScreenConfig(config: ScreenConfigRecord) {
    return mergeDeep(super.getScreenConfig(config), {
      topBar: { title: t('selfReportedFinancialAccountModalTitleAdd') },
    });
  }

  override async transitionBack(...args: unknown[]) {
    const isOnChangedForm = this.isInState(this.getStates().UPDATE_FINANCIAL_ACCOUNT) && this.data.showPrompt;
    if (!isOnChangedForm) return super.transitionBack(...args);
    this.setData({ isBackPrompting: true });
    this.promptToDismiss();
  }

  override onConfirmDismiss() {
    if (!this.data.isBackPrompting) return super.onConfirmDismiss();
    // Has to come before $back: with showPrompt still true, transitionBack would open the prompt
    // again instead of leaving the form.
    this.setData({ isBackPrompting: false, showPrompt: false });
    this.$back();
  }

  override onCancelDismiss() {
    // Without the reset, confirming a later prompt that came from closing would merely go back.
    this.setData({ isBackPrompting: false });
    super.onCancelDismiss();
  }
}
