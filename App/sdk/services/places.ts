/*
 * Asks Google Places for address suggestions and for the details of one place. Both functions go
 * through `ask`, which adds the language and the key, sends the request and hands the body to the
 * caller's reader. The `place_id` of a prediction is what `fetchPlaceDetails` takes.
 */
import { sendHttp } from 'shell/http';
import { environment } from '@/constants/environment';
import { listOf, type Reader, recordOf } from '../http';

export interface PlacePrediction {
  place_id: string;
  description: string;
}

export interface PlaceDetails {
  address_components?: { long_name: string; short_name: string; types: string[] }[];
}

const TIMEOUT_MS = 10_000;

/** Google is none of our services: it gets neither our headers nor our cookies. */
const ask = async <Reply>(service: string, parameters: Record<string, string>, read: Reader<Reply>) => {
  // Language and key come after the spread, so no caller can replace them. `URLSearchParams`
  // encodes the values, so typed text may hold blanks or ampersands.
  const query = new URLSearchParams({ ...parameters, language: 'en', key: environment.GOOGLE_PLACES_KEY ?? '' });
  const url = `${environment.GOOGLE_PLACES_BASE_URL}/${service}/json?${query}`;
  const { response, body } = await sendHttp({ url, method: 'GET', json: true, timeout: TIMEOUT_MS });
  if (response.statusCode !== 200) throw new Error(`Google Places answered ${response.statusCode}`);
  return read(body);
};

/** Street addresses in the United States that begin like this. */
export const fetchAddressPredictions = async (input: string) => {
  const parameters = { input, types: 'address', components: 'country:us' };
  const read = recordOf<{ predictions?: PlacePrediction[] }>({ predictions: listOf() });
  // A reply without `predictions` counts as no match, so the caller gets a list either way.
  return (await ask('autocomplete', parameters, read)).predictions ?? [];
};

/**
 * Resolves to undefined when the reply has no `result`.
 */
export const fetchPlaceDetails = async (placeId: string) =>
  (await ask('details', { place_id: placeId }, recordOf<{ result?: PlaceDetails }>())).result;
