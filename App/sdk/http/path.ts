/**
 * A path with ids in it: path`bills/${id}`. Each value stays one segment, and none may be missing, so that
 * nothing is changed or deleted at an address that means something else.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number | undefined)[]) =>
  String.raw(
    texts,
    ...values.map((value) => {
      if (value === undefined || value === null || value === '') throw new Error(`No id for ${texts.join('…')}`);
      return encodeURIComponent(value);
    }),
  );
