export type Query = Record<string, unknown>;

/** A name that comes more than once gives a list. */
export const readQuery = (params: URLSearchParams): Query => {
  const query: Query = {};
  for (const [name, value] of params) {
    const known = Object.hasOwn(query, name) ? query[name] : undefined;
    if (Array.isArray(known)) known.push(value);
    else query[name] = known === undefined ? value : [known, value];
  }
  return query;
};

/** Both mean a blank. For each plus, a phone searches the text from its beginning. */
export const withoutPluses = (query: string) => query.replaceAll('+', '%20');

const parseQuery = (text: string) => readQuery(new URLSearchParams(withoutPluses(text)));

const textOf = (value: unknown) => (['string', 'number', 'boolean'].includes(typeof value) ? String(value) : '');

/** A list gives its name once for each element. */
export const formatQuery = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) => [value].flat().map((item) => [name, textOf(item)]))
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');

/** Replaces the query and leaves the rest of the text as it is; works for any kind of link. */
export const changeQuery = (url: string, change: (query: Query) => Query) => {
  const [, address = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(url) ?? [];
  const changed = formatQuery(change(parseQuery(query)));
  return address + (changed && `?${changed}`) + fragment;
};

/** Adds to the query of an address, or replaces what it holds; values that are absent or null are left out. */
export const addParamsToUrl = (url: string, params: object) =>
  changeQuery(url, (query) => ({
    ...query,
    ...Object.fromEntries(Object.entries(params).filter(([, value]) => value != null)),
  }));
