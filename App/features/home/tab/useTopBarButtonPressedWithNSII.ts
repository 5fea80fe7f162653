import { type PressSource, type TopBarButtonPress, useTopBarButtonPressed } from 'shell/navigation';
import { analytics } from '@/analytics';

/** Hears the top bar's buttons, and makes the pressed one's impression the source of the navigation that follows. */
export const useTopBarButtonPressedWithNSII = (handler: (event: TopBarButtonPress, source: PressSource) => void) => {
  useTopBarButtonPressed((event, source = {}) => {
    analytics.setPendingNavigationSourceImpressionId(source.navigationSourceImpressionId);
    handler(event, source);
  });
};
