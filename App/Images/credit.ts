/*
 * Supplies the icons and pictures about credit. Those with `currentColor` take their colour from
 * outside, while the large card has its colours written in. On that card the four arcs share the
 * radius 46 and the centre (100, 112), which is also where the needle turns, so moving the dial
 * means moving all of them.
 */
import { DesignTokens } from '@/theme';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * The keys are lines only 0.01 long, so what shows of them comes from the stroke; they stand in
 * two rows at x 9, 12 and 15.
 */
export const calculator = icon(
  'M7 3h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM9 7.5h6M9 12.5h.01M12 12.5h.01M15 12.5h.01M9 16.5h.01M12 16.5h.01M15 16.5h.01',
);
export const report = icon('M14 3H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V8zM14 3v5h5M9 13h6M9 17h4');
export const errorOutline = icon('M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7.5v5M12 16.5h.01');
/**
 * The radius of 4 leaves one unit of room on each side.
 */
export const bullet = picture(10, 10, '<circle cx="5" cy="5" r="4" fill="currentColor"/>');

/** The bureau's name in plain letters. */
export const transUnionLogo = picture(
  84,
  16,
  '<text x="84" y="13" text-anchor="end" font-family="Helvetica, Arial, sans-serif" font-size="14" font-weight="bold" fill="currentColor">TransUnion</text>',
  colors.blue,
);

/** A score's dial on a card, with its needle in the green. */
export const emptyStateCreditScore = picture(
  200,
  200,
  `<circle cx="100" cy="100" r="96" fill="${colors['blue-lightest']}"/>
  <rect x="30" y="44" width="140" height="116" rx="12" fill="${colors.white}" stroke="${colors['blue-lighter']}" stroke-width="2"/>
  ${strokes('M54 112a46 46 0 0 1 9-27', colors['red-light'], 9)}
  ${strokes('M73 75a46 46 0 0 1 20-8.5', colors.yellow, 9)}
  ${strokes('M107 66.5a46 46 0 0 1 20 8.5', colors['blue-light'], 9)}
  ${strokes('M137 85a46 46 0 0 1 9 27', colors['green-light'], 9)}
  ${strokes('M100 112l29-12', colors['blue-dark'], 4)}
  <circle cx="100" cy="112" r="7" fill="${colors['blue-dark']}"/>
  ${strokes('M68 134h64M82 146h36', colors['neutral-lighter'], 5)}
  <circle cx="164" cy="48" r="17" fill="${colors.green}"/>
  ${strokes('M156 48l6 6 10-11', colors.white, 3)}`,
);
