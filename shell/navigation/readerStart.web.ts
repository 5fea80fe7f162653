/** Browsers leave their focus where it is. */
export const readerStart = () => {};
