/*
 * Lets the shared card getters read a card as the store keeps it. The nested record is first
 * flattened into plain facts by `factsOf`, and `createCardGetters` builds its getters on top of
 * that function, so callers pass the stored record itself. A few getters are then renamed or added
 * for this kind of record.
 */
import { type CardDetails, type CardFacts, createCardGetters, readGreatFor } from './createCardGetters';

/** Each fact stands in a record of its own. */
type Fields<Facts> = { [Name in keyof Facts]?: { value?: Facts[Name] } };

/** The service's own names for some facts. */
interface RecordDetails extends CardDetails {
  ratingStars?: number | null;
  balanceTransferIntroTime?: number | null;
  marketingBulletsWithoutTermsAndFeesLink?: string[] | null;
}

/** A card of the offer search as the store keeps it. */
export interface StoredCardRecord {
  cardName?: string | null;
  apply?: { payPerCall?: string | null };
  originalShape?: {
    id?: string;
    versionId?: string | number;
    product?: { id?: string; institution?: { id?: string; name?: string } };
    details?: Fields<RecordDetails>;
    derivedDetails?: Fields<{ applyLink: string; approvalLikelihood: number | null; termsAndFeesRedirectLink: string }>;
  };
}

/**
 * Turns { ratingStars: { value: 4 } } into { ratingStars: 4 }. A name without a record yields
 * undefined, and missing details yield an empty object.
 */
const valuesOf = <Facts>(fields: Fields<Facts> = {}) =>
  Object.fromEntries(
    Object.entries<{ value?: unknown } | undefined>(fields).map(([name, field]) => [name, field?.value]),
  ) as Partial<Facts>;

const factsOf = ({ cardName, apply, originalShape = {} }: StoredCardRecord): CardFacts => {
  const { id, versionId, product, derivedDetails } = originalShape;
  const details = valuesOf<RecordDetails>(originalShape.details);
  // The spread has to come first, so that the facts set below win over details of the same name.
  // Renamed facts such as `ratingStars` stay under their old name as well.
  return {
    ...details,
    marketplaceId: id,
    versionId,
    name: cardName,
    institutionId: product?.institution?.id,
    issuerName: product?.institution?.name,
    rating: details.ratingStars,
    balanceTransferInfoTime: details.balanceTransferIntroTime,
    marketingBulletsWithoutTermsFeesLink: details.marketingBulletsWithoutTermsAndFeesLink,
    applyPayPerCall: apply?.payPerCall,
    applyLink: derivedDetails?.applyLink?.value,
    approvalLikelihood: derivedDetails?.approvalLikelihood?.value ?? null,
    termsFeesRedirectLink: derivedDetails?.termsAndFeesRedirectLink?.value,
  };
};

/**
 * Taken out of the rest so that it is offered only as `getDetailsHighlights`.
 */
const { getDetailHighlights, ...getters } = createCardGetters(factsOf);

/** One getter for each fact of a stored card. */
export const recordGetters = {
  ...getters,
  getDetailsHighlights: getDetailHighlights,
  getCreditCardDetails: getters.getMarketingBullets,
  getProductId: (record: StoredCardRecord) => record.originalShape?.product?.id,
  // Only the first of the custom details is read; without a list, `readGreatFor` gets undefined.
  getGreatForDetail: (record: StoredCardRecord) => readGreatFor(factsOf(record).customDetailsList?.[0]),
};
