/*
 * Gathers what the rest of the store uses of the facts: the action under `factoryActions`, the
 * others under their own names.
 */
import { evaluateFacts } from './evaluateFacts';

export { cannedReplyMiddleware } from './cannedReplyMiddleware';
export { createFactoryMiddleware } from './evaluateFacts';
export { factErrorMiddleware } from './factErrorMiddleware';
export { FACTORY_CONSTANTS } from './factKeys';
export { type FactoryState, factoryReducer, INITIAL_STATE } from './reducer';
export { factorySelectors } from './selectors';

export const factoryActions = { evaluateFacts };
