/*
 * Renders `WithPageImpression` in a screen whose config has an `entity_name` of its own, and
 * checks which name the reported impression carries.
 */
import { useContext } from 'react';
import type { ScreenContext } from 'shell/navigation';
import { renderInScreen } from '@/testing/renderInScreen';
import { AnalyticsContext, NavigationContext } from '../contexts';
import { AppText } from '../text/AppText';
import { WithPageImpression } from './WithPageImpression';

/** A screen whose config names its content. */
function LinkFailedScreen() {
  const analytics = useContext(AnalyticsContext);
  // `manualPageImpressions` must be true, or the component returns its children without an
  // impression. The two names compete, while `step` has no rival and shows that the other fields
  // of the config still get through.
  const pageImpressionConfig = { manualPageImpressions: true, payloadFields: { entity_name: 'link_failed', step: 2 } };
  const topBar = { rightButtons: [] };
  const screen = { payload: { pageImpressionConfig, topBar, passProps: {} } } as unknown as ScreenContext;
  return (
    <NavigationContext.Provider value={screen}>
      <AnalyticsContext.Provider value={analytics && { ...analytics, pageImpressionConfig }}>
        <WithPageImpression entityName="generic_loadablescreen_loading">
          <AppText>Loading</AppText>
        </WithPageImpression>
      </AnalyticsContext.Provider>
    </NavigationContext.Provider>
  );
}

it('does not pass for the content that the screen still has to show', () => {
  const { events } = renderInScreen(<LinkFailedScreen />);
  // Comparing the whole list also rules out a second impression, such as one named `link_failed`.
  expect(events).toEqual([
    {
      eventType: 'page_impression',
      payload: { entity_name: 'generic_loadablescreen_loading', step: 2, impression_id: expect.any(String) },
    },
  ]);
});
