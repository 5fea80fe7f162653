import { makeVar, useApolloClient, useReactiveVar } from '@apollo/client';
import { cache } from '@/graphql/cache';
import { useGetHideTransactionTipSeenAtFdpTransactionDetailsScreenLazyQuery } from '@/graphql/generated/hooks';

/** The cache knows whether this member has seen the alert about hiding: no later screen has to wait for it. */
export const didLoadNetWorthHideTransactionTipSeenAtVar = makeVar(false);

/** Loads when the member saw the alert about hiding transactions. The switch reads it from the cache. */
export const useHideTransactionTip = () => {
  const client = useApolloClient();
  const [run, { called, loading }] = useGetHideTransactionTipSeenAtFdpTransactionDetailsScreenLazyQuery();
  const didLoad = useReactiveVar(didLoadNetWorthHideTransactionTipSeenAtVar);

  const loadTip = async () => {
    const { resetCount } = cache;
    const { data, error } = await run();
    // Who signs out meanwhile still gets what was known of them.
    const hasFailed = error || !data || cache.resetCount !== resetCount;
    if (hasFailed || didLoadNetWorthHideTransactionTipSeenAtVar()) return;
    didLoadNetWorthHideTransactionTipSeenAtVar(true);
    const stopListening = client.onClearStore(async () => {
      didLoadNetWorthHideTransactionTipSeenAtVar(false);
      stopListening();
    });
  };

  return { loadTip, isTipLoading: loading, isTipKnown: didLoad || (called && !loading) };
};
