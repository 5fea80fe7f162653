/*
 * Exercises selectors, the search client, payload builders and the older card and score code on
 * small hand-made entities. The helpers at the top build those entities, and the results are
 * compared with plain values. The client talks to a fake transport and the score test replaces the
 * global `fetch`, so no network is needed.
 */
import { ServiceSDK } from '@/sdk/http';
import { fakeTransport } from '@/testing/fakeTransport';
import { MarketplaceSDK } from './clients/MarketplaceSDK';
import { IMAGE_PLACEHOLDERS } from './entityConstants';
import { createCard } from './legacy/createCard';
import { creditScore, fetchCreditScore } from './legacy/fetchCreditScore';
import { getBucketFromScore, sortBucketsDescending } from './legacy/scoreBuckets';
import type { MarketplaceEntity } from './MarketplaceEntity';
import { createOfferPayload } from './payloads/createOfferPayload';
import { getCreditCardsNamedQuery } from './payloads/namedQueries';
import * as searches from './payloads/offerSearches';
import { getBankingOfferSlugFromPayload, getCreditCardLegacyIdsFromPayload } from './payloads/query';
import { banking } from './selectors/banking';
import { creditCards } from './selectors/creditCards';
import * as select from './selectors/generic';
import { getLoanTypeAndProductLabels } from './selectors/homeownershipLabels';
import { mortgages } from './selectors/mortgages';

/**
 * Wraps each value the way an entity holds it: `{ max_apr: 24 }` becomes `{ max_apr: { value: 24 }
 * }`.
 */
const fields = (values: object) => Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));
/**
 * `rest` is spread last, so it can replace whatever was set before it, `details` included. No
 * status is set by default, which is why the card given only pictures below gets the placeholder.
 */
const offer = (
  product_type: MarketplaceEntity['product_type'],
  details = {},
  rest: MarketplaceEntity = {},
): MarketplaceEntity => ({
  entity_type: 'offers',
  product_type,
  details: fields(details),
  ...rest,
});
/**
 * An offer within a product within a bank, each with an id of its own. The product's 0 stars and
 * the bank's two differing types are there for the cases that choose between levels or codes.
 */
const account = (sub_product_type: string): MarketplaceEntity =>
  offer(
    'banking',
    { display_status: 'ACTIVE' },
    {
      id: 'offer',
      product: {
        id: 'product',
        entity_type: 'products',
        product_type: 'banking',
        details: fields({ display_name: 'Everyday', sub_product_type, rating_stars: 0 }),
        institution: {
          id: 'bank',
          entity_type: 'institutions',
          product_type: 'banking',
          type: 'bank',
          details: fields({ display_name: 'Acme', type: 'CU', qh_rating: 4 }),
        },
      },
    },
  );

describe('selectors', () => {
  // Used for two types with opposite results: one falls back to this link, while auto loans read
  // their own `redirect_link`, find none and stay without a link.
  const applyLink = { derived_details: fields({ apply_link: '/apply' }) };
  const pictures = { image_source_large: 'card_120x76_L.png', image_source_medium: 'medium.png' };
  // An older record without `product_type` or `details`. The review it names has id 2, so the
  // embedded one with id 1 must be passed over, and the 0 for `va` must not win over the 580 for
  // `fha`.
  const lender = {
    type: 'qh_lender',
    marketplace_lender_data: { uuid: '7f3a', is_monetizing: true },
    qh_lender_data: {
      min_credit_score: { va: 0, fha: 580 },
      review: { id: 2, type: 'review' },
      loan_types: ['purchase'],
      loan_products: ['va'],
    },
    _embedded: { 'qh:review': [{ id: 1 }, { id: 2, qh_schema: { data: { rating: '3.5 stars' } } }] },
  };

  // Each row holds a name, the actual value and the expected one. The selectors run while the
  // table is being built, so an exception in one of them fails the whole file and not just its
  // row.
  it.each<[string, unknown, unknown]>([
    [
      'a type without selectors takes the fallback',
      select.getApplyLink(offer('first_time_home_buyer_programs', {}, applyLink)),
      '/apply',
    ],
    [
      'a type’s own selector decides, also for nothing',
      select.getApplyLink(offer('auto_loans', {}, applyLink)),
      undefined,
    ],
    ['rates of personal loans are fractions', select.getAprMax(offer('personal_loans', { max_apr: 24 })), 0.24],
    ['those of business loans are not', select.getAprMax(offer('small_medium_business_loans', { max_apr: 24 })), 24],
    [
      'null is no reason for a default',
      creditCards.getCompareCategories(offer('credit_cards', { compare_categories: null })),
      null,
    ],
    [
      'an active card has its picture in the size asked for',
      select.getImageSrc(offer('credit_cards', pictures, { status: 'ACTIVE' }), 'medium'),
      'medium.png',
    ],
    [
      'any other has the placeholder',
      select.getImageSrc(offer('credit_cards', pictures)),
      IMAGE_PLACEHOLDERS.credit_cards,
    ],
    [
      'a picture’s name tells its size',
      creditCards.getImageDimensions(offer('credit_cards', pictures)),
      { height: 120, width: 76 },
    ],
    ['an account is active by its display status', select.isActive(account('CD')), true],
    ['an account without stars has its bank’s', select.getStarRating(account('CD')), 4],
    ['a bank’s old code wins', select.getInstitutionType(account('CD')), 'credit_union'],
    [
      'accounts are named by their kind',
      ['CHECKING', 'CD', 'MONEY_MARKET', 'OTHER'].map((kind) => select.getName(account(kind))),
      ['Acme Everyday', 'Acme CD', 'Everyday', 'Acme'],
    ],
    ['no names, no slug', banking.getSlug(offer('banking')), undefined],
    [
      'an old lender is a mortgage product',
      [select.getProduct(lender), select.getApplyLink(lender)],
      [lender, '/redirect/7f3a'],
    ],
    ['its score is the first that is named', mortgages.getMinCreditScore(lender), 580],
    ['its stars are those of its review', select.getStarRating(lender), 3.5],
    ['its labels are its types and products', getLoanTypeAndProductLabels(lender), ['Purchase', 'VA']],
    [
      'the marketplace’s "no" goes before the old record',
      select.isNonMonetizing({ ...lender, details: fields({ is_monetizing: false }) }),
      true,
    ],
  ])('%s', (_, actual, expected) => expect(actual).toEqual(expected));
});

describe('the search client', () => {
  // `content` answers the requests whose address has `/qh/` in it, by default with an empty list.
  // Each call makes a transport of its own, so `requests` holds the calls of one test only.
  const connect = (content: (url: string) => unknown = () => []) => {
    const { nets, requests } = fakeTransport(({ url }) => {
      if (url.includes('/qh/')) return { body: content(url) };
      // A lookup by id gets a record keyed by its id, any other request a list. `account` builds a
      // new entity for every answer, so data added to one answer cannot turn up in the next.
      return { body: { data: url.includes('by_id') ? { offer: account('CD') } : { offers: [account('CD')] } } };
    });
    const config = {
      ServiceSDK: ServiceSDK({ nets, clientID: 'test' }),
      marketplaceBaseUrl: 'https://m.test',
      wpApiBaseUrl: 'https://wp.test',
    };
    return { sdk: MarketplaceSDK(config), requests };
  };
  const BANKING = { entityType: 'offers', productType: 'banking' } as const;

  it('searches with both types, looks up without, and refuses what the service lacks', async () => {
    const { sdk, requests } = connect();
    // The same two ids take different routes: with both types they become a POST to the search of
    // that product, without them a GET to `by_id`.
    await sdk.getMarketplaceDataByIds({ ...BANKING, ids: ['a', 'b'] });
    await sdk.getMarketplaceDataByIds({ ids: ['a', 'b'] });
    await sdk.getAutocompleteData({ query: 'ac', productType: 'banking' });
    // Addresses are decoded so that the comma between ids can be written plainly. Two of the three
    // are compared only in part.
    expect(requests.map(({ method, url }) => `${method} ${decodeURIComponent(url)}`)).toEqual([
      'POST https://m.test/offers/v1/banking/search',
      expect.stringContaining('GET https://m.test/entities/v1/by_id/?ids=a,b'),
      expect.stringContaining(
        '/offers/v1/banking/autocomplete?query=ac&query_fields=&source_fields=&sort=&limit=10&is_fuzzy=false',
      ),
    ]);
    // The call is wrapped in a function because the refusal is thrown at once, not delivered as a
    // rejected promise.
    expect(() => sdk.getMarketplaceData({ entityType: 'institutions', productType: 'mortgages' })).toThrow(
      'Fetching `institutions` is not supported for `mortgages`',
    );
  });

  it('adds the editors’ records to the levels they write about', async () => {
    // `type` and `secret` must not reach the result, and the inner title "Acme" must win over
    // "Draft".
    const record = {
      type: 'bank',
      title: 'Draft',
      secret: 1,
      slug: 'acme',
      bank_data: { marketplace_uuid: 'bank', title: 'Acme' },
    };
    const { sdk } = connect((url) => (url.includes('banking-institutions') ? [record] : []));
    const { data } = await sdk.getMarketplaceDataByIds({ ids: ['offer'], includeNestedAdditionalData: true });
    const found = data.offer as MarketplaceEntity;
    // The three levels differ: the offer gets no such key, the product gets null because no record
    // matches it, and the institution gets the record whose `marketplace_uuid` equals its id,
    // "bank".
    expect(found).not.toHaveProperty('additional_data');
    expect(found.product?.additional_data).toBeNull();
    expect(found.product?.institution?.additional_data).toEqual({
      slug: 'acme',
      title: 'Acme',
      marketplace_uuid: 'bank',
    });
  });

  it('answers without them when the content service makes no sense', async () => {
    // An object comes where a list is expected. The search must still resolve with its offers, and
    // `toEqual` would overlook an added key only if its value were undefined.
    const { sdk } = connect(() => ({ error: 'no list' }));
    expect(await sdk.getMarketplaceData({ ...BANKING, includeNestedAdditionalData: true })).toEqual({
      data: { offers: [account('CD')] },
    });
  });
});

describe('payloads', () => {
  it('give back what they were made of, and nothing for another form', () => {
    expect(getCreditCardLegacyIdsFromPayload(searches.getCreditCardsByLegacyIdPayload([1, 2]))).toEqual([1, 2]);
    expect(getBankingOfferSlugFromPayload(searches.getBankingOfferBySlugPayload('acme'))).toBe('acme');
    // The first item of this payload has the text "acme" as its value and not a list of
    // conditions, so there is nothing to search for ids.
    expect(
      getCreditCardLegacyIdsFromPayload(searches.getPayloadForSingleCardWithSlug('acme').getJSON()),
    ).toBeUndefined();
  });

  it('share no spending', () => {
    const [one, other] = [createOfferPayload(), createOfferPayload()];
    // Lowers gas from 200 to 1 in one builder. The other must still show 200, which holds only
    // while each builder copies the defaults.
    one.setCategorySpend('gas', 1);
    expect(other.getAllCategorySpend()).toEqual({ dining: 300, gas: 200, groceries: 400, travel: 100, other: 1000 });
    // This replaces the spending and does not merge it: gas goes to 0, not back to the default of
    // 200.
    other.setAllCategorySpend({ dining: 500 });
    expect(other.getAllCategorySpend()).toEqual({ dining: 500, gas: 0, groceries: 0, travel: 0, other: 0 });
  });

  // A suffix needs both "MonthlyBest" and a good or excellent score. A use of exactly 0.3 already
  // counts as above the limit, and undefined counts as 0 and so as below. The last two rows ignore
  // their 0.9, one for its poor score, the other for its category.
  it.each([
    ['good', 'MonthlyBest', 0.3, 'MonthlyBest_good_utilization_above30'],
    ['excellent', 'MonthlyBest', undefined, 'MonthlyBest_excellent_utilization_below30'],
    ['poor', 'MonthlyBest', 0.9, 'MonthlyBest_poor'],
    [undefined, 'cashBack', 0.9, 'cashBack_nonTU'],
  ])('name the query for a %s score', (score, category, utilization, name) => {
    expect(getCreditCardsNamedQuery(score, category, utilization)).toBe(`native_marketplace_CC_${name}`);
  });
});

describe('old records', () => {
  it('flatten a card, with rewards by the year', () => {
    const entity = offer(
      'credit_cards',
      { balance_transfer_fee: null, min_fico: 650 },
      { derived_details: fields({ net_rewards: 301 }) },
    );
    // Without a status the card is obsolete, and a missing `max_fico` becomes "poor". A missing
    // `is_fixed_rate` is enough for the label "APR, Variable", but `variable` is filled only for
    // an explicit false.
    expect(createCard(entity, createOfferPayload())).toMatchObject({
      apr: { balance_transfer: { fee: null, zero_intro_months: 'N/A' }, field_label: 'APR, Variable', variable: '' },
      calculated_rewards: { annual: 151, total: 301, time_with_card: 2 },
      is_obsolete: true,
      min_fico: 'average',
      max_fico: 'poor',
    });
    expect(createCard({}, createOfferPayload())).toBeNull();
  });

  it('put scores into buckets', () => {
    // The scores lie on the borders: 629 and 689 are the last of their buckets, 690 and 720 the
    // first of theirs.
    expect([720, 629, 690, 689].map(getBucketFromScore).sort(sortBucketsDescending)).toEqual([
      'excellent',
      'good',
      'average',
      'poor',
    ]);
  });

  it('fetch the score of a known member only', async () => {
    // Makes a new `Response` for each call, because a body can be read only once.
    const fetch = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async () => Response.json({ data: { vantage_score_3: 712 } }));
    const scores: number[] = [];
    // The member without an id comes first and must cause neither a request nor an action. Each
    // action goes through the reducer, so `scores` holds what a store would keep.
    for (const identity of [{}, { id: 'ann' }])
      await fetchCreditScore()(
        (action) => scores.push(creditScore(0, action)),
        () => ({ identity }),
      );
    expect([scores, fetch.mock.calls.length]).toEqual([[712], 1]);
  });
});
