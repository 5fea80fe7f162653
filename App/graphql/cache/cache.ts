/*
 * Builds the app's single cache out of the policies of each feature, then ties it to log-outs and
 * to saved data. Type policies are merged field by field, whereas of two invalidation rules for
 * the same type the later one replaces the earlier whole, so the order of those sets matters.
 * Importing the module is enough to set all this going.
 */
import type { ReactiveVar } from '@apollo/client/core';
import { cacheSizes } from '@apollo/client/utilities';
import {
  AssetsInvalidationPolicies,
  AssetsTypePolicies,
  NetWorthAccountsTypePolicies,
  NetWorthBalancesTypePolicies,
  NetWorthHistoryGraphTypePolicies,
} from 'net-worth-cache';
import { createNamedLogger } from '@/boot/logging';
import { abExperimentPolicies, currentIdentity } from '@/graphql/policies/abExperiments';
import { answerOfADayPolicies } from '@/graphql/policies/answersOfADay';
import { creditActivationPolicies } from '@/graphql/policies/creditActivation';
import { developerRecordPolicies } from '@/graphql/policies/developerRecords';
import { featureFlagPolicies } from '@/graphql/policies/featureFlags';
import { FinancialAccountTypePolicies } from '@/graphql/policies/financialAccounts';
import { FinancialPortalTypePolicies } from '@/graphql/policies/financialPortals';
import { memberRecordPolicies, startupDataInvalidation } from '@/graphql/policies/memberRecords';
import { offerInvalidationPolicies, offerPolicies } from '@/graphql/policies/offers';
import { productOfferPolicies } from '@/graphql/policies/productOffers';
import { userInsightInvalidation } from '@/graphql/policies/userInsights';
import { walletCardInvalidation, walletCardPolicies, walletCardsAddedInSession } from '@/graphql/policies/walletCards';
import { combineInvalidationPolicies, combineTypePolicies } from './combinePolicies';
import { InvalidationPolicyCache } from './InvalidationPolicyCache';
import { setupCachePersist } from './persistence';
import { possibleTypes } from './possibleTypes';
import { fragmentWatchPolicies } from './watchFragments';

// Of the parts of answers that it has read, Apollo would keep up to 50,000 for good. All tabs together use some 2,500.
cacheSizes['inMemoryCache.executeSelectionSet'] = 10_000;
// Both limits have to be set before the cache is constructed, since Apollo reads them when it
// creates its memoized readers.
cacheSizes['inMemoryCache.executeSubSelectedArray'] = 1000;

/** Everything that GraphQL has brought and what the device itself adds to it. */
export const cache = new InvalidationPolicyCache({
  possibleTypes,
  typePolicies: combineTypePolicies([
    memberRecordPolicies,
    answerOfADayPolicies,
    walletCardPolicies,
    FinancialAccountTypePolicies,
    FinancialPortalTypePolicies,
    productOfferPolicies,
    offerPolicies,
    developerRecordPolicies,
    featureFlagPolicies,
    abExperimentPolicies,
    AssetsTypePolicies,
    NetWorthAccountsTypePolicies,
    NetWorthBalancesTypePolicies,
    NetWorthHistoryGraphTypePolicies,
    creditActivationPolicies,
    fragmentWatchPolicies,
  ]),
  invalidationPolicies: combineInvalidationPolicies([
    offerInvalidationPolicies,
    userInsightInvalidation,
    startupDataInvalidation,
    AssetsInvalidationPolicies,
    walletCardInvalidation,
  ]),
});

/** A variable keeps every answer that it was read for, with all the names in it, until it changes. */
const renew = <Value extends object>(variable: ReactiveVar<Value>) => variable({ ...variable() });

// `reset` calls this last, once the records are gone. It replaces the id lists that it owns by
// itself, but these two variables live outside the class. Each is set to a copy because a variable
// ignores the very object that it already holds; the copy has the same content, yet counts as a
// change and lets go of the old answers.
cache.afterReset = () => {
  renew(currentIdentity);
  renew(walletCardsAddedInSession);
};

// Not awaited, so importers get the cache at once and may use it before the saved data is in. A
// failure ends in the log and leaves the cache with what it holds by then.
setupCachePersist(cache).catch((error: unknown) =>
  createNamedLogger('apollo/cache').error('the saved cache could not be read', error),
);
