import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';
import type { ScreenConfigRecord } from 'shell/navigation';
import type { analytics } from '@/analytics';

/**
 * What a screen passes down its view tree. `withScreenContexts` gives every screen the first values; components
 * narrow them for what they hold. Outside a screen all are undefined.
 */

/** The first has all of the screen: how it was shown, and whether it is on top. The second only says which one it is. */
export { NavigationContext, ScreenIdsContext } from 'shell/navigation';

/** The app's analytics, with what the screen's config says about its page impression. */
export type ScreenAnalytics = typeof analytics & {
  pageImpressionConfig: NonNullable<ScreenConfigRecord['pageImpressionConfig']>;
  /** Inside a list in sections: where this part stands. */
  sectionIndex?: number;
  itemIndex?: number;
};
export const AnalyticsContext = createContext<ScreenAnalytics | undefined>(undefined);

/** Is this part of the screen in view? Whoever narrows it reads the value around it first. */
export const VisibilityContext = createContext<boolean | undefined>(undefined);

/** The impression that this part belongs to. It has no id before the member first saw it. */
export const ImpressionContext = createContext<{ impressionId?: string } | undefined>(undefined);

export const AutomationContext = createContext<{ useLegacyAutomation?: boolean; disableLabels?: boolean } | undefined>(
  undefined,
);

/** What a scroll container shows of its content, in points. Empty until it has been laid out. */
export interface ScrollDetails {
  /** The container's own frame. */
  scrollViewLayout?: { x: number; y: number; width: number; height: number };
  contentOffset?: { x: number; y: number };
}
interface ScrollContainers {
  horizontalScrollDetails?: ScrollDetails;
  verticalScrollDetails?: ScrollDetails;
  /** Lies where the content of the nearest container begins. */
  contentOrigin?: RefObject<View | null>;
}
export const ScrollDetailsContext = createContext<ScrollContainers | undefined>(undefined);
