import { type PressSource, type TopBarButtonPress, useScreen, useTopBarButtonPressed } from 'shell/navigation';
import { analytics } from '@/analytics';

/** Hears the top bar's buttons, and makes the pressed one's impression the source of the navigation that follows. */
export const useTopBarButtonPressedWithNSII = (handler: (event: TopBarButtonPress, source: PressSource) => void) => {
  const { topBarButtonIdToImpressionId } = useScreen().payload.passProps;
  useTopBarButtonPressed((event) => {
    const navigationSourceImpressionId = topBarButtonIdToImpressionId?.[event.buttonId];
    analytics.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
    handler(event, { navigationSourceImpressionId });
  });
};
