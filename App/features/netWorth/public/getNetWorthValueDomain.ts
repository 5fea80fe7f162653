/** The range of a graph whose line keeps clear of both edges. */
export const getNetWorthValueDomain = (
  history: readonly { value?: number | null }[],
  maxMargin?: number,
): [number, number] => {
  const values = history.flatMap(({ value }) => (value == null || Number.isNaN(value) ? [] : value));
  if (values.length === 0) return [0, 0];
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const margin = min === max ? max / 10 : Math.min(Math.ceil((max - min) / 3), maxMargin || Number.POSITIVE_INFINITY);
  return [min - margin, max + margin];
};
