/*
 * Answers questions about a banking offer by reading facts at the level where each one is kept.
 * Selectors wrapped in `ofProduct` or `ofInstitution` first climb from the entity to its product
 * or bank, while a plain `detail` or `derived` reads the entity as it is given. The small
 * selectors at the top are shared by the helpers below them and by the exported table, whose keys
 * are the names under which generic.ts finds them. Nothing is kept between calls.
 */
import { getLogger } from '@/boot/logging';
import {
  FEDERALLY_INSURED_ANNOTATIONS,
  LEGACY_TO_CANONICAL_INSTITUTION_TYPES,
  MONETIZATION_STATUSES,
} from '../entityConstants';
import { getCanonicalInstitutionType, ofInstitution, ofProduct } from './levels';
import { at, derived, detail, type Entity, firstFilled, firstPresent, ratingTooltip } from './read';
import { makeModuleDeprecationDecorator } from './withDeprecationWarning';

const logger = getLogger('@quillhaven/marketplace/selectors/banking');
const deprecated = makeModuleDeprecationDecorator('banking');

/**
 * Object.entries gives text keys and a Map compares without converting, so a value finds its
 * annotation only when it is the very same text. A missing value finds nothing.
 */
const ANNOTATIONS = new Map<unknown, string>(Object.entries(FEDERALLY_INSURED_ANNOTATIONS));

/**
 * A null summary counts as present and keeps the review from being used. The review is read from
 * the entity itself, not from its bank.
 */
const getBottomLineInstitution = firstPresent(ofInstitution(at('additional_data.summary')), at('review'));
const getFederallyInsured = ofInstitution(detail('federally_insured'));
const getIssuerName = ofInstitution(detail('display_name'));
const getLegacyInstitutionType = ofInstitution(detail('type'));
const getProductName = ofProduct(detail('display_name'));
const getRatingInstitution = ofInstitution(detail('qh_rating'));
const getSubProductType = ofProduct(detail('sub_product_type'));
/**
 * A missing throttling flag negates to true, so an entity is held back only when the flag is set.
 */
const shouldMonetize = (entity: Entity) => !derived('should_throttle_monetization')(entity);

/** The service keeps it twice; where the two differ, the old code wins. */
const getInstitutionType = (entity: Entity) => {
  const code = getLegacyInstitutionType(entity);
  const mapped = LEGACY_TO_CANONICAL_INSTITUTION_TYPES[String(code)];
  const canonical = getCanonicalInstitutionType(entity);
  // An unmapped code leaves `mapped` undefined, so this also warns when only the canonical type is
  // known. With neither of them there is nothing to compare and no warning.
  if (mapped !== canonical) {
    logger.warn(
      `getInstitutionType() mismatch: \`institution.type\` "${canonical}" and \`institution.details.type\` "${code}" -> "${mapped}" `,
    );
  }
  return mapped || canonical;
};

/** Nothing when a name is missing. */
const join = (separator: string, ...names: unknown[]) => (names.every(Boolean) ? names.join(separator) : undefined);

const getName = (entity: Entity) => {
  const [issuer, product] = [getIssuerName(entity), getProductName(entity)];
  // Keyed by sub product type; a type without an entry ends at the issuer alone. Issuer "North"
  // and product "Basic" give "North Basic" for CHECKING, "Basic" for CASH_MANAGEMENT and "North
  // CD" for CD.
  const names: Record<string, unknown> = {
    CHECKING: join(' ', issuer, product),
    SAVINGS: join(' ', issuer, product),
    CASH_MANAGEMENT: product,
    MONEY_MARKET: product,
    CD: join(' ', issuer, 'CD'),
  };
  // A CHECKING account without a product name has no joined name either, so it too is called by
  // its issuer.
  return names[String(getSubProductType(entity))] || issuer;
};

/** The facts of a banking offer are spread over the offer, its product, the bank and what the editors wrote. */
export const banking = {
  getAPY: derived('display_apy'),
  getAPYAnnotation: detail('apy_annotation'),
  getBalanceToAvoidFees: detail('balance_to_avoid_fees'),
  getBonusAmount: detail('bonus_amount'),
  getBonusDetails: detail('bonus_details'),
  getBottomLine: firstPresent(ofProduct(at('additional_data.summary')), getBottomLineInstitution),
  getBottomLineBankExperience: ofInstitution(at('additional_data.bank_experience_summary')),
  getBottomLineInstitution,
  getBottomLineOverdraftFee: ofInstitution(at('additional_data.overdraft_fee_summary')),
  getConsBullets: ofProduct(at('additional_data.cons')),
  getDirectDepositWaive: detail('direct_deposit_waive'),
  getDisplayPages: detail('display_pages', []),
  getDisplayStatus: detail('display_status'),
  getFederallyInsured,
  getFederallyInsuredAnnotation: (entity: Entity) => ANNOTATIONS.get(getFederallyInsured(entity)),
  getImageAltText: getProductName,
  getImageSrc: ofInstitution(detail('logo_url')),
  getIssuerName,
  getLearnMoreLink: ofInstitution(detail('qh_review_url')),
  getLegacyInstitutionType,
  getInstitutionType,
  getMinimumBalance: detail('minimum_balance'),
  getMonthlyFee: detail('fee_monthly'),
  getName: deprecated(getName, {
    name: 'getName',
    version: '1.66.0',
    migration: 'Use "banking/getProductName" directly.',
  }),
  getOfferUrl: detail('offer_url'),
  getOutOfNetworkATMFee: detail('fee_atm'),
  getProductName,
  getProsBullets: ofProduct(at('additional_data.pros')),
  getRatingBankExperience: ofInstitution(detail('qh_rating_bank_experience')),
  getRatingInstitution,
  getRatingOverdraftFee: ofInstitution(detail('qh_rating_overdraft_fee')),
  // The `??` stands here because a default given to `detail` would leave null alone. False stays
  // false; null and missing become true.
  couldMonetize: (entity: Entity) => detail('is_monetizing')(entity) ?? true,
  shouldMonetize,
  getMonetizationStatus: (entity: Entity) => derived('monetizable')(entity) ?? MONETIZATION_STATUSES.YES_ASSUMED,
  getIsMonetizing: shouldMonetize,
  getSlug: (entity: Entity) => join('-', getIssuerName(entity), getProductName(entity)),
  getStarRating: firstFilled(ofProduct(detail('rating_stars')), getRatingInstitution),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formulas take into account multiple data points for each financial product and service.',
  ),
  getSubProductType,
  getMonthlyFeeSubCopy: detail('fee_monthly_sub_copy'),
};
