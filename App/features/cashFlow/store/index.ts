/*
 * Gathers the store's parts, with actions and selectors as namespaces.
 */
import * as cashFlowActions from './actions';
import * as cashFlowSelectors from './selectors';

export { cashFlowMiddleware } from './cashFlowMiddleware';
export { cashFlowReducer } from './reducer';
export { cashFlowActions, cashFlowSelectors };
