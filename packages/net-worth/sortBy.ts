type SortValue = number | boolean | null | undefined;

/** False is less than true, and a missing value is the largest of all. */
const rank = (value: SortValue) => Number(value ?? Number.POSITIVE_INFINITY);

/** Makes a stable sort by several fields, in the order in which they are named. */
export const sortBy =
  <Field extends string>(order: Record<Field, 'ascending' | 'descending'>) =>
  <Item extends Partial<Record<Field, SortValue>>>(items: readonly Item[] | null | undefined): Item[] => {
    const fields = Object.keys(order) as Field[];
    return [...(items ?? [])].sort((a, b) => {
      const field = fields.find((name) => rank(a[name]) !== rank(b[name]));
      if (!field) return 0;
      const isLess = rank(a[field]) < rank(b[field]);
      return isLess === (order[field] === 'ascending') ? -1 : 1;
    });
  };
