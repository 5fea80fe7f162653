import { resetWorkingSuggestedBills } from 'auth-tools/actions/bills';
import { ALERT_TYPE } from '@/constants/alerts';
import { modal, promptToDismiss } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { BaseBillsFSM } from './BaseBillsFSM';
import { ModalPushBillsHowItWorksFSM } from './ModalPushBillsHowItWorksFSM';

const EXIT_ALERT = {
  type: ALERT_TYPE.BILL_ADD_SUCCESS,
  title: t('exitAddBillsScreenAlertTitle'),
  cancelText: t('noGoBack'),
  confirmText: t('yesImDone'),
};

/** Adds bills in a modal of its own, and explains them to a member who had none. Start it with `$start()`. */
export class ModalBillsFSM extends extendFSM(promptToDismiss(modal(BaseBillsFSM), EXIT_ALERT), {
  states: { BILLS_ADDED_SUCCESS: {}, HOW_IT_WORKS: {} },
  transitions: [
    { name: 'finishAddingBills', from: 'ADD_BILLS', to: 'BILLS_ADDED_SUCCESS' },
    { name: 'showHowItWorks', from: 'BILLS_ADDED_SUCCESS', to: 'HOW_IT_WORKS', allowBack: true },
    { name: 'complete', from: ['ADD_BILLS', 'BILLS_ADDED_SUCCESS', 'HOW_IT_WORKS'], to: 'COMPLETE' },
  ],
}) {
  override onEnterAddBills() {
    // A flow that was abandoned may have left staged bills behind. One that is open below still has its own.
    if (!this.isAbove(BaseBillsFSM)) this.dispatch(resetWorkingSuggestedBills());
    return super.onEnterAddBills();
  }

  onEnterBillsAddedSuccess() {
    const { billsAdded, areFirstBills: shouldShowHowItWorks = false } = this.data;
    return this.navigateForward(
      withProps(ScreenConfigs.Spending.BillsAddedSuccess, {
        billsAdded,
        shouldShowHowItWorks,
        onSubmit: () => (shouldShowHowItWorks ? this.$showHowItWorks() : this.$complete()),
      }),
    );
  }

  async onEnterHowItWorks() {
    const explainer = this.embed(ModalPushBillsHowItWorksFSM);
    await explainer.$start();
    const end = await explainer.whileActive();
    const { COMPLETE, NAVIGATION_POP } = explainer.getStates();
    if (end === COMPLETE) await this.$complete();
    if (end === NAVIGATION_POP) await this.$back();
  }

  /** Asks only when there is something to lose. */
  override promptToDismiss() {
    const count = this.data.stagedBills?.length ?? 0;
    if (count === 0 || !this.isInState(this.getStates().ADD_BILLS)) {
      this.$dismiss();
      return;
    }
    this.setData({ message: t('exitAddBillsScreenAlertDescription', { count }) });
    super.promptToDismiss();
  }

  override onConfirmDismiss() {
    this.dispatch(resetWorkingSuggestedBills());
    super.onConfirmDismiss();
  }
}
