/*
 * Builds the analytics payloads for insights: one for a module with its list, one for a single
 * insight in a newer and a legacy shape, and one for navigation. They are pure functions that
 * share small readers for action slug, model ids, chart type and accent, so the same insight is
 * described alike in each. Fields an insight lacks mostly stay undefined, but some get a fixed
 * fallback such as null or an empty string.
 */
import { Metrics } from '@/theme';
import { type AccentThresholds, getAccentColorKey } from './accentColors';
import { getActionData, getActionUrl } from './insightActions';
import type { UserInsight } from './UserInsight';

/** Some queries ask for a few fields only. */
type ReportedInsight = Pick<UserInsight, 'id'> & Partial<Omit<UserInsight, '__typename'>>;

const DEFAULT_SECTION_NAME = 'uia_module';

/**
 * The slug sits on the action itself, whereas `getActionData` returns the `appAction` inside it.
 */
const getActionSlug = ({ actions }: ReportedInsight) => actions?.[0]?.slug;
const getModelExecutionIds = (insight: ReportedInsight) => insight.personalizedRankingScore?.modelExecutionIds ?? [];
/**
 * Null, not undefined, when the insight has no chart or its query didn't ask for one.
 */
const getVisualizationType = (insight: ReportedInsight) =>
  insight.dataVisualization?.dataVisualizationType.toLowerCase() ?? null;
/**
 * Event values use underscores: the theme key "neutral-light" is reported as "neutral_light".
 */
const getReportedAccent = (insight: ReportedInsight, thresholds?: AccentThresholds | null) =>
  getAccentColorKey(insight, thresholds).replace('-', '_');

/**
 * Insights without an action are dropped from `action_slugs`, so its positions need not match
 * those of `insight_slugs`. Model ids are merged without duplicates: lists [a, b] and [b] give [a,
 * b]. The module name goes out as passed, so the caller chooses its case.
 */
export const getUiaModuleImpressionPayload = (
  insights?: readonly ReportedInsight[] | null,
  sectionPosition = 0,
  sectionName?: string | null,
  moduleName?: string,
  displayType?: string,
) => {
  const shown = insights ?? [];
  return {
    section_name: sectionName ?? DEFAULT_SECTION_NAME,
    section_position: sectionPosition,
    additional_attributes: {
      insights_displayed_count: shown.length,
      insight_slugs: shown.map(({ slug }) => slug),
      action_slugs: shown.map(getActionSlug).filter(Boolean),
      module_name: moduleName,
      display_type: displayType,
      model_execution_ids: [...new Set(shown.flatMap(getModelExecutionIds).filter(Boolean))],
    },
  };
};

/**
 * `map` makes a new array before `sort` runs, so the insight's own list of features keeps its
 * order. Seen and interacted counts stay undefined if the insight has no such list. Pass the
 * thresholds the card is coloured with, or the reported accent may differ from the one on screen.
 */
export const getUiaInsightImpressionPayload = (
  insight: ReportedInsight,
  navigationId?: string | null,
  elementPosition?: number,
  sectionPosition?: number,
  thresholds?: AccentThresholds | null,
  moduleName?: string,
  displayType?: string,
  sectionName?: string | null,
) => ({
  navigation_id: navigationId,
  section_name: sectionName ?? DEFAULT_SECTION_NAME,
  section_position: sectionPosition,
  element_position: elementPosition,
  additional_attributes: {
    related_features: (insight.relatedFeatures ?? []).map((feature) => feature.toLowerCase()).sort(),
    sentiment: insight.sentiment,
    urgency: insight.urgency,
    impact: insight.impact,
    accent_color: getReportedAccent(insight, thresholds),
    cta: getActionData(insight)?.text,
    insight_id: insight.id,
    insight_slug: insight.slug,
    action_slug: getActionSlug(insight),
    leads_to_user_action_fulfillment: getActionData(insight)?.leadsToUserActionFulfillment,
    previously_seen_days_count: insight.seenTimes?.length,
    previously_interacted_days_count: insight.interactionTimes?.length,
    data_visualization_type: getVisualizationType(insight),
    min_gain: insight.gain?.minGain,
    max_gain: insight.gain?.maxGain,
    gain_unit: insight.gain?.gainUnit?.toLowerCase() ?? '',
    gain_description: insight.gain?.description,
    module_name: moduleName?.toLowerCase() ?? '',
    display_type: displayType,
    personalized_ranking_score: insight.personalizedRankingScore?.score,
    model_execution_ids: getModelExecutionIds(insight),
  },
});

/**
 * Unlike the newer shape, this one uses camel case at a single level and reports missing seen and
 * interaction times as 0.
 */
export const getUiaInsightImpressionPayloadLegacy = (
  insight: ReportedInsight,
  thresholds?: AccentThresholds | null,
  moduleName?: string,
) => ({
  insightId: insight.id,
  insightSlug: insight.slug,
  actionSlug: getActionSlug(insight),
  sentiment: insight.sentiment,
  accentColor: getReportedAccent(insight, thresholds),
  urgency: insight.urgency,
  impact: insight.impact,
  leadsToUserActionFulfillment: getActionData(insight)?.leadsToUserActionFulfillment,
  seenDaysCount: insight.seenTimes?.length ?? 0,
  interactedDaysCount: insight.interactionTimes?.length ?? 0,
  dataVisualizationType: getVisualizationType(insight),
  moduleName: moduleName?.toLowerCase() ?? '',
  personalizedRankingScore: insight.personalizedRankingScore?.score,
});

/** @public */
export const getUserNavigatedEventPayload = (insight: ReportedInsight, navigationSourceImpressionId?: string) => ({
  navigation_source_impression_id: navigationSourceImpressionId,
  url: getActionUrl(insight),
  viewport_width: Math.round(Metrics.screenWidth),
  viewport_height: Math.round(Metrics.screenHeight),
});
