import { lruMemoize } from 'reselect';
import { readList } from '@/boot/readPath';
import { getFeatureFlagData, getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import type { AccentName, AccentThresholds } from './accentColors';

/** The keys in the data of the flag `UnifiedInsightsAndActions`. */
export const ConfigurationSelect = {
  GLOBAL: 'global',
  DEFAULT: 'default',
  MEMBER_HOME: 'memberHome',
  CREDIT_SCORE: 'creditScore',
  CREDIT_BOOSTER: 'vazuvuRazezav',
  NOTIFICATIONS: 'notifications',
  CASH_FLOW: 'cashFlow',
  NET_WORTH: 'netWorth',
  OPTIMIZE_INSIGHT_SLUGS: 'optimizeInsightSlugs',
} as const;

export type InsightModuleKey = (typeof ConfigurationSelect)[Exclude<
  keyof typeof ConfigurationSelect,
  'GLOBAL' | 'OPTIMIZE_INSIGHT_SLUGS'
>];

export interface InsightScoring {
  accentColorsThresholds?: AccentThresholds | null;
  accentColorsValues?: Partial<Record<AccentName, number>> | null;
}

export interface InsightModuleConfig {
  numberDisplayedWhenCollapsed?: number;
  allowCollapse?: boolean;
}

/** Bounds by path into an insight's actuals. */
export interface RelevanceRule {
  maximums?: Record<string, number>;
  minimums?: Record<string, number>;
}

export interface InsightRelevanceConfig {
  relevance?: RelevanceRule[];
  scoring?: InsightScoring;
  /** How many insights may have a text at `fieldPath` that matches each pattern. */
  limits?: { fieldPath?: string; limits?: Record<string, number> };
  limit?: number;
}

type FlagData = { global?: InsightScoring } & {
  [Key in InsightModuleKey]?: { moduleConfig?: InsightModuleConfig; rankingAndRelevance?: InsightRelevanceConfig };
};

const FLAG = 'UnifiedInsightsAndActions';

const readFlagData = () => (getIsFeatureFlagEnabled(FLAG) ? (getFeatureFlagData(FLAG) as FlagData) : undefined);

/** Insights that only the members of the rewards experiment get: the same list until the flag changes. */
export const getOptimizeInsightCards = () => readList(readFlagData(), 'optimizeInsightSlugs') as string[];

/** The flag lives in the GraphQL cache, not in the store: a selector reads it once per module key, and keeps that. */
const getDataSelector = <Config>(parse: (data: FlagData, moduleKey: InsightModuleKey) => Config) => {
  const read = lruMemoize((moduleKey: InsightModuleKey) => {
    const data = readFlagData();
    return data && parse(data, moduleKey);
  });
  return (_state: unknown, moduleKey: InsightModuleKey) => read(moduleKey);
};

export const makeGetModuleConfiguration = () =>
  getDataSelector(
    (data, moduleKey): InsightModuleConfig => ({ ...data.default?.moduleConfig, ...data[moduleKey]?.moduleConfig }),
  );

export const makeGetInsightRelevanceConfig = () =>
  getDataSelector(
    (data, moduleKey): InsightRelevanceConfig => ({
      scoring: { ...data.global },
      ...data.default?.rankingAndRelevance,
      ...data[moduleKey]?.rankingAndRelevance,
    }),
  );

export const makeGetGlobalInsightConfig = () => {
  const select = getDataSelector((data) => data.global);
  return (state: unknown) => select(state, ConfigurationSelect.DEFAULT);
};
