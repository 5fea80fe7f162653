import {
  UserInsightDataVisualizationTypeEnum,
  UserInsightEligibleModulesEnum,
  UserInsightSentimentEnum,
} from '@/graphql/generated/schema';
import { event, optional, required } from '../defineEvent';
import { inLowerCase } from '../inLowerCase';

const insight = {
  insightId: required('string'),
  insightSlug: optional('string'),
  actionSlug: optional('string'),
  sentiment: optional(UserInsightSentimentEnum),
  urgency: optional('number'),
  impact: optional('number'),
  accentColor: optional(['green', 'neutral_light', 'yellow', 'red']),
  /** The card's button leads to where the member can do what it advises. */
  leadsToUserActionFulfillment: optional('boolean'),
  /** On how many days the member saw or used this insight before. */
  seenDaysCount: required('number'),
  interactedDaysCount: required('number'),
  dataVisualizationType: optional(inLowerCase(UserInsightDataVisualizationTypeEnum)),
  moduleName: optional(inLowerCase(UserInsightEligibleModulesEnum)),
  /** From 0 to 1: how well it suits this member. */
  personalizedRankingScore: optional('number'),
};

/** Insights: what we found in the member's data. */
export const UIA = {
  VIEWED_INSIGHT_CARD: event('Saw an insight', insight),
  PRESSED_INSIGHT_CARD: event('Pressed an insight', insight),
};
