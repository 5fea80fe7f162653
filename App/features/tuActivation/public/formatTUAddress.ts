import type { Address } from './addressForm';

/** An address as TransUnion takes it: without the unit. */
export const formatTUAddress = ({ street, city, addressState, zip }: Address) => ({
  address_line_1: street,
  city,
  state: addressState,
  zip_code: zip,
});
