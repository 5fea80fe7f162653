/*
 * Gathers the recommender's parts for the store and the screens, with actions, constants and
 * selectors each under one name.
 */
import * as wealthRecommenderActions from './actions';
import * as wealthRecommenderConstants from './constants';
import * as wealthRecommenderSelectors from './selectors';

export { wealthRecommenderReducer } from './reducer';
export { wealthRecommenderMiddleware } from './wealthRecommenderMiddleware';
export { wealthRecommenderActions, wealthRecommenderConstants, wealthRecommenderSelectors };
