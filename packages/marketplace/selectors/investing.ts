import { getNameWithFallbacks } from './fallbacks';
import { ofInstitution, ofProduct } from './levels';
import { at, detail, firstFilled, ratingTooltip } from './read';

/** Brokers and advisors. */
export const investing = {
  getBottomLine: detail('tagline'),
  getConsBullets: detail('cons_bullets'),
  getLearnMoreLink: at('product.details.qh_review_url.value'),
  getImageAltText: getNameWithFallbacks,
  getImageSrc: at('product.institution.details.logo_url.value'),
  getIssuerName: ofInstitution(at('name')),
  getName: getNameWithFallbacks,
  getAccountOpenMin: detail('account_open_min'),
  getAdvisorFee: at('product.details.advisor_fee.value'),
  getAdvisorFeePeriod: at('product.details.advisor_fee_period.value'),
  getFlatTradePrice: at('product.details.flat_trade_price.value'),
  getPromotionDescription: detail('promotion_description'),
  getPromotionValue: detail('promotion_value'),
  getProsBullets: detail('pros_bullet'),
  getSlug: firstFilled(at('details.external_id'), detail('wp_review_slug')),
  getStarRating: ofProduct(detail('rating_stars')),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula for online brokers and robo-advisors takes into account over 15 factors, including account fees and minimums, investment choices, customer support and mobile app capabilities.',
  ),
  getSubProductType: ofProduct(detail('type')),
  getTradePriceCaption: at('product.details.trade_price_caption.value'),
};
