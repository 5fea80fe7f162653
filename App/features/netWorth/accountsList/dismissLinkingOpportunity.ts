/*
 * Tells the server that the member dismissed a suggestion, sending the dismissals known from the
 * cache together with those still under way.
 */
import { createNamedLogger } from '@/boot/logging';
import { isRecord } from '@/boot/readPath';
import { getApolloClient } from '@/graphql/client';
import { DismissGhostCtaDocument, GetAccountLinkingOpportunitiesDataDocument } from '@/graphql/generated/operations';

const logger = createNamedLogger('netWorth/dismissLinkingOpportunity');

/** The server keeps the whole map that it gets: each one must hold the dismissals that aren't answered yet, too. */
const unanswered = new Map<string, string>();

export const dismissLinkingOpportunity = async (key: string) => {
  const client = getApolloClient();
  const stored = client.readQuery({ query: GetAccountLinkingOpportunitiesDataDocument })?.membershipAppActivity
    ?.netWorthGhostCtasDismissed;
  // Set before the request, so that a second dismissal started meanwhile sends both keys. A key
  // that is stored already takes the time from here, as the later spread wins.
  unanswered.set(key, new Date().toISOString());
  try {
    await client.mutate({
      mutation: DismissGhostCtaDocument,
      variables: { netWorthGhostCtasDismissed: { ...(isRecord(stored) && stored), ...Object.fromEntries(unanswered) } },
    });
  } catch (error) {
    // The error ends here: the caller's promise is fulfilled all the same.
    logger.log('the suggestion stays', error);
  } finally {
    unanswered.delete(key);
  }
};
