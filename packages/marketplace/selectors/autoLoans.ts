import { getImageBySize, getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, detail, ratingTooltip, scaled } from './read';

/** Rates are fractions: 0.24 for 24 %. */
export const autoLoans = {
  getApplyLink: detail('redirect_link'),
  getAprMax: scaled(detail('max_apr'), (percent) => percent / 100),
  getAprMin: scaled(detail('min_apr'), (percent) => percent / 100),
  getBottomLine: detail('tagline'),
  getFicoMin: detail('min_fico'),
  getConsBullets: detail('cons_bullets'),
  getImageAltText: detail('image_alt_text'),
  getImageSrc: getImageBySize,
  getIssuerName: ofInstitution(at('name')),
  getLearnMoreLink: detail('qh_review_link'),
  getName: getNameWithFallbacks,
  getProsBullets: detail('pros_bullets'),
  getQualificationsBullets: detail('qualifications_bullets'),
  getStarRating: detail('rating_stars'),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula takes into account factors like maximum rates, variety of loan options, visibility of borrower requirements, accessibility, speed of funding, fees and more.',
  ),
  getSubProductType: ofProduct(detail('type')),
};
