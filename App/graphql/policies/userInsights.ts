import { makeReference } from '@apollo/client/core';
import { createNamedLogger } from '@/boot/logging';
import type { InvalidationPolicies, InvalidationPolicy, PolicyAction } from '@/graphql/cache/invalidationPolicy';
import { possibleTypes } from '@/graphql/cache/possibleTypes';
import { UserInsightLocalFieldsFragmentFragmentDoc as META } from '@/graphql/generated/operations';

const logger = createNamedLogger('user-insights-apollo-cache-policies');

/** To be raised when the device's notes about insights change their meaning: all are then begun anew. @public */
export const META_SCHEMA_VERSION = 1;

/** The notes about insights count time in days since 1970. This turns milliseconds into it. */
export const TO_TIME = 1 / (24 * 60 * 60 * 1000);
export const DAYS_TO_TIME = 1;
export const EMPTY_TIME_VAL = 0;

/** Today. */
export const getTime = () => Math.floor(Date.now() * TO_TIME);

/** @public */
export const getObjectForTypes = <Value>(typenames: readonly string[], getValue: (typename: string) => Value) =>
  Object.fromEntries(typenames.map((typename) => [typename, getValue(typename)]));

/** Begins the notes about an insight, also when it has run its time and appears once more. */
const startMeta: PolicyAction = (cache, { id }) => {
  const read = (field: string) => cache.readField<number | null>(field, makeReference(id));
  const now = getTime();
  const origination = read('origination') || now;
  const lifetime = read('expiresInDays') ?? Number.POSITIVE_INFINITY;
  const isExpired = origination + lifetime < now;
  if (read('origination') && read('metaVersion') === META_SCHEMA_VERSION && !isExpired) return;
  const data = {
    metaVersion: META_SCHEMA_VERSION,
    origination: isExpired ? now : origination,
    seenTimes: [],
    interactionTimes: [],
  };
  // Screens aren't drawn again for this: they see it when they next read the insight.
  cache.writeFragment({ id, fragment: META, data, broadcast: false });
};

/**
 * Drops the cached lists of insights when a type is written, so that the next reader gets what the server makes of the
 * change. With field names, only an answer to one of those fields counts.
 * @public
 */
export const createInvalidationPolicyToEvictUserInsightsResponseOnWrite = (
  fieldNames?: readonly string[],
): InvalidationPolicy => ({
  onWrite: {
    UserInsightsResponse: (cache, { origin }, cause) => {
      const { fieldName = '', storeFieldName } = cause.origin;
      if (fieldNames && !fieldNames.includes(fieldName)) return;
      logger.debug('Evicting UserInsightsResponse instance due to:', storeFieldName);
      cache.evict({ fieldName: origin.fieldName });
    },
  },
});

export const userInsightInvalidation: InvalidationPolicies = {
  UserInsightsResponse: {
    onWrite: getObjectForTypes(possibleTypes.UserInsightInterface, () => startMeta),
  },
  UserReportedCreditCardsResult: createInvalidationPolicyToEvictUserInsightsResponseOnWrite([
    'setUserReportedCreditCards',
  ]),
  RewardsMutationSuccessResponse: createInvalidationPolicyToEvictUserInsightsResponseOnWrite(),
  RemoveUserReportedCreditCardResult: createInvalidationPolicyToEvictUserInsightsResponseOnWrite(),
};
