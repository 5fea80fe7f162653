/** Two rows of an offer may have the same label, so the key of a row holds its place too. */
export const withRowKeys = <Row extends { label?: string | null }>(rows: readonly Row[] | null | undefined) =>
  (rows ?? []).map((row, index) => ({ row, index, key: `${row.label}-${index}` }));
