/** The server leaves the scheme of most picture addresses out: they begin with "//". */
export const withScheme = (address?: string | null) => {
  if (!address) return undefined;
  return /^https?:/i.test(address) ? address : `https:${address}`;
};
