import { analytics } from './analytics';
import type { Interaction } from './eventFields';

/** A press that selects something, unless the fields say otherwise. */
export const trackInteraction = (fields: Partial<Interaction> = {}) => {
  analytics.track('element_interacted', { action: 'select', interaction_type: 'press', ...fields });
};
