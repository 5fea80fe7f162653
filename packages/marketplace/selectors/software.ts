import { ofInstitution, ofProduct } from './levels';
import { detail } from './read';

const getIssuerName = ofInstitution(detail('name'));
const getProductReviewLink = ofProduct(detail('review_url'));

/** Here the names are fields, unlike those of all other product types. */
export const software = {
  getImageSrc: ofInstitution(detail('logo_url')),
  getImageAltText: getIssuerName,
  getIssuerName,
  getIssuerReviewLink: ofInstitution(detail('review_url')),
  getLearnMoreLink: getProductReviewLink,
  getProductReviewLink,
  getName: detail('name'),
};
