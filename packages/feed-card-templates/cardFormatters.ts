/*
 * Turns numbers and colours from card data into the text, bar width and colour that a card draws.
 */
import { clamp } from '@/formatters';
import { DesignTokens } from '@/theme';

/** "+ 12 pts" */
export const formatCreditScoreSimulationAmount = (amount: number, unit = 'pts') =>
  `${amount > 0 ? '+' : '-'} ${Math.abs(amount)} ${unit}`;

/** Any progress at all shows a sliver. */
export const getProgressItemBarPercentage = (fraction?: number | null) =>
  fraction && fraction > 0 ? clamp(100 * fraction, 2, 100) : 0;

/**
 * Takes 3, 4, 6 or 8 digits after the hash; a name such as "red" falls back to light blue.
 */
const HEX_COLOR = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;

export const getProgressItemBarColor = (color?: string | null) =>
  color && HEX_COLOR.test(color) ? color : DesignTokens.colors['blue-light'];
