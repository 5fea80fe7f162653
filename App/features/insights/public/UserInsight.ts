import type {
  UserInsightDataVisualizationFieldsFragment,
  UserInsightFieldsFragment,
} from '@/graphql/generated/operations';

export type InsightDataVisualization = NonNullable<UserInsightDataVisualizationFieldsFragment['dataVisualization']>;

/** As the queries bring it; not all of them ask for the chart. The marks "seen" and "pressed" need its `__typename`. */
export type UserInsight = UserInsightFieldsFragment & { dataVisualization?: InsightDataVisualization | null };

/** The server's model that ranks the insights of the home tab. @public */
export const UIA_RANKING_MODEL_NAME = 'model_a';
