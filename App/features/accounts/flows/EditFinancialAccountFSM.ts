/*
 * Runs the flow that changes an existing account. As the flow leaves its initial state, the
 * account is read from the Apollo cache and written to userFinancialAccountFormDataVar for the
 * form's screens. The dismissal mixin wraps the modal base, so the overrides here call super first
 * and then work on what those layers have set up.
 */
import { getFinancialAccountCategoryType, getFinancialAccountSubcategoryType } from 'net-worth-cache';
import type { ScreenConfigRecord } from 'shell/navigation';
import { modal } from '@/fsm/base';
import { withRightButton } from '@/fsm/base/withRightButton';
import type { FsmLifecycle } from '@/fsm/core';
import { getApolloClient } from '@/graphql/client';
import { GetSelfReportedFinancialAccountDetailsByIdDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { BaseUpdateFinancialAccountFSM } from './BaseUpdateFinancialAccountFSM';
import { updateFinancialAccountPromptToDismiss } from './updateFinancialAccountPromptToDismiss';
import { type AccountFormData, userFinancialAccountFormDataVar } from './userFinancialAccountFormDataVar';

/** From the cache: the screen that starts the flow has loaded the account, if not with every field. */
const readFormData = (financialAccountId = ''): AccountFormData => {
  // Partial data is accepted, so a field may be missing even when the account is found. Without
  // this, one missing field would yield no account at all.
  const account = getApolloClient().cache.readQuery({
    query: GetSelfReportedFinancialAccountDetailsByIdDocument,
    variables: { financialAccountId },
    returnPartialData: true,
  })?.financialAccountById;
  if (!account) return { balance: 0 };
  // The cached balance is in cents and the form's in dollars: 12345 becomes 123.45, and a missing
  // balance becomes 0.
  return {
    name: account.name,
    balance: (account.balance ?? 0) / 100,
    category: getFinancialAccountCategoryType(account),
    subcategory: getFinancialAccountSubcategoryType(account),
    walletCardOffer: account._walletCard?.offer ?? undefined,
  };
};

/** Changes an account, in a modal. Start it with `$performNextTransition()`. */
export class EditFinancialAccountFSM extends updateFinancialAccountPromptToDismiss(
  modal(BaseUpdateFinancialAccountFSM),
  { isEditMode: true },
) {
  override async onLeaveInitialized(lifecycle: FsmLifecycle, ...args: unknown[]) {
    await super.onLeaveInitialized(lifecycle, ...args);
    const { owner } = userFinancialAccountFormDataVar();
    // The write replaces the var's whole value, so the owner has to be carried over by hand.
    userFinancialAccountFormDataVar({ ...readFormData(this.data.financialAccountId), owner });
  }

  override getScreenConfig(config: ScreenConfigRecord) {
    const screen = super.getScreenConfig(config);
    // The handler and analytics that the lower layers gave their button move to the cancel button,
    // so pressing it still takes the same path.
    const { onPress, analytics } = screen.topBar?.rightButton ?? {};
    const titled = { ...screen, topBar: { ...screen.topBar, title: t('selfReportedFinancialAccountModalTitleEdit') } };
    return withRightButton(titled, { ...Buttons.cancelButton, onPress, analytics });
  }
}
