/*
 * Runs offers from their raw shapes through mappers and getters and compares the rows and texts
 * that come out. Bank accounts are covered first, then credit cards in the newer query shape, the
 * older one and the stored record, and finally the links to details screens. Rows are flattened to
 * "label: value", so one comparison checks content, order and omissions. The expected texts are
 * English and depend on the translations in use.
 */
import { getBestCardForCategory, getHeadlineTextFromOffer } from '../public/cardCategories';
import { getProductDetailsDestinationUrl } from '../public/getProductDetailsDestinationUrl';
import { mapQuery0CreditCardOfferDetails } from '../public/mapQuery0CreditCardOfferDetails';
import { mapQuery0CreditCardOfferDetailsV2 } from '../public/mapQuery0CreditCardOfferDetailsV2';
import { offerGetters } from '../public/offerGetters';
import { getCTAFooter, getDetailsFee, getDetailsHighlights } from './mapQuery0BankingOfferDetailsV2';
import type { ProductOverviewInfo } from './offerShapes';
import { recordGetters } from './recordGetters';
import { transformEntityPlacementDrivers } from './transformEntityPlacementDrivers';

/**
 * A missing list counts as empty, so a mapper that answers null fails on the comparison and not on
 * a type error.
 */
const lines = (rows: ProductOverviewInfo[] = []) => rows.map(({ label, value }) => `${label}: ${value}`);

it('keeps the figures that have a value, in the order of their labels', () => {
  // The null entry and the N/A value have to vanish, while the figure without a label stays and
  // goes last.
  const drivers = [
    { label: 'b', value: '1' },
    { value: '2' },
    null,
    { label: 'Late Fee', value: '3' },
    { label: 'Fees', value: '4' },
    { label: 'a', value: 'N/A' },
  ];
  // Capitals sort ahead of small letters here, which puts "Late Fee" before "b"; a sort by locale
  // would turn that round.
  expect(lines(transformEntityPlacementDrivers(drivers))).toEqual(['Fees: 4', 'Late Fee: 3', 'b: 1', ': 2']);
  // The flag removes "Late Fee" but keeps "Fees", so containing those three letters is not enough
  // to be left out.
  expect(lines(transformEntityPlacementDrivers(drivers, true))).toEqual(['Fees: 4', 'b: 1', ': 2']);
});

describe('a bank account', () => {
  it('lists the fees that apply, amounts in dollars', () => {
    // Zero is a known fee and must survive, unlike N/A and null.
    const fees = getDetailsFee({
      feeMonthly: 0,
      feeAtm: 2.5,
      balanceToAvoidFees: 1500,
      feeOverdraft: 'N/A',
      feeEarlyClosure: null,
    });
    expect(fees.map(({ value }) => value)).toEqual(['$0', '$2.50', '$1,500']);
  });

  it('has the balance for its rate among the highlights', () => {
    const highlights = getDetailsHighlights({
      placementDrivers: [
        { label: 'Term', value: '1 year' },
        { label: 'ATM fee', value: '$2' },
      ],
      rawDrivers: [
        { label: 'Other', value: '1' },
        { label: 'Min. balance for APY', value: '$5' },
      ],
    });
    // The balance is appended last but comes first, because the rows are sorted by label. "Other"
    // is not taken from the raw drivers.
    expect(lines(highlights)).toEqual(['Min. balance for APY: $5', 'Term: 1 year']);
  });

  it('says nothing of a website when the bank has no name', () => {
    expect(getCTAFooter({ federallyInsuredAnnotation: 'Member FDIC' })).toBe('Member FDIC');
  });
});

describe('a credit card', () => {
  it('adds its rates to the highlights and leaves the fees to their own list', () => {
    // The regular APR arrives twice, as a driver and as ongoingApr, and must show once. The annual
    // fee also arrives twice, but belongs only among the fees.
    const card = mapQuery0CreditCardOfferDetailsV2({
      placementDrivers: [
        { label: 'Rewards rate', value: '2%' },
        { label: 'Regular APR', value: '20%' },
        { label: 'Annual fee', value: '$95' },
      ],
      ongoingApr: '20%',
      aprIntroMessageList: ['0% for a year'],
      annualFeeDetails: '$95',
      latePaymentFeeDescription: 'N/A',
      phoneNumber: '555-0142',
    });
    expect(lines(card?.highlights)).toEqual(['Intro APR: 0% for a year', 'Regular APR: 20%', 'Rewards rate: 2%']);
    expect(lines(card?.fees)).toEqual(['Annual fee: $95']);
    // The footer needs an issuer's name, so it is empty here even though there is a phone number.
    expect(card).toMatchObject({ ctaFooter: '', applyPhone: '555-0142' });
  });

  it('is read from the older shape', () => {
    // The name carries outer blanks and an HTML entity, and the title must have neither.
    const card = mapQuery0CreditCardOfferDetails({
      id: 'offer-7',
      name: ' Table &amp; Stage ',
      institution: { name: 'Beacon' },
      details: {
        legacyId: 7,
        purchaseIntroTime: 12,
        billingCycleUnits: 'months',
        foreignTransactionFee: 0,
        balanceTransferFee: 2.5,
      },
    });
    // The legacy id becomes the id of the result, and the offer's own id moves to marketplaceId.
    expect(card).toMatchObject({
      id: 7,
      marketplaceId: 'offer-7',
      title: 'Table & Stage',
      ctaFooter: "on Beacon's site",
    });
    // No intro rate is given, so the label falls back on 0%. The other highlights have no facts
    // behind them and are absent.
    expect(lines(card?.highlights)).toEqual(['0% intro purchase APR period: 12 months']);
    expect(lines(card?.fees)).toEqual(['Balance transfer fee: 2.5%', 'Foreign transaction fee: None']);
  });

  // An address without a scheme gets https, a complete one is left alone, and null turns into
  // undefined.
  it.each([
    ['//pictures.test/a.png', 'https://pictures.test/a.png'],
    ['https://pictures.test/a.png', 'https://pictures.test/a.png'],
    [null, undefined],
  ])('with the picture %s loads %s', (imageSource, address) => {
    expect(offerGetters.getImageUrl({ details: { imageSource } })).toBe(address);
  });

  it('is read from a stored record', () => {
    // A stored record wraps its facts in value objects and names some differently, such as
    // ratingStars for the rating.
    const record = {
      originalShape: {
        product: { institution: { name: 'American Express' } },
        details: {
          ratingStars: { value: 4.5 },
          customDetailsList: { value: ['Great for: travel'] },
          marketingBulletsWithoutTermsAndFeesLink: { value: ['First.', 'Second.', 'Terms apply.'] },
        },
      },
    };
    expect(recordGetters.getRating(record)).toBe(4.5);
    expect(recordGetters.getGreatForDetail(record)).toBe('travel');
    // The issuer's name and a third bullet together bring in the last one.
    expect(recordGetters.getGoodToKnow(record)).toBe('First. Terms apply.');
    expect(recordGetters.getCardName(record)).toBe('');
    // A missing likelihood has to be null; toBeNull would not accept undefined.
    expect(recordGetters.getApprovalOdds(record)).toBeNull();
  });

  it('is best for cash back by its rate for shopping', () => {
    // A and B tie at 2 for shopping, and B's higher dining rate must not count. A wins although it
    // stands later, so the order of the list does not settle a tie. The card without rates must do
    // no harm.
    const cards = [
      { offer: { name: 'No rewards' } },
      { offer: { name: 'B' }, rewardCategoryRates: { shopping: 2, dining: 4 } },
      { offer: { name: 'A' }, rewardCategoryRates: { shopping: 2 } },
    ];
    expect(getBestCardForCategory(cards, 'CASH BACK')?.offer.name).toBe('A');
    expect(getBestCardForCategory(cards)).toBeUndefined();
  });

  it('falls back on its rate for everything in a headline', () => {
    const rewardCategoriesBestRates = [
      { category: 'DINING', rate: 3 },
      { category: 'ALL', rate: 1 },
    ];
    // DINING has a rate of its own, 3. GAS has none and takes the 1 of ALL.
    const offer = { details: { rewardType: 'CASH', rewardCategoriesBestRates } };
    expect(['DINING', 'GAS'].map((one) => getHeadlineTextFromOffer(offer, one))).toEqual([
      '3% CASH BACK',
      '1% CASH BACK',
    ]);
  });
});

it('has a link to the details for the product types with such a screen', () => {
  expect(getProductDetailsDestinationUrl('Credit_Cards')).toBe(
    'quillhaven-app://open/market/credit-card-offer-details',
  );
  expect(getProductDetailsDestinationUrl('main')).toBeUndefined();
});
