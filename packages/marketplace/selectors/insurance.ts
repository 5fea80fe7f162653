import { getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, detail, ratingTooltip } from './read';

/** Policies of every kind; the picture is the insurer’s logo. */
export const insurance = {
  getName: getNameWithFallbacks,
  getImageAltText: getNameWithFallbacks,
  getImageSrc: ofInstitution(detail('logo_url')),
  getIssuerName: ofInstitution(at('name')),
  getLearnMoreLink: ofProduct(detail('qh_review_url')),
  getStarRating: ofProduct(detail('qh_rating')),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula takes into account consumer complaint and customer satisfaction data.',
  ),
  getSubProductType: ofProduct(detail('category')),
};
