/*
 * Reports a press on a named element as an 'element_interacted' analytics event.
 */
import { analytics } from '@/analytics';

export const trackPress = (entityName: string, action: 'select' | 'navigate' | 'close') => {
  analytics.track('element_interacted', { entity_name: entityName, action, interaction_type: 'press' });
};
