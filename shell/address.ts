/** A choice made in the page's address, like `?os=android`; null where there is no page. */
export const addressOption = (name: string): string | null =>
  new URLSearchParams(globalThis.location?.search ?? '').get(name);
