/*
 * Turns one `CreditCardsOfferV2` into the flat object that the details of a card show. The mapper
 * takes plain fields as they are and leaves the figures, the fees and the footer to the exported
 * getters, which also work without it. `getDriversV2` stands apart: it picks one of two lists of
 * figures by category. All of them work from their arguments alone, except that the fee labels are
 * translated once, when the module loads.
 */
import type { CreditCardsOfferV2FragmentFragment } from '@/graphql/generated/operations';
import { BccPageSectionDriversEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { formatCtaFooter } from '../offers/createCardGetters';
import { isAvailable } from '../offers/fallbacks';
import type { CreditCardOfferDetails, PlacementDriver } from '../offers/offerShapes';
import { CREDIT_CARDS_OVERVIEW_FIELDS as FIELDS } from '../offers/overviewFields';
import { pickImageUrl } from '../offers/pickImageUrl';
import { transformEntityPlacementDrivers } from '../offers/transformEntityPlacementDrivers';

/** A `CreditCardsOfferV2`, as far as a query selected it. */
export type CardOfferV2 = Partial<Omit<CreditCardsOfferV2FragmentFragment, '__typename'>>;

type Drivers = readonly PlacementDriver[] | null;

/**
 * Pairs each fee's label with the offer field that holds its text. `as const` keeps the field
 * names literal, so that `offer[field]` type-checks. A fee whose value `isAvailable` refuses gets
 * no row.
 */
const FEES = {
  [FIELDS.LATE_FEE]: { label: t('marketCCLateFeeLabel'), field: 'latePaymentFeeDescription' },
  [FIELDS.ANNUAL_FEE]: { label: t('marketCCAnnualFeeLabel'), field: 'annualFeeDetails' },
  [FIELDS.BALANCE_TRANSFER_FEE]: {
    label: t('marketCCBalanceTransferFeeLabel'),
    field: 'balanceTransferFeeDescription',
  },
  [FIELDS.FOREIGN_TRANSACTION_FEE]: {
    label: t('marketCCForeignTransactionFeeLabel'),
    field: 'foreignTransactionFeeDescription',
  },
} as const;

/** @public */
export const getDetailsFeeV2 = (offer: CardOfferV2) =>
  Object.values(FEES)
    .map(({ label, field }) => ({ label, field, value: offer[field] }))
    .filter(({ value }) => isAvailable(value));

/** @public */
export const getCTAFooterV2 = ({ institution, phoneNumber }: CardOfferV2) =>
  formatCtaFooter(institution?.name, phoneNumber);

/** The card's figures without its fees, and with its interest rates, which some cards have among them. @public */
export const getFullDriversV2 = (drivers: Drivers | undefined, { ongoingApr, aprIntroMessageList }: CardOfferV2) => {
  // A rate is added unless the figures hold one with the same label and the same value. With
  // "Regular APR" at "19.99%" on both sides it shows once; were the figure "18.99%", both would be
  // passed on. The labels are plain English because they are compared with those of the figures,
  // so translating them would break the match.
  const rates = [
    { label: 'Regular APR', value: ongoingApr },
    { label: 'Intro APR', value: aprIntroMessageList?.[0] },
  ].filter((rate) => !drivers?.some(({ label, value }) => label === rate.label && value === rate.value));
  // `true` stands for `hideFees`: the details list the fees separately, through `getDetailsFeeV2`.
  return transformEntityPlacementDrivers([...(drivers ?? []), ...rates], true);
};

/** The figures that a section of the best cards shows for one of them. @public */
export const getDriversV2 = (
  { rewardsDrivers, classicDrivers }: { rewardsDrivers?: Drivers; classicDrivers?: Drivers },
  category: BccPageSectionDriversEnum,
  hideFees = false,
) =>
  transformEntityPlacementDrivers(
    category === BccPageSectionDriversEnum.Rewards ? rewardsDrivers : classicDrivers,
    hideFees,
  );

/** A `CreditCardsOfferV2` as the details of a card show it. Its `id` is that of the marketplace. */
export const mapQuery0CreditCardOfferDetailsV2 = (offer?: CardOfferV2 | null): CreditCardOfferDetails | null => {
  // No offer gives null, whereas an offer of which little was selected gives an object with
  // undefined fields.
  if (!offer) return null;
  return {
    id: offer.id,
    marketplaceId: offer.id,
    slug: offer.slug,
    imageUrl: pickImageUrl(offer.image),
    title: offer.name,
    issuerName: offer.institution?.name,
    rating: offer.starRating,
    termsAndFeesLink: offer.termsAndFeesLink,
    details: offer.marketingBullets,
    highlights: getFullDriversV2(offer.placementDrivers, offer),
    fees: getDetailsFeeV2(offer),
    badgeDescription: offer.customDetailsList?.[0],
    ctaFooter: getCTAFooterV2(offer),
    approvalOdds: offer.approvalLikelihood,
    maxFico: offer.maxFico,
    minFico: offer.minFico,
    applyLink: offer.cta?.link,
    prosBullets: offer.prosBullets,
    consBullets: offer.consBullets,
    applyPhone: offer.phoneNumber,
    isMonetizing: offer.isMonetizing,
    issuerInfoUrl: offer.issuerInfoPageUrl,
    bestOfAwards: offer.bestOfAwards,
  };
};
