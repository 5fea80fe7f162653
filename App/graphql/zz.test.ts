
/*
 * Runs the generated queries against the test server and prints a report of those that fail, bring
 * no data, or go to the server again although their answer was just cached. Variables are filled
 * in by name from one shared set, with ids taken from the sandbox's own records. Mutations are
 * passed over. Console warnings and errors are gathered along the way, with the queries during
 * which they appeared.
 */
import dayjs from 'dayjs';
import { getApolloClient } from '@/graphql/client';
import { startTestServer } from '@/graphql/client/testServer';
import * as operations from '@/graphql/generated/operations';
import { getMainDefinition } from '@apollo/client/utilities';
import { answerGraphQL } from '../../sandbox/graphql/answer';
import { findMember } from '../../sandbox/members/directory';
jest.mock('@/graphql/client/late', () => ({ late: { legacyAnalytics: { getPageviewId: () => 'page-1' } } }));
type Json = Record<string, any>;
/**
 * Asks the sandbox directly, without the client, so looking up ids leaves the cache untouched.
 */
const ask = async <T,>(query: string): Promise<T> => ((await answerGraphQL({ body: { query }, member: findMember('sam@quillhaven.test') } as never)).body as any).data;
const today = dayjs().format('YYYY-MM-DD');
const now = dayjs().toISOString();
const address = { addressLine1: '12 Mill Road', city: 'Portland', state: 'OR', zipCode: '97205' };

/** Records that the member has at this moment. */
const findIds = async () => {
  // The aliases in the query give each answer the same shape, a name with a `list` inside, so one
  // lookup serves them all.
  type Lists = Record<string, Record<string, { id: string; legacyId?: number }[]>>;
  const lists = await ask<Lists>(`{
    accounts: financialAccounts { list: accounts { id } }
    portals: financialPortals { list: portals { id } }
    transactions: financialTransactions { list: transactions { id } }
    cards: userWalletCards { list: cards { id } }
    assets: netWorthRealAssets { list: assets { id } }
  }`);
  // The id of the first record, or undefined when the list is missing or empty.
  return (name: string) => lists[name]?.list?.[0]?.id;
};

/** Values by the name of the variable. */
const createVariables = async (): Promise<Json> => {
  // Read once; the ids below are those the sandbox had at that moment.
  const firstOf = await findIds();
  return {
    abExperimentNames: ['pfm_rewards_info'],
    abUserId: 'device',
    accountAggregationInstitutionId: 'institution-1',
    accountId: firstOf('accounts'),
    address,
    amount: 1250,
    answers: [{ questionId: 'street', answerId: 'street-1' }],
    balance: 120000,
    cardId: 101,
    cardNames: ['Harbor Cash Back'],
    cardPrograms: [],
    cards: [{ cardId: 103, cardName: 'Beacon Everyday' }],
    category: 'GROCERIES',
    currentDate: today,
    customer: {
      firstName: 'Sam',
      lastName: 'Okafor',
      dateOfBirth: '1990-04-02',
      partialSsn: '5678',
      mailingAddress: address,
    },
    date: now,
    dateInEndMonth: today,
    dateInStartMonth: today,
    dateInTargetEndMonth: today,
    dateInTargetMonth: today,
    dateInTargetStartMonth: today,
    device: {
      deviceId: 'push-token',
      deviceType: 'ios',
      pushNotificationsEnabled: true,
      appVersion: '9.15.0',
      deviceLastLogin: now,
    },
    dismissedAt: now,
    effectiveDate: dayjs().format(),
    eligibleModules: ['CASH_FLOW'],
    event: 'SOURCE_EVENT',
    externalInfo: { source: 'REDFIN', propertyId: 'property-12-mill-road', value: 300000 },
    financialAccountId: firstOf('accounts'),
    financialPortalId: firstOf('portals'),
    id: firstOf('cards'),
    identifier: 'cd-rates',
    identityId: 'me',
    input: { userWalletCardId: firstOf('cards'), marketplaceOfferId: null },
    isHidden: true,
    isHiddenFromNetWorth: true,
    isMyWalletEnabled: true,
    keyword: 'harbor',
    legacyId: 101,
    legacyIds: [101, 102],
    marketplaceInstitutionId: 'institution-1',
    merchantName: 'Green Basket',
    messages: [{ exchangeId: 'app', type: 'event', payload: { eventType: 'page_impression' } }],
    name: 'Piggy bank',
    netWorthAccountId: `net-worth-${firstOf('accounts')}`,
    netWorthFilter: 'TOTAL',
    netWorthGhostCtasDismissed: {},
    netWorthRealAssetId: firstOf('assets'),
    nickname: 'Bicycle',
    numPreviousMonthsToInclude: 5,
    onlyTemplates: ['BASIC_TEMPLATE'],
    portalId: firstOf('portals'),
    profileType: 'global_profile',
    propertyId: 'property-12-mill-road',
    seenAt: now,
    shouldMigrate: true,
    source: 'REDFIN',
    subscriptionProfile: { pushEnabled: false },
    subtype: 'CHECKING',
    subtypeDetails: 'CHECKING_ACCOUNT',
    transactionId: firstOf('transactions'),
    type: 'BANK',
  };
};

/** Where the name alone doesn't tell. */
const OWN_VARIABLES: Record<string, Json> = {
  AcknowledgeTermsOfService: { input: { type: 'PLAID_LINK', source: 'MY_QUILLHAVEN', version: '2' } },
  AddNetWorthRealAssetSelfReported: { type: 'PERSONAL_PROPERTY' },
  AddUserWalletCard: { input: { marketplaceOfferId: 'credit-card-102' } },
  CreateFinancialTransaction: { type: 'DEBIT' },
  EditNetWorthRealAssetSelfReported: {},
  GetArticle: { id: '1200' },
  GetMarketplaceCreditCardEntityV2: { id: 'credit-card-101' },
  GetMarketplaceOfferEntityV2: { id: 'loan-copperfield-bank-personal-loan' },
  NotifyPlaidLinkEvent: { source: 'PLAID' },
  PublishFinancialDataLinkEvent: { source: 'PLAID' },
  UpdateFinancialTransaction: { type: 'DEBIT' },
  recommendedRewardsCreditCards: { input: { recommendationType: 'DINING' } },
};


const server = startTestServer();
const client = getApolloClient();
it('all', async () => {
  const warnings = new Map<string, Set<string>>();
  let current = '';
  // Replaces both console methods, so messages end up in the report under the query that is
  // running.
  for (const level of ['warn', 'error'] as const) console[level] = (...args: unknown[]) => {
    const text = args.map(String).join(' ');
    // Apollo packs the details of its messages into a link, URL-encoded after `err#`; decoding
    // them makes the report readable.
    const m = /err#(.*)$/.exec(text);
    const shown = m ? decodeURIComponent(m[1]).slice(0, 330) : text.slice(0, 300);
    // Equal messages share one entry, whose set names each query once.
    warnings.set(shown, (warnings.get(shown) ?? new Set()).add(current));
  };
  const vars = await createVariables();
  const refetched: string[] = [], failed: string[] = [], blank: string[] = [];
  const docs = Object.entries(operations).filter(([n]) => n.endsWith('Document'));
  // The first pass fills the cache with every query's answer and its findings are dropped; the
  // second judges each query against a full cache.
  for (const pass of [1, 2]) for (const [, doc] of docs) {
    const d = getMainDefinition(doc as never) as any;
    if (d.operation !== 'query') continue;
    current = d.name.value;
    // Later spreads win: `AddNetWorthRealAssetSelfReported` would get its own `type`,
    // PERSONAL_PROPERTY, instead of the shared BANK.
    const known: Json = { ...vars, ...OWN_VARIABLES[current], featureFlagName: 'MyWallet' };
    // Passes only variables that the operation declares; a name without a known value becomes
    // undefined.
    const variables = Object.fromEntries((d.variableDefinitions ?? []).map((v: any) => [v.variable.name.value, known[v.variable.name.value]]));
    try {
      const r = await client.query({ query: doc as never, variables, fetchPolicy: 'network-only' });
      // Taken in the first pass too, so names from it don't count towards the next query.
      const sent = server.takeNames();
      if (pass === 1) continue;
      // Nothing sent means the client answered by itself; that is worth reporting only if the data
      // has no fields.
      if (!sent.length) { if (Object.keys(r.data ?? {}).length === 0) blank.push(current); continue; }
      // The same query under the default fetch policy. If it is sent again, the cache couldn't
      // answer it from what was just written.
      await client.query({ query: doc as never, variables });
      if (server.takeNames().length) refetched.push(current);
    } catch (e) { if (pass === 2) failed.push(current + ': ' + String(e).slice(0, 200)); }
  }
  // Each message is listed with at most four of its queries, to keep the output short.
  process.stdout.write(JSON.stringify({ refetched, blank, failed, warnings: [...warnings].map(([t, o]) => [t, [...o].slice(0, 4)]) }, null, 1));
}, 60000);
