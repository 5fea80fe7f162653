/*
 * Steers the adding of a home from the address through its value to the confirmation and the
 * mortgage. Entering a state runs its `onEnter` method, which shows a screen, or embeds another
 * flow, and wires the answers to the next transition. The usual step comes from `getNextMove`,
 * while side branches such as several possible homes or a failed lookup call their own `$`
 * transitions. The lookup itself does not pass through the machine: it lies in
 * `homeValueResultVar`, which this flow empties when it ends.
 */
import { ProviderType } from 'auth-tools/constants';
import { QHApptentive } from '@/boot/native';
import { EngageEvents } from '@/constants/engageEvents';
import { AccountLinkingFSM } from '@/features/accountLinking/flows/AccountLinkingFSM';
import type { AddressDraft } from '@/features/tuActivation/public/addressForm';
import { modalPush, NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, type FsmLifecycle, type FsmMove } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { homeValueResultVar } from './homeValueResultVar';

const Screens = ScreenConfigs.NetWorth;

/**
 * It starts only after a home has been confirmed, and `allowBack: false` keeps the member from
 * stepping back out of it into that confirmation.
 */
const MortgageAccountLinkingFSM = modalPush(AccountLinkingFSM, {
  allowBack: false,
  providerType: ProviderType.MORTGAGES,
});

/**
 * The usual successor of each state. Each pair is also declared as a transition in the class
 * below, so the two have to be changed together. End states such as `COMPLETE` and `CANCELED` are
 * absent, and `getNextMove` then returns undefined.
 */
const NEXT_STATES: Partial<Record<string, string>> = {
  INITIALIZED: 'ADDRESS',
  ADDRESS: 'CONFIRM_HOME_VALUE',
  HOME_VALUE_POSSIBILITIES: 'CONFIRM_HOME_VALUE',
  HOME_VALUE_ERROR: 'ADD_SELF_REPORT',
  ADD_SELF_REPORT: 'CONFIRM_SELF_REPORT',
  CONFIRM_HOME_VALUE: 'LINK_MORTGAGE',
  CONFIRM_SELF_REPORT: 'LINK_MORTGAGE',
  LINK_MORTGAGE: 'COMPLETE',
};

/**
 * From an address to a home in the net worth, and on to its mortgage. A home without an estimate is added by hand.
 * Show it with `modal` or `modalPush`, and start it with `$performNextTransition()`.
 */
export class AddAHomeFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Add a home',
  data: { initialAddressFormData: undefined as AddressDraft | undefined },
  states: {
    ADDRESS: {},
    CONFIRM_HOME_VALUE: {},
    HOME_VALUE_ERROR: {},
    HOME_VALUE_POSSIBILITIES: {},
    LINK_MORTGAGE: {},
    ADD_SELF_REPORT: {},
    CONFIRM_SELF_REPORT: {},
    /** Also after a home was saved without a mortgage. */
    CANCELED: { active: false },
  },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'ADDRESS' },
    { name: 'confirmHomeValue', from: 'ADDRESS', to: 'CONFIRM_HOME_VALUE' },
    { name: 'selectHomeValuePossibilities', from: 'ADDRESS', to: 'HOME_VALUE_POSSIBILITIES', allowBack: true },
    {
      name: 'confirmHomeValuePossibility',
      from: 'HOME_VALUE_POSSIBILITIES',
      to: 'CONFIRM_HOME_VALUE',
      allowBack: true,
    },
    {
      name: 'showHomeValueError',
      from: ['ADDRESS', 'HOME_VALUE_POSSIBILITIES'],
      to: 'HOME_VALUE_ERROR',
      allowBack: true,
    },
    {
      name: 'startSelfReport',
      from: ['ADDRESS', 'HOME_VALUE_ERROR', 'HOME_VALUE_POSSIBILITIES'],
      to: 'ADD_SELF_REPORT',
      allowBack: true,
    },
    { name: 'confirmSelfReport', from: 'ADD_SELF_REPORT', to: 'CONFIRM_SELF_REPORT' },
    { name: 'linkMortgage', from: ['CONFIRM_HOME_VALUE', 'CONFIRM_SELF_REPORT'], to: 'LINK_MORTGAGE' },
    { name: 'complete', from: ['CONFIRM_HOME_VALUE', 'LINK_MORTGAGE'], to: 'COMPLETE' },
    { name: 'cancel', from: '*', to: 'CANCELED' },
  ],
}) {
  override getNextMove(): FsmMove | undefined {
    const next = NEXT_STATES[this.getCurrentState().name];
    return next ? { state: this._getState(next) } : undefined;
  }

  override onLeaveInitialized(lifecycle: FsmLifecycle) {
    // Registered as the flow starts, so it holds for whichever way the flow ends; otherwise the
    // next run would begin with the lookup of the last home. It is not awaited, because that would
    // hold up the very step that makes the flow begin.
    this.whileActive().then(() => homeValueResultVar({}));
    return super.onLeaveInitialized(lifecycle);
  }

  /**
   * The screen has four ways on: the usual step to `CONFIRM_HOME_VALUE`, the list of
   * possibilities, the error, and the manual form. `getIsCurrent` lets it find out whether a late
   * answer still matters.
   */
  onEnterAddress(): Promise<void> {
    return this.navigateForward(
      withProps(Screens.AddAHomeAddress, {
        initialAddressFormData: this.data.initialAddressFormData,
        getIsCurrent: this.getIsCurrent(),
        onSubmitSuccess: this.toNextStep(),
        onSubmitPossibilities: () => this.$selectHomeValuePossibilities(),
        onSubmitError: () => this.$showHomeValueError(),
        onSubmitSelfReport: () => this.$startSelfReport(),
      }),
    );
  }

  onEnterHomeValuePossibilities(): Promise<void> {
    return this.navigateForward(
      withProps(Screens.HomeValuePossibilities, {
        getIsCurrent: this.getIsCurrent(),
        onContinue: this.toNextStep(),
        // Cancelling the choice does not cancel the flow; it leads to the manual form.
        onCancel: () => this.$startSelfReport(),
        onError: () => this.$showHomeValueError(),
      }),
    );
  }

  onEnterHomeValueError(): Promise<void> {
    return this.navigateForward(
      withProps(Screens.HomeValueError, {
        onContinue: this.toNextStep(),
        // Closing and going back differ: `$cancel` ends the flow, while `$back` returns to the
        // state before the error, which is either `ADDRESS` or `HOME_VALUE_POSSIBILITIES`.
        onClose: () => this.$cancel(),
        onBack: () => this.$back(),
      }),
    );
  }

  onEnterConfirmHomeValue(): Promise<void> {
    QHApptentive.engage(EngageEvents.AddHomeValue);
    return this.navigateForward(
      withProps(Screens.ConfirmHomeValue, {
        onConfirm: this.toNextStep(),
        onClose: () => this.$cancel(),
      }),
    );
  }

  /**
   * `from` is the state just left. Exactly one of the two flags is true: `ADDRESS` sets
   * `isFromAddress`, while `HOME_VALUE_ERROR` and `HOME_VALUE_POSSIBILITIES` both count as
   * `isFromError`.
   */
  onEnterAddSelfReport({ from }: FsmLifecycle): Promise<void> {
    return this.navigateForward(
      withProps(Screens.AddSelfReportedAsset, {
        assetType: 'HOME',
        isFromAddress: from === 'ADDRESS',
        isFromError: from !== 'ADDRESS',
        // The id travels with the transition and arrives as the second argument of
        // `onEnterConfirmSelfReport`, which needs it to tell its screen which home to confirm.
        onSubmit: ({ assetId }) => this.$performNextTransition({ homeId: assetId }),
        onDismiss: () => this.$cancel(),
      }),
    );
  }

  onEnterConfirmSelfReport(_lifecycle: FsmLifecycle, { homeId }: { homeId: string }): Promise<void> {
    return this.navigateForward(
      withProps(Screens.ConfirmSelfReportedHomeValue, {
        homeId,
        onContinue: this.toNextStep(),
        onClose: () => this.$cancel(),
      }),
    );
  }

  /**
   * Runs the linking as a flow inside this one: it is embedded, started, and waited for. Its end
   * state is not read, so the step to `COMPLETE` follows whether or not a mortgage was linked.
   */
  async onEnterLinkMortgage() {
    const linking = this.embed(MortgageAccountLinkingFSM);
    linking.$performNextTransition();
    await linking.whileActive();
    this.$performNextTransition();
  }

  /** For the screen of the current state: its answers may come when the member has gone elsewhere. */
  private getIsCurrent() {
    // Read now and not inside the returned function. Read later, the current state would be
    // compared with itself, and the answer would be true even after the member had moved on.
    const step = this.getCurrentState();
    return () => this.isInState(step);
  }
}
