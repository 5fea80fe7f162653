/*
 * Alternates between a list of linked accounts and an embedded linking flow. A press on the list
 * carries a request into LINK_ACCOUNTS, which runs the linking to its end and returns to the list,
 * as often as the member likes. Only from the list can the flow complete, so each round has to
 * lead back there first.
 */
import { AccountLinkingFSM } from '@/features/accountLinking/flows/AccountLinkingFSM';
import { modalPush, NativeNavigationFSM, type ProgressProps } from '@/fsm/base';
import { extendFSM, type FsmData, type FsmLifecycle } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { cashFlowOnboardingPromptToDismiss } from './cashFlowOnboardingPromptToDismiss';

/** A kind of account to search for, or a connection that needs the member. */
type LinkRequest = Pick<
  FsmData<typeof AccountLinkingFSM>,
  'providerType' | 'marketplaceInstitution' | 'financialPortal'
>;

/**
 * Linking opens as a modal push of its own, so it needs the same question before closing as the
 * list below it.
 */
const LinkingStep = cashFlowOnboardingPromptToDismiss(modalPush(AccountLinkingFSM));

/** The first step of the set-up: the member links one institution after the other, and sees what they have so far. */
export class AccountLinkingSwitchboardFSM extends extendFSM(
  cashFlowOnboardingPromptToDismiss(modalPush(NativeNavigationFSM)),
  {
    type: 'AccountLinkingSwitchboard',
    data: { progressProps: undefined as ProgressProps | undefined },
    states: { SWITCHBOARD: {}, LINK_ACCOUNTS: {} },
    transitions: [
      { name: 'start', from: 'INITIALIZED', to: 'SWITCHBOARD' },
      { name: 'startLinkAccounts', from: 'SWITCHBOARD', to: 'LINK_ACCOUNTS', allowBack: true },
      { name: 'complete', from: 'SWITCHBOARD', to: 'COMPLETE' },
    ],
  },
) {
  onEnterSwitchboard() {
    return this.navigateForward(
      withProps(ScreenConfigs.CashFlow.OnboardingLinkAccountSwitchboard, {
        onSubmit: () => this.$complete(),
        onPressLinkAccount: (request) => this.$startLinkAccounts(request),
        ...this.data.progressProps,
      }),
    );
  }

  /**
   * Control stays in this method for as long as the embedded flow is active; the state it ends in
   * decides where to go.
   */
  async onEnterLinkAccounts(_: FsmLifecycle, { providerType, marketplaceInstitution, financialPortal }: LinkRequest) {
    const linking = this.embed(LinkingStep, { providerType, marketplaceInstitution, financialPortal });
    linking.$performNextTransition();
    const end = await linking.whileActive();
    const { COMPLETE, CANCELED, NAVIGATION_POP } = linking.getStates();
    // A cancelled linking counts like a finished one: the member is back at the list and can try
    // another institution.
    if (end === COMPLETE || end === CANCELED) await this.$rewind(this.getStates().SWITCHBOARD);
    // The member left by navigating back, so this flow takes its own step back too. After any
    // other end the state is left alone.
    if (end === NAVIGATION_POP) await this.$back();
  }
}
