import { analytics } from '@/analytics';

/** `element` names what was pressed, or the impression in which it stands. */
export const trackPress = (element: { entity_name: string } | { impression_id: string | undefined }) =>
  analytics.track('element_interacted', { ...element, action: 'select', interaction_type: 'press' });
