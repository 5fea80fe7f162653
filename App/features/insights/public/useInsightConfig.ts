import { useSelector } from 'react-redux';
import { useOnce } from '@/components/hooks';
import {
  type InsightModuleKey,
  makeGetInsightRelevanceConfig,
  makeGetModuleConfiguration,
} from './insightConfiguration';

/** How a module lays out and selects its insights. Both are undefined while the flag is off. */
export const useInsightConfig = (moduleKey: InsightModuleKey) => {
  const { getModuleConfig, getRelevanceConfig } = useOnce(() => ({
    getModuleConfig: makeGetModuleConfiguration(),
    getRelevanceConfig: makeGetInsightRelevanceConfig(),
  }));
  return {
    moduleConfig: useSelector((state) => getModuleConfig(state, moduleKey)),
    relevanceConfig: useSelector((state) => getRelevanceConfig(state, moduleKey)),
  };
};
