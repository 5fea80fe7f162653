/*
 * Wraps an element in the contexts of a screen, with an analytics object whose `track` writes to a
 * local list. The caller gets the usual render result, that list, and a switch for visibility that
 * draws the same tree again.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { analytics } from '@/analytics';
import { AnalyticsContext, ImpressionContext, ScreenIdsContext, VisibilityContext } from '@/components/contexts';

interface TrackedEvent {
  eventType: string;
  payload: Record<string, unknown>;
}

const IDS = { containerId: 'container-1', screenId: 'screen-1', componentName: 'TestScreen' };

/** For tests: draws a component as on a screen that the member looks at, and collects what it tells analytics. */
export const renderInScreen = (element: ReactElement) => {
  const events: TrackedEvent[] = [];
  const screenAnalytics = {
    ...analytics,
    pageImpressionConfig: {},
    // Overrides the real `track` copied in above, so these events go no further than the list.
    track: async (eventType: string, payload = {}) => void events.push({ eventType, payload }),
  };
  const screenImpression = { impressionId: 'impression-of-the-screen' };

  // Only the visibility differs between draws. The tree keeps its shape, so the component keeps
  // its state when the screen is covered and shown again.
  const draw = (isVisible: boolean) => (
    <ScreenIdsContext.Provider value={IDS}>
      <AnalyticsContext.Provider value={screenAnalytics}>
        <VisibilityContext.Provider value={isVisible}>
          <ImpressionContext.Provider value={screenImpression}>{element}</ImpressionContext.Provider>
        </VisibilityContext.Provider>
      </AnalyticsContext.Provider>
    </ScreenIdsContext.Provider>
  );
  const result = render(draw(true));

  return {
    ...result,
    events,
    /** Covers the screen, or shows it again. */
    setVisible: (isVisible: boolean) => result.rerender(draw(isVisible)),
  };
};
