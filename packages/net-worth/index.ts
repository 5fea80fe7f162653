import * as netWorthActions from './actions';
import * as netWorthConstants from './constants';
import * as netWorthSelectors from './selectors';

export { createNetWorthMiddleware } from './createNetWorthMiddleware';
export { netWorthFilterVar } from './netWorthFilterVar';
export { netWorthReducer } from './reducer';
export { netWorthActions, netWorthConstants, netWorthSelectors };
