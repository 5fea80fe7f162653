import * as actions from '../actions';
import { asyncCreatorsOf, createAsyncReducer } from '../core';

/** Which requests of the package are under way, by the name of their action. */
export const requests = createAsyncReducer(asyncCreatorsOf(actions));
