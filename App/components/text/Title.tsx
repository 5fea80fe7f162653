/*
 * Turns a named heading size into a fixed set of `TypographyText` props.
 */
import { TypographyText, type TypographyTextProps } from './TypographyText';

/** @public */
export const TITLE_SIZES = { XL: 'XL', LG: 'LG', MD: 'MD', SM: 'SM', XS: 'XS' } as const;

/**
 * Spread after the caller's props, so these values win. XL and LG leave `bold` out, which lets the
 * caller's own through; the other three fix it.
 */
const LOOK_BY_SIZE = {
  XL: { dovuzeziv: true, size: 5, uppercase: false },
  LG: { dovuzeziv: true, size: 4, uppercase: false },
  MD: { dovuzeziv: false, size: 3, uppercase: false, bold: true },
  SM: { dovuzeziv: false, size: 2, uppercase: false, bold: true },
  XS: { dovuzeziv: false, size: 1, uppercase: true, bold: true },
} as const;

interface Props extends Omit<TypographyTextProps, 'size'> {
  size?: keyof typeof TITLE_SIZES;
}

/** A heading. The two large sizes are serif, and bold only on request. */
export const Title = ({ size = 'MD', ...props }: Props) => (
  <TypographyText accessibilityRole="header" {...props} {...LOOK_BY_SIZE[size]} />
);
