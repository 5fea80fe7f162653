/*
 * Wraps a screen component in the Apollo client and in the contexts for analytics, automation and
 * visibility. `useIsNavigated` drives visibility: when the screen reaches the top, it first tracks
 * the navigation and only then lets the screen count as visible. `PageImpression` sits inside the
 * visibility context, unless the screen reports its own impressions. That order puts the
 * navigation event ahead of what is reported on becoming visible.
 */
import { ApolloProvider } from '@apollo/client/react/context';
import { type ComponentType, memo, type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';
import { type ScreenComponent, useShownScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AnalyticsContext, AutomationContext, VisibilityContext } from '@/components/contexts';
import { LEGACY_APP_URL_PREFIX } from '@/constants/analytics';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { getApolloClient } from '@/graphql/client';
import { ApplicationStyles, Metrics } from '@/theme';
import { PageImpression } from './PageImpression';

const logger = createNamedLogger('navigation/withScreenContexts');

/** Makes a component a screen of the app: with data, analytics, and the contexts that all components read. */
export const withScreenContexts = (screen: ScreenComponent) => {
  const Screen = screen as ComponentType<object>;
  // The client is fetched on render, not when the screen is wrapped, so screens can be registered
  // before it is needed.
  return memo((props: object) => (
    <ApolloProvider client={getApolloClient()}>
      <ScreenContexts>
        <Screen {...props} />
      </ScreenContexts>
    </ApolloProvider>
  ));
};

const ScreenNode = configureAutomationTaxonomyNode()(View);

function ScreenContexts({ children }: { children: ReactNode }) {
  const { componentName, payload } = useShownScreen();
  const { pageImpressionConfig, useLegacyAutomation = false } = payload;
  const isVisible = useIsNavigated();
  // Memoized, since a new object on each render would make all readers of the context render
  // again. Without a config, readers get an empty object.
  const screenAnalytics = useMemo(
    () => ({ ...analytics, pageImpressionConfig: { ...pageImpressionConfig } }),
    [pageImpressionConfig],
  );
  const automation = useMemo(() => ({ useLegacyAutomation }), [useLegacyAutomation]);

  const content = (
    <AutomationContext.Provider value={automation}>
      <ScreenNode automationNodeName={componentName} testID={componentName} style={ApplicationStyles.standardScreen}>
        {children}
      </ScreenNode>
    </AutomationContext.Provider>
  );
  return (
    <AnalyticsContext.Provider value={screenAnalytics}>
      <VisibilityContext.Provider value={isVisible}>
        {pageImpressionConfig?.manualPageImpressions === true ? content : <PageImpression>{content}</PageImpression>}
      </VisibilityContext.Provider>
    </AnalyticsContext.Provider>
  );
}

/**
 * Tells analytics each time the screen comes to the top, and answers true from then on until it leaves the top:
 * what the member sees on it belongs to this navigation.
 */
const useIsNavigated = () => {
  const { isTopmostScreen, payload } = useShownScreen();
  const [isNavigated, setNavigated] = useState(false);

  // As an effect event it reads the latest payload without being a dependency. New pass props,
  // such as the ids of top bar buttons, therefore don't count as another navigation.
  const trackNavigation = useEffectEvent(async () => {
    const { routeOverride, navigationSourceImpressionId, navigationSourceTrackingCode } = payload.passProps;
    const route = routeOverride || payload.route;
    // Both sources are set before `track` is called, so that they are pending when the navigation
    // is reported.
    if (navigationSourceImpressionId) analytics.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
    if (navigationSourceTrackingCode) analytics.setPendingNavigationSourceTrackingCode(navigationSourceTrackingCode);
    await analytics.track('user_navigated', {
      url: `${QH_APP_URL_PREFIX}/${route}`,
      native_legacy_url: LEGACY_APP_URL_PREFIX + route,
      viewport_width: Math.round(Metrics.screenWidth),
      viewport_height: Math.round(Metrics.screenHeight),
    });
    // Apollo tells a list in its next turn what was removed on the screen that has just closed.
    await new Promise((resolve) => setTimeout(resolve));
  });

  useEffect(() => {
    if (!isTopmostScreen) return;
    // Belongs to one visit. If the screen is covered while tracking still waits, the late result
    // is dropped and can't mark the screen as visible. If tracking fails, the error is logged and
    // this visit stays out of view.
    let isCurrent = true;
    trackNavigation().then(
      () => isCurrent && setNavigated(true),
      (error) => logger.error('the navigation was not tracked', error),
    );
    return () => {
      isCurrent = false;
      setNavigated(false);
    };
  }, [isTopmostScreen]);

  // When the screen loses the top, the state is still true until the cleanup has run. The check of
  // `isTopmostScreen` makes the answer false in that very render.
  return isTopmostScreen && isNavigated;
};
