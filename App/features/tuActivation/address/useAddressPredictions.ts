/*
 * Turns typed text into address suggestions, searching once typing has paused for 200 ms and
 * clearing the list below two characters.
 */
import { useEffect, useState } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { fetchAddressPredictions, type PlacePrediction } from '@/sdk/services/places';

const logger = createNamedLogger('useAddressPredictions');

const MIN_LENGTH = 2;
const TYPING_PAUSE_MS = 200;

/** Addresses that the member may mean. None when the search fails: they can still type theirs. */
export const useAddressPredictions = (input: string) => {
  const [predictions, setPredictions] = useState<PlacePrediction[]>([]);

  useEffect(() => {
    if (input.length < MIN_LENGTH) return setPredictions([]);
    // `clearTimeout` can't stop a search that is already sent. This flag drops its late answer,
    // which would otherwise replace the list for newer text.
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const found = await fetchAddressPredictions(input).catch((error) => {
        logger.warn('The search failed', error);
        return [];
      });
      if (isCurrent) setPredictions(found);
    }, TYPING_PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [input]);

  return predictions;
};
