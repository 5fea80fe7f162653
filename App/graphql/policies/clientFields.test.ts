/*
 * Checks the fields that the cache works out by itself and the rules by which it merges answers.
 * The tests write data as the server would send it straight into the cache, then read it back
 * through client-only fields or fragments. Where age matters, a mocked `Date.now` moves time. The
 * cache is shared, so it is cleared before each test, and after the last one the server must not
 * have received a single request.
 */
import { gql } from '@apollo/client';
import { preloadIdentity } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { AB_EXPERIMENT_NAMES } from '@/constants/featureFlags';
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import * as operations from '@/graphql/generated/operations';
import { startTestServer } from '@/testing/startTestServer';
import { writeTestFlags } from '@/testing/writeTestFlags';

const server = startTestServer();
const client = getApolloClient();

/**
 * The alias `field` puts any field, with arguments or a selection of its own, under one known key.
 * The result is undefined when the cache can't answer the query in full, which differs from a null
 * or an empty list.
 */
const read = <Data>(field: string) =>
  client.readQuery<{ field: Data }>({ query: gql`query { field: ${field} }` })?.field;
/** The ids that a client-only list holds. */
const idsOf = (list: string) =>
  read<{ id: string }[]>(`${list} { id }`)
    ?.map(({ id }) => id)
    .join(' ');

beforeEach(() => client.clearStore());
// Holds for all tests together: a read or a mutation that goes to the network in any of them fails
// here, at the end.
afterAll(() => expect(server.requests).toEqual([]));

/**
 * Fills the cache with portals and accounts that differ in just the properties by which the lists
 * choose. The ids say what each one stands for in the expectations, and `more` is spread last so
 * that it can replace a default.
 */
const writeLinkedData = () => {
  const portal = (id: string, authState: string, isActiveSync = false, more = {}) => ({
    __typename: 'FinancialPortal',
    id,
    authState,
    isActiveSync,
    isManualRefreshing: false,
    errorMessage: null,
    marketplaceInstitution: null,
    ...more,
  });
  const bank = (id: string, iavAdminDeactivated: boolean | null) => ({
    marketplaceInstitution: { __typename: 'AccountAggregationInstitution', id, iavAdminDeactivated },
  });
  const account = (id: string, subtype: string, subtypeDetails: string, more = {}) => ({
    __typename: 'FinancialAccount',
    id,
    name: id,
    type: 'BANK',
    subtype,
    subtypeDetails,
    financialPortal: null,
    ...more,
  });
  // The same portal appears in the list and as the portal of the `checking` account. The cache
  // keeps it as one entity, so the account's query needs only its `id` to reach the state written
  // by the other.
  const ok = portal('ok', 'AUTHENTICATED', false, bank('7', false));
  client.writeQuery({
    query: gql`query {
      linkedFinancialPortals { portals { id authState errorMessage isActiveSync isManualRefreshing marketplaceInstitution { id iavAdminDeactivated } } }
      financialAccounts { accounts { id name type subtype subtypeDetails financialPortal { id } } }
    }`,
    data: {
      linkedFinancialPortals: {
        __typename: 'GetPortalsResponse',
        portals: [
          ok,
          portal('syncing', 'AUTHENTICATED', true, bank('8', null)),
          portal('broken', 'ERROR', true),
          portal('asking', 'USER_ACTION_REQUIRED', false, { isManualRefreshing: true }),
          portal('begun', 'INIT'),
          portal('new', 'NEW', false, { errorMessage: 'LOGIN_REQUIRED' }),
        ],
      },
      financialAccounts: {
        __typename: 'GetFinancialAccountsResponse',
        accounts: [
          account('checking', 'CHECKING', 'CHECKING_ACCOUNT', { financialPortal: ok }),
          account('cashManagement', 'CHECKING', 'CASH_MANAGEMENT'),
          account('market', 'SAVINGS', 'MONEY_MARKET'),
          account('home', 'LOAN', 'MORTGAGE'),
          account('QH_MANUAL_TRANSACTION_ACCOUNT', 'OTHER', 'OTHER'),
          account('card', 'CREDIT_CARD', 'CREDIT_CARD', { type: 'CREDIT_CARD' }),
        ],
      },
    },
  });
};

// The ids are compared in order, and that is not always the order of writing: `new` comes before
// `asking` among the portals that need attention. `broken` counts as syncing in spite of its
// error, as `isActiveSync` is true. An account's details outweigh its subtype: `market` is of
// subtype SAVINGS but is listed only under money market, and `cashManagement` is not among the
// checking accounts. A bank whose `iavAdminDeactivated` is null does not count as activated, which
// leaves out `syncing`.
it.each([
  ['_checkingAccounts', 'checking'],
  ['_savingsAccounts', ''],
  ['_moneyMarketAccounts', 'market'],
  ['_mortgageAccounts', 'home'],
  ['_authenticatedAccounts', 'checking'],
  ['_adminActivatedAccounts', 'checking'],
  ['_financialAccountsByPortalId(financialPortalId: "ok")', 'checking'],
  ['_unreportedCreditCardAccounts', 'card'],
  ['_reportedCreditCardAccounts', ''],
  ['_authenticatedPortals', 'ok syncing'],
  ['_syncingPortals', 'syncing broken'],
  ['_syncedPortals', 'ok'],
  ['_errorOrUserActionRequiredPortals', 'broken new asking'],
  ['_refreshingPortals', 'asking'],
  ['_syncingOrRefreshingPortals', 'syncing broken asking'],
  ['_adminActivatedPortals', 'ok'],
  ['_financialPortalsWithoutAccounts', 'syncing broken asking begun new'],
])('%s', (list, ids) => {
  // Before anything is written, each list has to be empty and not missing: a missing one would
  // give undefined here, and a query that includes it could not be read.
  expect(idsOf(list)).toBe('');
  writeLinkedData();
  expect(idsOf(list)).toBe(ids);
});

it('keeps what is known of the member when an answer does not say it', () => {
  const query = operations.RefetchRawIdentityDocument;
  const known = { rawIdentity: { __typename: 'RawIdentity' as const, data: { identity: { id: 'ada' } } } };
  client.writeQuery({ query, data: known });
  // An answer can leave the member out in two ways, with no `rawIdentity` at all or with one whose
  // `data` is null. Neither may replace the identity that is already known.
  for (const rawIdentity of [null, { ...known.rawIdentity, data: null }]) {
    client.writeQuery({ query, data: { rawIdentity } });
    expect(client.readQuery({ query })).toEqual(known);
  }
});

it('finds one account or portal', () => {
  const find = (field: string) => read<{ id: string } | null>(`${field} { id }`);
  // What isn't found is null, even in an empty cache, so that the query around it stays readable.
  expect(find('_manualTransactionAccount')).toBeNull();
  writeLinkedData();
  expect(find('_manualTransactionAccount')?.id).toBe('QH_MANUAL_TRANSACTION_ACCOUNT');
  expect(find('_financialAccountById(financialAccountId: "home")')?.id).toBe('home');
  expect(find('_financialPortalByMarketplaceInstitutionId(marketplaceInstitutionId: "7")')?.id).toBe('ok');
  expect(find('_financialPortalById(financialPortalId: "none")')).toBeNull();
});

it('marks a portal while it is being deleted, and brings none back', async () => {
  // The mutation is settled on the device: it changes the cache, and no request leaves for the
  // server.
  const mark = (financialPortalId: string, isDeleting: boolean) =>
    client.mutate({
      mutation: operations.SetFinancialPortalIsDeletingDocument,
      variables: { financialPortalId, isDeleting },
    });
  const marks = () =>
    read<{ id: string; isDeleting: boolean }[]>('_financialPortals { id isDeleting }')?.flatMap(({ id, isDeleting }) =>
      isDeleting ? id : [],
    );
  writeLinkedData();
  expect(marks()).toEqual([]);
  await mark('ok', true);
  expect(marks()).toEqual(['ok']);
  // Taken while the mark is on, for the check of the next run below.
  const saved = cache.extract();
  await mark('ok', false);
  expect(marks()).toEqual([]);

  const id = cache.identify({ __typename: 'FinancialPortal', id: 'ok' }) ?? '';
  // The portal is gone by the time its mark is taken off, as after a deletion that succeeded. The
  // write must not create the entity again with nothing but a mark in it.
  cache.evict({ id });
  await mark('ok', false);
  expect(cache.extract()[id]).toBeUndefined();

  // A fresh copy of the module stands for the next start of the app. The snapshot comes from a
  // moment when `ok` was marked, yet the portal reads as not being deleted: a mark must not
  // outlive the run that set it, or the portal would stay marked with no deletion under way.
  await jest.isolateModulesAsync(async () => {
    const { cache: cacheOfNextRun } = await import('@/graphql/cache');
    cacheOfNextRun.restore(saved);
    expect(cacheOfNextRun.readFragment({ id, fragment: operations.IsDeletingFragmentDoc })).toMatchObject({
      isDeleting: false,
    });
  });
});

it('chooses the variant of an experiment', () => {
  const variant = (variantId: string) => ({
    __typename: 'Variant' as const,
    variantId,
    variantName: variantId,
    customData: { includeRewards: variantId === 'b' },
  });
  const experiment = {
    __typename: 'Experiment' as const,
    experimentId: '1',
    experimentName: AB_EXPERIMENT_NAMES.PFM_REWARDS_INFO,
    assignedVariant: 'a',
    rampNum: 1,
    usesEEE: false,
    variants: [variant('a'), variant('b')],
  };
  // The id and the names become part of the key of the stored list. The read fields build the same
  // arguments, so they find only a list written for the current id.
  const write = (abUserId: string) =>
    client.writeQuery({
      query: operations.AbTestDataDocument,
      variables: { abUserId, abExperimentNames: Object.values(AB_EXPERIMENT_NAMES) },
      data: { abExperiments: [experiment] },
    });
  // Writes to the experiment itself and not to the list, so the choice holds wherever that
  // experiment is reached from.
  const override = (overrideVariantId: string | null) =>
    client.writeFragment({
      id: cache.identify(experiment),
      fragment: operations.ExperimentOverrideVariantFieldFragmentDoc,
      data: { __typename: 'Experiment', overrideVariantId },
    });
  const isRewardsInfoOn = () => read('_isPfmRewardsInfoEnabled');
  const activeId = () =>
    client.readQuery({ query: operations.PfmRewardsInfoAbExperimentDocument })?._pfmRewardsInfoAbExperiment
      ?.activeVariant?.variantId;

  // The experiment is now in the cache, but in a list for another id, so nothing is found and the
  // rewards stay off.
  write('somebody-else');
  expect([isRewardsInfoOn(), activeId()]).toEqual([false, undefined]);
  write('member-1');
  expect([isRewardsInfoOn(), activeId()]).toEqual([false, 'a']);
  // Variant `b` is the one whose `includeRewards` is true, so the override changes both the active
  // variant and the flag.
  override('b');
  expect([isRewardsInfoOn(), activeId()]).toEqual([true, 'b']);
  // No variant has this id. The result is no variant at all, not a return to the assigned `a`.
  override('gone');
  expect([isRewardsInfoOn(), activeId()]).toEqual([false, undefined]);
  // An empty override counts as none, which brings back the assigned variant.
  override('');
  expect(activeId()).toBe('a');
  // Only the store changes here. The cached fields have to follow it to `member-2`, for whom no
  // list is stored, although the experiment is still in the cache.
  getStore().dispatch(preloadIdentity({ IdentityStore: { currentIdentity: { id: 'member-2' } } }));
  expect(activeId()).toBeUndefined();
});

it('blocks the credit score for good once the server has refused the member', async () => {
  const isBlocked = () => read('_isCreditScoreBlocked');
  // With an empty cache all three are false and not undefined, so a screen can read them before
  // any answer.
  expect([isBlocked(), read('_isCreditScoreActivated'), read('_isCreditScorePending')]).toEqual([false, false, false]);
  client.writeQuery({ query: operations.TuEnrollFailedDocument, data: { _tuEnrollFailed: true } });
  expect(isBlocked()).toBe(true);
  await client.clearStore();
  expect(isBlocked()).toBe(false);
});

// Either list is enough to keep a card out, by its institution or by its legacy id, and a list
// that is null keeps out nothing. The legacy id is a number, the institution's id a string.
it.each([
  { excludedInstitutionIds: null, excludedLegacyOfferIds: null, canBeAdded: true },
  { excludedInstitutionIds: null, excludedLegacyOfferIds: [106], canBeAdded: false },
  { excludedInstitutionIds: ['7'], excludedLegacyOfferIds: null, canBeAdded: false },
])('lets a card into the wallet unless the server lists it: %j', ({ canBeAdded, ...flagData }) => {
  writeTestFlags({ MyWallet: flagData });
  const institution = { __typename: 'CreditCardsInstitutionV2', id: '7' };
  client.writeQuery({
    query: gql`query { marketplaceEntityV2(id: "1") { id legacyId institution { id } } }`,
    data: { marketplaceEntityV2: { __typename: 'CreditCardsOfferV2', id: '1', legacyId: 106, institution } },
  });
  expect(read('marketplaceEntityV2(id: "1") { _isEligibleToBeAddedToWallet }')).toEqual({
    __typename: 'CreditCardsOfferV2',
    _isEligibleToBeAddedToWallet: canBeAdded,
  });
});

it('keeps the link of an offer for as long as the offer lasts', () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const offer = {
    id: 'CreditCardsOfferV2:1',
    fragment: gql`fragment Cta on CreditCardsOfferV2 { id cta { link text } }`,
  };
  // Writes one answer and gives back what the cache then holds, so each expectation below shows
  // the merged state and not the input.
  const answer = (link: string | null, text: string) => {
    const cta = { __typename: 'EntityPlacementCta', link, text };
    client.writeFragment({ ...offer, data: { __typename: 'CreditCardsOfferV2', id: '1', cta } });
    const stored = client.readFragment<{ cta: { link: string; text: string } }>(offer)?.cta;
    return [stored?.link, stored?.text];
  };
  // A null link is not held on to: the first real link takes its place. From then on `/first`
  // stays while the text keeps changing with each answer.
  expect(answer(null, 'Apply')).toEqual([null, 'Apply']);
  expect(answer('/first', 'Apply')).toEqual(['/first', 'Apply']);
  expect(answer('/second', 'Apply now')).toEqual(['/first', 'Apply now']);
  // After 31 minutes the link no longer reads, which makes the fragment incomplete and
  // `readFragment` null. The next answer can then set a new link.
  clock.mockReturnValue(now + 31 * 60 * 1000);
  expect(client.readFragment(offer)).toBeNull();
  expect(answer('/third', 'Apply now')).toEqual(['/third', 'Apply now']);
  clock.mockRestore();
});

it('forgets of an expired offer only, not of those that arrive with it', () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  // Each offer needs an alias, as one query can't hold the same field twice with different
  // arguments. The underscore is there because a GraphQL name can't start with a digit.
  const page = (...ids: string[]) => ({
    query: gql`query { ${ids.map((id) => `_${id}: marketplaceEntityV2(id: "${id}") { id cta { link } }`).join(' ')} }`,
  });
  const answer = (link: string, ...ids: string[]) => {
    const offer = (id: string) => ({
      __typename: 'BankingOfferV2',
      id,
      cta: { __typename: 'EntityPlacementCta', link },
    });
    client.writeQuery({ ...page(...ids), data: Object.fromEntries(ids.map((id) => [`_${id}`, offer(id)])) });
  };
  answer('/first', '1');
  clock.mockReturnValue(now + 20 * 60 * 1000);
  answer('/first', '2');
  clock.mockReturnValue(now + 31 * 60 * 1000);
  // Offer 1 is now 31 minutes old and offer 2 only 11, as it came at minute 20. Both arrive in one
  // answer with a new link, but only the expired one takes it: age is counted for each offer, not
  // for the answer.
  answer('/second', '1', '2');
  expect(client.readQuery(page('1', '2'))).toMatchObject({
    _1: { cta: { link: '/second' } },
    _2: { cta: { link: '/first' } },
  });
  clock.mockRestore();
});

it('completes the details of a card from several answers', () => {
  const card = {
    id: 'CreditCardOffer:1',
    fragment: gql`fragment Details on CreditCardOffer { id details { programName perks slug } }`,
  };
  const write = (details: object) =>
    client.writeFragment({
      ...card,
      data: { __typename: 'CreditCardOffer', id: '1', details: { __typename: 'CreditCardOfferDetails', ...details } },
    });
  write({ programName: 'Harbor Points', perks: ['lounge'], slug: 'harbor' });
  // The two nulls are treated differently. The programme's name survives, as an answer without it
  // only says less, while `perks` takes the null.
  write({ programName: null, perks: null, slug: 'harbor' });
  expect(client.readFragment(card)).toMatchObject({
    details: { programName: 'Harbor Points', perks: null, slug: 'harbor' },
  });
});

it('sorts the best cards by category', () => {
  const cards = (identifier: string) =>
    client.readQuery({ query: operations.GetBestCreditCardProductOffersDocument, variables: { identifier } })
      ?._bestCreditCardOffers;
  const titles = () =>
    client
      .readQuery({ query: operations.GetBestCreditCardCategoryDataDocument })
      ?._bestCreditCardCategoryData.map(({ title, analyticsCategory }) => [title, analyticsCategory]);
  // Without a page the cards are an empty list, but the categories can't be read at all, hence
  // undefined.
  expect([cards('CashBack'), titles()]).toEqual([[], undefined]);

  const driver = (label: string, value: string | null) => ({ __typename: 'EntityPlacementDriver', label, value });
  // Both sections show the same card with both kinds of drivers, so only `driversCategory` can
  // account for the different drivers expected below: REWARDS picks `rewardsDrivers`, CLASSIC
  // picks `classicDrivers`.
  const section = (identifier: string, shortTitle: string, driversCategory: string) => ({
    __typename: 'BccPageSection',
    identifier,
    shortTitle,
    driversCategory,
    cards: [
      {
        __typename: 'BccPageCard',
        creditCardOffer: { __typename: 'CreditCardsOfferV2', id: '1', legacyId: 1, displayName: 'Harbor' },
        classicDrivers: [driver('Annual fee', '$0')],
        rewardsDrivers: [driver('Rewards', null)],
      },
    ],
  });
  client.writeQuery({
    query: gql`query {
      bccPage(input: { identifier: "the-best-credit-cards" }) {
        sections {
          identifier shortTitle driversCategory
          cards { creditCardOffer { id legacyId displayName } classicDrivers { label value } rewardsDrivers { label value } }
        }
      }
    }`,
    data: {
      bccPage: {
        __typename: 'BccPage',
        sections: [section('CashBack', 'CASH BACK', 'REWARDS'), section('MonthlyBest', 'BEST', 'CLASSIC')],
      },
    },
  });
  // The title of the monthly section is made from the current month and not from its `shortTitle`,
  // BEST, so the expectation has to be worked out at run time in the same short form.
  const month = new Date().toLocaleString('en-US', { month: 'short' });
  expect(titles()).toEqual([
    ['Cash back', 'cash_back'],
    [`Best of ${month}`, 'best_of_month'],
  ]);
  // A driver without a value is shown as `N/A`. The array has to match in length too, so drivers
  // of the other kind would fail this.
  expect(cards('CashBack')).toMatchObject([{ displayName: 'Harbor', drivers: [{ label: 'Rewards', value: 'N/A' }] }]);
  expect(cards('MonthlyBest')).toMatchObject([{ drivers: [{ label: 'Annual fee', value: '$0' }] }]);
});
