import { combineReducers } from 'redux';
import { clearMemberData } from '../clearMemberData';
import type { Reducer, RequestRecords } from '../core';
import type { Profiles } from '../types';
import { type BankingState, banking } from './banking';
import { type BillsState, bills } from './bills';
import { type CreditHistoryState, creditHistory } from './creditHistory';
import { type CreditSimulatorState, creditSimulator } from './creditSimulator';
import { current } from './current';
import { type FinancialDataState, financialData } from './financialData';
import { type FlagsState, flags } from './flags';
import { type FlowsState, flows } from './flows';
import { isSignedIn } from './isSignedIn';
import { keepChanges } from './keepChanges';
import type { CurrentIdentity } from './memberReplies';
import { type MyBillsState, myBills } from './myBills';
import { profiles } from './profiles';
import { requests } from './requests';
import { type SmsVerificationState, smsVerification } from './smsVerification';
import { type TempState, temp } from './temp';
import { type TrackingState, tracking } from './tracking';
import { type VisitorDataState, visitorData } from './visitorData';
import { type YodleeState, yodlee } from './yodlee';

/** Everything the store knows about the member. */
export interface IdentityState {
  isSignedIn: boolean;
  /** Empty while nobody is signed in. */
  current: CurrentIdentity;
  /** When `current` and each profile were last changed here, by name. */
  lastChanges: Record<string, number>;
  requests: RequestRecords;
  temp: TempState;
  flags: FlagsState;
  creditHistory: CreditHistoryState;
  creditSimulator: CreditSimulatorState;
  profiles: Profiles;
  tracking: TrackingState;
  smsVerification: SmsVerificationState;
  yodlee: YodleeState;
  bills: BillsState;
  flows: FlowsState;
  visitorData: VisitorDataState;
  banking: BankingState;
  myBills: MyBillsState;
  financialData: FinancialDataState;
}

const reduceByKey = combineReducers({
  isSignedIn,
  current,
  lastChanges: (state: IdentityState['lastChanges'] = {}) => state,
  requests,
  temp,
  flags,
  creditHistory,
  creditSimulator,
  profiles,
  tracking,
  smsVerification,
  yodlee,
  bills,
  flows,
  visitorData,
  banking,
  myBills,
  financialData,
});

/**
 * A sign-out alone leaves what doesn't depend on the session, since it may only renew it: the same member comes back.
 * All of it goes with `clearMemberData`.
 */
export const identity: Reducer<IdentityState> = (state, action) => {
  if (action.type === clearMemberData.getType()) return reduceByKey(undefined, action);
  const next = reduceByKey(state, action);
  return state ? keepChanges(state, next, action) : next;
};
