import { useSelector } from 'react-redux';
import { useOnce } from '@/components/hooks';
import {
  type InsightModuleKey,
  makeGetInsightRelevanceConfig,
  makeGetModuleConfiguration,
} from './insightConfiguration';

/** Until the member expands the section. @public */
export const INITIAL_NUM_USER_INSIGHTS_TO_DISPLAY = 2;

/** @public */
export const INELIGIBLE_INSIGHT_SLUGS = {
  WDMSC_DATA_VIZ: 'VazuvuRazezav.ScoreExplainer.member_home_data_viz',
  CB_DATA_VIZ: 'VazuvuRazezav.ScoreBooster.member_home_data_viz',
} as const;

/** How a module selects its insights and how many it shows at first. While the flag is off nothing is left out. */
export const useInsightConfig = (moduleKey: InsightModuleKey) => {
  const { getModuleConfig, getRelevanceConfig } = useOnce(() => ({
    getModuleConfig: makeGetModuleConfiguration(),
    getRelevanceConfig: makeGetInsightRelevanceConfig(),
  }));
  const moduleConfig = useSelector((state) => getModuleConfig(state, moduleKey));
  return {
    relevanceConfig: useSelector((state) => getRelevanceConfig(state, moduleKey)),
    /** For `UserInsightsCollapsibleSection`. */
    collapsing: {
      numberWhenCollapsed: moduleConfig?.numberDisplayedWhenCollapsed ?? INITIAL_NUM_USER_INSIGHTS_TO_DISPLAY,
      isCollapsible: moduleConfig?.allowCollapse === true,
    },
  };
};
