import { useState } from 'react';

/**
 * The offer of a query, if it came without an error: half an offer might lack its fees.
 * One that is on screen stays there while it is refreshed, and when that fails.
 */
export const useCompleteOffer = <Offer>(
  offer: Offer | null | undefined,
  { error, loading }: { error?: Error; loading: boolean },
) => {
  const [shown, setShown] = useState<Offer>();
  if (error || !offer) return error || loading ? shown : undefined;
  if (offer !== shown) setShown(offer);
  return offer;
};
