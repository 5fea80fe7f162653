import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { analytics } from '@/analytics';
import { AnalyticsContext, ImpressionContext, VisibilityContext } from '@/components/contexts';

interface TrackedEvent {
  eventType: string;
  payload: Record<string, unknown>;
}

/** For tests: draws a component as on a screen that the member looks at, and collects what it tells analytics. */
export const renderInScreen = (element: ReactElement) => {
  const events: TrackedEvent[] = [];
  const screenAnalytics = {
    ...analytics,
    pageImpressionConfig: {},
    track: async (eventType: string, payload = {}) => void events.push({ eventType, payload }),
  };
  const screenImpression = { impressionId: 'impression-of-the-screen' };

  const draw = (isVisible: boolean) => (
    <AnalyticsContext.Provider value={screenAnalytics}>
      <VisibilityContext.Provider value={isVisible}>
        <ImpressionContext.Provider value={screenImpression}>{element}</ImpressionContext.Provider>
      </VisibilityContext.Provider>
    </AnalyticsContext.Provider>
  );
  const result = render(draw(true));

  return {
    ...result,
    events,
    /** Covers the screen, or shows it again. */
    setVisible: (isVisible: boolean) => result.rerender(draw(isVisible)),
  };
};
