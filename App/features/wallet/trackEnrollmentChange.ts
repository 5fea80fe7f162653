/*
 * Reports to analytics how the member's set of cards changed. The counts before and after decide
 * the kind of change, while the two lists of offers only supply ids.
 */
import { analytics } from '@/analytics';

interface Offer {
  id?: string;
  details?: { legacyId?: number } | null;
}

interface Change {
  /** How many cards the member had, and has now. */
  before: number;
  after: number;
  cardsAdded: number;
  linked: readonly Offer[];
  unlinked: readonly Offer[];
}

/**
 * Equal counts are tested first, so 0 and 0 is neutral, and so is swapping one card for another.
 * After the zero checks, 1 to 3 is an increase and 3 to 1 a decrease.
 */
const getChangeType = (before: number, after: number) => {
  if (before === after) return 'neutral_enrollment';
  if (before === 0) return 'enroll';
  if (after === 0) return 'unenroll';
  return after > before ? 'increase_enrollment' : 'decrease_enrollment';
};

/** The member has changed which cards they hold. */
export const trackEnrollmentChange = ({ before, after, cardsAdded, linked, unlinked }: Change) =>
  analytics.track('pycr_enrollment_changed', {
    feature_name: 'play_your_cards_right',
    enrollment_change_type: getChangeType(before, after),
    additional_attributes: {
      cards_added: cardsAdded,
      debug_legacy_offer_ids_linked: linked.map(({ details }) => details?.legacyId),
      debug_legacy_offer_ids_unlinked: unlinked.map(({ details }) => details?.legacyId),
      marketplace_offer_ids_linked: linked.map(({ id }) => id),
      marketplace_offer_ids_unlinked: unlinked.map(({ id }) => id),
    },
  });
