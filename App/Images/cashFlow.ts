/*
 * Draws the backdrop and the empty state of cash flow from theme colours. The backdrop's two
 * shapes both start and close on the top and right edges, so they sit flush in that corner.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

/** Lies behind the cards that introduce cash flow, against the upper right corner. */
export const introBlob = picture(
  280,
  300,
  `<path fill="${colors['blue-lightest']}" d="M280 0v286c-40 22-84 18-116-10-30-26-34-62-74-82C40 169 4 140 2 90 0 52 18 20 40 0z"/>` +
    `<path fill="${colors['green-lightest']}" d="M280 0v128c-36 10-70-2-88-32-16-27-12-64-34-96z"/>`,
);

/**
 * One line of the list, centred on `y`. The amount keeps its place from x 146 to 160, while the
 * name starts at 80 and runs for `width`, so a width near 66 would run into the amount; 46 ends at
 * 126.
 */
const row = (y: number, color: string, width: number) =>
  `<circle cx="62" cy="${y}" r="9" fill="${color}"/>` +
  strokes(`M80 ${y}h${width}`, colors['neutral-lighter'], 6) +
  strokes(`M146 ${y}h14`, colors['blue-dark'], 6);

/** A list of transactions with a coin before it. */
export const emptyStateAccounts = picture(
  215,
  215,
  `<circle cx="107" cy="107" r="100" fill="${colors['blue-lightest']}"/>` +
    `<rect x="40" y="42" width="136" height="130" rx="10" fill="${colors.white}" stroke="${colors['blue-dark']}" stroke-width="3"/>` +
    row(72, colors['blue-light'], 46) +
    row(107, colors['green-lighter'], 32) +
    row(142, colors['red-lighter'], 40) +
    `<circle cx="172" cy="168" r="24" fill="${colors.yellow}" stroke="${colors['blue-dark']}" stroke-width="3"/>` +
    strokes('M179 160c-4-5-14-4-14 2 0 8 14 4 14 12 0 6-10 7-14 2M172 153v30', colors['blue-dark'], 3),
);
