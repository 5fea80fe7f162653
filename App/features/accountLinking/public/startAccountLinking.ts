import { modal } from '@/fsm/base';
import type { AccountLinkingFSM } from '../flows/AccountLinkingFSM';

type Options = Omit<NonNullable<Parameters<typeof AccountLinkingFSM.create>[0]>, 'containerId'>;

/** Opens the linking of an institution in a modal. The flow logs its own failures. */
export const startAccountLinking = async (containerId: string, options?: Options) => {
  const flows = await import('../flows/AccountLinkingFSM');
  modal(flows.AccountLinkingFSM)
    .create({ containerId, ...options })
    .$performNextTransition();
};
