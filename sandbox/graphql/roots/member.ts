/*
 * Answers the queries about who the member is and what they accepted or did, and takes in the
 * app's analytics messages. Profiles go through the shared profile store, while accepted terms and
 * app activity are changed directly on the member. The messages live in one list for the whole
 * process, whoever sent them.
 */
import { toCamelCase } from '../../casing';
import { featureFlags } from '../../catalog/featureFlags';
import { type Member, toIdentity } from '../../members/member';
import { readProfile, writeProfile } from '../../members/profiles';
import type { Json } from '../../router';
import { failure } from '../failure';

interface WrenMessage {
  exchangeId: string;
  type: string;
  payload: Json;
}

const MESSAGES_KEPT = 500;

/** The last analytics messages, for tests and for a look at /sandbox/messages. */
export const messages: WrenMessage[] = [];

/** Profiles are kept in the shape of the REST services; GraphQL speaks camelCase. */
const profileRoot = (name: string) => (_: object, member: Member) => {
  // A missing profile is passed on as it is, so the field comes out empty instead of failing in
  // the conversion.
  const profile = readProfile(member, name);
  return profile && toCamelCase(profile);
};

export const memberRoots = {
  rawIdentity: (_: object, member: Member) => ({ data: { identity: toIdentity(member) } }),
  rawIdentityProfile: ({ profileType }: { profileType: string }, member: Member) => {
    const data = readProfile(member, profileType);
    return data && { profileType, data };
  },
  globalIdentityProfile: profileRoot('global_profile'),
  financialIdentityProfile: profileRoot('financial_profile'),

  featureFlags: () => featureFlags,
  /** Everybody is in the control group; the developer menu can change that. */
  abExperiments: ({ testNames }: { testNames: string[] }) =>
    testNames.map((experimentName, index) => {
      // Ids are worked out from positions, so the same list of names gives the same ids. The
      // second name (index 1) gets experiment 101 with variants 1010 and 1011.
      const variants = ['control', 'treatment'].map((variantName, at) => ({
        variantId: String(1000 + index * 10 + at),
        variantName,
        customData: variantName === 'treatment' ? { includeRewards: true } : null,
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

  subscriptionIdentityProfile: profileRoot('subscription_profile_v3'),
  updateSubscriptionProfile: ({ subscriptionProfile }: { subscriptionProfile: Json }, member: Member) =>
    writeProfile(member, 'subscription_profile_v3', { ...subscriptionProfile }),
  addMobileAppDevice: ({ device }: { device: { deviceId: string } }) => ({ id: device.deviceId }),

  termsOfServiceIdentityProfile: (_: object, { acceptedTerms }: Member) => ({ acknowledgements: acceptedTerms }),
  acknowledgeTermsOfService: ({ input }: { input: Json }, member: Member) => {
    member.acceptedTerms.push({ ...input });
    return { success: true };
  },

  membershipAppActivity: (_: object, member: Member) => member.appActivity,
  // Merges into the stored object and returns that same object: keys that weren't sent keep their
  // values.
  updateMembershipAppActivity: ({ membershipAppActivity }: { membershipAppActivity: Json }, member: Member) =>
    Object.assign(member.appActivity, membershipAppActivity),

  publishViewedPYCRExperience: () => true,
  publishWrenMessages: (args: { messages: WrenMessage[] }) => {
    // One result per message, in the order sent, so that the sender can tell which ones failed. A
    // message without a payload passes.
    const results = args.messages.map(({ payload }) => {
      const lacksId = payload?.eventType === 'alert_impression' && !payload.impression_id;
      return lacksId ? { error: { extensions: { response: { status: 400 } } } } : {};
    });
    // Messages are stored before the check for failures, so a batch that ends in an error is kept
    // too.
    messages.push(...args.messages);
    // Drops the oldest from the front, in place because the array is exported. With 503 messages 3
    // go; below 500 the count is negative and splice removes nothing.
    messages.splice(0, messages.length - MESSAGES_KEPT);
    if (results.some((result) => 'error' in result)) {
      const error = failure('some messages failed', { code: 'MULTI_STATUS_ERROR' });
      Object.assign(error.extensions, { results });
      throw error;
    }
    return { success: true };
  },
};
