/*
 * Collects the icons of the feed cards, each given its own theme colour here, so a card picks a
 * meaning and gets the colour with it.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon } from './picture';

const { colors } = DesignTokens;

const CIRCLE = 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0';
/**
 * The circle comes first and the sign is appended to the same path, which lets the green and the
 * grey icon share one outline.
 */
const DOLLAR = `${CIRCLE}M14.5 9.3c-1.5-1.8-5-1-5 .9 0 2.5 5 1 5 3.6 0 1.9-3.5 2.7-5 .9M12 6.5V8M12 16v1.5`;

export const errorCircle = icon(`${CIRCLE}M12 7.5v5.5M12 16.4v.2`, { color: colors.red });
export const checkBadge = icon(
  'M12 2.8l2.6 2 3.3.3.9 3.1 2.1 2.6-1.3 3 0 3.3-3 1.3-1.9 2.7L12 20.2l-2.7.9-1.9-2.7-3-1.3v-3.3l-1.3-3 2.1-2.6.9-3.1 3.3-.3zM8.5 12.2l2.5 2.5 4.5-5',
  { color: colors.green },
);
export const star = icon('M12 3.5l2.6 5.5 6 .8-4.4 4.1 1.1 6L12 17l-5.3 2.9 1.1-6-4.4-4.1 6-.8z', {
  color: colors['yellow-dark'],
});
export const creditScore = icon('M4.5 18a9 9 0 1 1 15 0M12 14l4-5', { color: colors.blue });
export const dollar = icon(DOLLAR, { color: colors.green });
export const dollarGrey = icon(DOLLAR, { color: colors['neutral-darker'] });
export const forSale = icon('M5 21V3M3 5.5h17M10 5.5V9M17 5.5V9M8.5 9h10v7.5h-10z', { color: colors.blue });
/**
 * Only the top and right edges of the rear card are drawn, as the front card would hide the rest.
 */
export const creditCards = icon('M3 9h14.5v10H3zM3 12.5h14.5M6.5 5.5H21v10', { color: colors.blue });
export const learnMore = icon(`${CIRCLE}M12 11v5.5M12 7.6v.2`, { color: colors['neutral-darker'] });
