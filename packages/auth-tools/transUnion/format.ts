/**
 * Text helpers for showing report data: month names, account names and phone numbers.
 */
export const shortHandMonths = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

/**
 * Splits at the first listed separator that occurs and hands the pieces back to formatAccountName.
 * They no longer contain it, so the recursion ends.
 */
const formatNamePart = (part: string): string => {
  const separator = ['.', '/', '&'].find((one) => part.includes(one));
  if (separator) return formatAccountName(part, separator);
  // Mixed case is kept, as in "McKinley"; a lone letter is raised, so "p/y" becomes "P/Y".
  const isShouted = part.length === 1 || part === part.toUpperCase();
  return isShouted ? part.slice(0, 1).toUpperCase() + part.slice(1).toLowerCase() : part;
};

/** Credit reports shout: "CHASE BANK USA" becomes "Chase Bank Usa", "U.S. BANK" becomes "U.S. Bank". */
export const formatAccountName = (name: string, separator = ' '): string =>
  name.split(separator).map(formatNamePart).join(separator);

export const formatTenDigitPhone = (digits: string) =>
  `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6, 10)}`;
