/*
 * Checks, against a test server with fixed answers, which insight comes first with a ranking and
 * without one.
 */
import { startTestServer } from '@/testing/startTestServer';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { getCreditScoreAndInsight } from './getCreditScoreAndInsight';

const server = startTestServer();

const insightOf = (slug: string) => ({
  __typename: 'CreditScoreInsight',
  id: slug,
  slug,
  description: null,
  impact: null,
  urgency: null,
});

// In the first case `no_late_payments` isn't among the server's insights. `low_use` has rank 1 and
// `new_card`, unranked, gets 2, so `low_use` wins. Without a ranking both get 0 and keep the
// server's order.
it.each([
  { name: 'the first of the ranking', tuMomentOfDelightRanking: ['no_late_payments', 'low_use'], first: 'low_use' },
  { name: 'the server’s first without a ranking', tuMomentOfDelightRanking: null, first: 'new_card' },
])('puts $name beside the first score', async ({ tuMomentOfDelightRanking, first }) => {
  writeTestFlags({ UnifiedInsightsAndActions: { tuMomentOfDelightRanking } });
  server.answerWith(() => ({
    data: {
      tuCreditReportIdentityProfile: { __typename: 'TuCreditReportIdentityProfile', vantageScore3: 694 },
      userInsights: { __typename: 'UserInsightsResponse', userInsights: ['new_card', 'low_use'].map(insightOf) },
    },
  }));
  expect(await getCreditScoreAndInsight()).toMatchObject({ creditScore: 694, insight: { slug: first } });
});
