import { analytics } from '@/analytics';
import { stripCharactersForAnalytics } from '@/formatters';

export const IDENTIFICATION_FORM = 'know_my_wallet_home_tab_card_identification';
export const SEARCH_FORM = 'know_my_wallet_marketplace_tab_card_search';

interface Choice {
  formName: typeof IDENTIFICATION_FORM | typeof SEARCH_FORM;
  name?: string | null;
  offerId?: string;
  institutionId?: string | null;
  productId?: string | null;
  isSelected: boolean;
  /** The card is in the member's wallet already. */
  isHeld: boolean;
}

/** The member has picked a card in one of the wallet's two forms, or put it back. */
export const trackCardChoice = ({ formName, name, offerId, institutionId, productId, isSelected, isHeld }: Choice) =>
  analytics.track('know_my_wallet_card_identification_updated', {
    form_name: formName,
    invalid_field_value: null,
    validation_failure_message: null,
    was_prefilled: false,
    value_s: stripCharactersForAnalytics(name),
    additional_attributes: {
      has_been_identified_before: isHeld,
      marketplace_institution_id: institutionId,
      marketplace_product_id: productId,
      marketplace_offer_id: offerId,
      select_type: isSelected ? 'select' : 'unselect',
    },
  });
