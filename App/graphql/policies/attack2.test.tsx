/*
 * Prints what the root query holds under `tuCreditReportIdentityProfile`, once after the offers
 * and the credit score have been fetched and once after the offers are fetched again 31 minutes
 * later by the mocked clock.
 */
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { startTestServer } from '@/graphql/client/testServer';
import * as operations from '@/graphql/generated/operations';
jest.mock('@/graphql/client/late', () => ({ late: { legacyAnalytics: { getPageviewId: () => 'page-1' } } }));
const server = startTestServer();
const client = getApolloClient();
it('A', async () => {
  const now = Date.now();
  // Time stands still until the mock gets a new value, so only the jump below ages the data.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  await client.query({ query: operations.GetCreditCardOffersCarouselDataDocument });
  await client.query({ query: operations.GetCreditScoreDataDocument });
  console.log(JSON.stringify(cache.extract().ROOT_QUERY?.tuCreditReportIdentityProfile));
  clock.mockReturnValue(now + 31 * 60 * 1000);
  await client.query({ query: operations.GetCreditCardOffersCarouselDataDocument });
  console.log(JSON.stringify(cache.extract().ROOT_QUERY?.tuCreditReportIdentityProfile), server.takeNames());
});
