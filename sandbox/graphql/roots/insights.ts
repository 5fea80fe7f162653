/*
 * Answers the queries for a member's insights and feed cards, both narrowed by one rule: a list
 * from the query lets a row through when the two share at least one entry.
 */
import { feedCardsOf } from '../../members/feedCards';
import { insightsOf, type ShownInsight } from '../../members/insights';
import type { Member } from '../../members/member';

interface Filter {
  eligibleModules?: string[] | null;
  ineligibleInsightSlugs?: string[] | null;
  relatedFeatures?: string[] | null;
}

/** An empty list asks for nothing special. */
const matches = (wanted: string[] | null | undefined, own: string[]) =>
  !wanted?.length || wanted.some((one) => own.includes(one));

/**
 * All three tests must hold. The slug list works the other way round: a slug on it shuts the
 * insight out, and without a list the negated undefined is true.
 */
const fits = (insight: ShownInsight, filter: Filter | null | undefined) =>
  matches(filter?.eligibleModules, insight.eligibleModules) &&
  matches(filter?.relatedFeatures, insight.relatedFeatures) &&
  !filter?.ineligibleInsightSlugs?.includes(insight.slug);

export const insightRoots = {
  userInsights: (
    { filter, effectiveDate }: { filter?: Filter | null; effectiveDate?: string | null },
    member: Member,
  ) => ({ userInsights: insightsOf(member, effectiveDate ?? undefined).filter((insight) => fits(insight, filter)) }),
  nonInsightFeedCards: ({ onlyTemplates }: { onlyTemplates?: string[] | null }, member: Member) =>
    feedCardsOf(member).filter(({ cardTemplate }) => matches(onlyTemplates, [cardTemplate.renderId])),
};
