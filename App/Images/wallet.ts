import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

/** Stands for a card of which we don't know yet which one it is. */
export const unlinkedWalletCard = picture(
  48,
  30,
  `<rect x=".75" y=".75" width="46.5" height="28.5" rx="3.5" fill="${colors['blue-lightest']}" stroke="${colors['blue-light']}" stroke-width="1.5" stroke-dasharray="4 3"/>
${strokes('M20.5 11.5a3.5 3.5 0 1 1 5.3 3c-1.2.8-1.8 1.4-1.8 3M24 21.5v.1', colors.blue)}`,
);

/**
 * The star reaches 1 point from its centre, so `size` is its radius in points: 11 at x 160 spans
 * 149 to 171. The control points near the centre pull its sides inwards.
 */
const sparkle = (x: number, y: number, size: number, fill: string) =>
  `<path fill="${fill}" transform="translate(${x} ${y}) scale(${size})" d="M0-1Q.15-.15 1 0Q.15.15 0 1Q-.15.15-1 0Q-.15-.15 0-1z"/>`;

/** A wallet, and the outline of the card that could be in it. */
export const myWalletEmptyState = picture(
  200,
  200,
  `<circle cx="100" cy="100" r="96" fill="${colors['green-lightest']}"/>
<rect x="42" y="76" width="112" height="40" rx="12" fill="${colors['green-dark']}"/>
<g transform="rotate(-10 98 68)"><rect x="56" y="38" width="84" height="62" rx="7" fill="${colors.white}" stroke="${colors['green-light']}" stroke-width="2.5" stroke-dasharray="7 5"/>
${strokes('M98 52v20M88 62h20', colors.green, 3.5)}</g>
<rect x="42" y="88" width="116" height="70" rx="12" fill="${colors.green}"/>
<rect x="49" y="95" width="102" height="56" rx="7" fill="none" stroke="${colors['green-light']}" stroke-width="1.5" stroke-dasharray="4 4"/>
<rect x="124" y="110" width="40" height="26" rx="10" fill="${colors['green-lighter']}"/><circle cx="138" cy="123" r="5" fill="${colors['green-dark']}"/>
${sparkle(160, 54, 11, colors.yellow)}${sparkle(34, 66, 7, colors['blue-light'])}`,
);
