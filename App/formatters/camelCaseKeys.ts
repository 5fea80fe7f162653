/**
 * Turns snake_case keys into camelCase through nested lists and records. `convert` does it at run
 * time, and the types repeat the same walk, so both must change together.
 */
type CamelCase<Key> = Key extends `${infer Word}_${infer Rest}` ? `${Word}${Capitalize<CamelCase<Rest>>}` : Key;

type CamelCased<Value> = Value extends readonly (infer Item)[]
  ? CamelCased<Item>[]
  : Value extends object
    ? { [Key in keyof Value as CamelCase<Key>]: CamelCased<Value[Key]> }
    : Value;

const convert = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(convert);
  if (typeof value !== 'object' || value === null) return value;
  // Rebuilds the object from its own enumerable entries, so a Date would come out empty.
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()),
      convert(inner),
    ]),
  );
};

/** `address_line_1` becomes `addressLine1`, in a record and in all records within it. */
export const camelCaseKeys = <Value>(value: Value) => convert(value) as CamelCased<Value>;
