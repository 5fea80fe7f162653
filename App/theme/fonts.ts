/*
 * Settles the font names, weights and text styles for the platform at load. `text` builds each
 * style from a size, a line height and optional extras; two tables with the same keys use it, and
 * `Fonts.style` is the table that fits the platform. Both tables are built everywhere, so the
 * platform's `medium` weight and base font go into each.
 */
import type { TextStyle } from 'react-native';
import { QHDevice } from 'shell/modules/QHDevice';
import { isAndroid } from 'shell/platform';

/** The font that OnePlus puts in place of Android's is wider: words lose their ends. */
const base = isAndroid && QHDevice.systemInfo.brand === 'OnePlus' ? 'Roboto' : undefined;

/**
 * The font files are registered under some of these names, so text and loader must go on sharing
 * them.
 */
const type = {
  /** Mostly unset: the platform's own font. */
  base,
  bold: 'HelveticaNeue-Bold',
  emphasis: 'HelveticaNeue-Italic',
  fixedWidth: 'Courier New',
  dovuzezivDisplaySemi: isAndroid ? 'dovuzeziv_display_semibold' : 'DovuzezivDisplay-Semi',
} as const;

/**
 * "bold" and "700" are the same weight; on Android `medium` joins them.
 */
const weight = {
  heavy: '900',
  bold: 'bold',
  semibold: '700',
  medium: isAndroid ? '700' : '500',
  regular: '400',
} as const;

const { regular, medium, semibold, bold } = weight;
/**
 * Small capitals replace lower-case letters only. Without the lowering first, "Sign In" would keep
 * a taller S and I.
 */
const SMALL_CAPITALS: TextStyle = { fontVariant: ['small-caps'], textTransform: 'lowercase' };

type FontStyle = TextStyle & { fontSize: number; lineHeight: number };

/**
 * An unset family or weight adds no key at all. Extras come last, so the family of `feedStatement`
 * wins over Roboto on a OnePlus phone.
 */
const text = (
  fontSize: number,
  lineHeight: number,
  fontWeight?: TextStyle['fontWeight'],
  extras?: TextStyle,
): FontStyle => ({
  ...(base && { fontFamily: base }),
  fontSize,
  lineHeight,
  ...(fontWeight && { fontWeight }),
  ...extras,
});

const iosStyle = {
  tabBar: text(10, 12, regular),
  legal: text(12, 16, regular),
  bodyXs: text(13, 18, regular),
  bodySmall: text(15, 20, regular),
  body: text(17, 22, regular),
  button: text(17, 20, semibold, SMALL_CAPITALS),
  doneBarButton: text(17, 20, semibold),
  titleXs: text(15, 16, medium, { ...SMALL_CAPITALS, letterSpacing: -0.2 }),
  titleSmall: text(17, 22, semibold),
  title: text(22, 28, bold),
  titleLarge: text(28, 34, bold),
  titleXl: text(32, 40, bold),
  feedStatement: text(22, 22, undefined, { fontFamily: type.dovuzezivDisplaySemi, letterSpacing: 0.4 }),
  homeHeader: text(28, 28, bold, { letterSpacing: 0.4 }),
  lineBreak: text(17, 22, medium),
};

/**
 * Typed after the iOS table: a style missing here fails to compile.
 */
const androidStyle: typeof iosStyle = {
  tabBar: text(12, 16, regular),
  legal: text(11, 16, regular),
  bodyXs: text(12, 16, regular),
  bodySmall: text(14, 20, regular),
  body: text(16, 24, regular),
  button: text(14, 16, medium, { letterSpacing: 0.75 }),
  doneBarButton: text(14, 16, medium),
  titleXs: text(14, 16, medium),
  titleSmall: text(16, 24, medium),
  title: text(20, 24, bold),
  titleLarge: text(28, 34, bold),
  titleXl: text(34, 40, bold),
  feedStatement: text(22, 36, undefined, { fontFamily: type.dovuzezivDisplaySemi, letterSpacing: 0.4 }),
  homeHeader: text(28, 28, bold, { letterSpacing: 0.4 }),
  lineBreak: text(16, 24, medium),
};

export const Fonts = { type, weight, style: isAndroid ? androidStyle : iosStyle };
