import type { AppMiddleware } from '@/store/state';
import * as wealthRecommenderActions from './actions';

export { wealthRecommenderReducer } from './reducer';
export { wealthRecommenderActions };

export const wealthRecommenderMiddleware: AppMiddleware = () => (next) => next;
