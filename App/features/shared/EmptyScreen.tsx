/** Stands for a moment while others take its place. */
export const EmptyScreen = () => null;
