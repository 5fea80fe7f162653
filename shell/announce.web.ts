/** For a browser `aria-live` is enough. */
export const announce = () => {};
