/*
 * Runs the adding of bills as a state machine that moves between a list and an edit screen until
 * the member finishes. Methods with a `$` fire a transition, and the `onEnter` method of the new
 * state then opens its screen. The edited bills don't pass through the machine: the edit screen
 * stages them in the store, and `mapStateToData` brings them back as `stagedBills`.
 */
import { clearSuggestedBills } from 'auth-tools/actions/bills';
import { getStagedBills } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import type { ScreenConfigRecord } from 'shell/navigation';
import type { ADD_BILLS_FLOW_ORIGIN_TYPES } from '@/constants/bills';
import type { ValueOf } from '@/constants/ValueOf';
import { NativeNavigationFSM, type ProgressProps } from '@/fsm/base';
import { extendFSM, type FsmLifecycle } from '@/fsm/core';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';

export type AddBillsOrigin = ValueOf<typeof ADD_BILLS_FLOW_ORIGIN_TYPES>;

interface BillsData {
  /** None when a link started the flow. */
  addBillsLocation?: AddBillsOrigin;
  /**
   * Null leaves the top bar without a title.
   */
  addBillsNavBarTitle: string | null;
  addBillsScreenConfig: ScreenConfigRecord;
  progressProps?: ProgressProps;
  /** What was saved. */
  billsAdded?: readonly Bill[] | null;
  /** The member had none before. */
  areFirstBills?: boolean;
}

const DEFAULTS: BillsData = {
  addBillsNavBarTitle: t('addBills'),
  addBillsScreenConfig: ScreenConfigs.Spending.AddBills,
};

/** The member picks and describes bills, and saves them all at once. A flow that extends it says how it is shown. */
export class BaseBillsFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Bills',
  data: DEFAULTS,
  mapStateToData: ({ identity }) => ({ stagedBills: getStagedBills(identity) }),
  states: { ADD_BILLS: {}, ADD_BILL_DETAILS: { allowDismiss: false } },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'ADD_BILLS' },
    { name: 'showBillDetails', from: 'ADD_BILLS', to: 'ADD_BILL_DETAILS', allowBack: true },
    { name: 'finishAddingBills', from: 'ADD_BILLS', to: 'COMPLETE' },
  ],
}) {
  /** A flow that has it lets the member go on without adding any. */
  handleSkipAddBills?(): void;

  onEnterAddBills() {
    const { addBillsScreenConfig, addBillsNavBarTitle, addBillsLocation, progressProps } = this.data;
    // `progressProps` is spread last and wins over a prop of the same name. The top bar keeps the
    // settings of the screen config and gets only a new title. The skip handler is bound, as it
    // would lose `this` when the screen calls it, and stays undefined in a flow that has none.
    return this.navigateForward({
      ...withProps(addBillsScreenConfig, {
        from: addBillsLocation,
        // Null opens the form for a blank bill.
        onPressBillCell: (suggestedBill: Bill | null) => this.$showBillDetails({ suggestedBill }),
        onSkip: this.handleSkipAddBills?.bind(this),
        onSubmit: (areFirst: boolean) => this.finish(areFirst),
        ...progressProps,
      }),
      topBar: { ...addBillsScreenConfig.topBar, title: addBillsNavBarTitle ?? undefined },
    });
  }

  onEnterAddBillDetails(_: FsmLifecycle, { suggestedBill }: { suggestedBill: Bill | null }) {
    // Serves all three ways out, since the edit screen has already staged or unstaged the bill by
    // then. The check makes a late or second call harmless: once the flow has left this state, it
    // does nothing.
    const goBack = () => {
      if (this.isInState(this.getStates().ADD_BILL_DETAILS)) return this.$back();
    };
    return this.navigateForward(
      withProps(ScreenConfigs.Spending.BillEdit, {
        formData: suggestedBill,
        isNewBill: true,
        hideCancelTopButton: true,
        onCancel: goBack,
        onRemove: goBack,
        onSubmit: goBack,
      }),
    );
  }

  private finish(areFirstBills: boolean) {
    // Copied before the dispatch below changes the store, so that a later step can still show what
    // was added.
    this.setData({ billsAdded: this.data.stagedBills, areFirstBills });
    this.dispatch(clearSuggestedBills());
    return this.$finishAddingBills();
  }
}
