import { addDollars } from 'auth-tools/money';

/** No amount at all is no sum, which is not zero. */
export const addAmounts = (...amounts: (number | null | undefined)[]) => {
  const known = amounts.filter((amount) => amount != null);
  return known.length > 0 ? known.reduce((sum, amount) => addDollars(sum, amount)) : undefined;
};
