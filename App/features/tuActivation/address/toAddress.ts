import type { PlaceDetails } from '@/sdk/services/places';
import type { AddressDraft } from '../public/addressForm';

/** The letter of Hawaiian place names that our address fields don't take. */
const OKINA = '\u02BB';

/** Nothing for a place whose parts are unknown. */
export const toAddress = (details?: PlaceDetails): AddressDraft | undefined => {
  if (!details?.address_components) return undefined;
  const parts = new Map(details.address_components.flatMap((part) => part.types.map((type) => [type, part] as const)));
  const street = [parts.get('street_number')?.long_name, parts.get('route')?.short_name].filter(Boolean).join(' ');
  const city = parts.get('locality')?.long_name || parts.get('sublocality')?.long_name;
  return {
    street: street.replace(OKINA, ''),
    city: city?.replace(OKINA, ''),
    addressState: parts.get('administrative_area_level_1')?.short_name.replace(OKINA, ''),
    zip: parts.get('postal_code')?.long_name.replace(OKINA, ''),
  };
};
