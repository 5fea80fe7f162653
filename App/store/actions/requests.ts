/*
 * Declares the actions that talk to servers, in a few kinds. The sign-in wrappers fix some
 * arguments of `auth-tools`; requests made with `createAppRequest` only dispatch others; those
 * made with `createAndSupportRetryAction` call a service client, and the article ones also say
 * when a stored result may serve again. Optimistic actions state their effect at once and send it
 * to the server as a mutation.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client/core';
import * as authTools from 'auth-tools/actions';
import { createOptimisticAction, queryServer, type RequestOptions } from 'auth-tools/core';
import dayjs from 'dayjs';
import { netWorthActions } from 'net-worth';
import { wealthRecommenderActions } from 'wealth-recommender';
import { isRecord } from '@/boot/readPath';
import { CREDIT_SCORE_HISTORY_YEARS } from '@/constants/credit';
import { isUserQaCrud } from '@/devtools/overrides';
import {
  DismissGhostCtaDocument,
  DismissNetWorthSnapshotNotificationHistoryIncompleteCardDocument,
  DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenDocument,
  GetAccountLinkingOpportunitiesDataDocument,
  UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument,
} from '@/graphql/generated/operations';
import { PROFILES } from '@/sdk/identity';
import { identityProfilesToExclude } from '@/sdk/identityProfiles';
import { parseArticle } from '../articles/parseArticle';
import {
  parseFetchArticleSearchResultsResponse,
  parseFetchArticleSearchSuggestionsResponse,
} from '../articles/parseArticleSearch';
import { evaluateFacts } from '../facts/evaluateFacts';
import { FACT_KEYS } from '../facts/factKeys';
import { createAndSupportRetryAction } from '../requestPolicies/registry';
import type { AppDispatch } from '../state';
import { createAppRequest } from './createAppRequest';

// Signing in: always remembered, and always with the reply's meta, which tells how long the session lasts.

/** The identity app of test members. */
const QA_IDENTITY_APP = 'qa-crud';

type Profiles = Record<string, unknown>;

export const register = (email: string, password: string, profiles?: Profiles) =>
  authTools.register(email, password, null, null, profiles, undefined, true);

/**
 * The QA identity app is named only while the test-member override is on; otherwise it stays
 * undefined.
 */
export const signin = (email: string, password: string) =>
  authTools.signin(email, password, true, isUserQaCrud() ? QA_IDENTITY_APP : undefined, true);

export const signinWithRefreshToken = (token: string) => authTools.signinWithRefreshToken(token, true, undefined, true);

interface ThirdPartySignin {
  authType?: string;
  password?: string;
  profiles?: Profiles;
}

/**
 * Takes its options by position, whereas the Apple call below takes them by name; keep the order
 * when you add one.
 */
export const authenticateWithGoogle = ({ authType, password, profiles }: ThirdPartySignin) =>
  authTools.authenticateWithGoogle(authType, true, password, undefined, profiles, null, true);

export const authenticateWithApple = ({ authType, password, profiles }: ThirdPartySignin) =>
  authTools.authenticateWithApple({ authType, password, profiles, rememberMe: true, enableHeadersAndMeta: true });

/**
 * Besides the shared list, the subscription profile is kept when the answer lacks it.
 */
const KEPT_PROFILES = [...identityProfilesToExclude, PROFILES.SUBSCRIPTION_PROFILE_V3];

/** Reads the member again and keeps what the answer doesn't hold: the package's own request would drop it. */
export const requestIdentity = Object.assign(() => authTools.requestIdentity(undefined, KEPT_PROFILES), {
  NAME: authTools.requestIdentity.NAME,
});

// Credit

export const fetchLegacyCreditScoreData = createAppRequest('fetchLegacyCreditScoreData', (dispatch: AppDispatch) => ({
  makeRequest: () => {
    // One `now` serves both ends, so the range is exactly the set number of years. The history and
    // the tips load side by side, and if either rejects, so does the whole.
    const now = dayjs();
    const start = now.subtract(CREDIT_SCORE_HISTORY_YEARS, 'year');
    return Promise.all([
      dispatch(authTools.getCreditFactorHistory('vantage_score_3', start.toDate(), now.toDate(), 'all')),
      dispatch(evaluateFacts([FACT_KEYS.ALL_CREDIT_FACTOR_TIPS])),
    ]);
  },
}));

export const getCreditProfileAlertsForDateRange = createAndSupportRetryAction(
  'getCreditProfileAlertsForDateRange',
  (startDate: Date, endDate: Date) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.TUCreditReport.getCreditProfileAlerts(startDate, endDate),
  }),
);

// What the member has seen, closed or put off. While the offline queue has it, `useQueued` tells the screens.

const note =
  <Variables extends OperationVariables>(mutation: TypedDocumentNode<unknown, Variables>) =>
  (variables: Variables, { apolloClient }: RequestOptions) =>
    apolloClient.mutate({ mutation, variables, context: { isQuiet: true } });

/**
 * A plain year-month-day string counts as midnight UTC, whatever the phone's time zone. A string
 * that isn't a date throws a RangeError.
 */
const startOf = (day: string) => new Date(day).toISOString();

/**
 * The effect also serves as the mutation's variables, so its keys have to match those of the
 * document.
 */
export const declineLinkingOffer = createOptimisticAction(
  'declineLinkingOffer',
  (day: string) => ({ effect: { dismissedAt: startOf(day) } }),
  note(DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenDocument),
);

export const closeHistoryNotice = createOptimisticAction(
  'closeHistoryNotice',
  (day: string) => ({ effect: { dismissedAt: startOf(day) } }),
  note(DismissNetWorthSnapshotNotificationHistoryIncompleteCardDocument),
);

export const noteHideTransactionAlert = createOptimisticAction(
  'noteHideTransactionAlert',
  () => ({ effect: { seenAt: new Date().toISOString() } }),
  note(UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument),
);

/** The server keeps the whole map that it gets: those before have to be in it, also from the member's other phone. */
export const dismissLinkingSuggestion = createOptimisticAction(
  'dismissLinkingSuggestion',
  (key: string) => ({ effect: { [key]: new Date().toISOString() } }),
  async (dismissal, options) => {
    // Reads the map from the server just before writing. If this fails, the mutation isn't sent,
    // and no earlier dismissal is overwritten.
    const { data } = await queryServer(options.apolloClient, { query: GetAccountLinkingOpportunitiesDataDocument });
    // With {a: t1} stored, dismissing b sends {a: t1, b: t2}. If nothing usable is stored, only
    // the new entry is sent; for a repeated key the new time wins, as it is spread last.
    const before = data.membershipAppActivity?.netWorthGhostCtasDismissed;
    return note(DismissGhostCtaDocument)(
      { netWorthGhostCtasDismissed: { ...(isRecord(before) && before), ...dismissal } },
      options,
    );
  },
);

// Net worth

/** The recommendations come first: they tell whether the rest can be had at all. */
export const fetchNetWorthScreenData = createAppRequest('fetchNetWorthScreenData', (dispatch: AppDispatch) => ({
  makeRequest: async () => {
    // Has to be awaited before the other two start: if it rejects, neither of them is sent.
    await dispatch(wealthRecommenderActions.fetchWealthRecommenderUser());
    return Promise.all([
      dispatch(netWorthActions.fetchNetWorthAccounts()),
      dispatch(netWorthActions.fetchNetWorthRealAssets()),
    ]);
  },
}));

// Articles

const HOUR = 60 * 60 * 1000;

/**
 * Keys can be words that a member typed. `Object.hasOwn` keeps one like `constructor` from finding
 * an inherited property, which has no entries of its own. An empty list counts as not cached, so
 * the request is made again.
 */
const hasEntries = (lists: Record<string, unknown[]>, key: unknown) =>
  Object.hasOwn(lists, String(key)) && lists[String(key)].length > 0;

export const fetchTopArticlesForCategory = createAndSupportRetryAction(
  'fetchTopArticlesForCategory',
  ({ category, pageSize }: { category: string; pageSize: number }) => ({
    makeRequest: (_state, { WpApiSDK }) => WpApiSDK.fetchArticlesForCategory({ category, pageSize }),
    // The category goes along with the articles, since the posts alone don't say for which one
    // they were asked.
    parseSuccess: (posts) => ({ category, articles: posts.map((post) => parseArticle(post, post.content.structured)) }),
    meta: { category },
  }),
).configureCaching({
  cacheTTL: 4 * HOUR,
  // Only the category makes the key: calls that differ just in `pageSize` share one cached result.
  extractCacheKey: ([{ category }]) => category,
  isCachedDataValid: ({ articles }, category) => hasEntries(articles.articleSearchResultsByCategorySlug, category),
});

export const fetchArticleSearchResults = createAndSupportRetryAction(
  'fetchArticleSearchResults',
  ({ query, pageSize }: { query: string; pageSize: number }) => ({
    makeRequest: (_state, { SearchServiceSDK }) => SearchServiceSDK.fetchArticleSearchResults({ query, pageSize }),
    parseSuccess: parseFetchArticleSearchResultsResponse,
    meta: { query },
  }),
).configureCaching({
  cacheTTL: 4 * HOUR,
  // The query is used as typed, so `Loan` and `loan` are cached apart.
  extractCacheKey: ([{ query }]) => query,
  isCachedDataValid: ({ articles }, query) => hasEntries(articles.articleSearchResultsByQuery, query),
});

export const fetchArticleSearchSuggestions = createAndSupportRetryAction(
  'fetchArticleSearchSuggestions',
  (query: string) => ({
    makeRequest: (_state, { SearchServiceSDK }) => SearchServiceSDK.fetchArticleSearchSuggestions({ query }),
    parseSuccess: parseFetchArticleSearchSuggestionsResponse,
    meta: { query },
  }),
).configureCaching({
  cacheTTL: 24 * HOUR,
  // The argument here is the bare string, not an object as in the two requests above, hence the
  // different destructuring.
  extractCacheKey: ([query]) => query,
  isCachedDataValid: ({ articles }, query) => hasEntries(articles.articleSearchSuggestionsByQuery, query),
});
