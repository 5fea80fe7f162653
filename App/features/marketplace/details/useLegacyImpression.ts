import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useScreenBecameLoadedAndVisible } from '@/components/impressions';
import { getCurrentRoute } from '@/store/selectors/navigation';

/**
 * Has `track` report the offer to the older analytics once, at a moment when the screen comes to the top with the
 * offer loaded. Answers the id of that impression.
 */
export const useLegacyImpression = <Offer>(
  { route }: { route: string },
  { offer, error, loading }: { offer: Offer | null | undefined; error?: Error; loading: boolean },
  track: (offer: Offer) => string,
) => {
  const [impressionId, setImpressionId] = useState<string>();
  const isCurrent = useSelector(getCurrentRoute) === route;
  useScreenBecameLoadedAndVisible(() => {
    if (offer && !error && !loading && !impressionId && isCurrent) setImpressionId(track(offer));
  });
  return impressionId;
};
