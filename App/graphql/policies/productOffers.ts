/*
 * Turns cached marketplace answers about credit cards, personal loans and banking products into
 * one card shape. Each offer field finds its list, whether recommendations, a section of the
 * best-cards page or a roundup, and passes every entry's offer through toProductOfferEntity with
 * the extras of its kind. The category field describes the page's sections instead. Nothing here
 * sends a request: the fields depend on other queries having filled the cache.
 */
import type { FieldFunctionOptions, Reference, StoreObject, TypePolicies } from '@apollo/client';
import dayjs from 'dayjs';
import { SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { NOT_AVAILABLE } from '@/constants/marketplace';
import { toSentenceCase } from '@/formatters/letterCase';
import { BccPageSectionDriversEnum, DriversVariationTypeEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { ROOT_QUERY, readPath } from './fields';

type ReadField = FieldFunctionOptions['readField'];
type StoredRecord = Reference | StoreObject;

/** A key figure of an offer. */
interface Driver {
  label?: string;
  value?: string | null;
}

/**
 * Undefined, null and the NOT_AVAILABLE text all count as no value.
 */
const isMissing = ({ value }: Driver) => value == null || value === NOT_AVAILABLE;

/**
 * Apollo stores a field under its arguments, so these must equal the ones that the page was
 * fetched with; others would find nothing.
 */
const BEST_CREDIT_CARDS_PAGE = { input: { identifier: 'the-best-credit-cards' } };

/** The uniform card that lists and carousels show, made anew from the cached offer at every read. */
const toProductOfferEntity = (
  readField: ReadField,
  offer: Reference,
  drivers: readonly Driver[] | undefined,
  more: object,
) => {
  // Apollo takes undefined for a missing field and would treat the result as incomplete, whereas
  // null counts as an answer.
  const read = (...path: string[]) => readPath(readField, offer, ...path) ?? null;
  return {
    __typename: 'ProductOfferEntity',
    marketplaceId: read('id'),
    institutionId: read('analyticsProps', 'institutionId'),
    productId: read('analyticsProps', 'productId'),
    imageSource: read('image', 'sourceLarge'),
    displayName: read('displayName'),
    cta: read('cta'),
    bestOfAwards: read('bestOfAwards'),
    reviewLink: read('reviewLink'),
    starRating: read('starRating'),
    drivers: drivers?.map((driver) => ({ ...driver, value: driver.value ?? NOT_AVAILABLE })) ?? null,
    approvalLikelihood: null,
    minFico: null,
    maxFico: null,
    phoneNumber: null,
    federallyInsuredAnnotation: null,
    detailedDrivers: null,
    ...more,
  };
};

/**
 * Chooses between a card's two lists of drivers, either of which may be absent.
 */
type ChooseDrivers = (drivers: { classic?: readonly Driver[]; rewards?: readonly Driver[] }) => typeof drivers.classic;

const toCreditCards = (readField: ReadField, cards: readonly StoredRecord[], chooseDrivers: ChooseDrivers) =>
  cards.flatMap((card) => {
    const offer = readField<Reference>('creditCardOffer', card);
    // An empty array makes flatMap skip a card whose offer can't be read, so the result may be
    // shorter than the list.
    if (!offer) return [];
    const classic = readField<Driver[]>('classicDrivers', card);
    const rewards = readField<Driver[]>('rewardsDrivers', card);
    const read = (name: string) => readField(name, offer) ?? null;
    // The reference to the offer goes along, so queries can also select fields of the offer
    // record, such as _walletCard.
    return toProductOfferEntity(readField, offer, chooseDrivers({ classic, rewards }), {
      approvalLikelihood: read('approvalLikelihood'),
      minFico: read('minFico'),
      maxFico: read('maxFico'),
      phoneNumber: read('phoneNumber'),
      offer,
    });
  });

const readBestCreditCardSections = (readField: ReadField) => {
  const page = readField<StoredRecord>({ fieldName: 'bccPage', args: BEST_CREDIT_CARDS_PAGE, from: ROOT_QUERY });
  return page && readField<StoredRecord[]>('sections', page);
};

/** The offers of a curated list, section after section; undefined when the list isn't cached. */
const readRoundup = (
  { args, readField }: FieldFunctionOptions,
  readMore: (offer: Reference, card: StoredRecord) => object = () => ({}),
) => {
  // The caller's identifier picks the roundup: the nested input has to match the arguments under
  // which it was cached.
  const roundupArgs = { input: { identifier: args?.identifier } };
  const roundup = readField<Reference>({ fieldName: 'roundup', args: roundupArgs });
  const sections = roundup && readPath<StoredRecord[]>(readField, roundup, 'productCardsSection', 'categorySections');
  return sections
    ?.flatMap((section) => readField<StoredRecord[]>('productCards', section) ?? [])
    .flatMap((card) => {
      const offer = readField<Reference>('marketplaceEntity', card);
      if (!offer) return [];
      // Drivers are stored per variant, so the variant has to be named to find them on the card.
      const driversArgs = { driversVariant: DriversVariationTypeEnum.NativeDrivers };
      const drivers = readField<Driver[]>({ fieldName: 'drivers', args: driversArgs, from: card });
      return toProductOfferEntity(readField, offer, drivers, readMore(offer, card));
    });
};

/**
 * Sets the order in which terms appear; each label also serves as the tooltip's title.
 */
const CD_TERMS = [
  ['oneYearApyEntity', '1-year APY'],
  ['threeYearApyEntity', '3-year APY'],
  ['fiveYearApyEntity', '5-year APY'],
] as const;

/** What a certificate of deposit yields by term; null for anything else. */
const readCdDrivers = (readField: ReadField, card: StoredRecord) => {
  const drivers = CD_TERMS.flatMap(([name, label]) => {
    const entity = readField<StoredRecord>(name, card);
    // A term without an entity is left out: a card with one-year and five-year entities gets two
    // drivers, in that order.
    if (!entity) return [];
    const tooltip = { title: label, text: readField('apyAnnotation', entity) };
    return { label, value: readField('displayApy', entity), tooltip };
  });
  return drivers.length > 0 ? drivers : null;
};

const toCategory = (readField: ReadField, section: StoredRecord) => {
  const identifier = readField<string>('identifier', section);
  const shortTitle = readField<string>('shortTitle', section) ?? '';
  // The monthly section has a fixed analytics name and a title with the current month. Others
  // derive theirs from shortTitle, splitting letters from digits and dropping the rest: "No Annual
  // Fee 2x" becomes no_annual_fee_2_x, and an absent title an empty string.
  const isMonthly = identifier === 'MonthlyBest';
  const analyticsCategory = isMonthly
    ? 'best_of_month'
    : (shortTitle.toLowerCase().match(/[a-z]+|\d+/g) ?? []).join('_');
  return {
    __typename: 'BestCreditCardCategoryData',
    analyticsCategory,
    title: isMonthly
      ? t('creditCardsCategoryCarouselBestCreditCards', { month: dayjs().format(SHORT_MONTH_DATE_FORMAT) })
      : toSentenceCase(shortTitle),
    categoryIdentifier: identifier,
    analyticsAdditionalAttributes: { credit_card_category: analyticsCategory },
  };
};

/** Offers of every kind as uniform cards, taken from what the marketplace's queries cached. */
export const productOfferPolicies: TypePolicies = {
  Query: {
    fields: {
      _filteredCreditCardOffers: (_, { readField }) => {
        const cards = readPath<StoredRecord[]>(
          readField,
          ROOT_QUERY,
          'userBestCreditCardRecommendations',
          'recommendations',
        );
        // One missing rewards value is tolerated and shown as NOT_AVAILABLE; from two on, the
        // classic drivers take over. Values of "5%", null and NOT_AVAILABLE make two missing,
        // hence classic.
        return (
          cards &&
          toCreditCards(readField, cards, ({ classic, rewards }) =>
            (rewards ?? []).filter(isMissing).length > 1 ? classic : rewards,
          )
        );
      },
      _bestCreditCardOffers: (_, { args, readField }) => {
        const section = readBestCreditCardSections(readField)?.find(
          (one) => readField('identifier', one) === args?.identifier,
        );
        // An unknown identifier or an uncached page gives an empty list, while a section whose
        // cards aren't cached gives undefined.
        if (!section) return [];
        const cards = readField<StoredRecord[]>('cards', section);
        // The section decides for all its cards, whatever values the single drivers hold.
        const isClassic = readField('driversCategory', section) === BccPageSectionDriversEnum.Classic;
        return cards && toCreditCards(readField, cards, ({ classic, rewards }) => (isClassic ? classic : rewards));
      },
      _bestCreditCardCategoryData: (_, { readField }) =>
        readBestCreditCardSections(readField)?.map((section) => toCategory(readField, section)),
      _personalLoanOffers: (_, options) => readRoundup(options),
      // The annotation belongs to the offer, but the yields by term are read from the roundup's
      // card.
      _bankingOffers: (_, options) =>
        readRoundup(options, (offer, card) => ({
          federallyInsuredAnnotation: options.readField('federallyInsuredAnnotation', offer) ?? null,
          detailedDrivers: readCdDrivers(options.readField, card),
        })),
    },
  },
};
