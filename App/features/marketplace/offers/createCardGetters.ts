/*
 * Builds the getters through which a credit card offer is read, whatever shape it is kept in. The
 * caller supplies factsOf, which turns its shape into CardFacts; the getters run it on the card
 * and then read one fact or work a value out of several. Labels and values of overview rows come
 * from one table, so single getters, highlights, fees and getOverviewInfo agree with each other.
 * Labels translated at module load are not translated again later.
 */
import { PixelRatio } from 'react-native';
import { NOT_AVAILABLE } from '@/constants/marketplace';
import { formatNumber } from '@/formatters/Num';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { withScheme } from '@/formatters/withScheme';
import type { CreditCardOfferDerivedDetails, CreditCardOfferDetails } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import {
  type FieldDefinition,
  getBullets,
  getOverview,
  isAvailable,
  NONE,
  naOrValue,
  naOrValueUnit,
} from './fallbacks';
import { CREDIT_CARDS_OVERVIEW_FIELDS as FIELDS } from './overviewFields';

/** @public */
export const CREDIT_CARDS_ISSUERS = { AMEX: 'American Express' } as const;

/** The stored facts of a card. A query selects some of them. */
export interface CardDetails extends Partial<Omit<CreditCardOfferDetails, '__typename'>> {
  versionId?: string | number | null;
  lateFee?: string | null;
  purchaseIntroTime?: number | null;
}

export type CardDerivedDetails = Omit<CreditCardOfferDerivedDetails, '__typename'>;

/** All that is known of a card, whichever service described it. */
export interface CardFacts extends CardDetails, CardDerivedDetails {
  marketplaceId?: string;
  name?: string | null;
  institutionId?: string | null;
  issuerName?: string | null;
}

type OverviewField = (typeof FIELDS)[keyof typeof FIELDS];

/** 2.5 is "2.5%". @public */
export const formatPercentage = (percentage: number) =>
  formatNumber(percentage / 100, {
    style: 'percent',
    useGrouping: false,
    minimumFractionDigits: 0,
    maximumFractionDigits: 2,
  });

/** Under the button that applies. With a phone number it ends in a blank, and the number follows as a link. */
export const formatCtaFooter = (issuerName?: string | null, phone?: string | null) =>
  issuerName ? t(phone ? 'marketCreditCardsCTAFooterCall' : 'marketCreditCardsCTAFooter', { issuerName }) : '';

/**
 * The match depends on the translation: a detail has to begin with this label, as translated at
 * module load, and a colon.
 */
const GREAT_FOR_PREFIX = `${t('marketCreditCardsGreatForLabel')}:`;

/** "Great for: travel" is "travel"; any other detail is null. */
export const readGreatFor = (detail?: string | null) =>
  detail?.startsWith(GREAT_FOR_PREFIX) ? detail.replace(`${GREAT_FOR_PREFIX} `, '') : null;

/**
 * A missing length becomes the N/A marker, which then takes no unit. Zero is not missing here,
 * because ?? replaces only null and undefined: 12 gives "12 months" and 0 gives "0 months".
 */
const period = (length: number | null | undefined, { billingCycleUnits }: CardFacts) =>
  naOrValueUnit(length ?? NOT_AVAILABLE, billingCycleUnits);

/**
 * The labels have a percentage to fill in, so a rate that is null or N/A is announced as 0.
 */
const introRate = (apr?: number | null) => ({ percent: isAvailable(apr) ? apr : 0 });

/**
 * Null when there are no bullets, never an empty list. goodToKnow relies on that when it reads the
 * first one.
 */
const marketingBullets = (card: CardFacts) => getBullets(card.marketingBulletsWithoutTermsFeesLink);

const purchaseIntroLabel = (card: CardFacts) => t('marketCCPurchaseIntroTimeLabel', introRate(card.purchaseIntroApr));

const balanceIntroLabel = (card: CardFacts) =>
  t('marketCCPercentIntroBalanceLabel', introRate(card.balanceTransferIntroApr));

/**
 * Normally the first bullet alone. For this one issuer, matched by its exact name, the last is
 * added once there are three or more; with two, the second is left out.
 */
const goodToKnow = (card: CardFacts) => {
  const bullets = marketingBullets(card);
  if (!bullets) return null;
  const needsLastBullet = card.issuerName === CREDIT_CARDS_ISSUERS.AMEX && bullets.length > 2;
  return needsLastBullet ? `${bullets[0]} ${bullets.at(-1)}` : bullets[0];
};

/**
 * Null means that the fee is unknown, which drops its row, while zero is a known fact and reads as
 * none. A fee of 3 is "3%".
 */
const foreignTransactionFee = ({ foreignTransactionFee: fee }: CardFacts) => {
  if (typeof fee !== 'number') return null;
  return fee > 0 ? formatPercentage(fee) : NONE;
};

/**
 * A description wins over the number. Unlike the foreign transaction fee, a zero here is formatted
 * as a percentage.
 */
const balanceTransferFee = ({ balanceTransferFeeDescription: description, balanceTransferFee: fee }: CardFacts) =>
  description || (typeof fee === 'number' ? formatPercentage(fee) : null);

/**
 * The large picture is taken only on screens with at least two pixels to a point. Where it is
 * missing, the chain falls through to the medium one and then to the plain one.
 */
const imageUrl = ({ imageSourceLarge, imageSourceMedium, imageSource }: CardFacts) =>
  withScheme((PixelRatio.get() >= 2 && imageSourceLarge) || imageSourceMedium || imageSource);

/**
 * The Record type demands a definition for every overview field, so a new field without one does
 * not compile. Labels that quote a card's rate are functions; the others are fixed when the module
 * loads.
 */
const OVERVIEW: Record<OverviewField, FieldDefinition<CardFacts>> = {
  [FIELDS.LATE_FEE]: { label: 'Late fee', value: (card) => card.lateFee },
  [FIELDS.FOREIGN_TRANSACTION_FEE]: { label: 'Foreign transaction fee', value: foreignTransactionFee },
  [FIELDS.BALANCE_TRANSFER_FEE]: { label: 'Balance transfer fee', value: balanceTransferFee },
  [FIELDS.PURCHASE_INTRO_TIME]: { label: purchaseIntroLabel, value: (card) => period(card.purchaseIntroTime, card) },
  [FIELDS.REGULAR_APR]: { label: t('marketCCRegularAprLabel'), value: (card) => card.ongoingApr },
  [FIELDS.GOOD_TO_KNOW]: { label: t('marketCCGoodToKnowLabel'), value: goodToKnow },
  [FIELDS.ANNUAL_FEE]: { label: t('marketCCAnnualFeeLabel'), value: (card) => card.annualFeeDetails },
  [FIELDS.REWARD_DETAILS]: { label: t('marketCCRewardDetailsLabel'), value: (card) => naOrValue(card.rewardRateNotes) },
  [FIELDS.PERCENT_INTRO_BALANCE]: {
    label: balanceIntroLabel,
    value: (card) => period(card.balanceTransferInfoTime, card),
  },
};

/**
 * availableRows keeps the order of this list and of the one below, so moving an entry moves its
 * row.
 */
const HIGHLIGHTS = [
  FIELDS.REWARD_DETAILS,
  FIELDS.PERCENT_INTRO_BALANCE,
  FIELDS.PURCHASE_INTRO_TIME,
  FIELDS.REGULAR_APR,
];
const FEES = [FIELDS.ANNUAL_FEE, FIELDS.BALANCE_TRANSFER_FEE, FIELDS.FOREIGN_TRANSACTION_FEE, FIELDS.LATE_FEE];

/** The getters that both older shapes of a card have. `factsOf` knows where a shape keeps its facts. */
export const createCardGetters = <Card>(factsOf: (card: Card) => CardFacts) => {
  // Lifts a reader of facts to a reader of cards. Nothing is cached: factsOf runs again on each
  // call, so it should stay cheap.
  const getter =
    <Value>(read: (facts: CardFacts) => Value) =>
    (card: Card) =>
      read(factsOf(card));
  // The name is inferred as a literal, so the getter answers the type of that very fact and a
  // misspelt name does not compile.
  const fact = <Name extends keyof CardFacts>(name: Name) => getter((facts) => facts[name]);
  const overviewValue = (field: OverviewField) => getter(OVERVIEW[field].value);
  // Rows are made first and filtered afterwards, because a value is known only once its definition
  // has run. A card of which only the late fee is known gets one row of fees, and one without any
  // gets an empty list.
  const availableRows = (fields: OverviewField[]) =>
    getter((facts) =>
      fields.map((field) => getOverview(OVERVIEW, facts, field)).filter(({ value }) => isAvailable(value)),
    );

  // Missing facts come back in two ways: those read with fact stay null or undefined, whereas the
  // reward details and the intro periods answer the N/A marker. isAvailable covers both.
  return {
    getLegacyId: fact('legacyId'),
    getMarketplaceId: fact('marketplaceId'),
    getMarketplaceInstitutionId: fact('institutionId'),
    getVersionId: fact('versionId'),
    getCardName: getter(({ name }) => transformHtmlEntities(name?.trim()) ?? ''),
    getImageUrl: getter(imageUrl),
    getIssuerName: fact('issuerName'),
    getRating: fact('rating'),
    getIsMonetizing: fact('isMonetizing'),
    getRelatedProductIds: fact('relatedCardIds'),

    getMarketingBullets: getter(marketingBullets),
    getGoodToKnow: getter(goodToKnow),
    getProsBullets: getter(({ prosBullets }) => getBullets(prosBullets)),
    getConsBullets: getter(({ consBullets }) => getBullets(consBullets)),

    getRewardDetails: overviewValue(FIELDS.REWARD_DETAILS),
    getRegularAPR: fact('ongoingApr'),
    getPurchaseIntroTime: overviewValue(FIELDS.PURCHASE_INTRO_TIME),
    getPurchaseIntroTimeLabel: getter(purchaseIntroLabel),
    getPercentIntroBalance: overviewValue(FIELDS.PERCENT_INTRO_BALANCE),
    getPercentIntroBalanceLabel: getter(balanceIntroLabel),
    getDetailHighlights: availableRows(HIGHLIGHTS),

    getAnnualFee: fact('annualFeeDetails'),
    getBalanceTransferFee: getter(balanceTransferFee),
    getForeignTransactionFee: getter(foreignTransactionFee),
    getLateFee: fact('lateFee'),
    getDetailsFee: availableRows(FEES),

    getApprovalOdds: fact('approvalLikelihood'),
    getMaxFico: fact('maxFico'),
    getMinFico: fact('minFico'),
    getApplyLink: fact('applyLink'),
    getApplyPhone: fact('applyPayPerCall'),
    getTermsAndFeesLink: fact('termsFeesRedirectLink'),
    getCTAFooter: getter(({ issuerName, applyPayPerCall }) => formatCtaFooter(issuerName, applyPayPerCall)),

    // Unlike the rows above, these highlights stay when their value is missing, so the list has
    // one entry for each field asked for. The description is dropped only when its value is falsy;
    // the N/A marker is truthy and stays.
    getOverviewInfo: (card: Card, config: { description: OverviewField; highlights: readonly OverviewField[] }) => {
      const facts = factsOf(card);
      const description = getOverview(OVERVIEW, facts, config.description);
      return {
        highlights: config.highlights.map((field) => getOverview(OVERVIEW, facts, field)),
        description: description.value ? description : null,
        maxFico: facts.maxFico,
        minFico: facts.minFico,
        approvalOdds: facts.approvalLikelihood,
      };
    },
  };
};
