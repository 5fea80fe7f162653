/**
 * Holds the sample homes and the function that puts an address on one line. The order of the
 * samples matters, as other code keeps its place among them by index.
 */
interface HomeAddress {
  addressLine1: string;
  addressLine2?: string | null;
  city: string;
  state: string;
  zipCode: string;
}

/** Homes to give to a member, one after the other. */
export const SAMPLE_ADDRESSES: readonly HomeAddress[] = [
  { addressLine1: '2214 Larkspur Ave', city: 'Portland', state: 'OR', zipCode: '97214' },
  { addressLine1: '87 Cedar Hollow Rd', city: 'Bend', state: 'OR', zipCode: '97701' },
  { addressLine1: '530 Orchard St', addressLine2: 'Unit 12', city: 'Eugene', state: 'OR', zipCode: '97401' },
];

type MaybeText = string | null | undefined;

/**
 * Empty parts are left out with their comma: a city and a state alone give 'Bend, OR'.
 */
export const formatHomeAddress = (address?: { [Part in keyof HomeAddress]?: MaybeText } | null) =>
  address
    ? [address.addressLine1, address.city, address.state, address.zipCode].filter(Boolean).join(', ')
    : 'Address unavailable';
