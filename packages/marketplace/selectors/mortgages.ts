/*
 * Reads mortgage lenders whose facts may sit in several places, by listing the places for each
 * fact in order of preference. `firstFilled` passes over empty values, while `firstPresent` serves
 * flags such as `is_monetizing`, where a stored false must stand. Both run every source before
 * they choose, so each source has to cope with an entity of the other shape. The helpers build
 * sources for the harder cases: embedded reviews, dictionaries by loan type and redirect paths.
 */
import { readPath } from '@/boot/readPath';
import { ofInstitution, ofProduct } from './levels';
import { at, decimal, derived, detail, firstFilled, firstPresent, ratingTooltip, type Selector } from './read';

const getIssuerName = firstFilled(ofInstitution(detail('display_name')), at('marketplace_lender_data.display_name'));
const getMinDownPaymentDictionary = at('qh_lender_data.min_down_payment');
/**
 * An empty dictionary object still counts as filled, so derived scores that exist without entries
 * keep the old record's scores from being used.
 */
const getMinCreditScoreDictionary = firstFilled(
  ofProduct(at('__client_derived_details.min_credit_scores')),
  at('qh_lender_data.min_credit_score'),
);

const getRedirectPath: Selector = (entity) => {
  const uuid = readPath(entity, 'marketplace_lender_data.uuid');
  // An empty uuid is returned as it is instead of becoming a path, so `getApplyLink` can move on
  // to the stored address.
  return uuid && `/redirect/${uuid}`;
};

/** A field of the review that the old record names and embeds. */
const inReview =
  (path: string): Selector =>
  (entity) => {
    const review = readPath(entity, 'qh_lender_data.review');
    // The review names a type and an id. With type "article" and id 7, the list under
    // `_embedded.qh:article` is searched for the record whose id is 7. The ids are compared
    // strictly, so the text "7" would not match the number.
    const embedded = readPath(entity, `_embedded.qh:${readPath(review, 'type')}`);
    if (!Array.isArray(embedded)) return undefined;
    return readPath(
      embedded.find((record) => readPath(record, 'id') === readPath(review, 'id')),
      path,
    );
  };

/**
 * A text "0" counts as filled and is parsed to 0. That is why `getStarRating` turns a falsy result
 * into undefined: a lender without a real rating then shows none.
 */
const getLegacyRating = decimal(
  firstFilled(at('qh_lender_data.rating'), inReview('qh_schema.data.rating'), inReview('qh_review_data.rating')),
);

/** A dictionary has an entry for each loan type; its `text` names the one to show. */
const shownEntry =
  (getDictionary: Selector): Selector =>
  (entity) => {
    const dictionary = getDictionary(entity);
    // The order is the preference: the type named by `text`, then conventional, va and fha. With
    // `text` "va", va 620 and conventional 640 the result is 620; without `text` it is 640.
    const entries = [String(readPath(dictionary, 'text')), 'conventional', 'va', 'fha'].map((type) =>
      readPath(dictionary, type),
    );
    // When no entry is filled, the fha entry is returned as it stands, be it 0, null or undefined.
    return entries.find(Boolean) ?? entries.at(-1);
  };

/**
 * The tooltip lies in the same dictionary as the entries, so one getter can serve both this and
 * `shownEntry`.
 */
const tooltipOf =
  (getDictionary: Selector): Selector =>
  (entity) =>
    readPath(getDictionary(entity), 'tooltip');

/** A lender is a marketplace entity or an old record of the content service: the marketplace’s field goes first. */
export const mortgages = {
  getApplyDisclaimerText: at('qh_lender_data.apply_disclaimer_text'),
  getApplyText: at('qh_lender_data.apply_text'),
  getFeaturedLoanAttributes: ofInstitution(detail('featured_loan_attributes')),
  getLoanProducts: at('qh_lender_data.loan_products'),
  getLoanTypes: at('qh_lender_data.loan_types'),
  getMinDownPaymentDictionary,
  getApplyLink: firstFilled(derived('apply_link'), getRedirectPath, at('qh_lender_data.apply_url')),
  getBottomLine: firstFilled(detail('tagline'), at('qh_lender_data.why_we_like_it')),
  getConsBullets: firstFilled(detail('cons_bullets'), at('qh_lender_data.cons')),
  getDrivers: firstFilled(detail('drivers'), at('qh_lender_data.widget_attributes')),
  getImageAltText: firstFilled(ofInstitution(detail('display_name')), at('featured_media.alt_text')),
  getImageSrc: firstFilled(ofInstitution(detail('image_source')), at('marketplace_lender_data.logo')),
  getIsMonetizing: firstPresent(detail('is_monetizing'), at('marketplace_lender_data.is_monetizing')),
  getIsRatesEnabled: firstPresent(
    ofInstitution(detail('is_rates_enabled')),
    at('qh_lender_data.personalized_rates_enabled'),
  ),
  getIssuerName,
  getLearnMoreLink: firstFilled(detail('review_link'), at('qh_lender_data.review_url'), inReview('link')),
  getLoanType: detail('loan_type'),
  getMaxLtvText: firstPresent(detail('max_ltv'), at('qh_lender_data.max_ltv.text')),
  getMinCreditScore: firstFilled(detail('min_credit_score'), shownEntry(getMinCreditScoreDictionary)),
  getMinCreditScoreTooltip: detail('min_credit_score_tooltip'),
  getMinCreditScoreDictionary,
  getMinCreditScoreTypesForTooltip: firstFilled(
    ofProduct(at('__client_derived_details.featured_loan_types')),
    tooltipOf(getMinCreditScoreDictionary),
  ),
  getMinDownPayment: firstFilled(detail('min_down_payment'), shownEntry(getMinDownPaymentDictionary)),
  getMinDownPaymentTooltip: firstFilled(detail('min_down_payment_tooltip'), tooltipOf(getMinDownPaymentDictionary)),
  getLenderId: firstFilled(ofProduct(detail('lender_id')), at('marketplace_lender_data.lender_id')),
  getMortechId: ofInstitution(detail('mortech_id')),
  getName: getIssuerName,
  getNmlsId: firstFilled(ofInstitution(detail('nmls_id')), at('marketplace_lender_data.nmls_id')),
  getNationalOrRegional: firstFilled(detail('coverage_area'), at('qh_lender_data.national_regional.text')),
  getProsBullets: firstFilled(detail('pros_bullets'), at('qh_lender_data.pros')),
  getSlug: firstFilled(ofInstitution(at('external_id')), at('slug')),
  getStarRating: firstFilled(detail('rating_stars'), (entity) => getLegacyRating(entity) || undefined),
  getStarRatingTooltip: ratingTooltip(
    'The scoring formula takes into account loan types and loan products offered, online conveniences, online mortgage rate information, and the rate spread and origination fee lenders reported in the latest available HMDA data.',
  ),
};
