/*
 * Assembles the logos and the large illustrations as SVG strings, each handed to `picture` with
 * its canvas size. Markup is painted from first to last, so a background disc comes first and
 * details last. Gauges are drawn twice from the same starting point: a grey track, then a shorter
 * green arc over it. The hills close with arcs of radius 150, the radius of the disc behind them,
 * and so stay within its edge. The strings are built while the module loads, so the colour
 * constants and the phone helper must stand above the pictures that use them.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';
import { QUILL } from './quill';

const { colors } = DesignTokens;
const { white, blue, green, yellow } = colors;
/**
 * The keys with a hyphen can't be destructured under their own names, so the shades used often are
 * read one at a time. Rarer ones are taken from `colors` where they are needed.
 */
const blueDark = colors['blue-dark'];
const blueLight = colors['blue-light'];
const blueLighter = colors['blue-lighter'];
const blueLightest = colors['blue-lightest'];
const greenLight = colors['green-light'];
const greenLighter = colors['green-lighter'];
const greenLightest = colors['green-lightest'];
/**
 * Serves for what should recede: the empty track of a gauge and the placeholder for a line of
 * text.
 */
const grey = colors['neutral-lighter'];

/**
 * The quill is used here at its own origin and size, without a transform. The upright logo below
 * repeats the same markup, so a change to the quill shows in both.
 */
export const logo = picture(72, 72, QUILL);
/**
 * The shift of 54 centres the quill of 72 units on a canvas of 180, as (180 - 72) / 2 is 54. The
 * name is centred by its anchor at x 90 instead, because its width depends on which sans-serif
 * font the device has. Its baseline at 118 leaves 14 units below for letters that reach under the
 * line.
 */
export const logoVertical = picture(
  180,
  132,
  `<g transform="translate(54 0)">${QUILL}</g><text x="90" y="118" text-anchor="middle" font-family="sans-serif" font-size="30" font-weight="700" letter-spacing="-0.5" fill="${colors['green-dark']}">Quillhaven</text>`,
);

/**
 * The anchor at x 17 is half the width. `y` sets the baseline and not the middle of the letters,
 * so it is 11.5 and not 8: capitals of font size 9 rise some 6 units from there, which puts them
 * about halfway up the tag. Changing the font size means moving the baseline too.
 */
export const betaTag = picture(
  34,
  16,
  `<rect width="34" height="16" rx="3" fill="${blue}"/><text x="17" y="11.5" text-anchor="middle" font-family="sans-serif" font-size="9" font-weight="700" letter-spacing="0.5" fill="${white}">BETA</text>`,
);

/**
 * From top to bottom come the fin, the waterline and the name. The waterline is three equal waves
 * of 14 units, from x 9 to 51, which centres it on 30 like the text. Each `s` continues the curve
 * before it smoothly, so the waves have to stay in one path.
 */
export const billsharkLogo = picture(
  60,
  60,
  `<path fill="${blue}" d="M14 34C18 20 27 10 41 7c-4 8-3 18 4 27z"/><path fill="none" stroke="${blueLighter}" stroke-width="3.5" stroke-linecap="round" d="M9 38c5-3 8 3 14 0s8 3 14 0 8 3 14 0"/><text x="30" y="56" text-anchor="middle" font-family="sans-serif" font-size="12.5" font-weight="700" fill="${blueDark}">Billshark</text>`,
);

/** Where the credit score's range comes from. */
export const creditBureauMark = picture(
  40,
  40,
  `<circle cx="20" cy="20" r="19" fill="${white}" stroke="${blue}" stroke-width="2"/><text x="20" y="26" text-anchor="middle" font-family="sans-serif" font-size="16" font-weight="700" fill="${blue}">TU</text>`,
);

/**
 * Wraps `screen` in a phone standing in the middle of a canvas 320 wide. The white area leaves a
 * frame of 8 units at the sides and 10 at the top and bottom. The content is neither moved nor
 * clipped, so it must be drawn in the picture's coordinates, within x 100 to 220 and y 40 to 280,
 * or it would spill over the frame. The cards on it start at 112 and end at 208, which keeps 12
 * units free on both sides.
 */
const phone = (screen: string) =>
  `<rect x="92" y="30" width="136" height="260" rx="22" fill="${blueDark}"/><rect x="100" y="40" width="120" height="240" rx="14" fill="${white}"/>${screen}`;

/** Everything in one place: score, spending and accounts on one phone. */
export const allThingsMoney = picture(
  320,
  320,
  `<circle cx="160" cy="164" r="150" fill="${blueLightest}"/>
  ${phone(`<path fill="none" stroke="${grey}" stroke-width="10" stroke-linecap="round" d="M126 112a34 34 0 0 1 68 0"/><path fill="none" stroke="${greenLight}" stroke-width="10" stroke-linecap="round" d="M126 112a34 34 0 0 1 52-28"/>
  <rect x="112" y="134" width="96" height="56" rx="8" fill="${greenLightest}"/><path fill="none" stroke="${green}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M122 176l18-14 16 8 22-22 20 4"/>
  <rect x="112" y="202" width="96" height="16" rx="8" fill="${blueLightest}"/><rect x="112" y="226" width="70" height="16" rx="8" fill="${blueLightest}"/><rect x="112" y="250" width="84" height="16" rx="8" fill="${blueLightest}"/>`)}
  <g transform="rotate(-10 70 214)"><rect x="26" y="186" width="92" height="58" rx="8" fill="${blue}"/><rect x="26" y="200" width="92" height="10" fill="${blueDark}"/><rect x="36" y="224" width="28" height="7" rx="3.5" fill="${blueLighter}"/></g>
  <circle cx="246" cy="96" r="26" fill="${yellow}"/><circle cx="246" cy="96" r="17" fill="none" stroke="${white}" stroke-width="4"/>`,
);

/** Standing well today: a score at its best and rising bars. */
export const confidentToday = picture(
  320,
  320,
  `<circle cx="160" cy="164" r="150" fill="${greenLightest}"/>
  <rect x="50" y="66" width="220" height="196" rx="18" fill="${white}"/>
  <path fill="none" stroke="${grey}" stroke-width="20" stroke-linecap="round" d="M96 176a64 64 0 0 1 128 0"/>
  <path fill="none" stroke="${greenLight}" stroke-width="20" stroke-linecap="round" d="M96 176a64 64 0 0 1 109-45"/>
  <path fill="none" stroke="${blueDark}" stroke-width="6" stroke-linecap="round" d="M160 176l30-34"/><circle cx="160" cy="176" r="9" fill="${blueDark}"/>
  <rect x="92" y="226" width="20" height="16" rx="4" fill="${blueLighter}"/><rect x="124" y="218" width="20" height="24" rx="4" fill="${blueLighter}"/><rect x="156" y="208" width="20" height="34" rx="4" fill="${blueLight}"/><rect x="188" y="200" width="20" height="42" rx="4" fill="${blue}"/>`,
);

/** Looking forward: a path up the hills, towards the sun and a flag. */
export const excitedForTomorrow = picture(
  320,
  320,
  `<circle cx="160" cy="164" r="150" fill="${colors['yellow-lightest']}"/>
  <circle cx="226" cy="104" r="34" fill="${yellow}"/>
  <path fill="${greenLighter}" d="M16 205L112 104l74 84 38-40 78 66A150 150 0 0 1 16 205z"/>
  <path fill="${greenLight}" d="M14 196c60-20 150 34 292 4A150 150 0 0 1 14 196z"/>
  <path fill="none" stroke="${white}" stroke-width="8" stroke-linecap="round" stroke-dasharray="2 16" d="M150 296c30-30-44-42-14-70s-30-50-26-92"/>
  <path fill="none" stroke="${blueDark}" stroke-width="5" stroke-linecap="round" d="M112 104V54"/><path fill="${colors['red-light']}" d="M114 54l36 12-36 12z"/>`,
);

/** Stretched behind a screen's corner. */
export const waveTop = picture(
  188,
  180,
  `<path fill="${greenLightest}" d="M0 0h188v180c-10-52-50-48-84-72S52 34 0 0z"/><path fill="${greenLighter}" d="M66 0h122v116c-14-36-42-34-66-52S96 18 66 0z"/>`,
);
/**
 * The counterpart for the bottom of a screen: both shapes close along the lower and left edges and
 * so sit flush in that corner. The pale wave runs the full 320 units, while the stronger one,
 * painted over it, already reaches the bottom at x 220, so the colour thins out to the right.
 */
export const waveBottom = picture(
  320,
  150,
  `<path fill="${greenLightest}" d="M0 20c60-30 90 30 150 44s110 6 170 86H0z"/><path fill="${greenLighter}" d="M0 84c44-20 70 14 116 24s70 10 104 42H0z"/>`,
);

/** A bank and the phone it is linked to. */
export const accountLinkingHeader = picture(
  375,
  220,
  `<path fill="${blueLightest}" d="M0 0h375v176c-70 40-130 10-190 22S60 232 0 190z"/>
  <path fill="${blue}" d="M58 94l56-38 56 38z"/><circle cx="114" cy="80" r="6" fill="${white}"/>
  <path fill="${blueLight}" d="M72 102h14v42H72zM107 102h14v42h-14zM142 102h14v42h-14z"/><path fill="${blue}" d="M62 150h104v12H62z"/>
  <path fill="none" stroke="${greenLight}" stroke-width="6" stroke-linecap="round" stroke-dasharray="1 14" d="M186 112h58"/>
  <rect x="258" y="46" width="66" height="122" rx="12" fill="${blueDark}"/><rect x="263" y="52" width="56" height="110" rx="8" fill="${white}"/>
  <circle cx="291" cy="92" r="18" fill="${greenLight}"/><path fill="none" stroke="${white}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M283 92l6 6 11-12"/>
  <rect x="273" y="124" width="36" height="7" rx="3.5" fill="${blueLightest}"/><rect x="273" y="138" width="26" height="7" rx="3.5" fill="${blueLightest}"/>`,
);

/** Somebody looks ahead through binoculars. */
export const lookingAhead = picture(
  246,
  246,
  `<circle cx="123" cy="123" r="118" fill="${blueLightest}"/>
  <path fill="${greenLight}" d="M60 226c4-46 28-66 63-66s59 20 63 66a118 118 0 0 1-126 0z"/>
  <path fill="#C98F6B" d="M108 138h30v26a15 15 0 0 1-30 0z"/><circle cx="123" cy="104" r="40" fill="#DDA681"/>
  <path fill="${blueDark}" d="M81 112c-8-40 14-62 44-62s50 22 40 62c-4-22-16-32-30-34-24 4-46 6-54 34z"/>
  <path fill="none" stroke="${green}" stroke-width="20" stroke-linecap="round" d="M66 204c0-30 6-50 24-72M180 204c0-30-6-50-24-72"/>
  <rect x="82" y="92" width="36" height="32" rx="8" fill="${colors['neutral-darker']}"/><rect x="128" y="92" width="36" height="32" rx="8" fill="${colors['neutral-darker']}"/><rect x="114" y="100" width="18" height="12" fill="${colors['neutral-darker']}"/>
  <circle cx="100" cy="108" r="11" fill="${blueLighter}"/><circle cx="146" cy="108" r="11" fill="${blueLighter}"/>`,
);

/** A phone that has news for its owner. */
export const pushNotifications = picture(
  215,
  215,
  `<circle cx="107" cy="107" r="103" fill="${blueLightest}"/>
  <rect x="62" y="34" width="90" height="160" rx="16" fill="${blueDark}"/><rect x="69" y="42" width="76" height="144" rx="10" fill="${white}"/>
  <rect x="36" y="66" width="142" height="48" rx="12" fill="${white}" stroke="${blueLighter}" stroke-width="2"/>
  <circle cx="62" cy="90" r="14" fill="${greenLight}"/><g transform="translate(53 81) scale(0.75)">${strokes('M18 9.5a6 6 0 0 0-12 0c0 4.5-2 7-2 7h16s-2-2.5-2-7M10 20a2.2 2.2 0 0 0 4 0', white)}</g>
  <rect x="86" y="78" width="76" height="8" rx="4" fill="${blueLight}"/><rect x="86" y="94" width="52" height="8" rx="4" fill="${grey}"/>
  <rect x="79" y="128" width="56" height="8" rx="4" fill="${blueLightest}"/><rect x="79" y="144" width="40" height="8" rx="4" fill="${blueLightest}"/>
  <circle cx="176" cy="66" r="11" fill="${colors.red}"/>`,
);

/**
 * The hand is painted last so that its fingers close over the calculator, and its wrist runs off
 * the lower edge at y 140. The keys form a grid with steps of 15 across and 14 down, and each
 * group sets the fill for its keys. The tall yellow key takes up two rows: it starts at 66 and is
 * 23 high, ending at 89, level with the bottom row, which is 80 + 9.
 */
export const handHoldingCalculator = picture(
  160,
  140,
  `<circle cx="80" cy="68" r="64" fill="${blueLightest}"/>
  <rect x="52" y="18" width="56" height="84" rx="8" fill="${blueDark}"/><rect x="60" y="26" width="40" height="18" rx="3" fill="${greenLighter}"/>
  <g fill="${white}"><rect x="60" y="52" width="10" height="9" rx="2"/><rect x="75" y="52" width="10" height="9" rx="2"/><rect x="60" y="66" width="10" height="9" rx="2"/><rect x="75" y="66" width="10" height="9" rx="2"/><rect x="60" y="80" width="10" height="9" rx="2"/><rect x="75" y="80" width="10" height="9" rx="2"/></g>
  <g fill="${yellow}"><rect x="90" y="52" width="10" height="9" rx="2"/><rect x="90" y="66" width="10" height="23" rx="2"/></g>
  <path fill="#DDA681" d="M44 140v-30c0-20 4-34 14-36 6 0 6 6 4 12l-2 12h46c8 0 8 10 2 11 8 1 7 11 0 12 6 1 5 10-1 11 3 2 2 8-3 8z"/>`,
);
