/*
 * Reads the cash flow state, which may be absent: the takeaways are then undefined and no request
 * counts as pending.
 */
import type { CashFlowState } from './reducer';

type State = { cashFlow?: CashFlowState };

export const getCashFlowTopTakeaways = ({ cashFlow }: State) => cashFlow?.topTakeaways;

export const getHasPendingRequestsForActionName = ({ cashFlow }: State, actionName: string) =>
  cashFlow?.requests[actionName]?.hasPendingRequests ?? false;
