/*
 * Narrows a list of insights in three steps: the relevance rules choose and order them, quotas per
 * text pattern thin them out, and an overall limit cuts the end off. The sequence matters, since
 * both later steps favour whatever the rules put first. Without a configuration everything passes,
 * and without rules the list keeps its order.
 */
import { createNamedLogger } from '@/boot/logging';
import { readPath, readText } from '@/boot/readPath';
import { getIndexedActualsObject } from './getIndexedActualsObject';
import type { InsightRelevanceConfig, RelevanceRule } from './insightConfiguration';
import type { UserInsight } from './UserInsight';

const logger = createNamedLogger('selectRelevantInsights');

/** What a module shows of the server's insights: by the order of the rules, and within a rule as the server ranks. */
export const selectRelevantInsights = <Insight extends UserInsight>(
  insights: readonly Insight[] | null | undefined,
  config?: InsightRelevanceConfig,
): readonly Insight[] => {
  const all = insights ?? [];
  if (!config) return all;
  const selected = limitInsights(getRelevantInsights(all, config), config.limits);
  // A limit of 0 or less means no limit, not an empty list.
  return config.limit && config.limit > 0 ? selected.slice(0, config.limit) : selected;
};

const getRelevantInsights = <Insight extends UserInsight>(
  insights: readonly Insight[],
  { relevance, scoring }: InsightRelevanceConfig,
) => {
  if (!relevance?.length) return insights;
  const actuals = insights.map((insight, index) => getIndexedActualsObject(insight, index, scoring));
  // Each rule adds its matches in turn, and the set keeps an insight at its first place. So a rule
  // for red warnings followed by an empty rule moves these to the front and repeats none.
  return [...new Set(relevance.flatMap((rule) => insights.filter((_, index) => passes(actuals[index], rule))))];
};

const passes = (actuals: unknown, { maximums, minimums }: RelevanceRule) =>
  keepsBounds(actuals, maximums, (value, bound) => value <= bound) &&
  keepsBounds(actuals, minimums, (value, bound) => value >= bound);

const keepsBounds = (
  actuals: unknown,
  bounds: Record<string, number> | undefined,
  compare: (value: number, bound: number) => boolean,
) =>
  Object.entries(bounds ?? {}).every(([path, bound]) => {
    const value = readPath(actuals, path);
    // The null check has to come first: `Number(null)` is 0 and would pass a minimum of 0.
    return value != null && compare(Number(value), bound);
  });

const limitInsights = <Insight>(insights: readonly Insight[], config: InsightRelevanceConfig['limits']) => {
  const { fieldPath, limits } = config ?? {};
  if (!fieldPath || !limits) return insights;
  // Built anew on every call, because the filter below counts `room` down.
  const quotas = Object.entries(limits).map(([source, room]) => ({ pattern: getPattern(source), room }));
  return insights.filter((insight) => {
    const text = readText(insight, fieldPath);
    const matching = text ? quotas.filter(({ pattern }) => pattern?.test(text)) : [];
    const hasRoom = matching.every(({ room }) => room > 0);
    // Each matching quota is charged, even if another one has just ruled the insight out.
    for (const quota of matching) quota.room -= 1;
    return hasRoom;
  });
};

const patterns = new Map<string, RegExp | null>();

/** A pattern that can't be read matches nothing, and is logged once. */
const getPattern = (source: string) => {
  // `has` and not the value decides, because an unreadable pattern is stored as null and mustn't
  // be compiled and logged again.
  if (patterns.has(source)) return patterns.get(source);
  try {
    patterns.set(source, new RegExp(source));
  } catch (error) {
    patterns.set(source, null);
    logger.error(`Unreadable insight pattern ${source}`, error);
  }
  return patterns.get(source);
};
