import type { FieldMergeFunction, StoreObject, TypePolicies } from '@apollo/client';
import { ONE_HOUR_CACHE_TTL_MS } from '@/constants/graphql';
import type { InvalidationPolicies } from '@/graphql/cache/invalidationPolicy';

/** A link that is once there stays: every answer brings another one for the same place. */
const keepLink =
  (name: string): FieldMergeFunction<StoreObject | null> =>
  (stored, incoming) =>
    stored?.[name] && incoming && name in incoming ? { ...incoming, [name]: stored[name] } : incoming;

const cta = { merge: keepLink('link') };

/** Filled in by some of the server's answers only. */
const KEPT_DETAILS = ['isMonetizing', 'issuerInfoUrl', 'programName', 'rewardCategoriesBestRates'];

const mergeDetails: FieldMergeFunction<StoreObject | null> = (stored, incoming) => {
  if (!stored || !incoming) return incoming ?? stored ?? null;
  const changes = Object.entries(incoming).filter(([name, value]) => value != null || !KEPT_DETAILS.includes(name));
  return { ...stored, ...Object.fromEntries(changes) };
};

/** Queries select different parts of the same offer: one must not take away what another brought. */
export const offerPolicies: TypePolicies = {
  CreditCardsOfferV2: {
    fields: {
      cta,
      image: { merge: true },
      placementDrivers: { merge: (stored, incoming) => incoming ?? stored ?? null },
    },
  },
  PersonalLoansOfferV2: { fields: { cta } },
  BankingOfferV2: { fields: { cta } },
  MarketplaceAnalyticsProps: { merge: true },
  CreditCardOffer: {
    fields: {
      details: { merge: mergeDetails },
      derivedDetails: { merge: keepLink('applyLink') },
      institution: { merge: true },
    },
  },
};

const offer = { timeToLive: ONE_HOUR_CACHE_TTL_MS / 2 };

export const offerInvalidationPolicies: InvalidationPolicies = {
  CreditCardOffer: offer,
  CreditCardsOfferV2: offer,
  PersonalLoansOfferV2: offer,
  BankingOfferV2: offer,
};
