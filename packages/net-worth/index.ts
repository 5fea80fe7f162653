/*
 * Gathers the package's modules under a few names, so that callers import actions, constants,
 * selectors and helpers as whole objects beside the middleware, filter and reducer.
 */
import * as netWorthActions from './actions';
import * as netWorthConstants from './constants';
import * as homeValueResults from './homeValueResults';
import * as netWorthAccounts from './netWorthAccounts';
import * as netWorthSelectors from './selectors';
import { sortNetWorthAccounts, sortRealAssets } from './sortRules';

/**
 * In these spreads a later module would silently replace an equal name from an earlier one.
 */
const netWorthUtils = { ...homeValueResults, ...netWorthAccounts, sortNetWorthAccounts, sortRealAssets };

export { createNetWorthMiddleware } from './createNetWorthMiddleware';
export { netWorthFilterVar } from './netWorthFilterVar';
export { netWorthReducer } from './reducer';
export { netWorthActions, netWorthConstants, netWorthSelectors, netWorthUtils };
