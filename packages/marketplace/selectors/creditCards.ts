/*
 * Builds the table through which credit cards are read, largely by passing on selectors of
 * `creditCardDetails`. Some get another name on the way, such as `getRating`, which becomes
 * `getStarRating`, so that generic.ts finds them under the name other product types use. Further
 * entries read the entity's details and derived details directly. Only the picture, its dimensions
 * and the path to the card's page are worked out here.
 */
import { IMAGE_PLACEHOLDERS, STATUSES } from '../entityConstants';
import { creditCardDetails } from './creditCardDetails';
import { getImageBySize, getNameWithFallbacks } from './fallbacks';
import { at, derived, detail, type Entity, ratingTooltip } from './read';

/**
 * The placeholder depends on the status alone: a missing entity or a card that is not active gets
 * it. An active card without a picture gets the empty result of `getImageBySize` instead.
 */
const getImageSrc = (entity: Entity, size?: string) =>
  entity?.status === STATUSES.ACTIVE ? getImageBySize(entity, size) : IMAGE_PLACEHOLDERS.credit_cards;

/** From a name like "card_120x76_L.png", whose first number counts as the height. */
const getImageDimensions = (entity: Entity, size?: string) => {
  // For "card_120x76_L.png" the groups are "120" and "76", so the height is 120 and the width 76.
  // The `_M` or `_L` is optional, but the extension must end the text, so an address with a query
  // after it does not match. Without a match the empty array leaves both numbers undefined.
  const [, height, width] = /_(\d+)x(\d+)(?:_[ML])?\.\w{3,4}$/.exec(String(getImageBySize(entity, size))) ?? [];
  // Both groups match together or not at all, so testing one is enough. They are still text here,
  // which lets even "0" pass as found.
  return height ? { height: Number(height), width: Number(width) } : {};
};

/** A path on our site. */
const getLearnMoreLink = (entity: Entity) => {
  // Without this check a card that has no slug would get a path ending in "undefined".
  const slug = creditCardDetails.getSlug(entity);
  return slug ? `/card-details/card-name/${slug}` : undefined;
};

/** What is asked of a credit card by those who know no product types. */
export const creditCards = {
  getName: getNameWithFallbacks,
  getAPRIntroMessageList: creditCardDetails.getAPRIntroMessageList,
  getAnnualFee: creditCardDetails.getAnnualFee,
  getAnnualFeeDetails: creditCardDetails.getAnnualFeeDetails,
  getAnnualFeeFirstYear: creditCardDetails.getAnnualFeeFirstYear,
  getApprovalOdds: derived('approval_likelihood'),
  getBalanceTransferFee: creditCardDetails.getBalanceTransferFee,
  getBalanceTransferFeeDescription: creditCardDetails.getBalanceTransferFeeDescription,
  getCompareCategories: detail('compare_categories', []),
  getConsBullets: creditCardDetails.getConsBullets,
  getDisableEditorialApplyLinkFlag: detail('is_editorial_apply_link_disabled', false),
  getImageSrc,
  getLearnMoreLink,
  getImageAltText: creditCardDetails.getImageAltText,
  getIssuerName: creditCardDetails.getIssuerName,
  getLegacyId: creditCardDetails.getLegacyId,
  getMarketingBullets: creditCardDetails.getMarketingBullets,
  getMaximumAPR: creditCardDetails.getMaximumAPR,
  getMaximumFICO: creditCardDetails.getMaximumFICO,
  getMinimumAPR: creditCardDetails.getMinimumAPR,
  getMinimumDeposit: creditCardDetails.getMinimumDeposit,
  getMinimumDepositDescription: creditCardDetails.getMinimumDepositDescription,
  getMinimumFICO: creditCardDetails.getMinimumFICO,
  getOngoingAPR: creditCardDetails.getOngoingAPR,
  getPayPerCall: creditCardDetails.getPayPerCall,
  getPrequalLink: creditCardDetails.getPrequalLink,
  getPrequalLinkText: creditCardDetails.getPrequalLinkText,
  getProsBullets: creditCardDetails.getProsBullets,
  getRewardRateDetails: creditCardDetails.getRewardsRateDetails,
  getRewardRateNotes: creditCardDetails.getRewardsRateNotes,
  getRewardType: detail('reward_type'),
  getRewardRateType: at('details.reward_rate.type'),
  getSignUpBonus: detail('sign_up_bonus'),
  getSignUpBonusType: detail('sign_up_bonus_type'),
  getSignUpBonusDetails: creditCardDetails.getSignUpBonusDetails,
  getSignUpBonusDetailsAnnotation: creditCardDetails.getSignUpBonusDetailsAnnotation,
  getSlug: creditCardDetails.getSlug,
  getStarRating: creditCardDetails.getRating,
  getStarRatingTooltip: ratingTooltip(
    "The scoring formula takes into account the type of card being reviewed (such as cash back, travel or balance transfer) and the card's rates, fees, rewards and other features.",
  ),
  getTermsAndFeesLink: creditCardDetails.getTermsAndFeesLink,
  getImageDimensions,
  getBonusCashOfferValue: derived('net_rewards'),
  getBonusCashOfferType: at('derived_details.net_rewards.type', ''),
  getBalanceTransferIntroTime: detail('balance_transfer_intro_time'),
  getPurchaseIntroTime: detail('purchase_intro_time'),
  getBalanceTransferIntroApr: detail('balance_transfer_intro_apr'),
  getRewardCentsPerUnitValue: derived('reward_cents_per_unit'),
  getReviewLink: detail('review_link'),
  getMatchScore: derived('match_score', null),
};
