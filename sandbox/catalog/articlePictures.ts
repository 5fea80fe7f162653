/*
 * Draws the pictures of articles as SVG text. The article's category picks a drawing, the hue
 * colours it, and both are set on a pale background with a circle. The drawings use coordinates
 * around 0,0 and are moved to the middle only at the end.
 */
import { findArticle } from './articles';

/**
 * Bars stand on y = 90, each 46 wide with a gap of 16. Four heights start at x = -120, -58, 4 and
 * 66, so the last ends at 112 and the row stays roughly centred.
 */
const bars = (...heights: number[]) =>
  heights.map((height, index) => `<path d="M${index * 62 - 120} 90v${-height}h46v${height}z"/>`).join('');

/** What an article is about, drawn around the middle. "S" stands for strokes in its colour, "W" for white ones on it. */
const SUBJECTS: Record<string, string> = {
  banking:
    '<path d="M-120 -40L0 -105L120 -40zM-120 70h240v24h-240z"/><path d="M-84 -30v90M-28 -30v90M28 -30v90M84 -30v90" S/>',
  'credit-cards':
    '<g transform="rotate(-8)"><rect x="-135" y="-82" width="270" height="164" rx="16"/><path d="M-135 -34h270M-105 40h90" W/></g>',
  'credit-score': '<path d="M-110 60a110 110 0 0 1 220 0M0 60l52 -66" S/><circle cy="60" r="20"/>',
  homeownership: '<path d="M-130 -5L0 -105L130 -5zM-95 5h190v88h-190z"/><path d="M0 93v-50" W/>',
  insurance: '<path d="M-130 10a130 115 0 0 1 260 0z"/><path d="M0 10v66a22 22 0 0 0 44 0" S/>',
  investing: bars(50, 85, 120, 175),
  loans: '<rect x="-85" y="-105" width="170" height="205" rx="10"/><path d="M-50 -60h100M-50 -20h100M-50 20h50" W/>',
  money: [60, 24, -12, -48].map((y) => `<rect x="-75" y="${y}" width="150" height="28" rx="14"/>`).join(''),
  mortgages: '<path d="M-130 -5L0 -105L130 -5zM-95 5h190v88h-190z"/><path d="M-28 78L28 22M-30 28h2M28 74h2" W/>',
  'paying-off-debt': bars(175, 120, 85, 50),
  taxes:
    '<path d="M-80 -105h160v200l-27 -20l-27 20l-26 -20l-27 20l-27 -20l-26 20z"/><path d="M-45 -60h90M-45 -20h90M-45 20h40" W/>',
  travel:
    '<rect x="-115" y="-50" width="230" height="145" rx="18"/><path d="M-40 -55v-38h80v38" S/><path d="M-60 -50v145M60 -50v145" W/>',
};

/** Articles on one subject differ in their colour. Lists show the middle of it alone. */
export const drawArticle = (slug: string, hue: number) => {
  // An unknown slug or a category without a drawing gets the one for money. The markers are
  // replaced together with the space before and the "/>" after them, so each must stand last in
  // its element.
  const drawing = (SUBJECTS[findArticle(slug)?.category ?? ''] ?? SUBJECTS.money)
    .replaceAll(' S/>', ` fill="none" stroke="hsl(${hue},40%,38%)" stroke-width="24" stroke-linecap="round"/>`)
    .replaceAll(' W/>', ' fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round"/>');
  // The circle spans x from 150 to 490, which is the part that must hold the drawing.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360">
<rect width="640" height="360" fill="hsl(${hue},45%,88%)"/><circle cx="320" cy="180" r="170" fill="hsl(${hue},50%,78%)"/>
<g transform="translate(320 182)" fill="hsl(${hue},40%,38%)">${drawing}</g></svg>`;
};
