/*
 * Makes a pair of icons for each tab, `inactive` and `active`, from the same lines.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

/** The tab bar tints the lines; the selected tab's icon also has a green part, which stays green. */
const tabIcon = (lines: string, accent: string) => ({
  inactive: icon(lines),
  active: picture(24, 24, `<path fill="${DesignTokens.colors['green-lighter']}" d="${accent}"/>${strokes(lines)}`),
});

/**
 * Serves as outline and as green part, so the path has to be closed.
 */
const HOUSE = 'M4 11l8-7 8 7v9h-5.5v-5.5h-5V20H4z';
const WALLET = 'M4 7.5h14a2 2 0 0 1 2 2V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z';
const STAR = 'M12 3.5l2.6 5.5 6 .8-4.4 4.2 1.1 6L12 17.1 6.7 20l1.1-6-4.4-4.2 6-.8z';

export const home = tabIcon(HOUSE, HOUSE);
export const creditScore = tabIcon('M4.5 18.5a9 9 0 1 1 15 0zM12 14l3.5-4.5', 'M4.5 18.5a9 9 0 1 1 15 0z');
/**
 * The green part follows the graph and then goes down to the axis at 20, to fill the area below
 * the line.
 */
export const netWorth = tabIcon('M4 4v16h16M8 14.5l3.5-4.5 3.5 3 5-7', 'M8 14.5l3.5-4.5 3.5 3 5-7V20H8z');
/**
 * Just the body is filled; flap and clasp remain lines.
 */
export const spending = tabIcon(`${WALLET}M4 7.5V6a2 2 0 0 1 2-2h10.5v3.5M20 12h-4a2 2 0 0 0 0 4h4`, WALLET);
export const maximize = tabIcon(STAR, STAR);
export const market = tabIcon('M5 8h14l1 12H4zM8.5 11V7a3.5 3.5 0 0 1 7 0v4', 'M5 8h14l1 12H4z');
