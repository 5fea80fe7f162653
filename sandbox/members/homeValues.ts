/*
 * Answers a search for a home's value with data made from the address, after a check against the
 * homes that the member has already. The search for several homes comes first: a street that calls
 * for a choice gives a list of units without values, and any other goes on to the search for one
 * home, which gives an error type or a valued home. Of `data` and `error`, one is null in each
 * reply.
 */
import { siteLink, slugOf } from '../addresses';
import { createRandom } from '../random';
import type { Address, Wealth } from './wealth';

/** Street names that show how a search for a home's value can go wrong; any other street finds one home. */
const ERRORS: Record<string, string> = {
  nowhere: 'HomeSourceApiNoResultError',
  wrong: 'HomeSourceApiInputError',
  invalid: 'InvalidInputError',
  down: 'HomeSourceApiServiceError',
  later: 'HomeSourceApiRetryError',
  broken: 'HomeSourceApiFatalError',
  crowded: 'HomeSourceApiMultipleResultsError',
};

/** Streets where the member is asked which home is theirs. */
const UNITS: Record<string, string[]> = { several: ['Unit 1', 'Unit 2', 'Unit 3'], maybe: ['Unit 1'] };

const wordsOf = ({ addressLine1 }: Address) => addressLine1.toLowerCase().split(/\W+/);

const toProperty = (address: Address) => ({
  source: 'REDFIN',
  propertyId: `property-${slugOf(`${address.addressLine1} ${address.addressLine2 ?? ''}`)}`,
  url: siteLink(`homes/${slugOf(address.addressLine1)}`),
  address,
});

/** Dollars; the same for the same home. */
export const valueOfProperty = (propertyId: string): number => createRandom(propertyId).between(240, 560) * 1000;

const findError = (address: Address, { assets }: Wealth): string | undefined => {
  // Homes that members reported themselves don't count here, so their value can still be looked
  // up.
  const isKnown = assets.some(
    (asset) => !asset.isSelfReported && toProperty(asset.address).propertyId === toProperty(address).propertyId,
  );
  if (isKnown) return 'HomeAlreadyExistsError';
  // The first matching word decides: "7 Down Road" splits into 7, down and road, and gives
  // HomeSourceApiServiceError.
  const word = wordsOf(address).find((one) => one in ERRORS);
  return word && ERRORS[word];
};

export const findHomeValue = (address: Address, wealth: Wealth) => {
  const errorType = findError(address, wealth);
  if (errorType) return { data: null, error: { errorType } };
  const property = toProperty(address);
  const result = { ...property, type: 'RESULT', value: valueOfProperty(property.propertyId) };
  return { data: { ...result, __typename: 'NetWorthHomeValueResultResponseData' }, error: null };
};

export const findHomeValues = (address: Address, wealth: Wealth) => {
  const street = wordsOf(address).find((word) => Object.hasOwn(UNITS, word));
  if (!street) return findHomeValue(address, wealth);
  // The unit becomes part of the propertyId but not of the url, so "Several Street" gives three
  // ids behind one link.
  const possibilities = UNITS[street].map((addressLine2) => toProperty({ ...address, addressLine2 }));
  const data = { __typename: 'NetWorthHomeValuePossibilityResponseData', type: 'POSSIBILITY', possibilities };
  return { data, error: null };
};
