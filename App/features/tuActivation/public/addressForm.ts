import type { FieldAnalytics, FormDraft } from '@/components/forms';
import { validateAddress, validateCity, validateZipCode } from '@/components/forms/validators';

/** The invalid fields of the address form, as events name them. @public */
export const ADDRESS_FORM_ANALYTICS_ERRORS = {
  INVALID_ADDRESS_STATE: 'INVALID_ADDRESS_STATE',
  INVALID_STREET: 'INVALID_STREET',
  INVALID_CITY: 'INVALID_CITY',
  INVALID_ZIPCODE: 'INVALID_ZIPCODE',
  INVALID_FIRST_NAME: 'INVALID_FIRST_NAME',
  INVALID_LAST_NAME: 'INVALID_LAST_NAME',
} as const;

/** A home address in the United States. */
export interface Address {
  street: string;
  unit?: string;
  city: string;
  /** Two letters. */
  addressState: string;
  zip: string;
}

/** An address as far as it is known. */
export type AddressDraft = FormDraft<Address>;

export const ADDRESS_FIELDS = {
  STREET: 'street',
  UNIT: 'unit',
  CITY: 'city',
  ADDRESS_STATE: 'addressState',
  ZIP: 'zip',
} as const satisfies Record<string, keyof Address>;

export const AddressFormFieldOrder = Object.values(ADDRESS_FIELDS);

const fieldEvent = (form_field_type: string) => ({
  eventType: 'generic_form_field_updated',
  payload: { form_field_type },
});

export const DEFAULT_ADDRESS_FORM_FIELD_TYPES: Record<keyof Address, FieldAnalytics> = {
  street: fieldEvent('home_address_line_1'),
  unit: fieldEvent('home_address_unit'),
  city: fieldEvent('home_address_city'),
  addressState: fieldEvent('home_address_state'),
  zip: fieldEvent('home_address_zip_code'),
};

/** What is wrong with an address, in the words of analytics. */
export const getAddressFormAnalyticsErrors = ({ street, city, addressState, zip }: AddressDraft): string[] => {
  const { INVALID_ADDRESS_STATE, INVALID_STREET, INVALID_CITY, INVALID_ZIPCODE } = ADDRESS_FORM_ANALYTICS_ERRORS;
  const checks = [
    [INVALID_ADDRESS_STATE, !!addressState],
    [INVALID_STREET, validateAddress(street).isValid],
    [INVALID_CITY, validateCity(city).isValid],
    [INVALID_ZIPCODE, validateZipCode(zip).isValid],
  ] as const;
  return checks.filter(([, isValid]) => !isValid).map(([error]) => error);
};
