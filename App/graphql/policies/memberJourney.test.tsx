/*
 * Runs the app's Apollo client and cache against a test server and checks what cached reads give
 * after mutations, repeated queries and the passing of time. The tests share one client, cache and
 * server. Before each, the store is emptied, the start-up query runs and the recorded operation
 * names are taken, so a later takeNames lists what the test itself caused. Tests that depend on
 * age or day replace Date.now, which is restored afterwards.
 */
import { ApolloProvider } from '@apollo/client';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { cache, useFragment, useFragmentWhere } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import * as operations from '@/graphql/generated/operations';
import { startTestServer } from '@/testing/startTestServer';
import { setSeen } from './insightEvents';
import { walletCardsAddedInSession } from './walletCards';

const server = startTestServer();
const client = getApolloClient();
const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;

beforeEach(async () => {
  await client.clearStore();
  await client.query({ query: operations.StartupDocument });
  server.takeNames();
});

afterEach(() => jest.restoreAllMocks());

it('follows the cards that a member puts into the wallet and takes out again', async () => {
  const pageOf = () =>
    client.readQuery({
      query: operations.GetBestCreditCardProductOffersDocument,
      variables: { identifier: 'MonthlyBest' },
    })?._bestCreditCardOffers;
  await client.query({ query: operations.BestCreditCardsPageDocument });
  // An offer without a wallet card is needed, or the mutation would have nothing new to link.
  const free = pageOf()?.find(({ offer }) => !offer?._walletCard)?.offer;
  // Both hooks are mounted before the mutation, so they have to follow it through cache updates
  // alone.
  const { result } = renderHook(() => useFragmentWhere(operations.WalletCardFragmentFragmentDoc, { _hasOffer: true }), {
    wrapper,
  });
  const offerCard = renderHook(
    () => useFragment(operations.OfferWalletCardFragmentDoc, { id: cache.identify({ ...free }) }),
    { wrapper },
  ).result;
  expect(offerCard.current.data).toMatchObject({ _isEligibleToBeAddedToWallet: true, _walletCard: null });
  const before = result.current.data?.length ?? 0;
  server.takeNames();

  const { data } = await act(() =>
    client.mutate({
      mutation: operations.AddUserWalletCardDocument,
      variables: { input: { marketplaceOfferId: free?.id } },
    }),
  );
  const id = data?.addUserWalletCard?.card?.id ?? '';
  // As each change of a transaction does.
  act(() => void cache.gc());
  // Garbage collection drops records that no root reaches, so the new card must already hang on
  // the list and on its offer by now.
  expect(result.current.data).toHaveLength(before + 1);
  expect(result.current.data?.at(-1)).toMatchObject({ id, _addedInSession: true });
  expect(offerCard.current.data?._walletCard?.id).toBe(id);
  expect(pageOf()?.find(({ offer }) => offer?.id === free?.id)?.offer?._walletCard?.id).toBe(id);
  // The test sends the mutation alone; GetUserCards follows from it. Taking the names also empties
  // the record.
  expect(server.takeNames()).toEqual(['AddUserWalletCard', 'GetUserCards']);

  const remove = () =>
    act(() => client.mutate({ mutation: operations.RemoveCardFromUserWalletDocument, variables: { id } }));
  // A refusal arrives as ordinary data with success false, not as an error, and must leave the
  // card in place. Returning undefined leaves an operation to the server's usual answer.
  server.answerWith(({ operationName }) =>
    operationName === 'RemoveCardFromUserWallet'
      ? { data: { removeUserWalletCard: { __typename: 'RemoveUserWalletCardResponse', success: false } } }
      : undefined,
  );
  await remove();
  expect(result.current.data).toHaveLength(before + 1);

  server.answerWith(() => undefined);
  await remove();
  expect(result.current.data).toHaveLength(before);
  // The note of cards added in this session has to go along with the card.
  expect(walletCardsAddedInSession()).toEqual({});
});

it('asks the server for offers that are too old, and shows the old ones until then', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const linkOf = () =>
    client.readQuery({ query: operations.GetFilteredCreditCardProductOffersDocument })?._filteredCreditCardOffers[0]
      .cta as { link: string } | undefined;
  const ask = () => client.query({ query: operations.GetCreditCardOffersCarouselDataDocument });
  await ask();
  const link = linkOf()?.link;
  expect(link).toEqual(expect.any(String));

  // Thirty minutes is exactly the time to live of an offer, and that age still counts as fresh:
  // the single name covers both the first request and this one. One millisecond more is too old.
  clock.mockReturnValue(now + 30 * 60 * 1000);
  await ask();
  expect(server.takeNames()).toHaveLength(1);
  clock.mockReturnValue(now + 30 * 60 * 1000 + 1);
  expect(linkOf()?.link).toBe(link);
  await ask();
  expect(server.takeNames()).toHaveLength(1);
  // The refetch has renewed the offers' age, so asking again at the same time sends nothing.
  await ask();
  expect(server.takeNames()).toEqual([]);
});

it('knows at once what the member has closed', async () => {
  const { data } = await client.query({ query: operations.GetNetWorthHistorySnapshotNotificationDocument });
  expect(data.membershipAppActivity?.netWorthSnapshotNotificationDismissedAt ?? null).toBeNull();
  const dismissedAt = '2024-02-01T00:00:00.000Z';
  // Not awaited yet, so that the read below meets the optimistic answer.
  const dismissal = client.mutate({
    mutation: operations.DismissNetWorthSnapshotNotificationHistoryIncompleteCardDocument,
    variables: { dismissedAt },
    optimisticResponse: {
      updateMembershipAppActivity: {
        __typename: 'MembershipAppActivityResponse',
        netWorthSnapshotNotificationDismissedAt: dismissedAt,
      },
    },
  });
  // The second argument includes optimistic data; without it the dismissal would show only after
  // the server's answer.
  const read = () =>
    client.readQuery({ query: operations.GetNetWorthHistorySnapshotNotificationDocument }, true)?.membershipAppActivity;
  expect(read()?.netWorthSnapshotNotificationDismissedAt).toBe(dismissedAt);
  await dismissal;
  expect(read()?.netWorthSnapshotNotificationDismissedAt).toBe(dismissedAt);
});

it('keeps each part of a credit factor, whichever query brought it', async () => {
  await client.query({ query: operations.GetBalancesCreditFactorCellDataDocument });
  await client.query({ query: operations.GetBalancesCreditFactorDataDocument });
  await client.query({ query: operations.GetPaymentHistoryCreditFactorDataDocument });
  // readQuery gives null as soon as one selected field is missing, so this fails if a later
  // query's creditFactors replaced the earlier ones instead of merging with them.
  expect(client.readQuery({ query: operations.GetBalancesCreditFactorCellDataDocument })).not.toBeNull();
  expect(client.readQuery({ query: operations.GetBalancesCreditFactorDataDocument })).not.toBeNull();
});

it('remembers when insights came and were seen, and asks for new ones when the cards change', async () => {
  const DAY_MS = 24 * 60 * 60 * 1000;
  // Times are kept as whole day numbers, so this clock stands for day 20,000.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(20_000 * DAY_MS);
  const ask = () => client.query({ query: operations.GetUserInsightsDocument, fetchPolicy: 'network-only' });
  const read = () => client.readQuery({ query: operations.GetUserInsightsDocument })?.userInsights?.userInsights?.[0];

  const { data } = await ask();
  const insight = data.userInsights?.userInsights?.[0];
  expect(read()).toMatchObject({ origination: 20_000, seenTimes: [], interactionTimes: [] });
  if (insight) setSeen(insight);
  // Seen twice on one day counts once; the next day adds 20,001. The fresh answer fetched after
  // that must reset neither seenTimes nor origination.
  if (insight) setSeen(insight);
  clock.mockReturnValue(20_001 * DAY_MS);
  if (insight) setSeen(insight);
  await ask();
  expect(read()).toMatchObject({ origination: 20_000, seenTimes: [20_000, 20_001] });

  // Merely fetching the cards keeps the insights; the mutation drops them, even with an empty list
  // of cards.
  await client.query({ query: operations.GetUserCardsDocument });
  expect(read()).toBeDefined();
  await client.mutate({ mutation: operations.AddUserCardsDocument, variables: { cards: [] } });
  expect(read()).toBeUndefined();
});
