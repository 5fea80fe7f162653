import { outcomeOf } from '../core';

/** Of what `createTUCustomer` and `setTUAuthentication` fail with. The bureau's own words come without the request around them. */
export const isBureauRefusal = (failure: unknown) => !(failure instanceof Error) || outcomeOf(failure) === 'refused';
