/** The addresses of card pictures mostly begin with "//". */
export const withScheme = (address?: string | null) => {
  if (!address) return undefined;
  return /^https?:/i.test(address) ? address : `https:${address}`;
};
