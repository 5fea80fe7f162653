/*
 * Wraps the content of one segment in contexts derived from the screen's, so that what is inside
 * sees its own segment key, analytics config, visibility and automation settings. An unselected
 * segment stays mounted and keeps its state, but is made inert and lies beneath the selected one.
 * The derived values are memoized, because a new object would render every consumer of the context
 * again.
 */
import { type ComponentType, isValidElement, memo, type ReactElement, useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { INERT } from 'shell/hidden';
import { mergeDeep } from '@/boot/mergeDeep';
import { snakeCase } from '@/formatters/letterCase';
import { PageImpression } from '@/navigation/PageImpression';
import { DesignTokens } from '@/theme';
import { useAutomationLabel } from '../automation';
import {
  AnalyticsContext,
  AutomationContext,
  NavigationContext,
  type ScreenAnalytics,
  VisibilityContext,
} from '../contexts';

export interface SegmentConfig {
  /** Unique in its view. Selects the segment, and names it in analytics. */
  segmentKey: string;
  /** On its tab. */
  segmentTitle: string;
  /**
   * A component has to keep its identity between renders. A function written inline in a parent
   * that renders again is a new type to React, which would mount the content afresh and lose its
   * state.
   */
  SegmentComponent: ReactElement | ComponentType;
  /** With it the segment reports a page impression of its own each time the member comes to it. */
  pageImpressionConfig?: ScreenAnalytics['pageImpressionConfig'];
  /**
   * Called by `SegmentedView`, also when the screen itself comes back into view with this segment
   * selected, but not for the segment in view at the first render.
   */
  onBecameVisible?: () => void;
  showNewBadge?: boolean;
}

interface Props {
  segmentConfig: SegmentConfig;
  isSelected: boolean;
}

/** A screen in the screen: what is inside is in view only while the segment is selected. */
export const Segment = memo(function Segment({ segmentConfig, isSelected }: Props) {
  const { segmentKey, SegmentComponent, pageImpressionConfig } = segmentConfig;
  // Both must hold: a selected segment in a hidden screen is not visible, and a context value
  // other than `true` counts as hidden.
  const isVisible = useContext(VisibilityContext) === true && isSelected;
  const label = useAutomationLabel(`segment-${segmentKey}`);

  const screen = useContext(NavigationContext);
  const navigation = useMemo(() => screen && { ...screen, segmentKey }, [screen, segmentKey]);
  const screenAnalytics = useContext(AnalyticsContext);
  const analytics = useMemo(
    () =>
      screenAnalytics && {
        ...screenAnalytics,
        pageImpressionConfig: mergeDeep({ ...screenAnalytics.pageImpressionConfig }, pageImpressionConfig),
      },
    [screenAnalytics, pageImpressionConfig],
  );
  const screenAutomation = useContext(AutomationContext);
  const automation = useMemo(
    () => ({ ...screenAutomation, disableLabels: !isSelected }),
    [screenAutomation, isSelected],
  );

  const content = isValidElement(SegmentComponent) ? SegmentComponent : <SegmentComponent />;
  // An empty config is enough to report. With `manualPageImpressions` the content has to do it
  // itself, and without a config nothing is reported here.
  const reportsItself = pageImpressionConfig && !pageImpressionConfig.manualPageImpressions;

  return (
    <NavigationContext.Provider value={navigation}>
      <AnalyticsContext.Provider value={analytics}>
        <VisibilityContext.Provider value={isVisible}>
          <AutomationContext.Provider value={automation}>
            <View {...(isSelected ? label : INERT)} style={[styles.segment, isSelected && styles.selected]}>
              {reportsItself ? <PageImpression entityName={snakeCase(segmentKey)}>{content}</PageImpression> : content}
            </View>
          </AutomationContext.Provider>
        </VisibilityContext.Provider>
      </AnalyticsContext.Provider>
    </NavigationContext.Provider>
  );
});

/**
 * All segments fill the same area, so the selected one needs the higher `zIndex` and an opaque
 * background to cover the others.
 */
const styles = StyleSheet.create({
  segment: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: DesignTokens.colors.white },
  selected: { zIndex: 1 },
});
