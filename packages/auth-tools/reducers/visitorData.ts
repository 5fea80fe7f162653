/*
 * Keeps the profiles and product shopping actions read for a visitor, and the records of the
 * requests for them. Any of the MEMBER_REPLIES empties the first two, so nothing read for the
 * visitor remains beside a member's data.
 */
import { combineReducers } from 'redux';
import { readVisitorProductShoppingActions, readVisitorProfile, updateVisitorProfile } from '../actions';
import { createAsyncReducer, createReducer, type Reducer, type RequestRecords } from '../core';
import { MEMBER_REPLIES } from './memberReplies';

/** What is known of somebody who isn't signed in. It goes when they sign in. */
export interface VisitorDataState {
  profiles: Record<string, object | undefined>;
  productShoppingActions: object[] | null;
  requests: RequestRecords;
}

export const visitorData: Reducer<VisitorDataState> = combineReducers({
  profiles: createReducer<VisitorDataState['profiles']>({}, (on) => {
    // Replaces the profile of that type whole; other types stay.
    on([readVisitorProfile.success, updateVisitorProfile.success], (state, { item }, { profileType }) => ({
      ...state,
      [profileType]: item,
    }));
    for (const type of MEMBER_REPLIES) on(type, () => ({}));
  }),
  productShoppingActions: createReducer<VisitorDataState['productShoppingActions']>(null, (on) => {
    // null stands for not read or a reply without items; an empty list stays a list.
    on(readVisitorProductShoppingActions.success, (_, { items }) => items ?? null);
    for (const type of MEMBER_REPLIES) on(type, () => null);
  }),
  requests: createAsyncReducer([updateVisitorProfile, readVisitorProfile, readVisitorProductShoppingActions]),
});
