/**
 * Joins the address lines that are present; none gives an empty string.
 */
interface Lines {
  addressLine1?: string | null;
  addressLine2?: string | null;
}

/** "12 Elm St, Apt 4" */
export const getShortFormAddress = (address?: Lines | null) =>
  [address?.addressLine1, address?.addressLine2].filter(Boolean).join(', ');
