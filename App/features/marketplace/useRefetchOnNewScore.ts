/*
 * Fetches the offers again when the member's credit score becomes active while the screen is
 * mounted.
 */
import { useEffect } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { useLatest, usePrevious } from '@/components/hooks';
import { useGetCreditScoreActivationStatusQuery } from '@/graphql/generated/hooks';
import { MembershipFeatureActivationStatusEnum } from '@/graphql/generated/schema';

const logger = createNamedLogger('marketplace/useRefetchOnNewScore');
const { Activated } = MembershipFeatureActivationStatusEnum;

/** Cards that were fetched before the member had a credit score lack their approval odds. */
export const useRefetchOnNewScore = (refetch: () => Promise<unknown>) => {
  // `cache-only` sends no request: the hook just follows the status that other code stores.
  const { data } = useGetCreditScoreActivationStatusQuery({ fetchPolicy: 'cache-only' });
  const status = data?.creditScoreActivationStatus?.status;
  const before = usePrevious(status);
  // The first status to be known doesn't count. From undefined to `Activated` nothing is fetched;
  // from another status to `Activated` it is.
  const isNew = status === Activated && !!before && before !== Activated;
  const latestRefetch = useLatest(refetch);

  // The ref holds the newest `refetch`, so a new function on each render doesn't run the effect
  // again.
  useEffect(() => {
    if (isNew) latestRefetch.current().catch((error) => logger.log('the offers stay without odds', error));
  }, [isNew, latestRefetch]);
};
