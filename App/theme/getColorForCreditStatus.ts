/*
 * Looks up the colour of a credit status, with a neutral one for unknown statuses.
 */
import { Colors } from './colors';
import { DesignTokens } from './designTokens';

export const getColorForCreditStatus = (status: string): string => {
  // Widened to take any string. Case counts: "GOOD" isn't found.
  const colors: Record<string, string> = Colors.creditStatus;
  return colors[status] ?? DesignTokens.colors['neutral-light'];
};
