/*
 * Draws small round pictures for marketplace products and for the steps of a bill negotiation.
 * Each is a line icon plus one of three colour pairs, handed to `spot`, which enlarges the lines
 * and centres them on the disc. The colours are fixed in the SVG text, so a tint doesn't reach
 * them.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

interface SpotColors {
  background: string;
  line: string;
}

const BLUE: SpotColors = { background: colors['blue-lightest'], line: colors.blue };
const GREEN: SpotColors = { background: colors['green-lightest'], line: colors.green };
/**
 * The line takes the dark shade here, where blue and green take the plain one.
 */
const YELLOW: SpotColors = { background: colors['yellow-lightest'], line: colors['yellow-dark'] };

/** An icon of the 24-point grid on a disc, for places with room for a small picture. */
const spot = (lines: string, { background, line }: SpotColors) =>
  picture(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="${background}"/><g transform="translate(14 14) scale(1.5)">${strokes(lines, line, 1.7)}</g>`,
  );

const CAR = 'M4 16.5v-4l2-5h12l2 5v4zM4 12.5h16M6.5 16.5V19M17.5 16.5V19';

/** Kinds of product in the marketplace. */
export const autoInsurance = spot(
  'M12 3l8 3v5.5c0 5-3.5 8-8 9.5-4.5-1.5-8-4.5-8-9.5V6zM7.5 14.5V12L9 9h6l1.5 3v2.5z',
  BLUE,
);
/**
 * An example of the enlargement: the car runs from 4 to 20 on the grid, which becomes 14 + 4 × 1.5
 * = 20 to 14 + 20 × 1.5 = 44 of 64.
 */
export const autoLoans = spot(CAR, BLUE);
export const bankAccounts = spot('M4 9.5L12 4l8 5.5zM6.5 13v4M12 13v4M17.5 13v4M4 20.5h16', GREEN);
export const creditCards = spot('M3 5.5h18v13H3zM3 10h18M7 14.5h3', BLUE);
export const investmentAccounts = spot('M4 17l5-6 4 3 7-8M15.5 6H20v4.5M4 20.5h16', GREEN);
export const lifeInsurance = spot('M3.5 12a8.5 8.5 0 0 1 17 0zM12 3.5V2.8M12 12v6.5a2 2 0 0 1-4 0', YELLOW);
/**
 * The coin is two half circles, as a single SVG arc can't end where it starts.
 */
export const loans = spot('M3 7h18v10H3zM14.5 12a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0', GREEN);
export const mortgages = spot('M4 11l8-7 8 7M6 9.5V20h12V9.5M10 20v-5.5h4V20', YELLOW);
export const studentLoans = spot('M12 5L2.5 9.5 12 14l9.5-4.5zM6.5 11.5V16c3 2.5 8 2.5 11 0v-4.5M21.5 9.5V15', YELLOW);

/** The steps of a bill negotiation. */
export const billDetails = spot('M6 3.5h12v17l-3-2-3 2-3-2-3 2zM9.5 8.5h5M9.5 12.5h5', BLUE);
export const billNegotiation = spot('M4 4.5h12V13H9l-3 3v-3H4zM19 9h1v8.5h-2v3l-3-3h-4V16', GREEN);
export const billFee = spot(
  'M18 6L6 18M9.5 7.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0M18.5 16.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0',
  YELLOW,
);
