/*
 * Provides the category icons as path data on the 24-unit grid. Lines are stroked, and small
 * details that must be filled are passed apart as `solid`. The last drawing writes its grey
 * straight into the markup, which is why a tint doesn't reach it.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture } from './picture';

/** What a member spends money on. Screens tint these in the category's colour. */
export const entertainment = icon(
  'M3.5 7h17v3.5a1.5 1.5 0 0 0 0 3V17h-17v-3.5a1.5 1.5 0 0 0 0-3zM14.5 7.5v2M14.5 11.5v1M14.5 14.5v2',
);
/**
 * The path is the same as that of `genericBill` in bills.ts, but a separate copy, so a change here
 * leaves the other as it is.
 */
export const fees = icon('M6 3.5h12v17l-3-2-3 2-3-2-3 2zM9.5 8.5h5M9.5 12.5h5');
export const groceries = icon('M3 5h2.5l2 10.5h10.5L20.5 8H6.2', {
  solid: 'M9 18a1.6 1.6 0 1 0 0 3.2A1.6 1.6 0 0 0 9 18M16.5 18a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2',
});
export const health = icon(
  'M12 20s-8-4.7-8-10.5A4.5 4.5 0 0 1 12 7a4.5 4.5 0 0 1 8 2.5C20 15.3 12 20 12 20zM12 10v5M9.5 12.5h5',
);
export const housing = icon('M4 11l8-7 8 7M6 9.5V20h12V9.5M10 20v-5.5h4V20');
export const income = icon('M3 7h18v10H3zM14.5 12a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0M6 12h.01M18 12h.01');
export const other = icon('M4 4h7.5L20 12.5 12.5 20 4 11.5z', {
  solid: 'M8.2 6.8a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8',
});
export const restaurants = icon(
  'M7 3.5v17M4 3.5V8a3 3 0 0 0 6 0V3.5M17 20.5v-17c-2.5 1.5-3.5 4-3.5 7.5 0 1.5 1 2.5 3.5 2.5',
);
export const shopping = icon('M5 8h14l1 12H4zM8.5 11V7a3.5 3.5 0 0 1 7 0v4');
/**
 * The lamps are circles of radius 1.1 around x 7.5 and 16.5, equally far from the middle at 12.
 */
export const transportation = icon('M4 16.5v-4l2-6h12l2 6v4zM4 12.5h16M6 16.5V19M18 16.5V19', {
  solid: 'M7.5 13.4a1.1 1.1 0 1 0 0 2.2 1.1 1.1 0 0 0 0-2.2M16.5 13.4a1.1 1.1 0 1 0 0 2.2 1.1 1.1 0 0 0 0-2.2',
});
export const travel = icon('M21 4L3 10.5l6 3.5M21 4l-6 17-6-7M21 4L9 14');
/**
 * The lower arrow is the upper one turned half round (12, 12).
 */
export const transfers = icon('M4 8h15M15 4l4 4-4 4M20 16H5M9 12l-4 4 4 4');
export const utilities = icon('M13 3L5 13.5h6L10.5 21 19 10h-6z');

/** Never tinted. */
export const everythingElse = picture(
  24,
  24,
  `<g fill="${DesignTokens.colors['neutral-light']}"><circle cx="5" cy="12" r="2.5"/><circle cx="12" cy="12" r="2.5"/><circle cx="19" cy="12" r="2.5"/></g>`,
);
