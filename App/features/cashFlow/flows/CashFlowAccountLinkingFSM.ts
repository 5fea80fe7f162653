import { AccountLinkingFSM } from '@/features/accountLinking/flows/AccountLinkingFSM';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { ValuePropFSM } from './ValuePropFSM';

/** Links an account from the cash-flow tab. */
export class CashFlowAccountLinkingFSM extends extendFSM(ValuePropFSM, {
  data: { screenConfig: ScreenConfigs.Yodlee.EmptyStateCTA, embeddedFSMClass: AccountLinkingFSM },
}) {}
