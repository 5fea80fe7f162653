import type { AppMiddleware } from '@/store/state';
import * as cashFlowActions from './actions';

export { cashFlowReducer } from './reducer';
export { cashFlowActions };

export const cashFlowMiddleware: AppMiddleware = () => (next) => next;
