/*
 * Reshapes a bank account offer from the marketplace's query into the flat record of its details
 * screen. The mapper hands the offer to helpers for header, footer, highlights and fees, which
 * take the parts they need and allow for absent ones. No state is kept between calls, and without
 * an offer the result is null.
 */
import { formatCurrency } from '@/formatters';
import type { MarketplaceBankingOfferV2FragmentFragment } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { isAvailable } from './fallbacks';
import type { OfferDetailsHeader, ProductOfferDetails } from './offerShapes';
import { BANKING_OVERVIEW_FIELDS } from './overviewFields';
import { pickImageUrl } from './pickImageUrl';
import { transformEntityPlacementDrivers } from './transformEntityPlacementDrivers';

const { FEE_MONTHLY, FEE_ATM, FEE_BALANCE_TO_AVOID, FEE_OVERDRAFT, FEE_EARLY_CLOSURE } = BANKING_OVERVIEW_FIELDS;

/**
 * getDetailsFee walks this table in order, so it also sets the order of the rows. The literal
 * types that "as const" keeps are what FeeField is derived from.
 */
const FEES = {
  [FEE_MONTHLY]: { field: 'feeMonthly', label: t('marketBankingMonthlyFee') },
  [FEE_ATM]: { field: 'feeAtm', label: t('marketBankingFeeATM') },
  [FEE_BALANCE_TO_AVOID]: { field: 'balanceToAvoidFees', label: t('marketBankingFeeBalanceToAvoid') },
  [FEE_OVERDRAFT]: { field: 'feeOverdraft', label: t('marketBankingFeeOverdraftLabel') },
  [FEE_EARLY_CLOSURE]: { field: 'feeEarlyClosure', label: t('marketBankingFeeEarlyClosure') },
} as const;

type FeeField = (typeof FEES)[keyof typeof FEES]['field'];

/** A fee is dollars, or the bank's own words. */
export type BankingOffer = Partial<
  Omit<MarketplaceBankingOfferV2FragmentFragment, '__typename' | FeeField> & Record<FeeField, string | number | null>
> & { id?: string };

export interface BankingOfferDetails extends ProductOfferDetails {
  id?: string;
  details: readonly string[];
  institutionId?: string | null;
  subtype?: string | null;
}

/** @public */
export const getCTAHeader = ({ displayApy, apyAnnotation }: BankingOffer): OfferDetailsHeader | null => {
  // The annotation is only a tooltip to the yield, so without a yield it is left out of the header
  // as well.
  if (!isAvailable(displayApy)) return null;
  const label = t('marketBankingAPYLabel');
  return { label, value: displayApy, tooltip: apyAnnotation ? { title: label, text: apyAnnotation } : undefined };
};

/**
 * Either part may be missing. The filter removes it before the join, so no stray blank remains,
 * and with neither the footer is an empty string.
 */
export const getCTAFooter = ({ product, federallyInsuredAnnotation }: BankingOffer) => {
  const bankInstitution = product?.institution?.displayName;
  const place = bankInstitution && t('marketBankingCTAFooter', { bankInstitution });
  return [place, federallyInsuredAnnotation].filter(Boolean).join(' ');
};

/**
 * The minimum balance is found by its exact English label; under any other wording the row is
 * silently lost. When it is not found, undefined goes into the list, so the transform has to
 * accept gaps. The flag leaves out rows such as "ATM fee", which belong to the list of fees.
 */
export const getDetailsHighlights = ({ placementDrivers, rawDrivers }: BankingOffer) => {
  const minimumBalance = rawDrivers?.find(({ label }) => label === 'Min. balance for APY');
  return transformEntityPlacementDrivers([...(placementDrivers ?? []), minimumBalance], true);
};

/**
 * Whole amounts lose their cents: 1500 is "$1,500", while 2.5 stays "$2.50".
 */
const formatFee = (dollars: number) => formatCurrency(dollars, true).replace(/\.00$/, '');

export const getDetailsFee = (offer: BankingOffer) =>
  Object.values(FEES).flatMap(({ field, label }) => {
    const fee = offer[field];
    // Formatting has to come before the check. The number 0 would count as missing, but as "$0" it
    // is available, and a free service is listed. Text passes through unchanged, and N/A or null
    // then drops the row.
    const value = typeof fee === 'number' ? formatFee(fee) : fee;
    return isAvailable(value) ? { field, label, value } : [];
  });

/** A bank account as its details screen lays it out. */
export const mapQuery0BankingOfferDetailsV2 = (offer?: BankingOffer | null): BankingOfferDetails | null => {
  if (!offer) return null;
  const { federallyInsuredAnnotation } = offer;
  return {
    annotation: federallyInsuredAnnotation ? { icon: 'lock', label: federallyInsuredAnnotation } : undefined,
    applyLink: offer.applyLink,
    bestOfAwards: offer.bestOfAwards,
    bonusDetails: offer.bonusDetails,
    ctaFooter: getCTAFooter(offer),
    ctaHeader: getCTAHeader(offer),
    details: offer.accountDetails ?? [],
    fees: getDetailsFee(offer),
    highlights: getDetailsHighlights(offer),
    id: offer.id,
    institutionId: offer.analyticsProps?.institutionId,
    imageUrl: pickImageUrl(offer.image),
    rating: offer.starRating,
    slug: offer.slug,
    subtype: offer.subProductTypeLabel,
    title: offer.displayName,
  };
};
