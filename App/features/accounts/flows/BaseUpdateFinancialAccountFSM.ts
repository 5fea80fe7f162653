/*
 * Runs a form for a financial account as a state machine, with side trips to choose a category,
 * subcategory or wallet card. Each onEnter method opens a screen and hands it callbacks; these
 * store a result in the flow's data where one is needed and then follow getNextMove. Choices
 * shared with the form live in a reactive variable, which the flow claims at its start and gives
 * back at its end.
 */
import { createNamedLogger } from '@/boot/logging';
import type { UserFinancialAccountCategory } from '@/constants/accounts';
import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, type FsmLifecycle, type FsmMove, TRANSITION_TYPES } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { userFinancialAccountFormDataVar } from './userFinancialAccountFormDataVar';

const logger = createNamedLogger('fsm/update-financial-account');

const Screens = ScreenConfigs.FinancialData;

/**
 * An account's form, and the screens that branch off it to choose something. A flow that builds on it says whether
 * it edits or adds, and is shown in a modal with `updateFinancialAccountPromptToDismiss`.
 */
export class BaseUpdateFinancialAccountFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Financial account category selection',
  data: {
    /** None while an account is added. */
    financialAccountId: undefined as string | undefined,
    isEditMode: false,
    isSelfReported: false,
    onDelete: undefined as (() => unknown) | undefined,
    selectedCategory: undefined as UserFinancialAccountCategory | undefined,
    /** Of the account that was just added. The balance is in dollars, negative for a debt. */
    name: '',
    balance: 0,
    /** Closing the flow would lose something. */
    showPrompt: false,
  },
  states: {
    UPDATE_FINANCIAL_ACCOUNT: {},
    CATEGORY_SELECTION: {},
    SUBCATEGORY_SELECTION: {},
    WALLET_CARD_SELECTION: {},
    ADD_CONFIRMATION: {},
  },
  transitions: [
    { name: 'startUpdateFinancialAccount', from: 'INITIALIZED', to: 'UPDATE_FINANCIAL_ACCOUNT' },
    { name: 'startCategorySelection', from: 'UPDATE_FINANCIAL_ACCOUNT', to: 'CATEGORY_SELECTION', allowBack: true },
    {
      name: 'startSubcategorySelection',
      from: ['UPDATE_FINANCIAL_ACCOUNT', 'CATEGORY_SELECTION'],
      to: 'SUBCATEGORY_SELECTION',
      allowBack: true,
    },
    {
      name: 'startWalletCardSelection',
      from: 'UPDATE_FINANCIAL_ACCOUNT',
      to: 'WALLET_CARD_SELECTION',
      allowBack: true,
    },
    { name: 'showAddConfirmation', from: 'UPDATE_FINANCIAL_ACCOUNT', to: 'ADD_CONFIRMATION' },
    { name: 'complete', from: ['UPDATE_FINANCIAL_ACCOUNT', 'ADD_CONFIRMATION'], to: 'COMPLETE' },
  ],
}) {
  /**
   * Says where a finished step leads. An add goes from the form through ADD_CONFIRMATION to
   * COMPLETE, an edit straight to COMPLETE. The side trips end at the form again, and a category
   * is followed by its subcategory first.
   */
  override getNextMove(): FsmMove | undefined {
    const states = this.getStates();
    switch (this.getCurrentState()) {
      case states.INITIALIZED:
        return { state: states.UPDATE_FINANCIAL_ACCOUNT };
      case states.UPDATE_FINANCIAL_ACCOUNT:
        return { state: this.data.isEditMode ? states.COMPLETE : states.ADD_CONFIRMATION };
      case states.CATEGORY_SELECTION:
        return { state: states.SUBCATEGORY_SELECTION };
      case states.SUBCATEGORY_SELECTION:
      case states.WALLET_CARD_SELECTION:
        // Rewinds to the form that already lies below instead of opening another. The transitions
        // list no forward way from these states to the form.
        return { state: states.UPDATE_FINANCIAL_ACCOUNT, type: TRANSITION_TYPES.REWIND };
      case states.ADD_CONFIRMATION:
        return { state: states.COMPLETE };
      default:
        return undefined;
    }
  }

  override async onLeaveInitialized(lifecycle: FsmLifecycle, ...args: unknown[]) {
    await super.onLeaveInitialized(lifecycle, ...args);
    // A fresh symbol equals nothing else, so even two runs of the same flow can be told apart.
    const owner = Symbol();
    // Read before the next line overwrites it. Example: flow B opens over flow A, keeps A's
    // choices here and puts in its own owner. When B ends, the owner is still B's and A's choices
    // return. Had A ended first, it would have found B's owner and left the variable alone.
    // Whoever writes to the variable has to carry the owner along, or the choices below are not
    // restored.
    const choicesBelow = userFinancialAccountFormDataVar();
    userFinancialAccountFormDataVar({ owner });
    // Not awaited, so the flow moves on to its form while this waits for its end.
    this.whileActive().then(() => {
      // A form that lies under this one goes on with its own choices.
      if (userFinancialAccountFormDataVar().owner === owner) userFinancialAccountFormDataVar(choicesBelow);
    });
  }

  onFormChange() {
    // Any change sets it, and it stays set even if the member types the old value back, since
    // nothing here compares the two.
    this.setData({ showPrompt: true });
  }

  onEnterUpdateFinancialAccount(): Promise<void> {
    const { financialAccountId, isEditMode, isSelfReported, onDelete } = this.data;
    // Serves both saving an edit and deleting. A flow with onDelete therefore needs isEditMode,
    // because without it the step after the form would be the confirmation of an added account.
    const finish = this.toNextStep();
    // The form gets this wrapper only if the flow has an onDelete. If that fails, the error is
    // logged and the form stays open, as finish is not reached.
    const deleteAccount = async () => {
      try {
        // Waits only if the callback returns a promise. One that returns nothing counts as done at
        // once, and the flow finishes while the deletion may still be running.
        await onDelete?.();
        finish();
      } catch (error) {
        logger.warn('The account was not deleted', error);
      }
    };
    // The onPress callbacks start side trips by name, while the submit callbacks go through
    // toNextStep and so follow getNextMove. Submitting a new account also stores its name and
    // balance, which the confirmation shows later.
    return this.navigateForward(
      withProps(Screens.UpdateFinancialAccount, {
        financialAccountId,
        isEditMode,
        isSelfReported,
        onDelete: onDelete && deleteAccount,
        onPressCategory: () => this.$startCategorySelection(),
        onPressSubcategory: () => this.$startSubcategorySelection(),
        onPressWalletCard: () => this.$startWalletCardSelection(),
        onAddSubmit: this.toNextStep((account: { name: string; balance: number }) => this.setData(account)),
        onEditSubmit: finish,
        onFormChange: () => this.onFormChange(),
      }),
    );
  }

  onEnterCategorySelection(): Promise<void> {
    const { isSelfReported } = this.data;
    // Stored in the flow's data because the subcategory screen that comes next reads it on entry.
    const onSubmit = this.toNextStep((selectedCategory: UserFinancialAccountCategory) =>
      this.setData({ selectedCategory }),
    );
    return this.navigateForward(withProps(Screens.FinancialAccountCategorySelection, { isSelfReported, onSubmit }));
  }

  onEnterSubcategorySelection(): Promise<void> {
    // The form can also open this step directly. selectedCategory is then undefined, or the
    // category picked earlier in the same flow.
    const { isSelfReported, isEditMode, selectedCategory } = this.data;
    // The flow stores nothing from this screen: toNextStep gets no handler and merely leads back
    // to the form.
    const passProps = { isSelfReported, isEditMode, selectedCategory, onSubmit: this.toNextStep() };
    return this.navigateForward(withProps(Screens.FinancialAccountSubcategorySelection, passProps));
  }

  onEnterWalletCardSelection(): Promise<void> {
    const { financialAccountId, isSelfReported, isEditMode } = this.data;
    const passProps = { financialAccountId, isSelfReported, isEditMode, onSubmit: this.toNextStep() };
    return this.navigateForward(withProps(Screens.FinancialAccountWalletCardSelection, passProps));
  }

  onEnterAddConfirmation(): Promise<void> {
    // The form has been submitted by now, so closing the flow loses nothing and needs no question.
    this.setData({ showPrompt: false });
    // Both were stored by the form's onAddSubmit; until then they hold the defaults '' and 0.
    const { name, balance } = this.data;
    const passProps = { name, balance, onSubmit: this.toNextStep() };
    return this.navigateForward(withProps(Screens.AddFinancialAccountConfirmation, passProps));
  }
}
