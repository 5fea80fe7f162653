import { modal } from '@/fsm/base';
import type { LinkRequest } from './public/accountGroups';

/** Opens the linking of an institution in a modal. The flow logs its own failures. */
export const startAccountLinking = async (containerId: string, request?: LinkRequest) => {
  const { AccountLinkingFSM } = await import('@/features/accountLinking/flows/AccountLinkingFSM');
  modal(AccountLinkingFSM)
    .create({ containerId, ...request })
    .$performNextTransition();
};
