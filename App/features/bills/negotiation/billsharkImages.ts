/*
 * Gathers the negotiation's logo and step pictures in one place.
 */
import * as illustrations from '@/Images/illustrations';
import * as spots from '@/Images/spots';

export const BILLSHARK_IMAGES = {
  logo: illustrations.billsharkLogo,
  details: spots.billDetails,
  fee: spots.billFee,
  negotiate: spots.billNegotiation,
} as const;
