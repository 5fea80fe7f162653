import { useSelector } from 'react-redux';
import { useOnce } from '@/components/hooks';
import { INITIAL_NUM_USER_INSIGHTS_TO_DISPLAY } from '@/constants/app';
import {
  type InsightModuleKey,
  makeGetInsightRelevanceConfig,
  makeGetModuleConfiguration,
} from './insightConfiguration';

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
