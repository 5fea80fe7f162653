/*
 * Flattens a nested marketplace entity into one older card record. Most fields are looked up by
 * name through `detail` and `derived`, two closures over the entity, while a few come from the
 * entity itself or from its product's institution. The payload of the search supplies the number
 * of months, which turns reward totals into yearly figures. `toStoredCard` then makes lists of
 * some fields and renames the keys.
 */
import { STATUSES } from '../entityConstants';
import type { MarketplaceEntity } from '../MarketplaceEntity';
import type { OfferPayloadBuilder } from '../payloads/createOfferPayload';
import * as read from '../selectors/read';
import { getBucketFromScore } from './scoreBuckets';

/**
 * Stands in for a missing field only. A field that is present with the value null stays null, so a
 * null `balance_transfer_fee` comes out as null and not as this text.
 */
const NA = 'N/A';

/** A credit card offer in the older, flat shape. Its rewards are those of the months that the search named. */
export const createCard = (entity: MarketplaceEntity | null | undefined, payload: OfferPayloadBuilder) => {
  // Null, undefined and `{}` all end here, so callers must check the result before they use it, as
  // `toStoredCard` does.
  if (!entity || Object.keys(entity).length === 0) return null;
  const detail = (name: string, byDefault?: unknown) => read.detail(name, byDefault)(entity);
  const derived = (name: string, byDefault?: unknown) => read.derived(name, byDefault)(entity);
  // The builder's default of 24 months makes 2 years. The number of months must be above zero,
  // because the yearly figures are divided by this.
  const years = payload.getNumberOfMonths() / 12;
  // A missing or null total counts as 0, and fractions round up: 301 over 2 years is 150.5 and
  // becomes 151. The totals themselves are not rounded, so a yearly figure times the years can
  // exceed its total.
  const annual = (name: string) => Math.ceil(Number(derived(name) ?? 0) / years);

  // The card keeps the entity and the builder's payload themselves, not copies. Setters called on
  // the builder later therefore show in `_originalPayloadJSON`, while the yearly figures keep the
  // months read above.
  return {
    _originalPayloadJSON: payload.getJSON(),
    _originalShape: entity,
    annual_fee: {
      details: detail('annual_fee_details'),
      first_year: detail('annual_fee_first_year'),
      value: detail('annual_fee'),
    },
    apply: { link: derived('apply_link'), pay_per_call: detail('apply_pay_per_call') },
    apr: {
      all: detail('apr_display_list'),
      balance_transfer: {
        fee: detail('balance_transfer_fee', NA),
        intro: detail('balance_transfer_intro_apr', NA),
        intro_months: detail('balance_transfer_intro_time'),
        zero_intro_months: detail('balance_transfer_intro_time', NA),
      },
      billing_cycle_unit: detail('billing_cycle_units'),
      field_label: detail('is_fixed_rate') ? 'APR' : 'APR, Variable',
      intro_message: detail('apr_intro_message_list'),
      ongoing: detail('ongoing_apr'),
      ongoing_annotation: detail('ongoing_apr_annotated'),
      ongoing_unannotated: detail('ongoing_apr_unannotated'),
      purchase: {
        intro: detail('purchase_intro_apr', NA),
        intro_months: detail('purchase_intro_time', NA),
        zero_intro_months: detail('purchase_intro_time', NA),
      },
      terms_and_fees_link: detail('terms_and_fees_link'),
      min: detail('apr_min'),
      max: detail('apr_max'),
      variable: detail('is_fixed_rate') === false ? 'Variable' : '',
    },
    calculated_rewards: {
      annual: annual('net_rewards'),
      fees: { annual: annual('fees'), total: derived('fees') },
      sign_up_bonus: { annual: annual('sign_up_bonus'), total: derived('sign_up_bonus') },
      spending: { annual: annual('spending_rewards'), total: derived('spending_rewards') || 0 },
      time_with_card: years,
      total: derived('net_rewards'),
      true_balance_transfer_cost: derived('true_balance_transfer_cost', NA),
      true_interest_cost: derived('true_interest_cost'),
    },
    card_details: {
      cons_bullets: detail('cons_bullets'),
      marketing_bullets: detail('marketing_bullets'),
      pros_bullets: detail('pros_bullets'),
    },
    card_image: {
      alt_text: detail('image_alt_text'),
      is_portrait: detail('image_is_portrait'),
      source: detail('image_source'),
      source_large: detail('image_source_large'),
      source_medium: detail('image_source_medium'),
    },
    card_name: entity.name,
    card_user: detail('card_user'),
    categories: detail('card_categories'),
    disclaimer_text: detail('disclaimer'),
    display_prequal_link: {
      cta: 'Get Pre-Qualified',
      link: detail('prequal_link'),
      link_text: detail('prequal_link_text'),
    },
    id: detail('legacy_id'),
    is_obsolete: entity.status !== STATUSES.ACTIVE,
    issuer: entity.product?.institution?.name,
    max_fico: getBucketFromScore(detail('max_fico')),
    min_fico: getBucketFromScore(detail('min_fico')),
    obsolete_referral_card_ids: detail('obsolete_referrals'),
    rewards: {
      card_type: detail('reward_type'),
      rate: detail('reward_rate'),
      rate_details: detail('reward_rate_details'),
      rate_notes: detail('reward_rate_notes'),
      sign_up_bonus: detail('sign_up_bonus'),
      sign_up_bonus_details: detail('sign_up_bonus_details'),
      sign_up_bonus_details_annotation: detail('sign_up_bonus_details_annotation'),
      categories: {
        dining: derived('category_dining', 0),
        gas: derived('category_gas', 0),
        groceries: derived('category_grocery_drug', 0),
        office: derived('category_office', 0),
        travel: derived('category_travel', 0),
        other: derived('category_other', 0),
        total: derived('net_rewards', 0),
        spending: derived('spending_rewards', 0),
        bonus: derived('sign_up_bonus', 0),
        annual_fee: detail('annual_fee', 0),
        annual_fee_first_year: detail('annual_fee_first_year', 0),
      },
    },
    slug: detail('slug'),
    minimum_deposit: { value: detail('minimum_deposit'), details: detail('minimum_deposit_description') },
    offerVersionId: entity.version_id,
  };
};

/**
 * Leaves out the null of an empty entity. The type follows the literal above, so a field added
 * there needs no second declaration.
 */
export type LegacyCard = NonNullable<ReturnType<typeof createCard>>;
