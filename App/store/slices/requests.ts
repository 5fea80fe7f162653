import { asyncCreatorsOf, createAsyncReducer } from 'auth-tools/core';
import * as actions from '../actions';

/** Which requests of the app's own actions are under way. */
export const requests = createAsyncReducer(asyncCreatorsOf(actions));
