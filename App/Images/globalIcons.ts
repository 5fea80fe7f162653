/*
 * Gathers the icons used across the app, with shared outlines as constants so that variants differ
 * only in colour or an extra part. Most are lines, and filled parts go in as `solid`. In the error
 * badge the bar and the dot run against the direction of the disc around them, which is what cuts
 * them out as holes; reversing one would fill it in.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * The handle starts at (16, 16), on the rim of the lens, which has the radius 7 around (11, 11).
 */
const MAGNIFIER = 'M16 16l4.5 4.5M18 11a7 7 0 1 1-14 0 7 7 0 0 1 14 0';
/**
 * The push notification picture in illustrations.ts carries its own copy of this path.
 */
const BELL = 'M18 9.5a6 6 0 0 0-12 0c0 4.5-2 7-2 7h16s-2-2.5-2-7M10 20a2.2 2.2 0 0 0 4 0';
const CIRCLE = 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0';
const ARROW_UP = 'M12 19V5M6 11l6-6 6 6';
const ARROW_DOWN = 'M12 5v14M6 13l6 6 6-6';
/**
 * A triangle that fills its canvas of 8 by 5 exactly, with the tip on the bottom edge.
 * `currentColor` lets one constant serve both the plain and the grey marker.
 */
const MARKER = '<path fill="currentColor" d="M0 0h8L4 5z"/>';

export const backArrow = icon('M20 12H4M10 6l-6 6 6 6');
export const bell = icon(BELL);
/** The badge keeps its red when the bell is tinted. */
export const bellBadged = picture(
  24,
  24,
  `${strokes(BELL)}<circle cx="17.5" cy="6" r="4.5" fill="${colors.red}" stroke="${colors.white}" stroke-width="1.5"/>`,
);
export const close = icon('M6 6l12 12M18 6L6 18');
export const plus = icon('M12 5v14M5 12h14');
export const menu = icon('M4 7h16M4 12h16M4 17h16');
export const search = icon(MAGNIFIER);
export const edit = icon('M4 20l1.2-4.2L16 5l3 3L8.2 18.8zM13.5 7.5l3 3');
export const check = icon('M5 12.5l4.5 4.5L19 7.5');
export const profile = icon('M16 8a4 4 0 1 1-8 0 4 4 0 0 1 8 0M4.5 20a7.5 7.5 0 0 1 15 0');
export const browseMore = icon('M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h6v6h-6z');
export const creditCard = icon(
  'M4 5h16a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1zM3 10h18M7 15h3',
);
/**
 * The dot is passed as a filled circle, so its size doesn't hang on the stroke width.
 */
export const questionMark = icon(`${CIRCLE}M9.4 9.5a2.6 2.6 0 1 1 3.8 2.3c-.8.4-1.2.9-1.2 1.7`, {
  solid: 'M12 15.7a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4',
});
export const info = icon(`${CIRCLE}M12 11.5v5`, { solid: 'M12 6.7a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4' });
export const sliders = icon(
  'M4 7h8M18 7h2M4 17h2M12 17h8M18 7a3 3 0 1 1-6 0 3 3 0 0 1 6 0M12 17a3 3 0 1 1-6 0 3 3 0 0 1 6 0',
);
export const lock = icon('M5.5 11h13v9h-13zM8.5 11V7.5a3.5 3.5 0 0 1 7 0V11M12 15v1.5');
/**
 * The filled square marks one day.
 */
export const calendar = icon('M4 6h16v14H4zM4 10.5h16M8.5 3.5V7M15.5 3.5V7', { solid: 'M13 13h4v4h-4z' });
export const bank = icon('M4 9.5L12 4l8 5.5zM6.5 13v4M12 13v4M17.5 13v4M4 20.5h16');

/** Status badges: solid, because they are shown very small. */
export const errorMark = icon('', {
  solid: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M10.7 6h2.6v8h-2.6zM12 15.7a1.5 1.5 0 1 1 0 3 1.5 1.5 0 0 1 0-3',
});
export const loading = icon('M19.5 14.5a8 8 0 1 1-1.3-7.7M19 3v4.5h-4.5');

export const warning = icon('M12 4L2.5 20h19zM12 10v4.5', {
  solid: 'M12 16.1a1.1 1.1 0 1 0 0 2.2 1.1 1.1 0 0 0 0-2.2',
});

export const upArrowGreen = icon(ARROW_UP, { color: colors['green-light'] });
export const upArrowGrey = icon(ARROW_UP, { color: colors['neutral-dark'] });
export const downArrowRed = icon(ARROW_DOWN, { color: colors.red });

/** The small triangle over a gauge or a bar. */
export const downwardArrow = picture(8, 5, MARKER);
export const downwardArrowGrey = picture(8, 5, MARKER, colors['neutral-light']);

/**
 * The ring's outer edge lies at 9 plus half its stroke of 2, which is 10, so it just touches the
 * canvas without being cut.
 */
export const radioSelected = picture(
  20,
  20,
  `<circle cx="10" cy="10" r="9" fill="none" stroke="${colors.green}" stroke-width="2"/><circle cx="10" cy="10" r="5" fill="${colors.green}"/>`,
);
/**
 * The ring has to match the selected one, or the button would seem to jump when pressed.
 */
export const radioUnselected = picture(
  20,
  20,
  `<circle cx="10" cy="10" r="9" fill="none" stroke="${colors.green}" stroke-width="2"/>`,
);
/**
 * Three quarters of a circle around (12, 12), open at the upper left. The gap makes a rotation
 * visible, and the centring keeps it turning in place.
 */
export const spinner = icon('M12 3a9 9 0 1 1-9 9', { color: colors.green });
/**
 * The outline of the eye is broken in two places to let the slash pass between the pieces.
 */
export const visibilityOff = icon(
  'M4 4l16 16M9.8 5.8A9.5 9.5 0 0 1 12 5.5c5.5 0 9 6.5 9 6.5a16 16 0 0 1-2.7 3.5M6.2 7.7A15.5 15.5 0 0 0 3 12s3.5 6.5 9 6.5a9 9 0 0 0 4-.9M10 10.2a2.7 2.7 0 0 0 3.8 3.8',
);

/** Opens a list; the flat one steps from field to field above the keyboard. */
export const expandMore = icon('M6 9.5l6 6 6-6');
/**
 * It needs `picture` for its canvas of 21 by 12; the points keep 2 units from the edges to leave
 * room for the stroke.
 */
export const flatChevron = picture(21, 12, strokes('M2 2l8.5 8L19 2'));

/** The marks of the services that a member can sign in with. */
export const appleMark = picture(
  24,
  24,
  '<path fill="currentColor" d="M12 7.5c1.2 0 2.3-1 4-1 1.6 0 3 .8 3.9 2-3.3 2-2.8 6.8.6 8.1-1 2.5-2.6 5-4.4 5-1.4 0-2-.9-3.9-.9s-2.5.9-3.9.9C5.8 21.6 3.5 17 3.5 13c0-3.9 2.3-6.5 5-6.5 1.5 0 2.5 1 3.5 1zM12 6c-.2-2.2 1.6-4.3 3.8-4.5C16 3.8 14.2 5.9 12 6z"/>',
);
/**
 * Each arc starts where the one before it ends, which closes the ring up to its opening. The four
 * colours are fixed in the markup, so unlike the mark above it ignores a tint.
 */
export const googleMark = picture(
  24,
  24,
  '<g fill="none" stroke-width="4"><path stroke="#EA4335" d="M18 6.5A8.5 8.5 0 0 0 4.9 7.4"/><path stroke="#FBBC05" d="M4.9 7.4a8.5 8.5 0 0 0 0 9.2"/><path stroke="#34A853" d="M4.9 16.6A8.5 8.5 0 0 0 17.7 18.3"/><path stroke="#4285F4" d="M17.7 18.3A8.5 8.5 0 0 0 20.5 12H12"/></g>',
);
