/** The fields of GraphQL operations that testers can make fail, as the cache holds them. */
type SimulatedOperationErrors =
  | ReadonlyArray<{
      operationName: string;
      simulatedOperationFieldErrors?: ReadonlyArray<{ name: string; isSimulatedError?: boolean | null } | null> | null;
    } | null>
  | null
  | undefined;

/**
 * Names the fields of one operation that are marked to fail. The first entry with exactly that
 * name counts; null entries, unmarked fields and empty names are left out, and an unknown
 * operation gives an empty list.
 */
export const getSimulatedOperationFieldErrorsList = (simulated: SimulatedOperationErrors, operationName: string) => {
  const operation = simulated?.find((one) => one?.operationName === operationName);
  return (operation?.simulatedOperationFieldErrors ?? []).flatMap((field) =>
    field?.isSimulatedError && field.name ? [field.name] : [],
  );
};

export const getSimulatedOperationFieldErrorValue = (
  simulated: SimulatedOperationErrors,
  operationName: string,
  fieldName: string,
) => getSimulatedOperationFieldErrorsList(simulated, operationName).includes(fieldName);

/**
 * Drops empty names: ['a', '', 'c'] gives { a: null, c: null }.
 */
export const getNullSimulatedOperationFields = (fieldNames: readonly string[]): Record<string, null> =>
  Object.fromEntries(fieldNames.filter(Boolean).map((name) => [name, null]));
