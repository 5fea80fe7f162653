/*
 * Reads personal loans, mostly straight from the entity's own details, with the issuer and the
 * slug taken from the institution and the product. The two rates are the exception to returning
 * values as stored: they are divided by 100 through `scaled`, which leaves a missing rate missing,
 * where dividing null would give 0. Code that handles small business loans as well must not divide
 * again or mix the two scales.
 */
import { getImageBySize, getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, derived, detail, type Entity, firstFilled, ratingTooltip, scaled } from './read';

/** Rates are fractions: 0.24 for 24 %. */
export const personalLoans = {
  getName: getNameWithFallbacks,
  getAprMax: scaled(detail('max_apr'), (percent) => percent / 100),
  getAprMin: scaled(detail('min_apr'), (percent) => percent / 100),
  getAprTooltip: detail('apr_tooltip'),
  getBottomLine: detail('tagline'),
  getConsBullets: detail('cons_bullets'),
  getDisclaimer: detail('disclaimer'),
  getFeesBullets: detail('fees_bullets'),
  getFicoMax: detail('max_fico'),
  getFicoMin: detail('min_fico_displayed'),
  getFicoMinTooltip: detail('min_fico_tooltip'),
  getFicoMinAnnotation: detail('min_fico_annotation'),
  getImageAltText: firstFilled(detail('image_alt_text'), getNameWithFallbacks),
  // The wrapper drops the size that generic.ts may pass as a second argument, so the search starts
  // with the large picture.
  getImageSrc: (entity: Entity) => getImageBySize(entity),
  getIssuerName: ofInstitution(at('name')),
  getKeyFactsBullets: detail('key_facts_bullets'),
  getLearnMoreLink: detail('review_link'),
  getLegacyId: detail('legacy_id'),
  getLoanTermAnnotation: detail('loan_term_annotation'),
  getLoanTermMax: detail('max_loan_term'),
  getLoanTermMin: detail('min_loan_term'),
  getMonthlyPayment: derived('monthly_payment'),
  getProsBullets: detail('pros_bullets'),
  getQualificationsBullets: detail('qualifications_bullets'),
  getSlug: ofProduct(at('external_id')),
  getStarRating: detail('rating_stars'),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula takes into account factors we consider to be consumer-friendly, including impact to credit score, rates and fees, customer experience and responsible lending practices.',
  ),
  getTimeToFund: detail('time_to_fund'),
};
