/** 12345 → 123.45; an amount that isn't there counts as 0. */
export const convertCentsAmountToDollarsAmount = (cents?: number | null) => (cents ?? 0) / 100;

/** Services count money in whole cents. */
export const toCents = (dollars = 0) => Math.round(100 * dollars);

/** Sums stay exact, however many amounts are added: 0.1 and 0.2 make 0.3. */
export const addDollars = (one: number, other: number) => Math.round((one + other) * 1e6) / 1e6;
