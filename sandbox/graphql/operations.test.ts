/*
 * Sends the operations of the app's own documents to the sandbox and expects an answer without
 * null in any root field. The documents are joined before they are parsed, because an operation
 * may use a fragment from another file; `separateOperations` then gives each operation the
 * fragments it needs. Variables are filled in by name from one shared table, with exceptions per
 * operation. A last test compares the schema's root fields with `roots`, so a field that no
 * document uses is covered too.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { removeClientSetsFromDocument } from '@apollo/client/utilities';
import dayjs from 'dayjs';
import { buildSchema, type DocumentNode, Kind, parse, print, separateOperations } from 'graphql';
import type { Json } from '../router';
import { takeVisitor } from '../testVisitor';
import { roots } from './roots';

const GRAPHQL = join(process.cwd(), 'App/graphql');
const read = (file: string) => readFileSync(join(GRAPHQL, file), 'utf8');

/**
 * Looks through all definitions, because a document also holds the fragments of its operation.
 */
const isMutation = ({ definitions }: DocumentNode) =>
  definitions.some((one) => one.kind === Kind.OPERATION_DEFINITION && one.operation === 'mutation');

/** Each operation as the app sends it, without what only the device knows. Questions come before changes. */
const operations = Object.entries(
  separateOperations(
    parse(
      readdirSync(join(GRAPHQL, 'documents'))
        .map((file) => read(`documents/${file}`))
        .join('\n'),
    ),
  ),
)
  .flatMap(([name, document]) => {
    // Nothing is left of an operation that asks only for client fields, so it is dropped. In the
    // sort that follows, questions count as 0 and changes as 1, so the questions see the member's
    // records before a mutation alters or deletes them.
    const sent = removeClientSetsFromDocument(document);
    return sent ? [[name, sent] as const] : [];
  })
  .sort(([, a], [, b]) => Number(isMutation(a)) - Number(isMutation(b)));

const visitor = takeVisitor('sam@quillhaven.test');

/**
 * The plain day is in local time and the moment below in UTC, so near midnight the two can show
 * different dates.
 */
const today = dayjs().format('YYYY-MM-DD');
const now = dayjs().toISOString();
const address = { addressLine1: '12 Mill Road', city: 'Portland', state: 'OR', zipCode: '97205' };

/** Records that the member has at this moment. */
const findIds = async () => {
  // The aliases in the query give each answer the same inner name, `list`, so one type and one
  // lookup serve five kinds of records.
  type Lists = Record<string, Record<string, { id: string; legacyId?: number }[]>>;
  const lists = await visitor.ask<Lists>(`{
    accounts: financialAccounts { list: accounts { id } }
    portals: financialPortals { list: portals { id } }
    transactions: financialTransactions { list: transactions { id } }
    cards: userWalletCards { list: cards { id } }
    assets: netWorthRealAssets { list: assets { id } }
  }`);
  // The first record of a kind, or undefined if the member has none.
  return (name: string) => lists[name]?.list?.[0]?.id;
};

/** Values by the name of the variable. */
const createVariables = async (): Promise<Json> => {
  // Asked again for each operation, since an earlier mutation may have deleted the record whose id
  // was used before.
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

/**
 * An operation without variables has no definitions to list, hence the empty fallback.
 */
const variableNamesOf = ({ definitions }: DocumentNode) =>
  definitions.flatMap((one) =>
    one.kind === Kind.OPERATION_DEFINITION
      ? (one.variableDefinitions ?? []).map(({ variable }) => variable.name.value)
      : [],
  );

test.each(operations)('the settled member gets an answer to %s', async (name, document) => {
  // The operation's own values are spread last and so win: `id` is a wallet card's id for most,
  // but "1200" for `GetArticle`.
  const known = { ...(await createVariables()), ...OWN_VARIABLES[name] };
  // Sends only the variables that the operation declares. One that is missing from both tables
  // becomes undefined, so a new variable name needs an entry there.
  const variables = Object.fromEntries(variableNamesOf(document).map((variable) => [variable, known[variable]]));
  const data = await visitor.ask(print(document), variables);
  // Looks at root fields only; a null further down is allowed. Comparing the names with an empty
  // list makes a failure tell which fields were null.
  const empty = Object.keys(data).filter((field) => data[field] === null);
  expect(empty).toEqual([]);
});

test('every root field of the schema has somebody who answers it', () => {
  const schema = buildSchema(read('schema.graphql'));
  // Queries and mutations are checked together, because `roots` holds both side by side. A schema
  // without one of the two types adds no fields.
  const fields = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.keys(type?.getFields() ?? {}),
  );
  // Leaves the names that have no function, so a failure lists what is still to be written.
  expect(fields.filter((field) => !(field in roots))).toEqual([]);
});
