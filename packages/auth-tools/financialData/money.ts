/** 12345 → 123.45; an amount that isn't there counts as 0. */
export const convertCentsAmountToDollarsAmount = (cents?: number | null) => (cents ?? 0) / 100;
