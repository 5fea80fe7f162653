/**
 * All that is known of the member. A selector here takes the identity; its namesake in `@/store/selectors` gives the same
 * for the whole state. Screens read these with `useMember`.
 *
 * Two groups have some names for something else, and are always written out: `creditReport.getAccounts` is the plain list
 * of the report, `vantageScore.getCreditScoreHistory` the history as the server keeps it.
 */

export { getIsProviderAccountError } from '../linkedAccounts/providerAccounts';
export * from '../linkedAccounts/providerFields';
export * from './accounts';
export * from './banking';
export * from './bills';
export * from './creditBreakdown';
export * as creditReport from './creditReport';
export * from './creditScore';
export * from './flows';
export * from './linking';
export * from './personalDetails';
export * from './portals';
export * from './profiles';
export * from './providerAccounts';
export * from './requests';
export * from './signIn';
export * from './simulations';
export * from './smsVerification';
export * from './spending';
export * from './tempData';
export * from './termsOfService';
export * from './tracking';
export * from './transactions';
export * from './transUnionStatus';
export * as vantageScore from './vantageScore';
export * from './visitor';
