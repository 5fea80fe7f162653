/*
 * Builds a `requestIdentity.success` action from the `Startup` query result without sending a
 * request. The identity reply forms the base, the profiles are gathered under their types, and the
 * financial fields are converted into one more profile. A missing identity or an unusable profile
 * throws before there is an action, so the caller in `startupData.ts` dispatches nothing.
 */
import { requestIdentity } from 'auth-tools/actions';
import { transformFinancialDataProfileToLegacyDataShape } from 'auth-tools/financialData';
import { isRecord, readPath } from '@/boot/readPath';
import { APOLLO_OBJECT_TYPES } from '@/constants/graphql';
import type { StartupQuery } from '@/graphql/generated/operations';

const FUNCTION_NAME = 'synthesizeRequestIdentitySuccessAction';

/** Makes of the start-up data what the store would get if the identity service had been asked. */
export const synthesizeRequestIdentitySuccessAction = (
  {
    identity,
    financialAccounts,
    linkedFinancialPortals,
    financialAccountTypeSums,
    featureFlags: _,
    __typename: __,
    ...candidates
  }: StartupQuery,
  requestStartTime: number,
) => {
  const reply = identity?.data;
  const member = readPath(reply, 'identity');
  if (!isRecord(reply) || !isRecord(member)) throw new Error(`${FUNCTION_NAME}: missing identity!`);

  const profiles: Record<string, unknown> = {};
  // Whatever the parameter list doesn't take out by name ends up here as a profile. A new query
  // field of another kind must be named there too, or the type check below throws. Null profiles
  // are skipped.
  for (const profile of Object.values(candidates)) {
    if (!profile) continue;
    const { __typename, profileType, data } = profile;
    if (__typename !== APOLLO_OBJECT_TYPES.RAW_IDENTITY_PROFILE) {
      throw new Error(`${FUNCTION_NAME}: profile.__typename must be RawIdentityProfile --> found ${__typename}`);
    }
    if (!profileType) throw new Error(`${FUNCTION_NAME}: profile.profileType must not be nil --> found ${profileType}`);
    profiles[profileType] = data;
  }
  profiles.yodlee_profile = transformFinancialDataProfileToLegacyDataShape({
    financialAccounts,
    linkedFinancialPortals,
    financialAccountTypeSums,
  });

  // `profiles` comes after the spread, so it replaces any that `member` brought along.
  return requestIdentity.success({
    payload: { ...reply, identity: { ...member, profiles } },
    meta: { asyncId: null, requestStartTime },
  });
};
