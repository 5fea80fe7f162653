/*
 * Runs the set-up as one state machine, in which the accounts and bills steps are embedded flows
 * and the others are single screens. An entry method either shows a screen, whose callback fires
 * the next transition, or starts an embedded flow, waits until it is no longer active and chooses
 * the transition by its final state. After the accounts, the wait for transactions is put in only
 * if some account has none yet. The switchboard flow is kept in a field, because a step back from
 * the income returns to that same instance.
 */
import { resetWorkingSuggestedBills } from 'auth-tools/actions/bills';
import { getAllAccountsWithoutTransactions } from 'auth-tools/selectors';
import { BaseBillsFSM } from '@/features/bills/flows/BaseBillsFSM';
import { modal, NativeNavigationFSM, progress } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { AccountLinkingSwitchboardFSM } from './AccountLinkingSwitchboardFSM';
import { CashFlowBillsFSM } from './CashFlowBillsFSM';
import { cashFlowOnboardingPromptToDismiss } from './cashFlowOnboardingPromptToDismiss';

const { OnboardingLoadTransactions, OnboardingEstimatedIncome, OnboardingConfirmation } = ScreenConfigs.CashFlow;

/** Sets up an empty cash-flow tab in one modal: accounts, income, bills. Start it with `$start()`. */
export class OnboardingFSM extends extendFSM(
  cashFlowOnboardingPromptToDismiss(progress(modal(NativeNavigationFSM), { useStepCount: true })),
  {
    // The store knows the onboarding after a sign-in by the type "Onboarding".
    type: 'CashFlowOnboarding',
    // Of the five states two are excluded from progress, which leaves accounts, income and bills
    // as steps 1, 2 and 3.
    mapStateToData: ({ identity }) => ({
      hasAccountsWithoutTransactions: getAllAccountsWithoutTransactions(identity).length > 0,
    }),
    states: {
      LINK_ACCOUNTS: {},
      LOAD_TRANSACTIONS: { excludeProgress: true },
      ESTIMATED_INCOME: {},
      BILLS: {},
      CONFIRMATION: { excludeProgress: true },
    },
    transitions: [
      { name: 'start', from: 'INITIALIZED', to: 'LINK_ACCOUNTS' },
      { name: 'loadTransactions', from: 'LINK_ACCOUNTS', to: 'LOAD_TRANSACTIONS' },
      {
        name: 'addEstimatedIncome',
        from: ['LOAD_TRANSACTIONS', 'LINK_ACCOUNTS'],
        to: 'ESTIMATED_INCOME',
        allowBack: true,
      },
      { name: 'addBills', from: 'ESTIMATED_INCOME', to: 'BILLS', allowBack: true },
      { name: 'showConfirmation', from: 'BILLS', to: 'CONFIRMATION' },
      { name: 'complete', from: 'CONFIRMATION', to: 'COMPLETE' },
    ],
  },
) {
  /**
   * Set on the first entry and used again on a rewind.
   */
  private switchboard?: AccountLinkingSwitchboardFSM;

  async onEnterLinkAccounts() {
    // A flow that was abandoned may have left staged bills behind. Those of this one outlast a step back, and one that
    // is open below still has its own.
    if (!this.isAbove(BaseBillsFSM)) this.dispatch(resetWorkingSuggestedBills());
    this.switchboard = this.embed(AccountLinkingSwitchboardFSM, { progressProps: this.getProgressProps() });
    // The start comes before the wait in goOnAfter, which needs a running flow to wait for.
    await this.switchboard.$start();
    await this.goOnAfter(this.switchboard);
  }

  /**
   * Runs on the way back in place of the entry above, so staged bills are not reset and no second
   * switchboard is embedded.
   */
  async onRewindToLinkAccounts() {
    if (!this.switchboard) return;
    // The switchboard stands at COMPLETE by now, since the income is reached no other way. It has
    // to be back at its list before it can be waited for and completed once more.
    await this.switchboard.$rewind(this.switchboard.getStates().SWITCHBOARD);
    await this.goOnAfter(this.switchboard);
  }

  /**
   * The screen calls onComplete when the wait is over, and also when the member would rather not
   * wait.
   */
  onEnterLoadTransactions() {
    return this.navigateForward(
      withProps(OnboardingLoadTransactions, { onComplete: () => this.$addEstimatedIncome() }),
    );
  }

  onEnterEstimatedIncome() {
    return this.navigateForward(
      withProps(OnboardingEstimatedIncome, { autofocusInput: false, onSubmit: () => this.$addBills() }),
    );
  }

  async onEnterBills() {
    const bills = this.embed(CashFlowBillsFSM, { progressProps: this.getProgressProps() });
    await bills.$start();
    const end = await bills.whileActive();
    const { COMPLETE, SKIPPED, NAVIGATION_POP } = bills.getStates();
    // Skipping the bills is as good as saving them: both lead to the confirmation.
    if (end === COMPLETE || end === SKIPPED) await this.$showConfirmation();
    // Goes back to the income, which the addBills transition allows.
    if (end === NAVIGATION_POP) await this.$back();
  }

  onEnterConfirmation() {
    return this.navigateForward(withProps(OnboardingConfirmation, { onSubmit: () => this.$complete() }));
  }

  /** From the income the way back leads to the accounts, past the wait for transactions. */
  override async transitionBack(...args: unknown[]) {
    // Without this case a step back could land on LOAD_TRANSACTIONS, one of the two states that
    // lead to the income. Every other state keeps the inherited way back.
    const { ESTIMATED_INCOME, LINK_ACCOUNTS } = this.getStates();
    return this.isInState(ESTIMATED_INCOME) ? this.$rewind(LINK_ACCOUNTS) : super.transitionBack(...args);
  }

  /**
   * Shared by the first entry and the rewind, so both go on by the same rule.
   */
  private async goOnAfter(switchboard: AccountLinkingSwitchboardFSM) {
    // A switchboard that ended in any other way, such as by being closed, moves nothing forward.
    if ((await switchboard.whileActive()) !== switchboard.getStates().COMPLETE) return;
    // Read after the wait and not before it, as the accounts linked meanwhile can change the
    // answer.
    await (this.data.hasAccountsWithoutTransactions ? this.$loadTransactions() : this.$addEstimatedIncome());
  }
}
