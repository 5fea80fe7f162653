import { useMemo } from 'react';
import type { ScreenOptions } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { useOnVisible } from '@/components/hooks';
import { Buttons } from '@/navigation/buttons';
import { getIsAnyUnread } from './getIsAnyUnread';
import type { InsightRelevanceConfig } from './insightConfiguration';
import { selectRelevantInsights } from './selectRelevantInsights';
import { useLazyGetUserInsightsLocalState } from './useLazyGetUserInsightsLocalState';

/** Adds the bell to a screen's top bar, with a badge while a relevant insight has never been seen. */
export const useGetTopBarWithNotifications = (
  relevanceConfig: InsightRelevanceConfig | undefined,
  baseScreenConfig: ScreenOptions,
) => {
  const [getUserInsights, { userInsights }] = useLazyGetUserInsightsLocalState();
  // Marking an insight as seen tells no watcher.
  useOnVisible(() => getUserInsights(), { skipFirst: true });

  const screenConfig = useMemo((): ScreenOptions => {
    const hasUnread = getIsAnyUnread(selectRelevantInsights(userInsights, relevanceConfig));
    const bell = hasUnread ? Buttons.notificationsButtonBadged : Buttons.notificationsButton;
    return {
      ...baseScreenConfig,
      topBar: { ...baseScreenConfig.topBar, [isAndroid ? 'leftButton' : 'rightButton']: bell },
    };
  }, [userInsights, relevanceConfig, baseScreenConfig]);

  return [getUserInsights, { screenConfig }] as const;
};
