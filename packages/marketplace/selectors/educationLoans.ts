import { getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, decimal, detail, ratingTooltip } from './read';

/** Rates are as the service stores them. */
export const educationLoans = {
  getAvailableTermLengths: detail('available_term_lengths'),
  getBottomLine: detail('tagline'),
  getConsBullets: detail('cons_bullets'),
  getDisclaimer: detail('disclaimer'),
  getImageAltText: getNameWithFallbacks,
  getImageSrc: detail('image_source'),
  getIssuerName: ofInstitution(at('name')),
  getLearnMoreLink: detail('review_link'),
  getMaxFixedAPR: detail('max_fixed_apr'),
  getMaxVariableAPR: detail('max_variable_apr'),
  getMinFICO: detail('display_min_fico'),
  getMinFixedAPR: detail('min_fixed_apr'),
  getMinVariableAPR: detail('min_variable_apr'),
  getName: getNameWithFallbacks,
  getProsBullets: detail('pros_bullets'),
  getQualificationsBullets: detail('qualifications_bullets'),
  getSlug: ofProduct(at('external_id')),
  getStarRating: decimal(at('product.details.star_rating.value')),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula for student loan products takes into account more than 50 data points across multiple categories, including repayment options, customer service, lender transparency, loan eligibility and underwriting criteria.',
  ),
  getSubProductType: ofProduct(detail('type')),
  getOfferType: detail('type'),
  getFixedAprAnnotation: detail('fixed_apr_annotation'),
  getVariableAprAnnotation: detail('variable_apr_annotation'),
};
