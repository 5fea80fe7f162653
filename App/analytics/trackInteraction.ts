import { analytics } from './analytics';

interface Interaction {
  /** What the member touched; the id of its impression says the same. */
  entity_name?: string;
  impression_id?: string;
  action?: 'select' | 'open' | 'close' | 'expand' | 'collapse' | 'toggle' | 'navigate' | 'browse';
  interaction_type?: 'press' | 'swipe';
}

/** A press that selects something, unless the fields say otherwise. */
export const trackInteraction = (fields: Interaction = {}) => {
  analytics.track('element_interacted', { action: 'select', interaction_type: 'press', ...fields });
};
