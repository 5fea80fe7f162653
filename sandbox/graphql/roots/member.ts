import type { Member } from '../../members/member';
import type { Json } from '../../router';
import { failure } from '../failure';

/** The flags that are on; `extraData` may hold versions or settings of the feature. */
const FLAGS: Record<string, Json | null> = {
  AppUpdate: { minimum_supported_version: '9.0.0' },
  DevMenu: null,
  MyWallet: null,
  MyWalletMemberHome: null,
  NetWorthHistory: null,
  UnifiedInsightsAndActions: null,
  ContentSearch: null,
};

interface WrenMessage {
  exchangeId: string;
  type: string;
  payload: Json;
}

/** The last analytics messages, for tests and for a look at /sandbox/messages. */
export const messages: WrenMessage[] = [];

const identityOf = (member: Member) => ({
  id: member.id,
  email: member.email,
  roles: member.roles,
  auth_providers: member.authProviders,
  has_password: member.password !== null,
  verified_at: member.verifiedAt,
  created_at: member.createdAt,
});

/** Profiles are kept in the shape of the REST services; GraphQL speaks camelCase. */
const inCamelCase = (record: Json | undefined, typename: string) => {
  if (!record) return null;
  const camel = (key: string) => key.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
  return {
    __typename: typename,
    ...Object.fromEntries(Object.entries(record).map(([key, value]) => [camel(key), value])),
  };
};

export const memberRoots = {
  rawIdentity: (_: object, member: Member) => ({ data: { identity: identityOf(member) } }),
  rawIdentityProfile: ({ profileType }: { profileType: string }, member: Member) => {
    const data = member.profiles[profileType];
    return data ? { profileType, data } : null;
  },
  globalIdentityProfile: (_: object, member: Member) =>
    inCamelCase(member.profiles.global_profile, 'GlobalIdentityProfile'),
  financialIdentityProfile: (_: object, member: Member) =>
    inCamelCase(member.profiles.financial_profile, 'FinancialIdentityProfile'),

  featureFlags: () => Object.entries(FLAGS).map(([name, extraData]) => ({ name, value: true, extraData })),
  abExperiments: ({ testNames }: { testNames: string[] }) =>
    testNames.map((experimentName, index) => {
      const variants = ['control', 'treatment'].map((variantName, at) => ({
        variantId: String(1000 + index * 10 + at),
        variantName,
        customData: null,
      }));
      return {
        experimentId: String(100 + index),
        experimentName,
        assignedVariant: variants[0]?.variantId,
        rampNum: 1,
        usesEEE: false,
        variants,
      };
    }),

  subscriptionIdentityProfile: (_: object, member: Member) =>
    inCamelCase(member.profiles.subscription_profile_v3, 'SubscriptionIdentityProfile'),
  updateSubscriptionProfile: ({ subscriptionProfile }: { subscriptionProfile: Json }, member: Member) => {
    const profile = { ...member.profiles.subscription_profile_v3, ...subscriptionProfile };
    member.profiles.subscription_profile_v3 = profile;
    return inCamelCase(profile, 'SubscriptionIdentityProfile');
  },
  addMobileAppDevice: ({ device }: { device: { deviceId: string } }) => ({ id: device.deviceId }),

  membershipAppActivity: (_: object, member: Member) => member.appActivity,
  updateMembershipAppActivity: ({ membershipAppActivity }: { membershipAppActivity: Json }, member: Member) =>
    Object.assign(member.appActivity, membershipAppActivity),

  publishWrenMessages: (args: { messages: WrenMessage[] }) => {
    const results = args.messages.map(({ payload }) => {
      const lacksId = payload?.eventType === 'alert_impression' && !payload.impression_id;
      return lacksId ? { error: { extensions: { response: { status: 400 } } } } : {};
    });
    messages.push(...args.messages);
    messages.splice(0, messages.length - 500);
    if (results.some((result) => 'error' in result)) {
      const error = failure('some messages failed', { code: 'MULTI_STATUS_ERROR' });
      Object.assign(error.extensions, { results });
      throw error;
    }
    return { success: true };
  },
};
