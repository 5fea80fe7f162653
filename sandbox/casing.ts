import type { Json } from './router';

/** The REST services write "vantage_score_3_delta" where GraphQL writes "vantageScore3Delta". Two keys are misspelt there. */
const MISSPELT: Record<string, string> = {
  numMissedPayments: 'num_missed_payment',
  sumMortgageBalances: 'sum_mortgage_balanes',
};

const snake = (key: string) =>
  MISSPELT[key] ??
  key
    .replace(/([a-z])(\d)/g, '$1_$2')
    .replace(/[A-Z]/g, (letter) => `_${letter}`)
    .toLowerCase();

const camel = (key: string) => key.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

/** `asTheyAre` names fields whose records keep their keys. */
export const toSnakeCase = (value: unknown, asTheyAre: readonly string[] = []): unknown => {
  if (Array.isArray(value)) return value.map((item) => toSnakeCase(item, asTheyAre));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      snake(key),
      asTheyAre.includes(key) ? inner : toSnakeCase(inner, asTheyAre),
    ]),
  );
};

export const toCamelCase = (record: Json): Json =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [camel(key), value]));
