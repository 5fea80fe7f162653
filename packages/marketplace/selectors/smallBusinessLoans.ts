import { getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, detail, firstFilled } from './read';

/** Rates are as the service stores them: 24 for 24 %. */
export const smallBusinessLoans = {
  getName: getNameWithFallbacks,
  getAprAverage: detail('apr_average'),
  getAprMax: detail('max_apr'),
  getAprMin: detail('min_apr'),
  getAprTooltip: detail('apr_tooltip'),
  getBottomLine: detail('tagline'),
  getCollateral: detail('collateral'),
  getConsBullets: detail('cons_bullets'),
  getFicoMin: detail('min_fico_displayed'),
  getImageAltText: firstFilled(detail('image_alt_text'), getNameWithFallbacks),
  getImageSrc: detail('image_source'),
  getIssuerName: ofInstitution(at('name')),
  getLearnMoreLink: detail('review_link'),
  getLearnMoreLinkTitle: detail('review_title'),
  getLegacyId: detail('legacy_id'),
  getLoanTermMax: detail('max_loan_term'),
  getProsBullets: detail('pros_bullets'),
  getQualificationsBullets: detail('qualifications_bullets'),
  getSlug: ofProduct(at('external_id')),
  getStarRating: detail('rating_stars'),
};
